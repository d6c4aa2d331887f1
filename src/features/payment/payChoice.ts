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

/** What is chosen before the user has chosen: the company's credit whenever it can be used. */
export const defaultChoice = (
  { creditEnable, creditFreeze, creditType }: PaymentInfo,
  channels: PayChannel[],
  wallets: WalletInfo[],
): PayChoice =>
  creditEnable && !creditFreeze && creditType
    ? { ...noChoice, payType: creditType }
    : getCurrentPayTypeAndPayProduct(channels, wallets);

export const isChosen = (choice: PayChoice, { payType, payProduct, payChannelCode }: PayChoice) =>
  choice.payType === payType && choice.payProduct === payProduct && choice.payChannelCode === payChannelCode;

/** The channel that a choice stands for. */
export const channelOf = (channels: PayChannel[], choice: PayChoice) =>
  channels.find((channel) => (choice.payProduct ? isChosen(choice, channel) : channel.payType === choice.payType));

/** How the platform names it. */
export const payMethodType = ({ payType }: PayChoice) => (isOnlinePay(payType) ? 'PAY_ONLINE' : payType);
