import { useSubmit } from '#/core/async/useSubmit';
import { PlatformType } from '#/core/constants/enumerations';
import { isIOS } from '#/core/device/platform';
import { toYuan } from '#/core/format/money';
import { NativeLog } from '#/core/host/NativeLog';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { dataOf } from '#/core/http/answerOf';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { handleHttpErrorV2, handleSubmitError } from '#/core/http/handleHttpError';
import { isToldByHost, wasRefused } from '#/core/http/refusals';
import { useIsOpen } from '#/core/page/useIsOpen';
import { toTradeOrder } from '#/features/payment/launch/payRecords';
import { sayUnpaid, useLaunch } from '#/features/payment/launch/useLaunch';
import { amountToPay, channelOf, isCreditUsable, payMethodType } from '#/features/payment/payChoice';
import { type CheckoutRequest, checkoutOrder, getTradeOrderInfoV2 } from '#/features/payment/paymentService';
import { isOnlinePay } from '#/features/payment/payTypes';
import { type Attempt, type Cashier, newPress } from './cashierRecord';
import { outcomeOf } from './checkoutOutcome';
import type { CashierStore } from './useCashier';
import type { Payability } from './usePayability';
import { usePaymentPassword } from './usePaymentPassword';

const isByCredit = ({ choice: { payType }, info }: Cashier) =>
  payType !== '' && !isOnlinePay(payType) && (!info || isCreditUsable(info));
const sayUnchosen = () => Toast.info('请选择支付方式');

/** The payment itself: one at a time, from the press until it has failed or was handed over. */
export const usePay = ({ read, change, load, payability, attempts, isOrderGoods }: CashierStore) => {
  const { toAttempt, keep, drop, follow, followGroup } = attempts;
  const isOpen = useIsOpen();
  /** A payment that is being prepared ends when the buyer leaves, or when an earlier attempt turns out to be paid. */
  const isWanted = () => isOpen() && read().followed === undefined;

  const isPayable = async (found: Payability) => {
    if (found.kind === 'followed') await followGroup(found.paymentGroupId);
    if (found.kind === 'fewer') {
      await load();
      change({ hasAmountChanged: true });
    }
    return found.kind === 'payable' && isWanted();
  };
  const { launch, forgetNewest, question } = useLaunch<Attempt>({
    isWanted,
    onHanded: keep,
    onRefused: drop,
    onPaid: (attempt) => {
      // An app may say so after it has said no.
      keep(attempt);
      follow(attempt);
    },
    // The buyer may be wrong, and this answer too early: the next press asks again.
    onDenied: () =>
      submit(async () => {
        if (await isPayable(await payability.checkAttempts())) sayUnpaid();
      }),
  });

  /** Without a number there is nothing to pay by; it is absent where the host has said why. */
  const createTradeOrder = async ({ paymentGroupId, choice }: Cashier) => {
    const tradeOrderNo = await getTradeOrderInfoV2(paymentGroupId, payMethodType(choice))
      .then((answer) => dataOf(answer).tradeOrderNo ?? '')
      .catch((failure) => (isToldByHost(failure) ? undefined : ''));
    if (!tradeOrderNo) change({ stage: 'failed' });
    return tradeOrderNo;
  };

  const launchChannel = async (tradeOrderNo: string, asked: Cashier) => {
    const { paymentGroupId, choice, info, onlinePayArray } = asked;
    const channel = channelOf(onlinePayArray, choice);
    if (!channel || !info) return;
    const order = toTradeOrder(paymentGroupId, tradeOrderNo, amountToPay(info, choice));
    const user = (await getECUserInfo()) ?? {};
    await launch({ channel, order, user }, toAttempt(tradeOrderNo, asked));
  };

  /** Pays as it stood when that was asked for: another way to pay can be chosen while the platform answers. */
  const checkOut = async (asked: Cashier, payPw = '') => {
    const { paymentGroupId, choice, info, orderIds } = asked;
    const tradeOrderNo = await createTradeOrder(asked);
    if (!isWanted()) return;
    if (!tradeOrderNo || !info) {
      if (tradeOrderNo !== undefined) Toast.fail('支付失败');
      return;
    }
    const isOnline = isOnlinePay(choice.payType);
    const attempt = toAttempt(tradeOrderNo, asked);
    const request: CheckoutRequest = {
      device: isIOS() ? PlatformType.IOS : PlatformType.ANDROID,
      payAmount: toYuan(amountToPay(info, choice)),
      payMethodType: payMethodType(choice),
      paymentGroupId,
      payPw,
      orderIds,
    };
    const answer = await checkoutOrder(request).catch((failure) => {
      // The company's credit pays at once, also when its answer is lost.
      if (!isOnline && !wasRefused(failure)) keep(attempt);
      throw failure;
    });
    const outcome = outcomeOf(answer, isOnline);
    if (outcome.kind === 'amountChanged') change({ hasAmountChanged: true });
    if (outcome.kind === 'launch') await launchChannel(tradeOrderNo, asked);
    if (outcome.kind === 'paid') {
      keep(attempt);
      await follow(attempt);
    }
    if (outcome.kind === 'wrongPassword') change({ pwFailTimes: outcome.failTimes, isPasswordWrong: true });
    if (outcome.kind === 'refused') handleHttpErrorV2(answer, () => Toast.fail(outcome.message));
  };

  const { submit } = useSubmit((step: () => Promise<unknown>) => step(), {
    // The buyer goes on here after a wrong password, an unfinished payment or a look at the result.
    staysOpen: true,
    onFailure: (failure) => {
      // Neither the request nor what the platform says of it: both may hold the password.
      NativeLog.error(`收银台：支付请求失败 ${(failure as HttpFailure).code ?? ''}`);
      handleSubmitError(failure);
    },
  });
  const { askForPassword, forgetPassword } = usePaymentPassword((password) => {
    const asked = read();
    // It was typed for the credit, which may not be what is chosen any more.
    if (!isByCredit(asked)) {
      sayUnchosen();
      return;
    }
    submit(async () => {
      if (await isPayable(await payability.checkAttempts())) await checkOut(asked, password);
    });
  });

  const pay = async () => {
    NativeLog.info('收银台：点击支付');
    forgetPassword();
    forgetNewest();
    const asked = read();
    const { choice, info, orderIds, paymentGroupId } = asked;
    const isOnline = isOnlinePay(choice.payType);
    if (!isOnline && !isByCredit(asked)) {
      sayUnchosen();
      return;
    }
    if (isOrderGoods && isOnline) {
      if (!(await isPayable(await payability.checkGroup(paymentGroupId)))) return;
      const tradeOrderNo = await createTradeOrder(asked);
      if (tradeOrderNo) await launchChannel(tradeOrderNo, asked);
      return;
    }
    if (!(await isPayable(await payability.checkOrders(orderIds)))) return;
    if (!isOnline && info?.isPaymentPasswordSet) await askForPassword();
    else await checkOut(asked);
  };

  const begin = (step: () => Promise<unknown>) =>
    submit(() => {
      change(newPress);
      return step();
    });
  return { toPayOrder: () => begin(pay), askForPassword: () => begin(askForPassword), question };
};
