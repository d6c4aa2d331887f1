/*
 * Starts two kinds of payment by storing what the next page needs and then navigating there. The
 * card payment first fetches the bound cards and goes to the payment page or, without a card, to
 * the binding page. The wallet payment needs no request. State is changed through the actions the
 * caller passes in.
 */
import { Loading } from '#/core/host/Loading';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { getBandPinganCards } from './paymentService';

// Payments by a bound bank card and from a wallet. No page offers them yet; they lead to pages of the host's.

/** What a page that offers them keeps of a payment. */
type PaymentActions = {
  updatePaymentBankCards: (cards: object[]) => void;
  updateDefaultCardInfo: (card: object) => void;
  updatePaymentInfo: (payment: object) => Promise<void> | void;
};
type Payment = {
  paymentActions: PaymentActions;
  navigation: Pick<NavigationProp, 'navigate'>;
  paymentGroupId: string;
  tradeOrderNo: string;
  payReason: string;
  resultParams: object;
};

export const pingAnQuickPay = async ({ paymentAmount, ...payment }: Payment & { paymentAmount: number }) => {
  const { paymentActions, navigation, paymentGroupId, tradeOrderNo, payReason, resultParams } = payment;
  Loading.show();
  // The catch turns a failure into undefined, so the loading sign below is hidden in either case.
  const answer = await getBandPinganCards()
    .then(dataOf)
    .catch((failure) => {
      reportBug(failure);
      Toast.fail('平安支付方式异常，选择其他支付方式~');
    });
  Loading.hide();
  if (!answer) return;
  const cards = answer.bankCards ?? [];
  // The first card is the default one; an empty list leaves it undefined and leads to binding.
  const [first] = cards;
  paymentActions.updatePaymentBankCards(cards);
  if (first) paymentActions.updateDefaultCardInfo(first);
  const fromScreen = first ? 'SUBMIT_ORDER' : 'BIND_CARD';
  // Members of resultParams come last and override equal names, including fromScreen.
  paymentActions.updatePaymentInfo({ payReason, fromScreen, paymentGroupId, tradeOrderNo, ...resultParams });
  if (first) navigation.navigate('NewPingAnPay', { paymentGroupId, tradeOrderNo, paymentAmount });
  else navigation.navigate('NewPingAnBindCard');
};

type WalletPayment = Payment & { payType: string; productTypeId: string; totalAmount: number };

export const walletPay = async ({ payType, productTypeId, totalAmount, ...payment }: WalletPayment) => {
  const { paymentActions, navigation, paymentGroupId, tradeOrderNo, payReason, resultParams } = payment;
  // Awaited so that the update is finished before the page opens; if it rejects, no navigation
  // happens.
  await paymentActions.updatePaymentInfo({ paymentGroupId, tradeOrderNo, payReason, ...resultParams });
  navigation.navigate('NewWalletPay', { payType, productTypeId, totalAmount });
};
