/*
 * Shows the pieces of the settlement page: logistics rows, store coupons, coupon cards and the
 * freight coupon line. All but the last draw on one sample settlement, which is converted when the
 * module loads and then supplies the stations, pickup addresses and coupons. Choosing and
 * ChoosingCoupon stand in for the page around a piece: they keep the choice in state and hand it
 * back as props. Variants are made by spreading a sample and overriding a few fields, which leaves
 * the sample itself unchanged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { CouponItem } from '#/features/order-services/coupons/CouponItem';
import type { StoreCoupon } from '#/features/order-services/coupons/couponRecords';
import { NewFreeShippingItem } from '#/features/order-services/coupons/NewFreeShippingItem';
import { SupplierCouponsHint } from '#/features/order-services/coupons/SupplierCouponsHint';
import { ZuDialog } from '#/features/order-services/coupons/ZuDialog';
import type { LogisticsOption } from '#/features/order-services/logistics/logisticsOptions';
import { NewLogisticItem } from '#/features/order-services/logistics/NewLogisticItem';
import { NewTrakLogisticItem } from '#/features/order-services/logistics/NewTrakLogisticItem';
import { settleData } from '#/features/order-services/settle/settleRecords';
import { getDefaultValueData, type LogisticsStation } from '#/features/order-services/settle/settleView';
import { ReceiveCoupon } from '#/uncalled/order-services/coupons/ReceiveCoupon';
import { sampleSettlement } from '../../platform/order-services/settle/sampleSettlement';
import { Opener } from '../Opener';
import type { Section } from '../Section';

const nothing = () => undefined;
const styles = StyleSheet.create({ cards: { gap: getRealSize(20), paddingVertical: getRealSize(20) } });

const sent = settleData(sampleSettlement().look());
/**
 * A falsy result from settleData falls back to empty lists, so the two names can be destructured
 * either way.
 */
const { validGroups, pickupAddressDTOS } = sent
  ? getDefaultValueData(sent)
  : { validGroups: [], pickupAddressDTOS: [] };
const stations = validGroups.flatMap((group) => group.stations ?? []);
/**
 * The comparison with 0 is evaluated first and its boolean is then matched against the argument,
 * so true finds the first station with trakLogistics and false the first without. The cast drops
 * the undefined that find may return. The sample must therefore hold a station of each kind:
 * others.defaultValue is read below while the module loads.
 */
const servedBy = (isZeltrak: boolean) =>
  stations.find(({ trakLogistics = [] }) => trakLogistics.length > 0 === isZeltrak) as LogisticsStation;
const [zeltrak, others] = [servedBy(true), servedBy(false)];

type Row = typeof NewLogisticItem | typeof NewTrakLogisticItem;
type RowProps = { row: Row; station: LogisticsStation; initial?: LogisticsOption[] };

/** Takes each choice at once, as the settlement does when the platform has answered. */
const Choosing = ({ row: LogisticsRow, station, initial = station.defaultValue }: RowProps) => {
  const [chosen, setChosen] = useState(initial);
  return (
    <LogisticsRow
      station={station}
      defaultValue={chosen}
      pickupAddressDTOS={pickupAddressDTOS}
      onConfirm={(_station, chain) => setChosen(chain)}
    />
  );
};

export const zeltrakRow: Section = {
  title: 'NewTrakLogisticItem',
  states: {
    '选一种；“到店自提”有地址': <Choosing row={NewTrakLogisticItem} station={zeltrak} />,
    还没有选: <Choosing row={NewTrakLogisticItem} station={zeltrak} initial={[]} />,
    集单发货: <Choosing row={NewTrakLogisticItem} station={{ ...zeltrak, collectionOrder: true }} />,
  },
};

/**
 * Codes run from C0 to C39 and the shown names from 1 to 40. The companies have no transport ways,
 * so there is no further level to choose from.
 */
const forty = Array.from({ length: 40 }, (_, index) => ({
  displayLogisticsCompaniesCode: `C${index}`,
  displayLogisticsCompaniesName: `第 ${index + 1} 家物流`,
  transportWayDTOS: [],
}));

