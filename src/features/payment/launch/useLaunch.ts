import { useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { isIOS } from '#/core/device/platform';
import type { LifecycleEvent } from '#/core/events/hostEvents';
import { LifecycleEventName } from '#/core/events/LifecycleEventName';
import { ZuEventName } from '#/core/events/ZuEventName';
import { host, hostModule } from '#/core/host/modules';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { isToldByHost } from '#/core/http/refusals';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useAppDispatch, useAppSelector } from '#/store/AppStore';
import { wxSDKRegisterApp } from '#/store/systemActions';
import { launchOf, type Payment, type PayOutcome, toPayRecord } from './payRecords';

/** One payment that was handed to another app. */
type Launched<Attempt> = {
  attempt: Attempt;
  /** Nobody has said yet what became of it, so that the user is asked on the way back. */
  isAsked: boolean;
  isPaid: boolean;
};

/** The page comes back from the other app first. */
const RETURN = 500;

/** The pages that payments are made on. */
const payPages = ['SubmitOrderResult', 'NewWalletRecharge'];

const apps = {
  WECHAT: {
    missing: '未安装微信，无法支付',
    failed: '微信支付方式异常，选择其他支付方式~',
    isInstalled: async () => (await host.WeChatSDK?.isInstalled()) === true,
  },
  ALIPAY: {
    missing: '未安装支付宝，无法支付',
    failed: '支付宝支付方式异常，选择其他支付方式~',
    isInstalled: async () => (await host.VelkPay?.checkInstallAlipay()) === true,
  },
};
const hasApp = (payType: string): payType is keyof typeof apps => Object.hasOwn(apps, payType);

type Steps = {
  register: () => Promise<void>;
  isWanted: () => boolean;
  onHanded: () => void;
  onAnswer: (answer: unknown) => void;
  onFailure: () => void;
};

/** Gives a payment to the app that makes it. What keeps it from that is said. */
const handOver = async (payment: Payment, { register, isWanted, onHanded, onAnswer, onFailure }: Steps) => {
  const { payType } = payment.channel;
  if (!hasApp(payType)) return;
  const { missing, failed, isInstalled } = apps[payType];
  try {
    if (payType === 'WECHAT') await register();
    if (!(await isInstalled())) {
      Toast.info(missing);
      return;
    }
    const record = await toPayRecord(payment);
    const payModule = hostModule('VelkPay');
    if (!isWanted()) return;
    onHanded();
    payModule.pay(record, onAnswer);
  } catch (failure) {
    reportBug(failure);
    onFailure();
    if (isToldByHost(failure)) return;
    const refusal = (failure as HttpFailure | undefined)?.refusal;
    if (refusal && payType === 'WECHAT') Toast.fail(refusal);
    Toast.fail(failed);
  }
};

export const sayUnpaid = () => Toast.info('未支付成功，请重新支付');

type Options<Attempt> = {
  /** Asked last: a payment may have become needless while it was prepared. */
  isWanted: () => boolean;
  /** From now on it may be paid without a word. */
  onHanded: (attempt: Attempt) => void;
  /** The app that was to pay says that it did not. */
  onRefused: (attempt: Attempt) => void;
  /** It was made, as the user says, or the app, or one after the other. */
  onPaid: (attempt: Attempt) => void;
  /** The app has said nothing, and the user says that nothing was paid. */
  onDenied: () => void;
};

/** Hands payments to WeChat and Alipay, and learns what became of them: from them, else from the user. */
export const useLaunch = <Attempt>({ isWanted, onHanded, onRefused, onPaid, onDenied }: Options<Attempt>) => {
  const dispatch = useAppDispatch();
  const isWXRegister = useAppSelector(({ system }) => system.isWXRegister);
  const newest = useRef<Launched<Attempt>>(undefined);
  const [asked, setAsked] = useState<Launched<Attempt>>();
  const isOpen = useIsOpen();

  const forget = (launched: Launched<Attempt>) => {
    launched.isAsked = false;
    setAsked((current) => (current === launched ? undefined : current));
  };
  const forgetNewest = () => {
    if (newest.current) forget(newest.current);
  };
  const settlePaid = (launched: Launched<Attempt>) => {
    forget(launched);
    launched.isPaid = true;
    onPaid(launched.attempt);
  };

  const hear = (launched: Launched<Attempt>, outcome: PayOutcome, channel: Payment['channel']) => {
    const { payProduct, payType } = channel;
    const isMiniProgram = payProduct.endsWith('Program');
    const saysNo = outcome === 'unpaid' || outcome === 'notInstalled';
    // Another institution may pay without the knowledge of the app that was opened: then the user is still asked.
    if (saysNo && !launched.isPaid && (isMiniProgram || !launchOf(channel).isAsked)) onRefused(launched.attempt);
    if (outcome === 'paid') {
      forget(launched);
      // The mini program of WeChat has closed by then; the other apps have yet to.
      if (payProduct === 'WechatProgram' || payProduct === 'AlipayAPP') settlePaid(launched);
      else Timer.setTimeout(() => settlePaid(launched), RETURN);
    } else if (!isOpen() || launched.isPaid) return;
    else if (outcome === 'notInstalled') {
      forget(launched);
      if (hasApp(payType)) Toast.info(apps[payType].missing);
    } else if (isMiniProgram) {
      forget(launched);
      sayUnpaid();
    } else Toast.fail('支付未完成');
  };

  const launch = async (payment: Payment, attempt: Attempt) => {
    const { channel } = payment;
    forgetNewest();
    const launched: Launched<Attempt> = { attempt, isAsked: false, isPaid: false };
    newest.current = launched;
    await handOver(payment, {
      register: async () => (isWXRegister ? undefined : dispatch(wxSDKRegisterApp())),
      isWanted,
      onHanded: () => {
        launched.isAsked = launchOf(channel).isAsked ?? false;
        onHanded(attempt);
      },
      onFailure: () => {
        forget(launched);
        onRefused(attempt);
      },
      onAnswer: (answer) => {
        // A friend who pays tells nobody here.
        if (channel.payProduct !== 'PayForOther') hear(launched, launchOf(channel).outcomeOf(answer), channel);
      },
    });
  };

  const askOnReturn = (page: LifecycleEvent | undefined) => {
    if (payPages.includes(page?.moduleName ?? '') && newest.current?.isAsked) setAsked(newest.current);
  };
  useDeviceEvent(LifecycleEventName.NAVIGATION_APPEAR, askOnReturn, { heardBy: 'newest' });
  useDeviceEvent(
    ZuEventName.NAVIGATION_BACKGROUND,
    (page) => {
      if (isIOS()) askOnReturn(page);
    },
    { heardBy: 'newest' },
  );

  return {
    launch,
    /** For who pays anew, in whatever way: the question would be taken for one about that payment. */
    forgetNewest,
    /** Asks the user what became of a payment of which nothing was heard. */
    question: {
      visible: asked !== undefined,
      hideModal: () => setAsked(undefined),
      onUnpaid: () => {
        if (!asked) return;
        forget(asked);
        onDenied();
      },
      onPaid: () => asked && settlePaid(asked),
    },
  };
};
