import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { type Cents, toYuan } from '#/core/format/money';
import type { PayRecord } from '#/core/host/modules';
import type { NativeUserInfo } from '#/core/host/userInfo';
import { dataOf } from '#/core/http/answerOf';
import type { PayChannel } from '#/features/payment/paymentRecords';
import {
  type ChannelOrder,
  type ChannelRecord,
  getAliPayParams,
  getWxPayParams,
  type TradeOrder,
} from '#/features/payment/paymentService';

/** What the pay module says of a payment. */
export type PayOutcome = 'paid' | 'unpaid' | 'notInstalled';

export type Payment = { channel: PayChannel; order: TradeOrder; user: NativeUserInfo };

const recordOf = ({
  payProduct,
  payChannelType,
  payChannelCode,
  payType,
  payChannelUniqueCode,
}: PayChannel): ChannelRecord => ({ payProduct, payChannelType, payChannelCode, payType, payChannelUniqueCode });

const toChannelOrder = ({ channel, order }: Payment): ChannelOrder => ({
  ...order,
  paymentModeCode: channel.payChannelCode,
  payChannel: recordOf(channel),
});

/** Opens a page of a mini program outside this app, which reads these names as they are. */
const friendsPage = ({ channel: { payProduct }, order, user }: Payment) => {
  const { paymentGroupId, tradeOrderNo, totalTradeAmount } = order;
  const query = [
    ['paymentGroupId', paymentGroupId],
    ['isPilotArea', true],
    ['totalTradeAmount', totalTradeAmount],
    ['paymentGroupId', paymentGroupId],
    ['tradeOrderNo', tradeOrderNo],
    ['userLoginId', user.userLoginId ?? ''],
    ['payProduct', payProduct],
    ['showPayOnlineDiscount', 1],
  ];
  return `/pages/payForOthers/payForOthers?${query.map((pair) => pair.join('=')).join('&')}`;
};

type Launch = {
  /** What the pay module needs to know of the payment beside its channel. */
  toExtra: (payment: Payment) => object | Promise<object>;
  outcomeOf: (answer: unknown) => PayOutcome;
  /** The user can come back without a word from the app that was opened, and is asked then. */
  isAsked?: boolean;
};

const fieldOf = (answer: unknown, name: string) => (isPlainObject(answer) ? answer[name] : undefined);
const paidIf = (isPaid: boolean): PayOutcome => (isPaid ? 'paid' : 'unpaid');

const wechatApp: Launch = {
  toExtra: async (payment) => {
    const { partnerid, prepayid, timestamp, noncestr, ...signed } = dataOf(
      await getWxPayParams(toChannelOrder(payment)),
    );
    return {
      partnerId: partnerid,
      prepayId: prepayid,
      timeStamp: timestamp,
      nonceStr: noncestr,
      package: signed.package,
      sign: signed.sign,
    };
  },
  outcomeOf: (answer) => paidIf(Number.parseInt(String(fieldOf(answer, 'errCode')), 10) === 0),
};

const alipayExtra: Launch['toExtra'] = async (payment) => {
  const { orderInfo } = dataOf(await getAliPayParams(toChannelOrder(payment)));
  return { orderInfo };
};
const alipayApp: Launch = { toExtra: alipayExtra, outcomeOf: (answer) => paidIf(answer === '9000') };

/** Only these words count: what can't be read is not paid. */
const aliMiniPayStatus: Partial<Record<string, PayOutcome>> = { 0: 'paid', 2: 'notInstalled' };

const launches: Partial<Record<string, Launch>> = {
  WechatProgram: {
    toExtra: ({ order }) => order,
    outcomeOf: (answer) => paidIf(fieldOf(answer, 'isPaySuccess') === true),
    isAsked: true,
  },
  PayForOther: {
    toExtra: (payment) => ({
      price: String(payment.order.totalTradeAmount),
      path: friendsPage(payment),
      title: `我在栩岚下了笔订单，需要您帮忙付款（${payment.user.displayName ?? ''}）`,
    }),
    outcomeOf: () => 'unpaid',
  },
  AlipayProgram: {
    toExtra: alipayExtra,
    outcomeOf: (answer) => aliMiniPayStatus[String(fieldOf(answer, 'status'))] ?? 'unpaid',
    isAsked: true,
  },
};

/** How a channel is launched: by its product, else as the app of its kind. */
export const launchOf = ({ payType, payProduct, payChannelType }: PayChannel): Launch => {
  const known = launches[payProduct];
  if (known) return known;
  return payType === 'WECHAT' ? wechatApp : { ...alipayApp, isAsked: payChannelType === 'LIANLIAN' };
};

export const toPayRecord = async (payment: Payment): Promise<PayRecord> => ({
  ...recordOf(payment.channel),
  extra: JSON.stringify(await launchOf(payment.channel).toExtra(payment)),
});

export const toTradeOrder = (paymentGroupId: string, tradeOrderNo: string, amount: Cents): TradeOrder => ({
  paymentGroupId,
  tradeOrderNo,
  totalTradeAmount: toYuan(amount),
});