/**
 * The states with forty companies and with none empty the commonly used list as well, so that
 * otherLogistics alone decides what is offered. The last state renders the row directly, without
 * Choosing, and so has no handler that could take a choice.
 */
export const ordinaryRow: Section = {
  title: 'NewLogisticItem',
  states: {
    逐级选择: <Choosing row={NewLogisticItem} station={others} />,
    还没有选: <Choosing row={NewLogisticItem} station={others} initial={[]} />,
    四十家: (
      <Choosing row={NewLogisticItem} station={{ ...others, commonlyUsedLogistics: [], otherLogistics: forty }} />
    ),
    没有可选的: (
      <Choosing
        row={NewLogisticItem}
        station={{ ...others, commonlyUsedLogistics: [], otherLogistics: [] }}
        initial={[]}
      />
    ),
    门店已关闭选择: <NewLogisticItem station={others} defaultValue={others.defaultValue} isRecommend />,
  },
};

const coupons = validGroups[0]?.storeCoupons ?? [];
/**
 * Cycles through the first three coupons: index 4 copies the second one under the id C4. The fresh
 * ids are needed because ChoosingCoupon finds the pressed coupon by id, and copies with a shared
 * id would be selected together. With fewer than three coupons some entries would hold nothing but
 * an id.
 */
const many = Array.from({ length: 40 }, (_, index): StoreCoupon => ({ ...coupons[index % 3], id: `C${index}` }));

/**
 * A choice rewrites the whole list. The coupon with the given id takes the new selected value and
 * the others become unselected, so at most one is chosen as long as ids are unique; deselecting
 * clears them all. The discount is a fixed 12.5 on each coupon, chosen or not.
 */
const ChoosingCoupon = ({ initial }: { initial: StoreCoupon[] }) => {
  const [shown, setShown] = useState(initial);
  return (
    <SupplierCouponsHint
      storeCoupons={shown}
      onChangeStoreCoupon={(selected, id) =>
        setShown(
          shown.map((coupon) => ({ ...coupon, selected: selected && coupon.id === id, actualCouponAmount: 12.5 })),
        )
      }
    />
  );
};

export const storeCoupons: Section = {
  title: 'SupplierCouponsHint',
  states: {
    三张: <ChoosingCoupon initial={coupons} />,
    四十张: <ChoosingCoupon initial={many} />,
    '没有可用的，什么也不显示': <ChoosingCoupon initial={coupons.map((coupon) => ({ ...coupon, available: false }))} />,
  },
};

/**
 * The empty defaults let the cards below be built even when the sample has fewer than two coupons.
 */
const [reduce = {}, discount = {}] = coupons;

export const couponCards: Section = {
  title: 'CouponItem',
  states: {
    '可领取、金额很长、已领取': (
      <View style={styles.cards}>
        <CouponItem couponItem={{ ...reduce, status: 'UNACQUIRED' }} getShopCoupon={nothing} />
        <CouponItem couponItem={{ ...reduce, couponAmount: 12888.88 }} />
        <CouponItem couponItem={discount} />
      </View>
    ),
    宽卡片: (
      <View style={styles.cards}>
        <ReceiveCoupon couponItem={{ ...reduce, status: 'UNACQUIRED' }} getShopCoupon={nothing} />
        <ReceiveCoupon couponItem={discount} />
      </View>
    ),
    刚领到的: (
      <Opener>
        {(visible, close) => (
          <ZuDialog title="优惠券" visible={visible} onDismiss={close} count={2} onButtonPress={close}>
            <CouponItem couponItem={reduce} isGetButtonVisible={false} />
          </ZuDialog>
        )}
      </Opener>
    ),
  },
};

/**
 * The items follow the order in the state's name. The second differs from the first in isFree
 * alone, and the third in logisticsCouponType alone.
 */
export const freightCoupons: Section = {
  title: 'NewFreeShippingItem',
  states: {
    '可用、没有可用的、已选': (
      <View>
        <NewFreeShippingItem isFree={false} logisticsCouponType="" onPress={nothing} />
        <NewFreeShippingItem isFree logisticsCouponType="" onPress={nothing} />
        <NewFreeShippingItem isFree={false} logisticsCouponType="月度免邮券" onPress={nothing} />
      </View>
    ),
  },
};
