import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { useEffect, useEffectEvent, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useRecord } from '#/core/async/useRecord';
import { ZuEventName } from '#/core/events/ZuEventName';
import { isEmpty } from '#/core/format/values';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useOverlay } from '#/core/page/useOverlay';
import { asOffered, defaultChoice, noChoice } from '#/features/payment/payChoice';
import type { PaymentInfo } from '#/features/payment/paymentRecords';
import { getPaymentDepositInfo, getPaymentInfo, getPaymentWayListV2 } from '#/features/payment/paymentService';
import { PAY_OPTIONALS } from '#/features/payment/payTypes';
import { getPaymentGroupId } from '#/services/orderService';
import { useAppDispatch } from '#/store/AppStore';
import { getECUserInfo as readUser } from '#/store/userActions';
import { ordersOf, rightsFlagOf, type SubmitOrderData } from './cashierParams';
import { type Cashier, hasNoPermission, newCashier, newPress } from './cashierRecord';
import { useAttempts } from './useAttempts';
import { usePayability } from './usePayability';

const UNREGISTERED = 1001;

/** The channels that the platform allows; what it says when it refuses; or that nothing was heard of it. */
const askForChannels = async (paymentGroupId: string) => {
  try {
    const user = await getECUserInfo();
    const { errorCode, data } = await getPaymentWayListV2({
      cashierId: 1,
      device: 2,
      sceneNum: 'ORDERPAYMENT',
      paymentGroupId,
      tradeOrderNo: '',
      optionals: [{ extType: 'FACTOR', extField: 'SPC', extValue: PAY_OPTIONALS }],
      userLoginId: user?.userLoginId ?? '',
    });
    return errorCode === ErrorCode.SUCCESS && data ? data : { refusal: { code: errorCode, message: '' } };
  } catch (failure) {
    reportBug(failure);
    const body = (failure as HttpFailure | undefined)?.response?.data;
    return isPlainObject(body) ? { refusal: { code: Number(body.code), message: String(body.message ?? '') } } : {};
  }
};

const both = (info: Promise<PaymentInfo>, channels: ReturnType<typeof askForChannels>) =>
  Promise.all([info.catch(reportBug), channels]);

/** What is to be paid, and how it can be. */
export const useCashier = (submitOrderData: SubmitOrderData) => {
  const { shown, read, change } = useRecord<Cashier>(newCashier);
  const dispatch = useAppDispatch();
  const overlay = useOverlay();
  const isOpen = useIsOpen();
  const payability = usePayability({ read, change });
  const attempts = useAttempts({ read, change }, submitOrderData);
  const orders = ordersOf(submitOrderData);
  const { orderGoodsData, isResult, resultData } = submitOrderData;

  /** The name that the payment has; absent when there is nothing to pay or nobody can say. */
  const findGroup = async () => {
    if (orderGoodsData) {
      const { paymentGroupId } = orderGoodsData;
      return { paymentGroupId, isPayable: !(await payability.isPaid(paymentGroupId)) };
    }
    const { unPayableOrderIds, orderIds } = read();
    const hasOverdue = unPayableOrderIds.length > 0;
    if (isResult && !hasOverdue && resultData?.paymentGroupId && !resultData.isPilot) {
      return { paymentGroupId: resultData.paymentGroupId, isPayable: true };
    }
    const wanted = hasOverdue ? orderIds : orders.map(({ orderId }) => orderId);
    const found = await payability.checkOrders(wanted);
    if (found.kind === 'followed') return { paymentGroupId: found.paymentGroupId, isPayable: false };
    if (found.kind === 'payable' || found.kind === 'fewer') {
      const payable = found.kind === 'fewer' ? read().orderIds : wanted;
      return { ...dataOf(await getPaymentGroupId(payable)), isPayable: true };
    }
    change({ stage: found.kind === 'failed' ? 'failed' : 'shown' });
    return undefined;
  };

  const askForInfo = async (paymentGroupId: string) => {
    if (!orderGoodsData) return dataOf(await getPaymentInfo(paymentGroupId, rightsFlagOf(orders)));
    const info = dataOf(await getPaymentDepositInfo(paymentGroupId));
    return { ...info, payOnlinePrice: info.payOnlineAmount };
  };

  const [loadPayment] = useState(() => latestOnly(both));
  const requestPaymentInfoAndMethods = async (paymentGroupId: string) => {
    const answers = await loadPayment(askForInfo(paymentGroupId), askForChannels(paymentGroupId));
    if (answers === overtaken) return;
    const [info, channels] = answers;
    if (!info) {
      change({ stage: 'failed' });
      return;
    }
    const orderIds = info.payInfos.map(({ orderId }) => orderId).filter(Boolean);
    const { choice, hasChosen, onlinePayArray } = read();
    const shownInfo = orderGoodsData ? undefined : info;
    if ('payChannels' in channels) {
      const { payChannels, walletInfos } = channels;
      const offer = { info: shownInfo, channels: payChannels };
      const offered = hasChosen ? asOffered(choice, offer) : defaultChoice(offer, walletInfos);
      change({
        info,
        orderIds,
        onlinePayArray: payChannels,
        wallets: walletInfos,
        choice: offered,
        hasChosen: hasChosen || offered !== noChoice,
        stage: 'shown',
      });
      return;
    }
    change({ info, orderIds, choice: asOffered(choice, { info: shownInfo, channels: onlinePayArray }) });
    const { refusal } = channels;
    // What is left may do; with nothing to pay with, only trying again helps.
    change({ stage: !refusal && hasNoPermission(read()) ? 'failed' : 'shown' });
    if (refusal?.code === UNREGISTERED) change({ isUnregistered: true });
    else if (refusal?.message && isOpen()) Toast.fail(refusal.message);
  };

  const load = async () => {
    change({ ...newPress, stage: 'loading' });
    try {
      // Payments are made in the name of a user.
      if (isEmpty(await dispatch(readUser()))) {
        change({ stage: 'failed' });
        return;
      }
      const group = await findGroup();
      if (!group) return;
      const { paymentGroupId, isPayable } = group;
      change({ paymentGroupId });
      await requestPaymentInfoAndMethods(paymentGroupId);
      if (!isPayable) await attempts.followGroup(paymentGroupId);
    } catch (failure) {
      reportBug(failure);
      change({ stage: 'failed' });
    }
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
  }, []);

  const refreshPaymentData = async () => {
    const { paymentGroupId } = read();
    if (!paymentGroupId) return;
    overlay.show();
    await requestPaymentInfoAndMethods(paymentGroupId);
    overlay.hide();
  };
  useDeviceEvent(ZuEventName.RESET_VELKPAY_PASSWORD_SUCCESS, refreshPaymentData);

  return {
    cashier: shown,
    orders,
    isOrderGoods: orderGoodsData !== undefined,
    read,
    change,
    load,
    refreshPaymentData,
    payability,
    attempts,
    /** Chooses a way to pay anew from what the platform says now. */
    startAgain: () => {
      change({ choice: noChoice, hasChosen: false });
      return load();
    },
  };
};

export type CashierStore = ReturnType<typeof useCashier>;
