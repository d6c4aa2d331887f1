import { type Cents, toCents } from '#/core/format/money';
import type { PayChannel, PaymentInfo, WalletInfo } from '#/features/payment/paymentRecords';
import { isOnlinePay, isWhiteOrCompanyAmountPay, PayType } from '#/features/payment/payTypes';

/** How it is paid; all empty before anything is chosen. */
export type PayChoice = { payType: string; payProduct: string; payChannelCode: string };

export const noChoice: PayChoice = { payType: '', payProduct: '', payChannelCode: '' };

/** What paying online comes to. The platform leaves it out when it is no other amount. */
export const onlineAmount = ({ payOnlinePrice, payAmount }: Pick<PaymentInfo, 'payOnlinePrice' | 'payAmount'>): Cents =>
  toCents(payOnlinePrice) || toCents(payAmount);

/** What is paid: shown above everything, and sent with the payment. */
export const amountToPay = (info: PaymentInfo, { payType }: PayChoice): Cents =>
  isWhiteOrCompanyAmountPay(payType) ? toCents(info.payAmount) : onlineAmount(info);

/** What the pay button says. Some suppliers' orders take nothing of the company's credit. */
export const amountOnButton = (info: PaymentInfo, choice: PayChoice): Cents =>
  isWhiteOrCompanyAmountPay(choice.payType)
    ? toCents((info.nonExclusiveAmount ?? '') === '' ? info.payAmount : info.nonExclusiveAmount)
    : amountToPay(info, choice);

/** The channel that the platform proposes. */
export const getCurrentPayTypeAndPayProduct = (channels: PayChannel[], wallets: WalletInfo[] = []): PayChoice => {
  const proposed = channels.findLast(({ select }) => select);
  if (!proposed) return noChoice;
  const { payType, payProduct, payChannelCode } = proposed;
  const [wallet] = wallets;
  return payType === PayType.WALLET && wallet
    ? { payType: wallet.walletType, payProduct, payChannelCode: '' }
    : { payType, payProduct, payChannelCode };
};

/** What the buyer can choose among. */
export type Offer = {
  /** Absent for ordered goods, for which a deposit is paid: no credit, and no amounts. */
  info: PaymentInfo | undefined;
  channels: PayChannel[];
};

/** The channels that are shown at once, and those that are shown on request. */
export const listedChannels = (channels: PayChannel[]) => ({
  shown: channels.filter(
    ({ payType, payProduct, collapse }) =>
      !collapse &&
      payType !== PayType.WALLET &&
      payType !== PayType.CREDIT &&
      !(payType === PayType.QUICKPAY && payProduct === 'ADD_QUICK_PAY'),
  ),
  folded: channels.filter(({ collapse }) => collapse),
});

/** Whether the company's credit can be used now: it may be frozen, or not cover the order. */
export const isCreditUsable = ({
  creditFreeze,
  isInsufficientBalance,
}: Pick<PaymentInfo, 'creditFreeze' | 'isInsufficientBalance'>) => !creditFreeze && !isInsufficientBalance;

/** A choice that is on show and can be used; else none: nobody pays in a way that they don't see. */
export const asOffered = (choice: PayChoice, { info, channels }: Offer): PayChoice => {
  const { shown, folded } = listedChannels(channels);
  const isCredit = info?.creditEnable && isCreditUsable(info) && choice.payType === info.creditType;
  return isCredit || [...shown, ...folded].some((channel) => isChosen(choice, channel)) ? choice : noChoice;
};

/** What is chosen before the user has chosen: the company's credit whenever it can be used. */
export const defaultChoice = ({ info, channels }: Offer, wallets: WalletInfo[]): PayChoice =>
  info?.creditEnable && isCreditUsable(info) && info.creditType
    ? { ...noChoice, payType: info.creditType }
    : asOffered(getCurrentPayTypeAndPayProduct(channels, wallets), { info, channels });

export const isChosen = (choice: PayChoice, { payType, payProduct, payChannelCode }: PayChoice) =>
  choice.payType === payType && choice.payProduct === payProduct && choice.payChannelCode === payChannelCode;

/** The channel that a choice stands for. */
export const channelOf = (channels: PayChannel[], choice: PayChoice) =>
  channels.find((channel) => (choice.payProduct ? isChosen(choice, channel) : channel.payType === choice.payType));

/** How the platform names it. */
export const payMethodType = ({ payType }: PayChoice) => (isOnlinePay(payType) ? 'PAY_ONLINE' : payType);
