import { useSubmit } from '#/core/async/useSubmit';
import { PlatformType } from '#/core/constants/enumerations';
import { isIOS } from '#/core/device/platform';
import { toYuan } from '#/core/format/money';
import { NativeLog } from '#/core/host/NativeLog';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { handleHttpError } from '#/core/http/handleHttpError';
import { toTradeOrder } from '#/features/payment/launch/payRecords';
import { useLaunch } from '#/features/payment/launch/useLaunch';
import { amountToPay, channelOf, payMethodType } from '#/features/payment/payChoice';
import { checkoutOrder, getTradeOrderInfoV2 } from '#/features/payment/paymentService';
import { isOnlinePay } from '#/features/payment/payTypes';
import type { Cashier } from './cashierRecord';
import { outcomeOf } from './checkoutOutcome';
import type { CashierStore } from './useCashier';
import { usePaymentPassword } from './usePaymentPassword';

/** The payment itself: one at a time, from the press until it has failed or was handed over. */
export const usePay = ({ read, change, checkPayable, isOrderGoods, toOrderPayResultPage }: CashierStore) => {
  const { launch, question } = useLaunch(toOrderPayResultPage);

  /** Without a number there is nothing to pay by. */
  const createTradeOrder = async ({ paymentGroupId, choice }: Cashier) => {
    const tradeOrderNo = await getTradeOrderInfoV2(paymentGroupId, payMethodType(choice)).then(
      ({ data }) => data?.tradeOrderNo ?? '',
      () => '',
    );
    change(tradeOrderNo ? { tradeOrderNo } : { stage: 'failed' });
    return tradeOrderNo;
  };

  const launchChannel = async (tradeOrderNo: string, { paymentGroupId, choice, info, onlinePayArray }: Cashier) => {
    const channel = channelOf(onlinePayArray, choice);
    if (!channel || !info) return;
    const order = toTradeOrder(paymentGroupId, tradeOrderNo, amountToPay(info, choice));
    // Another app pays now, and may never say so.
    change({ isUnsure: true });
    await launch({ channel, order, user: (await getECUserInfo()) ?? {} });
  };

  /** Pays as it stood when that was asked for: another way to pay can be chosen while the platform answers. */
  const checkOut = async (asked: Cashier, payPw = '') => {
    const { paymentGroupId, choice, info, orderIds } = asked;
    const tradeOrderNo = await createTradeOrder(asked);
    if (!tradeOrderNo || !info) {
      Toast.fail('支付失败');
      return;
    }
    const isOnline = isOnlinePay(choice.payType);
    const answer = await checkoutOrder({
      device: isIOS() ? PlatformType.IOS : PlatformType.ANDROID,
      payAmount: toYuan(amountToPay(info, choice)),
      payMethodType: payMethodType(choice),
      paymentGroupId,
      payPw,
      orderIds,
    });
    change({ isUnsure: false });
    const outcome = outcomeOf(answer, isOnline);
    if (outcome.kind === 'amountChanged') change({ hasAmountChanged: true });
    if (outcome.kind === 'launch') await launchChannel(tradeOrderNo, asked);
    if (outcome.kind === 'paid') await toOrderPayResultPage(tradeOrderNo);
    if (outcome.kind === 'wrongPassword') change({ pwFailTimes: outcome.failTimes, isPasswordWrong: true });
    if (outcome.kind === 'refused' && outcome.message) Toast.fail(outcome.message);
  };

  const { submit } = useSubmit((pay: () => Promise<void>) => pay(), {
    // The buyer goes on here after a wrong password, an unfinished payment or a look at the result.
    staysOpen: true,
    onFailure: (failure) => {
      const { code, message } = failure as HttpFailure;
      // Never the request: it holds the password.
      NativeLog.error(`收银台：支付请求失败 ${code ?? ''} ${message ?? ''}`);
      change({ isUnsure: true });
      handleHttpError(failure);
    },
  });
  const { askForPassword, forgetPassword } = usePaymentPassword((password) => {
    const asked = read();
    // It was typed for the credit, which may not be what is chosen any more.
    if (!isOnlinePay(asked.choice.payType)) submit(() => checkOut(asked, password));
  });

  const pay = async () => {
    NativeLog.info('收银台：点击支付');
    forgetPassword();
    const asked = read();
    const { choice, info, orderIds } = asked;
    const isOnline = isOnlinePay(choice.payType);
    if (!choice.payType || (!isOnline && info?.creditFreeze)) {
      Toast.info('请选择支付方式');
      return;
    }
    if (isOrderGoods && isOnline) {
      const tradeOrderNo = await createTradeOrder(asked);
      if (tradeOrderNo) await launchChannel(tradeOrderNo, asked);
      return;
    }
    const state = await checkPayable(orderIds);
    if (state === 'paid') await toOrderPayResultPage();
    if (state !== 'payable') return;
    if (!isOnline && info?.isPaymentPasswordSet) await askForPassword();
    else await checkOut(asked);
  };

  return { toPayOrder: () => submit(pay), askForPassword: () => submit(askForPassword), question };
};
