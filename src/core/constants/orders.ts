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

/** What the host's page for the payment password is to do: set a first one, or replace the one there is. */
export const PaymentPasswordIntention = keyMirror('SETUP', 'UPDATE');
export type PaymentPasswordIntention = keyof typeof PaymentPasswordIntention;
