/*
 * Lists the ways to pay for a deposit and sends the requests that payments and repayments need.
 * Many calls are tied together by a payment group id, which the caller must carry from one to the
 * next. Answers are returned unread, and the bound cards may come as null or be missing, so
 * callers need a fallback such as the empty list in pingAnQuickPay.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import { toPayOptions } from '#/features/payment/payTypes';

/** What a deposit can be paid with. */
export const PAY_OPTIONALS_FOR_RECHARGE = toPayOptions(
  ['WECHAT', 'WechatAPP', 'WECHAT'],
  ['WECHAT', 'WechatProgram', 'PINGAN'],
  ['WECHAT', 'WechatProgram', 'ALLIN'],
  ['WECHAT', 'WechatProgram', 'LIANLIAN'],
  ['WECHAT', 'WechatProgram', 'UNIONPAY'],
  ['WECHAT', 'WechatProgram', 'BAOFU'],
  ['ALIPAY', 'AlipayAPP', 'ALIPAY'],
  ['ALIPAY', 'AlipayAPP', 'LIANLIAN'],
  ['ALIPAY', 'AlipayProgram', 'UNIONPAY'],
  ['ALIPAY', 'AlipayProgram', 'BAOFU'],
  ['ALIPAY', 'AlipayProgram', 'MYBANK'],
  ['ALIPAY', 'AlipayProgram', 'ALLIN'],
  ['QUICKPAY', 'QuickPay', 'PINGAN'],
);

export const getPaymentAmount = (paymentGroupId: string) =>
  Http.get<ApiResponse>(url`/payments/quick_pay/payment_amount?paymentGroupId=${paymentGroupId}`);
/**
 * Posts the group id in the body, whereas getPaymentAmount puts it in the query.
 */
export const getGroupWxPayParams = (paymentGroupId: string) =>
  Http.post<ApiResponse>('/payments/wechat_pay/unified_order', { paymentGroupId });
export const verifyPassword = (request: object) => Http.post<ApiResponse>('/payments/verify_password', request);
/**
 * A GET with the group id as a path segment, although the address ends in create.
 */
export const getTradeOrderInfo = (paymentGroupId: string) =>
  Http.get<ApiResponse>(url`/payments/trade_order/${paymentGroupId}/create`);
export const getPaymentWayList = (serviceTypeId: string, sourceId: string) =>
  Http.get<ApiResponse>(url`/payments_v2/payment_way?serviceTypeId=${serviceTypeId}&sourceId=${sourceId}`);
/** The user's bound cards, the first being the default. */
export const getBandPinganCards = () =>
  Http.get<ApiResponse<{ bankCards?: object[] | null }>>('/payments/quick_pay/bank_cards');
/**
 * The card is named in the path, and no body is sent.
 */
export const unbindPinganBankCard = (cardId: string) =>
  Http.put<ApiResponse>(url`/payments/quick_pay/unbind_card/${cardId}`);
/**
 * The spelling in the address belongs to the endpoint and must stay as it is.
 */
export const getPingAnVerificationCode = (request: object) =>
  Http.post<ApiResponse>('/payments/quick_pay/verifiy_code/send', request);
export const confirmPayPingAnApply = (request: object) => Http.post<ApiResponse>('/payments/confirm_pay', request);
/**
 * The caller builds the whole body, here and in fetchCompanyAccount.
 */
export const getWhiteNoteRepaymentInfo = (request: object) =>
  Http.post<ApiResponse>('/party_credits/velkloan_payment_v2', request);
export const fetchCompanyAccount = (request: object) =>
  Http.post<ApiResponse>('/party_credits/company_account/repayment_v2', request);
/**
 * Several deposits are covered by one request.
 */
export const getDepositPayInfo = (depositIds: string[]) =>
  Http.post<ApiResponse>('/party_credits/deposit_pay_info', { depositIds });
