import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import { useIsOpen } from '#/core/page/useIsOpen';
import { getPaymentResultInfo } from '#/features/payment/resultService';
import { checkOrderPayable } from '#/services/orderService';
import { type CashierRecord, overdueOf } from './cashierRecord';

export type Payability =
  | { kind: 'payable' | 'overdue' | 'failed' }
  /** Paid, or nobody knows yet: the page of the result follows it. */
  | { kind: 'followed'; paymentGroupId: string };

/** Whether something can be paid: asked each time before it is. What speaks against it is said. */
export const usePayability = ({ read, change }: CashierRecord) => {
  const isOpen = useIsOpen();

  const tried = () => read().attempts.map(({ ordersResultParams }) => ordersResultParams.paymentGroupId);
  /** Fails when the platform doesn't say of each whether it is paid. */
  const findPaid = async (paymentGroupIds: string[]): Promise<Payability> => {
    for (const paymentGroupId of new Set(paymentGroupIds)) {
      if (dataOf(await getPaymentResultInfo(paymentGroupId)).isPaid) return { kind: 'followed', paymentGroupId };
    }
    return { kind: 'payable' };
  };

  /** Orders that were paid can't be paid any more either, by whomever it was done and whatever an app has said of it. */
  const isClosed = async (findGroup: () => Promise<string | undefined>): Promise<Payability> => {
    const own = await findGroup();
    const paid = await findPaid([...(own ? [own] : []), ...tried()]);
    const [unknown] = tried().slice(-1);
    if (paid.kind === 'payable') return unknown ? { kind: 'followed', paymentGroupId: unknown } : { kind: 'overdue' };
    return paid;
  };

  const check = async (orderIds: string[], findGroup: () => Promise<string | undefined>): Promise<Payability> => {
    const earlier = await findPaid(tried());
    if (earlier.kind !== 'payable') return earlier;
    const { payableOrderIds, unpayableOrderIds } = dataOf(await checkOrderPayable(orderIds));
    if (unpayableOrderIds.length === 0) return { kind: 'payable' };
    const found: Payability = payableOrderIds.length > 0 ? { kind: 'overdue' } : await isClosed(findGroup);
    if (found.kind === 'overdue') {
      change({
        overdue: overdueOf(payableOrderIds.length, read().orderIds),
        isOverdueShown: true,
        orderIds: payableOrderIds,
        unPayableOrderIds: unpayableOrderIds,
      });
    }
    return found;
  };

  const orFailed = (asking: Promise<Payability>): Promise<Payability> =>
    asking.catch((failure) => {
      reportBug(failure);
      if (isOpen()) Toast.fail('支付失败,请返回重试');
      return { kind: 'failed' };
    });

  return {
    /** Whether all these orders can still be paid; `findGroup` names their payment, where it has a name. */
    checkOrders: async (orderIds: string[], findGroup: () => Promise<string | undefined>): Promise<Payability> => {
      change({ isFollowed: false });
      if (!read().isOverdueUnread) return orFailed(check(orderIds, findGroup));
      change({ isOverdueShown: true });
      return { kind: 'overdue' };
    },
    /** Where nobody can say, the press that pays asks again. */
    isPaid: (paymentGroupId: string) => findPaid([paymentGroupId]).then(({ kind }) => kind === 'followed', reportBug),
    /** The same for what has no orders, as a deposit: it can be paid until it is. */
    checkGroup: (paymentGroupId: string) => orFailed(findPaid([paymentGroupId])),
    /** Whether an earlier attempt was successful after all. */
    checkAttempts: () => orFailed(findPaid(tried())),
  };
};
