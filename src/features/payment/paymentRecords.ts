import { keyMirror } from '#/core/constants/keyMirror';
import { flag, listOf, number, numberOrText, or, type Read, record, text } from '#/core/format/readers';

/** Why the company's credit is frozen. */
export const CreditFreezeCode = keyMirror(
  'BALANCE_INSUFFICIENT',
  'RISK_CONTROL',
  'SPECIAL_GOODS',
  'PASSWORD_EXCEED_LIMITS',
);

const payInfo = record({
  orderId: or(text, ''),
  storeId: or(text, ''),
  storeName: or(text, ''),
  /** Paid by credit, and paid online. */
  amount: numberOrText,
  payOnlinePrice: numberOrText,
  logistics: record({ logisticsDesc: or(text, '') }),
});
/** One order of a payment. */
export type PayInfo = Read<typeof payInfo>;

/** What is paid at once, and how it can be. Amounts come as numbers or as texts with thousands marks. */
export const paymentInfo = record({
  payInfos: or(listOf(payInfo), []),
  /** By credit. */
  payAmount: numberOrText,
  payOnlinePrice: numberOrText,
  /** The name of the same amount for ordered goods. */
  payOnlineAmount: numberOrText,
  /** What paying online saves. */
  payOnlineReduce: numberOrText,
  /** Without the suppliers whose orders take nothing of the credit, and theirs alone. */
  nonExclusiveAmount: numberOrText,
  exclusiveAmount: numberOrText,
  creditEnable: or(flag, false),
  creditFreeze: or(flag, false),
  creditFreezeCode: or(text, ''),
  creditFreezeTips: or(text, ''),
  creditType: or(text, ''),
  creditBalance: numberOrText,
  isInsufficientBalance: or(flag, false),
  showPasswordNotice: or(flag, false),
  isPaymentPasswordSet: or(flag, false),
  /** Milliseconds. */
  timeRemaining: or(number, 0),
});
export type PaymentInfo = Read<typeof paymentInfo>;

const payChannel = record({
  payType: or(text, ''),
  payProduct: or(text, ''),
  payChannelType: or(text, ''),
  payChannelCode: or(text, ''),
  payChannelUniqueCode: or(text, ''),
  payTypeName: or(text, ''),
  /** The platform proposes it. */
  select: or(flag, false),
  /** Shown only on request. */
  collapse: or(flag, false),
});
/** A way to pay online. */
export type PayChannel = Read<typeof payChannel>;

const walletInfo = record({ walletType: or(text, '') });
export type WalletInfo = Read<typeof walletInfo>;

export const payChannels = record({
  payChannels: or(listOf(payChannel), []),
  walletInfos: or(listOf(walletInfo), []),
});

export const checkout = record({
  /** "OK", "PW_ERROR", "PAY_AMOUNT_CHANGED"; anything else has failed for what its message says. */
  statusCode: or(text, ''),
  pwdFailTimes: or(number, 0),
  message: or(text, ''),
});
export type Checkout = Read<typeof checkout>;

/** What WeChat's own app is opened with. */
export const wechatOrder = record({
  partnerid: or(text, ''),
  prepayid: or(text, ''),
  timestamp: or(text, ''),
  noncestr: or(text, ''),
  package: or(text, ''),
  sign: or(text, ''),
});
