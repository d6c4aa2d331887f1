import { keyMirror } from '#/core/constants/keyMirror';

/** What a pre-order is made of. */
export const OrderMappingType = {
  HOT_SALE: 'hotsale',
  SHOPPING_CART: 'shoppingCart',
  GROUP_BUYING: 'groupBuying',
  ACTIVITY: 'activity',
  QUOTATION: 'quotation',
} as const;

/** The page that an order is confirmed on. */
export const OrderConfirmFromType = keyMirror('ACTIVITY', 'SHOPPING_MALL', 'INQUIRY', 'TYRE_INQUIRY');
export type ConfirmPage = keyof typeof OrderConfirmFromType;

/** The channel of a cart or an order. */
export const OrderChannel = keyMirror(
  'COUPON_PACKAGE',
  'GARAGE_RIGHTS',
  'BATTERY_CHECK',
  'DISCOUNT_CARD',
  'PLATMALL',
  'PROMOTION',
  'PREPARE_GOODS',
  'SECONDS_KILL',
  'PRESELL_ORDER',
  'DISTRIBUTION_INQUIRY',
  'COMMON_INQUIRY',
  'DIRECTIONAL',
  'GROUP_BUY',
  'QUOTATION',
  'MIDDLE_VEHICLE',
);

/** Whose promotions count for an order of that origin. */
export const getChannelType = (origin?: string) =>
  origin === OrderMappingType.QUOTATION ? OrderChannel.QUOTATION : OrderChannel.PLATMALL;

const kept: string[] = [OrderMappingType.QUOTATION, OrderMappingType.SHOPPING_CART];
/** What the items of an open pre-order say of their origin. */
export const getOrigin = (origin: string) => (kept.includes(origin) ? origin : OrderMappingType.ACTIVITY);
