import { noChoice, type PayChoice } from '#/features/payment/payChoice';
import type { PayChannel, PaymentInfo, WalletInfo } from '#/features/payment/paymentRecords';

/** Which orders can't be paid any more: all, some, or the one that there was. */
export type Overdue = 'all' | 'part' | 'one';

/** All that the cashier knows. */
export type Cashier = {
  stage: 'loading' | 'failed' | 'shown';
  paymentGroupId: string;
  info: PaymentInfo | undefined;
  onlinePayArray: PayChannel[];
  wallets: WalletInfo[];
  choice: PayChoice;
  /** The orders that are paid, without those that have become overdue. */
  orderIds: string[];
  unPayableOrderIds: string[];
  overdue: Overdue;
  isOverdueShown: boolean;
  /** The user has put the dialog about them aside: it comes back at the next press. */
  isOverdueUnread: boolean;
  /** The last attempt. */
  tradeOrderNo: string;
  /** A payment got no answer: it may have been made. */
  isUnsure: boolean;
  isPaid: boolean;
  /** The company's registration number is missing. */
  isUnregistered: boolean;
  pwFailTimes: number;
  isPasswordWrong: boolean;
  hasAmountChanged: boolean;
};

export const newCashier: Cashier = {
  stage: 'loading',
  paymentGroupId: '',
  info: undefined,
  onlinePayArray: [],
  wallets: [],
  choice: noChoice,
  orderIds: [],
  unPayableOrderIds: [],
  overdue: 'all',
  isOverdueShown: false,
  isOverdueUnread: false,
  tradeOrderNo: '',
  isUnsure: false,
  isPaid: false,
  isUnregistered: false,
  pwFailTimes: 0,
  isPasswordWrong: false,
  hasAmountChanged: false,
};

/** Which dialog tells of overdue orders, by how many can still be paid and which were to be. */
export const overdueOf = (payable: number, orderIds: string[]): Overdue => {
  if (payable > 0) return 'part';
  return orderIds.length === 1 ? 'one' : 'all';
};

/** After so many wrong passwords the credit is locked. */
export const MOST_WRONG = 6;
export const isCreditLocked = ({ pwFailTimes }: Pick<Cashier, 'pwFailTimes'>) => pwFailTimes >= MOST_WRONG;

/** Nothing to pay with: the user has no right to. */
export const hasNoPermission = ({ onlinePayArray, wallets, info }: Cashier) =>
  onlinePayArray.length === 0 && wallets.length === 0 && !info?.creditEnable;
