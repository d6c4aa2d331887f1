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
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useOverlay } from '#/core/page/useOverlay';
import { defaultChoice, noChoice } from '#/features/payment/payChoice';
import type { PaymentInfo } from '#/features/payment/paymentRecords';
import { getPaymentDepositInfo, getPaymentInfo, getPaymentWayListV2 } from '#/features/payment/paymentService';
import { PAY_OPTIONALS } from '#/features/payment/payTypes';
import { getPaymentResultInfo } from '#/features/payment/resultService';
import { checkOrderPayable, getPaymentGroupId } from '#/services/orderService';
import { useAppDispatch } from '#/store/AppStore';
import { getECUserInfo as readUser } from '#/store/userActions';
import { ordersOf, rightsFlagOf, type SubmitOrderData, toResultParams } from './cashierParams';
import { type Cashier, hasNoPermission, newCashier, overdueOf } from './cashierRecord';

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
  const arrive = useArrival();
  const orders = ordersOf(submitOrderData);
  const { orderGoodsData, isResult, resultData } = submitOrderData;

  /** Follows a payment that was made. This page stays below. */
  const toOrderPayResultPage = (tradeOrderNo?: string) => {
    const { paymentGroupId, info, tradeOrderNo: last } = read();
    change({ isPaid: true });
    return arrive(ExtraRouteNames.OrderPayResult, {
      ordersResultParams: toResultParams(paymentGroupId, info, orders, orderGoodsData !== undefined),
      isSmallOrder: submitOrderData.isSmallOrder,
      toSmallRoute: submitOrderData.toSmallRoute,
      tradeOrderNo: tradeOrderNo ?? last,
    });
  };

  /** Whether all these orders can still be paid. */
  const checkPayable = async (orderIds: string[]): Promise<'payable' | 'paid' | 'overdue' | 'failed'> => {
    const { isOverdueUnread, isUnsure, isPaid, paymentGroupId } = read();
    if (isOverdueUnread) {
      change({ isOverdueShown: true });
      return 'overdue';
    }
    const answer = await checkOrderPayable(orderIds).then(dataOf).catch(reportBug);
    if (!answer) {
      if (isOpen()) Toast.fail('支付失败,请返回重试');
      return 'failed';
    }
    const { payableOrderIds, unpayableOrderIds } = answer;
    const isPayable = unpayableOrderIds.length === 0;
    if (isUnsure || isPaid) {
      const result = await getPaymentResultInfo(paymentGroupId).then(dataOf).catch(reportBug);
      // Orders that were paid can't be paid any more either, none of them: until that is known, nobody must take them for
      // closed.
      if (result?.isPaid || payableOrderIds.length === 0) return 'paid';
    }
    if (isPayable) return 'payable';
    change({
      overdue: overdueOf(payableOrderIds.length, read().orderIds),
      isOverdueShown: true,
      orderIds: payableOrderIds,
      unPayableOrderIds: unpayableOrderIds,
    });
    return 'overdue';
  };

  /** The name that the payment has; absent when there is nothing to pay or nobody can say. */
  const findGroup = async () => {
    if (orderGoodsData) return orderGoodsData.paymentGroupId;
    const { unPayableOrderIds, orderIds } = read();
    const hasOverdue = unPayableOrderIds.length > 0;
    if (isResult && !hasOverdue && resultData?.paymentGroupId && !resultData.isPilot) return resultData.paymentGroupId;
    const wanted = hasOverdue ? orderIds : orders.map(({ orderId }) => orderId);
    const state = await checkPayable(wanted);
    if (state !== 'payable') {
      change({ stage: state === 'failed' ? 'failed' : 'shown' });
      if (state === 'paid') toOrderPayResultPage();
      return undefined;
    }
    return dataOf(await getPaymentGroupId(wanted)).paymentGroupId;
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
    if ('payChannels' in channels) {
      const { payChannels, walletInfos } = channels;
      const { choice } = read();
      change({
        info,
        orderIds,
        onlinePayArray: payChannels,
        wallets: walletInfos,
        choice: choice.payType ? choice : defaultChoice(info, payChannels, walletInfos),
        stage: 'shown',
      });
      return;
    }
    change({ info, orderIds });
    const { refusal } = channels;
    // What is left may do; with nothing to pay with, only trying again helps.
    change({ stage: !refusal && hasNoPermission(read()) ? 'failed' : 'shown' });
    if (refusal?.code === UNREGISTERED) change({ isUnregistered: true });
    else if (refusal?.message && isOpen()) Toast.fail(refusal.message);
  };

  const load = async () => {
    change({ stage: 'loading' });
    try {
      // Payments are made in the name of a user.
      if (isEmpty(await dispatch(readUser()))) {
        change({ stage: 'failed' });
        return;
      }
      const paymentGroupId = await findGroup();
      if (!paymentGroupId) return;
      change({ paymentGroupId });
      await requestPaymentInfoAndMethods(paymentGroupId);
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
    checkPayable,
    toOrderPayResultPage,
    /** Chooses a way to pay anew from what the platform says now. */
    startAgain: () => {
      change({ choice: noChoice });
      return load();
    },
  };
};

export type CashierStore = ReturnType<typeof useCashier>;
