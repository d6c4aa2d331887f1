import { keyMirror } from '#/core/constants/keyMirror';
import type { DeviceEventName } from '#/core/events/DeviceEventName';
import { flag, numberOrText, or, type Read, record, text } from '#/core/format/readers';

/** What a coupon's amount means: a rate, 9.5 of 10, or yuan that are taken off. */
export const PlatformCouponType = keyMirror('DISCOUNT', 'REACH_AMOUNT_REDUCE');

/** A coupon that a store or the platform gives for the orders of one store. */
export const storeCoupon = record({
  id: text,
  selected: flag,
  available: flag,
  /** What it saves on this order. */
  actualCouponAmount: numberOrText,
  couponType: text,
  couponAmount: numberOrText,
  couponTemplateName: text,
  name: text,
  /** "PLATFORM" when the platform gives it. */
  attachType: text,
  /** "UNACQUIRED" until the user has received it. */
  status: text,
  acquireMode: text,
  requireOrderAmount: numberOrText,
  beginDate: numberOrText,
  endDate: numberOrText,
  productCategoryInfo: text,
  categoryInfo: text,
  availableChannel: text,
});
export type StoreCoupon = Read<typeof storeCoupon>;

export const PlatformCouponStatus = keyMirror('UNUSED', 'USED', 'EXPIRED', 'TOEXPIRE');

/** A coupon of the platform, for a whole settlement. */
export const platformCoupon = record({
  id: text,
  name: text,
  selected: flag,
  available: flag,
  status: text,
  couponType: text,
  couponAmount: numberOrText,
  requirementAmount: numberOrText,
  /** Why it can't be used. */
  reason: text,
  validityBeginDate: numberOrText,
  validityEndDate: numberOrText,
  availableChannel: text,
  /** Kinds of payment, as "LOAN,CASH". */
  payment: text,
  orderTypeInfo: text,
});
export type PlatformCoupon = Read<typeof platformCoupon>;

export const ELogisticsCouponType = keyMirror('USED', 'EXPIRED', 'NOTSTARTED', 'UNUSED', 'TOEXPIRE');

/** A coupon that makes the freight of one store's goods free. */
export const logisticsCoupon = record(
  {
    logisticsCouponId: text,
    /** Of a coupon in use, the store that uses it. */
    storeId: text,
    selected: flag,
    available: flag,
    status: text,
    couponTypeName: or(text, ''),
    effectiveBeginStamp: numberOrText,
    effectiveEndStamp: numberOrText,
    /** Why this store's goods can't use it. */
    tipMsg: text,
  },
  'logisticsCouponId',
);
export type LogisticsCoupon = Read<typeof logisticsCoupon>;

/** What the picker of freight coupons tells. */
export type LogisticsCouponChange = {
  /** The chosen coupon, or the one that was given up; empty when there was and is none. */
  selectedCoupon: Partial<LogisticsCoupon>;
  storeId: string;
  isCancelCoupon: boolean;
};

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    [DeviceEventName.UPDATE_SETTLE_LOGISTICS_COUPON]: LogisticsCouponChange;
    [DeviceEventName.UPDATE_MALL_LOGISTICS_COUPON]: LogisticsCouponChange;
  }
}
