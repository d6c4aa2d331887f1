import type { PlatformType } from '#/core/constants/enumerations';
import { record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import { checkout, type PayChannel, payChannels, paymentInfo, wechatOrder } from './paymentRecords';
import type { PayOption } from './payTypes';

/** Asks with which channels something can be paid. */
export type ChannelQuery = {
  cashierId: 1 | 2;
  device: 2;
  sceneNum: string;
  paymentGroupId: string;
  tradeOrderNo: string;
  optionals: [{ extType: 'FACTOR'; extField: 'SPC'; extValue: PayOption[] }];
  userLoginId: string;
};

export type CheckoutRequest = {
  device: keyof typeof PlatformType;
  /** Yuan. */
  payAmount: number;
  payMethodType: string;
  paymentGroupId: string;
  /** The payment password, for credit alone. */
  payPw: string;
  orderIds: string[];
};

/** A payment on its way to a channel. */
export type TradeOrder = { paymentGroupId: string; tradeOrderNo: string; totalTradeAmount: number };
/** What tells the host which channel is meant. */
export type ChannelRecord = Pick<
  PayChannel,
  'payProduct' | 'payChannelType' | 'payChannelCode' | 'payType' | 'payChannelUniqueCode'
>;
export type ChannelOrder = TradeOrder & { paymentModeCode: string; payChannel: ChannelRecord };

/** The rights flag is "Y" for what a garage buys for itself, "N" for parts. */
export const getPaymentInfo = (paymentGroupId: string, isRightsOrder: 'Y' | 'N' | '' = '') =>
  Http.get<ApiResponse>(
    url`/payments_v2/payment_info?paymentGroupId=${paymentGroupId}&isRightsOrder=${isRightsOrder}`,
  ).then(answerOf(paymentInfo));
export const getPaymentDepositInfo = (paymentGroupId: string) =>
  Http.get<ApiResponse>(url`/payments/ordering_payment_info?paymentGroupId=${paymentGroupId}`).then(
    answerOf(paymentInfo),
  );
export const getPaymentWayListV2 = (query: ChannelQuery) =>
  Http.post<ApiResponse>('/payments_v2/payment_channel', query).then(answerOf(payChannels));
export const getTradeOrderInfoV2 = (paymentGroupId: string, payMethodType: string) =>
  Http.post<ApiResponse>(url`/payments_v2/trade_order/${paymentGroupId}/create`, { payMethodType }).then(
    answerOf(record({ tradeOrderNo: text })),
  );
export const checkoutOrder = (request: CheckoutRequest) =>
  Http.post<ApiResponse>('/payments_v2/checkout_order', request).then(answerOf(checkout));
export const getWxPayParams = (order: ChannelOrder) =>
  Http.post<ApiResponse>('/payments_v2/wechat_pay/unified_order', order).then(answerOf(wechatOrder));
export const getAliPayParams = (order: ChannelOrder) =>
  Http.post<ApiResponse>('/payments_v2/alipay', order).then(answerOf(record({ orderInfo: text }, 'orderInfo')));
