import type { Change } from '#/core/async/useRecord';
import { noChoice, type PayChoice } from '#/features/payment/payChoice';
import type { PayChannel, PaymentInfo, WalletInfo } from '#/features/payment/paymentRecords';
import type { OrdersResultParams } from './cashierParams';

/** Which orders can't be paid any more: all, some, or the one that there was. */
export type Overdue = 'all' | 'part' | 'one';

/** A payment that may have been made: nobody who would know has said that it wasn't. */
export type Attempt = { tradeOrderNo: string; ordersResultParams: OrdersResultParams };

/** All that the cashier knows. */
export type Cashier = {
  stage: 'loading' | 'failed' | 'shown';
  paymentGroupId: string;
  info: PaymentInfo | undefined;
  onlinePayArray: PayChannel[];
  wallets: WalletInfo[];
  choice: PayChoice;
  /** A way to pay was chosen once, by the platform or by the buyer: when it is gone nothing takes its place by itself. */
  hasChosen: boolean;
  /** The orders that are paid, without those that have become overdue. */
  orderIds: string[];
  unPayableOrderIds: string[];
  overdue: Overdue;
  isOverdueShown: boolean;
  /** The user has put the dialog about them aside: it comes back at the next press. */
  isOverdueUnread: boolean;
  attempts: Attempt[];
  /** The payment whose result is followed: until the next press nothing is said here, and nothing more is paid. */
  followed: string | undefined;
  /** The company's registration number is missing. */
  isUnregistered: boolean;
  pwFailTimes: number;
  isPasswordWrong: boolean;
  hasAmountChanged: boolean;
};

/** Where it is kept: read as it is after a wait, and changed. */
export type CashierRecord = { read: () => Cashier; change: Change<Cashier> };

export const newCashier: Cashier = {
  stage: 'loading',
  paymentGroupId: '',
  info: undefined,
  onlinePayArray: [],
  wallets: [],
  choice: noChoice,
  hasChosen: false,
  orderIds: [],
  unPayableOrderIds: [],
  overdue: 'all',
  isOverdueShown: false,
  isOverdueUnread: false,
  attempts: [],
  followed: undefined,
  isUnregistered: false,
  pwFailTimes: 0,
  isPasswordWrong: false,
  hasAmountChanged: false,
};

/** What a new press begins with: what was said before it is over. */
export const newPress: Partial<Cashier> = {
  isOverdueShown: false,
  followed: undefined,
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

/** The platform was asked, and names nothing to pay with: the user has no right to. */
export const hasNoPermission = ({ onlinePayArray, wallets, info }: Cashier) =>
  info !== undefined && onlinePayArray.length === 0 && wallets.length === 0 && !info.creditEnable;
