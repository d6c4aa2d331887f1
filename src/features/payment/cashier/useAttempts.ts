import { Navigation } from '#/core/navigation/Navigation';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useIsInFront } from '#/core/page/useIsInFront';
import { useIsOpen } from '#/core/page/useIsOpen';
import { ordersOf, type SubmitOrderData, toResultParams } from './cashierParams';
import type { Attempt, Cashier, CashierRecord } from './cashierRecord';

/** The attempts to pay that may have been successful, and the page that follows one. */
export const useAttempts = ({ read, change }: CashierRecord, submitOrderData: SubmitOrderData) => {
  const isOpen = useIsOpen();
  const isInFront = useIsInFront();
  const { orderGoodsData, isSmallOrder, toSmallRoute } = submitOrderData;

  const toAttempt = (tradeOrderNo: string, { paymentGroupId, info }: Cashier): Attempt => ({
    tradeOrderNo,
    ordersResultParams: toResultParams(paymentGroupId, info, ordersOf(submitOrderData), orderGoodsData !== undefined),
  });
  const drop = (attempt: Attempt) =>
    change(({ attempts }) => ({ attempts: attempts.filter((known) => known !== attempt) }));
  const keep = (attempt: Attempt) => {
    drop(attempt);
    change(({ attempts }) => ({ attempts: [...attempts, attempt] }));
  };

  /** Follows what may have been paid. This page stays below. */
  const follow = ({ tradeOrderNo, ordersResultParams }: Attempt) => {
    const isAgain = read().followed !== undefined;
    change({ followed: ordersResultParams.paymentGroupId });
    // The app may confirm what the buyer has said, or the platform: that opens no second page above the first one.
    return Navigation.arrive(isAgain ? isInFront : isOpen, ExtraRouteNames.OrderPayResult, {
      ordersResultParams,
      isSmallOrder,
      toSmallRoute,
      tradeOrderNo,
    });
  };
  /** The same for a payment that somebody else may have made. */
  const followGroup = (paymentGroupId: string) => {
    const isIt = ({ ordersResultParams }: Attempt) => ordersResultParams.paymentGroupId === paymentGroupId;
    return follow(read().attempts.findLast(isIt) ?? toAttempt('', { ...read(), paymentGroupId }));
  };

  return { toAttempt, keep, drop, follow, followGroup };
};
