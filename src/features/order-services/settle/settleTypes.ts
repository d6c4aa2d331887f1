import { keyMirror } from '#/core/constants/keyMirror';

export const ApplicationType = keyMirror('IOS', 'ANDROID', 'IM', 'WECHAT', 'BROWSER');
export const TerminalType = keyMirror('APP', 'PC');
export const BusinessGroupType = keyMirror('PLATMALL', 'DIRECTIONAL', 'VALUE_ADD', 'INQUIRY', 'SPD');
export const BusinessUnitType = keyMirror(
  'GROUP_BUY',
  'PRE_SALE',
  'DIRECTIONAL',
  'DISTRIBUTION_INQUIRY',
  'CUSTOMIZE_INQUIRY',
  'COMMON_INQUIRY',
  'MIDDLE_VEHICLE',
  'TYRE_INQUIRY',
  'QUOTATION',
  'PLATMALL',
  'PROMOTION',
  'SECONDS_KILL',
  'BATTERY_CHECK',
);
export const OriginSourceType = keyMirror(
  'PLATMALL_CART',
  'INQUIRY_CART',
  'INQUIRY_CONFIRM',
  'INQUIRY_TYPE',
  'PLATMALL',
  'PLATMALL_LIST',
  'GROUP_BUY',
  'QUOTATION',
  'SPD',
  'SECONDS_KILL',
  'PLATMALL_STORE',
  'PROMOTION',
  'BATTERY_CHECK',
);
export const ItemInvoiceType = keyMirror('Y', 'N');
/** A: an invoice is wanted; B: none. */
export const NeedInvoiceType = keyMirror('A', 'B');
/** What the user has changed since the last settlement. */
export const GetSettleType = keyMirror(
  'INIT',
  'GOLD_COIN',
  'INVOICE',
  'LOGISTIC_COUPON',
  'LOGISTICS',
  'ZELTRAK',
  'PLATMALL_COUPON',
  'STORE_COUPON',
  'ADDRESS',
  'REFRESH',
  'SELECTION_CARD',
);
export const SignType = keyMirror('MALL', 'INQUIRY');
