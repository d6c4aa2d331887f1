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

/** What the pay module says of a payment; unsaid is what may have been paid without its knowledge. */
export type PayOutcome = 'paid' | 'unpaid' | 'notInstalled' | 'unsaid';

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
/** Only these words count: whatever else is said, or nothing, leaves it open. */
const reading = (words: Partial<Record<string, PayOutcome>>) => (word: unknown) => words[String(word)] ?? 'unsaid';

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
  outcomeOf: (answer) => {
    const code = Number.parseInt(String(fieldOf(answer, 'errCode')), 10);
    if (Number.isNaN(code)) return 'unsaid';
    return code === 0 ? 'paid' : 'unpaid';
  },
};

const alipayExtra: Launch['toExtra'] = async (payment) => {
  const { orderInfo } = dataOf(await getAliPayParams(toChannelOrder(payment)));
  return { orderInfo };
};
/** With other codes, as 8000 and 6004, Alipay doesn't know yet itself. */
const alipayApp: Launch = {
  toExtra: alipayExtra,
  outcomeOf: reading({ 9000: 'paid', 4000: 'unpaid', 6001: 'unpaid' }),
};

const isPaySuccess = reading({ true: 'paid', false: 'unpaid' });
const aliMiniPayStatus = reading({ 0: 'paid', 1: 'unpaid', 2: 'notInstalled' });

const launches: Partial<Record<string, Launch>> = {
  WechatProgram: {
    toExtra: ({ order }) => order,
    outcomeOf: (answer) => isPaySuccess(fieldOf(answer, 'isPaySuccess')),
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
    outcomeOf: (answer) => aliMiniPayStatus(fieldOf(answer, 'status')),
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
