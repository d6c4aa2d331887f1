import { useState } from 'react';
import type { PayAnswers, PayRecord } from '#/core/host/modules';
import type { ToldOfPayment } from '../../host/deviceModules';
import { phone } from '../../host/phone';
import { Choices, Sheet } from './Sheet';

type Props = { payment: PayRecord; onAnswer: (answer?: ToldOfPayment) => void };

/** What each app says when it is paid, and when it isn't. */
const words: { [Product in keyof PayAnswers]: [paid: PayAnswers[Product], unpaid: PayAnswers[Product]] } = {
  WechatAPP: [{ errCode: 0 }, { errCode: -2 }],
  WechatProgram: [{ isPaySuccess: true }, { isPaySuccess: false }],
  AlipayAPP: ['9000', '6001'],
  AlipayProgram: [{ status: 0 }, { status: 1 }],
  PayForOther: [undefined, undefined],
};

const LATE = 3000;

/** Android shows the page again; iOS only tells that the whole app is back. */
const comeBack = () => {
  const moduleName = 'SubmitOrderResult';
  phone.emit(phone.platform === 'ios' ? 'VELK_EVENT_COME_BACK_FROM_BACKGROUND' : 'navigation_appear', { moduleName });
};

/** The app that a payment was handed to, where a person pays or doesn't. */
export const PaySheet = ({ payment, onAnswer }: Props) => {
  const [isLeft, setLeft] = useState(false);
  const [paid, unpaid] = words[payment.payProduct as keyof PayAnswers] ?? words.AlipayAPP;
  const pay = () => {
    const [trade = ''] = /TR\d+/.exec(payment.extra) ?? [];
    return fetch(`/platform/host/payments/${trade}`, { method: 'POST' });
  };
  const choices: Record<string, () => void> = {
    支付: async () => {
      await pay();
      onAnswer({ answer: paid });
    },
    取消支付: () => onAnswer({ answer: unpaid }),
    '支付，直接返回，没有结果': async () => {
      await pay();
      onAnswer();
      comeBack();
    },
    '没有支付，直接返回': () => {
      onAnswer();
      comeBack();
    },
    '支付，返回后才有结果': async () => {
      await pay();
      setLeft(true);
      comeBack();
      setTimeout(() => onAnswer({ answer: paid }), LATE);
    },
  };
  if (isLeft) return null;
  return (
    <Sheet
      title={payment.payType === 'WECHAT' ? '微信' : '支付宝'}
      onRefuse={() => onAnswer({ answer: unpaid })}
      refusal="关闭"
    >
      <Choices
        choices={Object.keys(choices).map((label) => ({ label, value: label }))}
        onChoose={(label) => choices[label]?.()}
      />
    </Sheet>
  );
};
