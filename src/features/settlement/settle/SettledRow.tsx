import { StyleSheet, View } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import type { InvoiceChange } from '#/features/order-services/settle/settleEntries';
import type { BuyerRemark } from '#/features/order-services/settle/settleRequests';
import type { StoreLabel } from '#/features/order-services/settle/settleService';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { inquiryIdOf } from '#/features/settlement/inquiryFacts';
import { ProductItem } from '#/features/settlement/product/ProductItem';
import { ActivityBanner } from '#/features/settlement/store-card/ActivityBanner';
import { InquiryEnd } from '#/features/settlement/store-card/InquiryEnd';
import { InquiryItem } from '#/features/settlement/store-card/InquiryItem';
import { StoreEnd } from '#/features/settlement/store-card/StoreEnd';
import { type LogisticsProps, StoreLogistics } from '#/features/settlement/store-card/StoreLogistics';
import { ValidStoreItem } from '#/features/settlement/store-card/ValidStoreItem';
import { CollectComponent } from '#/features/settlement/totals/CollectComponent';
import { InvalidInquiryItem } from '#/features/settlement/unavailable/InvalidInquiryItem';
import { InvalidProductItem } from '#/features/settlement/unavailable/InvalidProductItem';
import { InvalidStoreItem } from '#/features/settlement/unavailable/InvalidStoreItem';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { NothingLeft } from './NothingLeft';
import type { OrderRow } from './orderRows';
import { noNote, type ProductNotes } from './productNotes';
import type { useRemarks } from './useRemarks';

type Props = Omit<LogisticsProps, 'pickupAddressDTOS'> & {
  row: OrderRow;
  answer: SettleData;
  storeLabels: StoreLabel[];
  notes: ProductNotes;
  channalName: string;
  remarks: ReturnType<typeof useRemarks>['remarks'];
  onExpandChange: (rowKey: string) => void;
  onChangeStoreCoupon: (selected: boolean, storeId: string, couponId: string) => void;
  onChangeInvoice: (change: InvoiceChange) => void;
  onBuyerRemarkChange: (remark: BuyerRemark) => void;
};

/** One row of a settlement. Its pieces get what is their own, and are drawn again only when that has changed. */
export const SettledRow = ({
  row,
  answer,
  storeLabels,
  notes,
  channalName,
  remarks,
  onExpandChange,
  onChangeStoreCoupon,
  onChangeInvoice,
  onBuyerRemarkChange,
  ...logistics
}: Props) => {
  switch (row.kind) {
    case 'store': {
      const { isValid, group } = row.store;
      if (!isValid) return <InvalidStoreItem group={group} />;
      const label = storeLabels.find(({ storeId }) => storeId === group.storeId);
      return <ValidStoreItem group={group} label={label} onChangeStoreCoupon={onChangeStoreCoupon} />;
    }
    case 'inquiry': {
      const { store, inquiryItem, orderNo, isExpand } = row;
      const shown = { inquiryItem, orderNo, isExpand, notes };
      if (!store.isValid) return <InvalidInquiryItem {...shown} />;
      const storeId = store.group.storeId ?? '';
      return <InquiryItem {...shown} storeId={storeId} channalName={channalName} onChangeInvoice={onChangeInvoice} />;
    }
    case 'activity':
      return (
        <View style={styles.part}>
          <ActivityBanner activity={row.activity} />
        </View>
      );
    case 'part': {
      const { isValid, product, hasStoreActivity, isLastOfGroup } = row;
      const note = notes.get(product.productId ?? '') ?? noNote;
      return (
        <View style={[styles.part, hasStoreActivity ? styles.joined : null]}>
          {isValid ? (
            <ProductItem
              product={product}
              note={note}
              hasStoreActivity={hasStoreActivity}
              isLastOfGroup={isLastOfGroup}
            />
          ) : (
            <InvalidProductItem product={product} note={note} />
          )}
        </View>
      );
    }
    case 'inquiryEnd': {
      const { storeId = '' } = row.store.group;
      return (
        <InquiryEnd
          inquiryItem={row.inquiryItem}
          storeId={storeId}
          remark={remarks[storeId]?.[inquiryIdOf(row.inquiryItem)] ?? ''}
          onBuyerRemarkChange={onBuyerRemarkChange}
        />
      );
    }
    case 'storeEnd': {
      const { key, isValid, group } = row.store;
      return (
        <StoreEnd
          rowKey={key}
          isExpand={row.isExpand}
          onExpandChange={onExpandChange}
          facility={group.storeFacilityInfo}
        >
          {isValid ? (
            <StoreLogistics group={group} pickupAddressDTOS={answer.pickupAddressDTOS} {...logistics} />
          ) : null}
        </StoreEnd>
      );
    }
    case 'totals':
      return answer.totalAmount?.productTotalAmount === undefined ? null : (
        <CollectComponent {...answer} totalAmount={answer.totalAmount} />
      );
    case 'unavailable':
      return (
        <>
          {answer.validGroups.length === 0 ? (
            <NothingLeft isCard title="全部商品已失效" lines={['您可以返回重新选购']} />
          ) : null}
          <Text style={styles.divide}>以下为失效商品，请重新选购</Text>
        </>
      );
  }
};

const styles = StyleSheet.create({
  part: { paddingHorizontal: getRealSize(20), backgroundColor: ViewColor.ZU_WHITE },
  // Room for the line that joins them.
  joined: { paddingLeft: getRealSize(20) + getRealDP(26) },
  divide: {
    marginTop: getRealSize(30),
    fontSize: getRealSize(26),
    textAlign: 'center',
    color: TextColor.REMARK_TEXT_LIGHT,
  },
});
