import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { Checkout } from '#/features/payment/paymentRecords';

export type CheckoutOutcome =
  | { kind: 'amountChanged' | 'launch' | 'paid' }
  | { kind: 'wrongPassword'; failTimes: number }
  /** Empty when the platform has nothing to say. */
  | { kind: 'refused'; message: string };

/** What comes of a checkout. A channel does the paying itself, whatever the platform thinks of the rest. */
export const outcomeOf = ({ errorCode, data, message }: ApiResponse<Checkout>, isOnline: boolean): CheckoutOutcome => {
  if (errorCode !== ErrorCode.SUCCESS || !data) return { kind: 'refused', message: message ?? '' };
  if (data.statusCode === 'PAY_AMOUNT_CHANGED') return { kind: 'amountChanged' };
  if (isOnline) return { kind: 'launch' };
  if (data.statusCode === 'OK') return { kind: 'paid' };
  if (data.statusCode === 'PW_ERROR') return { kind: 'wrongPassword', failTimes: data.pwdFailTimes };
  return { kind: 'refused', message: data.message || '支付失败' };
};
