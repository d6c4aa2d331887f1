import type { Ref } from 'react';
import { Toast } from '#/core/host/Toast';
import { useIsOpen } from '#/core/page/useIsOpen';
import type { LogisticsOption } from '#/features/order-services/logistics/logisticsOptions';
import type { InvoiceChange } from '#/features/order-services/settle/settleEntries';
import {
  type LogisticsStation,
  returnSelectAddressData,
  type SettleData,
} from '#/features/order-services/settle/settleView';
import { AccessGrantComponent } from '#/features/settlement/order-wide/AccessGrantComponent';
import { DiscountsComponent } from '#/features/settlement/order-wide/DiscountsComponent';
import { ReceiveAddressComponent } from '#/features/settlement/order-wide/ReceiveAddressComponent';
import { type OrderRow, toOrderRows } from './orderRows';
import { SettledRow } from './SettledRow';
import { StoreList, type StoreListHandle } from './StoreList';
import { toCoupon, toDiscountCard, toGoldCoin, toInvoice, toLogistics, toStoreCoupon } from './settleChanges';
import { type StoreRow, toYunWarehouses } from './storeRows';
import { faultOf, type useAddressPrompt } from './useAddressPrompt';
import type { useExpansion } from './useExpansion';
import type { useRemarks } from './useRemarks';
import type { useSettlement } from './useSettlement';
import type { useSides } from './useSides';

type Props = {
  ref: Ref<StoreListHandle>;
  answer: SettleData;
  stores: StoreRow[];
  settlement: Pick<ReturnType<typeof useSettlement>, 'change' | 'channel'>;
  sides: ReturnType<typeof useSides>;
  expansion: ReturnType<typeof useExpansion>;
  remarks: ReturnType<typeof useRemarks>;
  address: ReturnType<typeof useAddressPrompt>;
  isConsentGiven: boolean;
  onChangeConsent: () => void;
};

/** The order as it is settled, store by store, and all that can be chosen in it. */
export const SettledOrder = ({
  ref,
  answer,
  stores,
  settlement: { change, channel },
  sides: { asksConsent, storeLabels, notes },
  expansion,
  remarks: { remarks, onBuyerRemarkChange },
  address,
  isConsentGiven,
  onChangeConsent,
}: Props) => {
  const isOpen = useIsOpen();
  const yunWarehouseArr = toYunWarehouses(answer);

  /** Other logistics are worked out from the address. */
  const onLogisticsPress = () => {
    const fault = faultOf(answer);
    if (fault) address.ask(fault);
    return !fault;
  };

  // Made here and not for each row: a row is drawn again only when something of its own has changed.
  const onChangeLogistic = (station: LogisticsStation, chain: LogisticsOption[]) => change(toLogistics(station, chain));
  const onChangeStoreCoupon = (selected: boolean, storeId: string, couponId: string) =>
    change(toStoreCoupon(selected, storeId, couponId));
  const onChangeInvoice = (invoice: InvoiceChange) =>
    change(toInvoice(invoice, (message) => isOpen() && Toast.info(message || '该商家暂不支持修改开票', 2)));

  const renderRow = (row: OrderRow) => (
    <SettledRow
      row={row}
      answer={answer}
      storeLabels={storeLabels}
      notes={notes}
      channalName={channel.channelName ?? ''}
      remarks={remarks}
      yunWarehouseArr={yunWarehouseArr}
      onExpandChange={expansion.change}
      onLogisticsPress={onLogisticsPress}
      onChangeLogistic={onChangeLogistic}
      onChangeStoreCoupon={onChangeStoreCoupon}
      onChangeInvoice={onChangeInvoice}
      onBuyerRemarkChange={onBuyerRemarkChange}
    />
  );

  return (
    <StoreList
      ref={ref}
      rows={toOrderRows(stores, expansion.expanded)}
      renderRow={renderRow}
      head={
        <>
          <ReceiveAddressComponent
            address={returnSelectAddressData(answer.settlePostalAddress)}
            onPressAddress={address.chooseAddress}
          />
          <DiscountsComponent
            {...answer}
            changeDiscountCard={(selected) => change(toDiscountCard(selected))}
            changeCouponsUse={(selected, couponId) => change(toCoupon(selected, couponId))}
            changeGoldCoin={(selected) => change(toGoldCoin(selected))}
          />
        </>
      }
      foot={asksConsent ? <AccessGrantComponent isSelect={isConsentGiven} changeSelect={onChangeConsent} /> : null}
    />
  );
};
