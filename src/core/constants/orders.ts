import { keyMirror } from './keyMirror';

/** The logistics company code of the choice that a store recommends. */
export const OrderConstans = { StoreRecomandCode: 'SJTJ' } as const;

/** What the cashier's route shows. */
export const PaymentToScreen = keyMirror(
  'SubmitOrderResultScreen',
  'WhiteNoteRepaymentScreen',
  'CompanyAccountRepaymentScreen',
  'DepositRepaymentScreen',
);
