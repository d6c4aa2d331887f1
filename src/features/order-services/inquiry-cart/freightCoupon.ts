/*
 * Applies a freight coupon to one store, or takes it off, as a new settlement that has yet to be
 * priced. Each warehouse result replaces the choice of its station, and the caller then asks for
 * fees with those choices.
 */
import { choiceUnderCoupon, type FreightCouponResult } from '#/features/order-services/logistics/stations';
import { arrivalText } from './cartSettle';
import type { CartSettle } from './cartSettleRecords';

export type FreightCouponChange = {
  selectedCoupon: {
    logisticsCouponId: string;
    couponName: string;
    logistcsFacilityResults?: FreightCouponResult[] | null;
  };
  storeId: string;
  isCancelCoupon?: boolean;
};

/** The settlement with a freight coupon on a store, and the name of the logistics that it upgrades to. */
export const withFreightCoupon = (settle: CartSettle, change: FreightCouponChange) => {
  const { selectedCoupon, storeId, isCancelCoupon = false } = change;
  const { logistcsFacilityResults, logisticsCouponId, couponName } = selectedCoupon;
  const store = settle.settleStoreItems[storeId];
  if (!store) throw new Error('No such store');
  // Empty strings rather than missing keys, so that spreading them overwrites a coupon applied
  // earlier.
  const none = { logisticsCouponId: '', logisticsCouponType: '' };
  const coupon = isCancelCoupon ? none : { logisticsCouponId, logisticsCouponType: couponName };

  // The list is carried through the loop, so a second result for the same warehouse builds on the
  // first one's choice. A result without a station is skipped.
  let stations = store.stations ?? [];
  let upgradedTo = '';
  for (const result of logistcsFacilityResults ?? []) {
    const station = stations.find(({ facilityId }) => facilityId === result.facilityId);
    if (!station) continue;
    const choice = choiceUnderCoupon(station, result);
    const chosen = {
      ...choice,
      code: choice.displayLogisticsCompanyCode,
      desc: choice.companyDesc,
      title: choice.displayLogisticsCompanyName,
      zelTrak: true,
      zeltrakArrivalTime: arrivalText(choice.preSignDate),
      ...(result.isAvailable ? coupon : none),
    };
    stations = stations.map((one) => (one === station ? { ...station, defaultValue: [chosen] } : one));
    // With several upgraded warehouses the last name stays.
    if (result.isUpgradeLogistics) upgradedTo = choice.displayLogisticsCompanyName ?? '';
  }
  // The store takes the coupon even if a single warehouse's result is not available; that one's
  // choice has it emptied.
  return {
    settle: {
      ...settle,
      settleStoreItems: { ...settle.settleStoreItems, [storeId]: { ...store, ...coupon, stations } },
    },
    upgradedTo,
  };
};
