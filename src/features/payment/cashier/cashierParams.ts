import { asSent, flag, listOf, or, paramsOf, type Read, record, text } from '#/core/format/readers';
import type { PaymentInfo } from '#/features/payment/paymentRecords';

const order = record({ orderId: text, channel: or(text, '') }, 'orderId');
/** An order that is to be paid, and where it comes from. */
export type OrderToPay = Read<typeof order>;
const orders = or(listOf(order), []);

const submitOrderData = record({
  /** The orders come from a settlement. */
  isResult: or(flag, false),
  resultData: record({ orderSuccess: orders, isPilot: or(flag, false), paymentGroupId: or(text, '') }),
  orderList: orders,
  /** Ordered goods, for which a deposit is paid. */
  orderGoodsData: record({ paymentGroupId: text }, 'paymentGroupId'),
  isSmallOrder: asSent,
  toSmallRoute: asSent,
});
export type SubmitOrderData = Read<typeof submitOrderData>;

export const readParams = paramsOf({
  toScreen: or(text, ''),
  submitOrderData: or(submitOrderData, { isResult: false, orderList: [] }),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    SubmitOrderResult: Read<typeof readParams>;
  }
}

export const ordersOf = ({ isResult, resultData, orderList }: SubmitOrderData) =>
  isResult ? (resultData?.orderSuccess ?? []) : orderList;

/** What a garage buys for itself: a membership, a package of coupons, a discount card. */
export const memberChannels = ['GARAGE_RIGHTS', 'COUPON_PACKAGE', 'DISCOUNT_CARD'];
export const BATTERY_CHECK = 'BATTERY_CHECK';

export const rightsFlagOf = ([first]: OrderToPay[]) => {
  if (!first) return '';
  return [...memberChannels, BATTERY_CHECK].includes(first.channel) ? 'Y' : 'N';
};

/** The channel of ordered goods, which have no orders yet. */
const OrderGoods = 'orderGoods';

/** What the page of the result is told. */
export const toResultParams = (
  paymentGroupId: string,
  info: PaymentInfo | undefined,
  orderList: OrderToPay[],
  isOrderGoods: boolean,
) => {
  const channelOf = (id: string) => orderList.find(({ orderId }) => orderId === id)?.channel ?? '';
  const payInfos = isOrderGoods ? [] : (info?.payInfos ?? []);
  return {
    orders: payInfos.map(({ orderId, storeId, amount }) => ({
      orderId,
      supplierStoreId: storeId,
      orderAmount: amount === undefined ? '' : String(amount).replaceAll(',', ''),
      channel: channelOf(orderId),
    })),
    orderChannel: isOrderGoods ? OrderGoods : channelOf(payInfos[0]?.orderId ?? ''),
    paymentGroupId,
  };
};
export type OrdersResultParams = ReturnType<typeof toResultParams>;

/** Said of orders that were not paid in time. */
export const CLOSED = '以下订单已超时，已被系统关闭';

// What is shown to who may order but not pay: a colleague does.
const toColleagues = '可让有支付权限的同事操作支付';
export const noPermissionTexts = ([first]: OrderToPay[], isOrderGoods: boolean) => {
  if (isOrderGoods) return { button: '返回', description: toColleagues };
  if (first?.channel === BATTERY_CHECK) return { button: '返回充值记录', description: toColleagues };
  if (first && memberChannels.includes(first.channel)) return { button: '返回权益列表', description: toColleagues };
  return { button: '去我的订单', description: '已为您生成待支付订单，可让有支付权限的同事完成支付' };
};
