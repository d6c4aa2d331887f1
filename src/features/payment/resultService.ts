import { keyMirror } from '#/core/constants/keyMirror';
import { flag, or, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

export const ETradeStatus = keyMirror(
  'SUCCESS',
  'REFUNDING',
  'FAIL',
  'CANCEL',
  'TIMEOUT_CANCEL',
  'TO_BE_PAID',
  'TO_BE_REFUND',
  'PAYING',
);

/** Whether all orders of a payment are paid. */
export const getPaymentResultInfo = (paymentGroupId: string) =>
  Http.get<ApiResponse>(url`/payments/${paymentGroupId}/is_paid`).then(answerOf(record({ isPaid: or(flag, false) })));
export const getPayErrorMsg = (pingAnOrderId: string) =>
  Http.get<ApiResponse>(url`/payments/payment_fail_reason?pingAnOrderId=${pingAnOrderId}`).then(
    answerOf(record({ message: or(text, '') })),
  );
export const getPaymentFailReason = (tradeOrderNo: string, merchantOrderNo: string) =>
  Http.post<ApiResponse>('/payments/payment_reason', { tradeOrderNo, merchantOrderNo }).then(
    answerOf(record({ tradeStatus: or(text, ''), tradeFailReason: or(text, '') })),
  );
