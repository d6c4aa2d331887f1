import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { Checkout } from '#/features/payment/paymentRecords';

export type CheckoutOutcome =
  | { kind: 'amountChanged' | 'launch' | 'paid' }
  | { kind: 'wrongPassword'; failTimes: number }
  | { kind: 'refused'; message: string };

const FAILED = '支付失败';

/**
 * What comes of a checkout. A channel does the paying itself, whatever the platform thinks of the rest. The credit may have
 * paid when a success brings no data: that is followed like a payment.
 */
export const outcomeOf = ({ errorCode, data, message }: ApiResponse<Checkout>, isOnline: boolean): CheckoutOutcome => {
  if (errorCode !== ErrorCode.SUCCESS || (!data && isOnline)) return { kind: 'refused', message: message || FAILED };
  if (!data) return { kind: 'paid' };
  if (data.statusCode === 'PAY_AMOUNT_CHANGED') return { kind: 'amountChanged' };
  if (isOnline) return { kind: 'launch' };
  if (data.statusCode === 'OK') return { kind: 'paid' };
  if (data.statusCode === 'PW_ERROR') return { kind: 'wrongPassword', failTimes: data.pwdFailTimes };
  return { kind: 'refused', message: data.message || FAILED };
};
