import { useRef } from 'react';
import { sleep } from '#/core/async/sleep';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { isToldByHost, wasRefused } from '#/core/http/refusals';
import { useIsOpen } from '#/core/page/useIsOpen';
import { getPaymentResultInfo } from '#/features/payment/resultService';
import { checkOrderPayable, getPaymentGroupId } from '#/services/orderService';
import { type CashierRecord, overdueOf } from './cashierRecord';

export type Payability =
  /** Fewer: somebody else has paid some of them, and the others come to another amount. */
  | { kind: 'payable' | 'fewer' | 'overdue' | 'failed' }
  /** Paid, or nobody knows yet: the page of the result follows it. */
  | { kind: 'followed'; paymentGroupId: string };

/** The platform may learn of a payment only a moment after the orders can't be paid any more. */
const SETTLING = 1000;

/** The name that the payment of these orders has; absent where the platform gives it none. */
const nameOf = async (orderIds: string[]) => {
  try {
    return (await getPaymentGroupId(orderIds)).data?.paymentGroupId;
  } catch (failure) {
    if (wasRefused(failure)) return undefined;
    throw failure;
  }
};

/**
 * Whether a refusal speaks of the payment, not of who asks or how busy the platform is. Assumed: of a payment that was begun
 * the platform says whether it is paid; of any other it may refuse to.
 */
const isAboutPayment = (failure: unknown) => {
  const code = Number((failure as HttpFailure).code);
  return code >= ErrorCode.BUSINESS_ERROR && code !== ErrorCode.SERVER_ERROR;
};

/** Whether something can be paid: asked each time before it is. What speaks against it is said. */
export const usePayability = ({ read, change }: CashierRecord) => {
  const isOpen = useIsOpen();

  const tried = () => read().attempts.map(({ ordersResultParams }) => ordersResultParams.paymentGroupId);
  /** Of these the platform has said before whether they are paid. */
  const known = useRef<string[]>([]);
  const askWhetherPaid = async (paymentGroupId: string) => {
    try {
      const { isPaid } = dataOf(await getPaymentResultInfo(paymentGroupId));
      known.current.push(paymentGroupId);
      return isPaid;
    } catch (failure) {
      if ([...known.current, ...tried()].includes(paymentGroupId) || !isAboutPayment(failure)) throw failure;
      return false;
    }
  };
  /** Fails when the platform doesn't say of each whether it is paid. */
  const findPaid = async (paymentGroupIds: (string | undefined)[]): Promise<Payability> => {
    for (const paymentGroupId of new Set(paymentGroupIds)) {
      if (paymentGroupId && (await askWhetherPaid(paymentGroupId))) return { kind: 'followed', paymentGroupId };
    }
    return { kind: 'payable' };
  };

  /** What can be paid, and what can't any more. That is not asked again while the buyer has yet to take note of it. */
  const askForOrders = async (orderIds: string[]) => {
    const { isOverdueUnread, orderIds: payableOrderIds, unPayableOrderIds: unpayableOrderIds } = read();
    return isOverdueUnread ? { payableOrderIds, unpayableOrderIds } : dataOf(await checkOrderPayable(orderIds));
  };

  const check = async (orderIds: string[]): Promise<Payability> => {
    const earlier = await findPaid(tried());
    if (earlier.kind !== 'payable') return earlier;
    const { payableOrderIds, unpayableOrderIds } = await askForOrders(orderIds);
    if (unpayableOrderIds.length === 0) return { kind: 'payable' };

    // Orders that were paid can't be paid any more either, by whomever it was done and whatever an app has said of it.
    const here = await findPaid([read().paymentGroupId, ...tried()]);
    if (here.kind !== 'payable') return here;
    const name = await nameOf(unpayableOrderIds);
    const unknown = payableOrderIds.length === 0 ? tried().at(-1) : undefined;
    let elsewhere = await findPaid([name]);
    if (elsewhere.kind === 'payable' && unknown) return { kind: 'followed', paymentGroupId: unknown };
    // What was said to have closed before this press has had that moment.
    if (elsewhere.kind === 'payable' && !read().isOverdueUnread) {
      await sleep(SETTLING);
      elsewhere = await findPaid([read().paymentGroupId, name]);
    }
    if (elsewhere.kind !== 'payable' && payableOrderIds.length === 0) return elsewhere;
    const kind = elsewhere.kind === 'payable' ? 'overdue' : 'fewer';
    change({
      overdue: overdueOf(payableOrderIds.length, read().orderIds),
      isOverdueShown: kind === 'overdue',
      isOverdueUnread: false,
      orderIds: payableOrderIds,
      unPayableOrderIds: unpayableOrderIds,
    });
    return { kind };
  };

  const orFailed = (asking: Promise<Payability>): Promise<Payability> =>
    asking.catch((failure) => {
      reportBug(failure);
      if (isOpen() && !isToldByHost(failure)) Toast.fail('支付失败,请返回重试');
      return { kind: 'failed' };
    });

  return {
    /** Whether all these orders can still be paid. */
    checkOrders: (orderIds: string[]) => orFailed(check(orderIds)),
    /** Where nobody can say, the press that pays asks again. */
    isPaid: (paymentGroupId: string) => findPaid([paymentGroupId]).then(({ kind }) => kind === 'followed', reportBug),
    /** The same for what has no orders, as a deposit: it can be paid until it is. */
    checkGroup: (paymentGroupId: string) => orFailed(findPaid([paymentGroupId])),
    /** Whether an earlier attempt was successful after all. */
    checkAttempts: () => orFailed(findPaid(tried())),
  };
};
