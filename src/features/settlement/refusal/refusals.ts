import { NewInquirySubmitOrderErrorCode } from '#/core/http/ErrorCode';

const code = NewInquirySubmitOrderErrorCode;

/** After these the settlement can't become an order any more. */
export const endingCodes: string[] = [code.AleadySubmitOrder, code.AleadyInvalid, code.Invalid, code.SubmitMiEqual];

/** Where the user mends what the order was refused for. */
export type Remedy = 'certification' | 'invoice' | 'address';

type Refusal =
  | { kind: 'question'; button: string; remedy: Remedy }
  /** Names the stores that it concerns. After it the order is settled afresh, unless that would change nothing. */
  | { kind: 'stores' | 'message'; settlesAfresh: boolean }
  | { kind: 'contract' };

const refusals: Partial<Record<string, Refusal>> = {
  [code.Authentication]: { kind: 'question', button: '去认证', remedy: 'certification' },
  [code.UserInvoice]: { kind: 'question', button: '去完善', remedy: 'invoice' },
  [code.ReceiveAddressInvalid]: { kind: 'question', button: '补全收货地址', remedy: 'address' },
  [code.StoreInvoice]: { kind: 'stores', settlesAfresh: false },
  [code.ItemInvoice]: { kind: 'stores', settlesAfresh: false },
  [code.SaleAreaVerify]: { kind: 'stores', settlesAfresh: true },
  [code.StoreOffline]: { kind: 'stores', settlesAfresh: true },
  [code.StoreError]: { kind: 'stores', settlesAfresh: true },
  [code.StoreNotLegitimate]: { kind: 'stores', settlesAfresh: true },
  [code.StorePerformanceNotLegitimate]: { kind: 'stores', settlesAfresh: true },
  [code.UserInvoiceExamine]: { kind: 'message', settlesAfresh: false },
  [code.HsSign]: { kind: 'contract' },
};

export const refusalOf = (refused: string): Refusal => refusals[refused] ?? { kind: 'message', settlesAfresh: true };
