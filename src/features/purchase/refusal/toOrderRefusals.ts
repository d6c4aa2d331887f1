import { NewInquiryBuyErrorCode as code } from '#/core/http/ErrorCode';

/** What happens once the buyer has read why the purchase can't be settled: it is mended, left, or looked at again. */
export type FollowUp = 'certification' | 'invoice' | 'leave' | 'stores' | 'decoding' | 'shelves' | 'stock';

type Refusal =
  | { kind: 'question'; button: string; followUp: FollowUp }
  /** Names the stores that it concerns. */
  | { kind: 'stores'; followUp: FollowUp }
  | { kind: 'message'; followUp?: FollowUp };

const refusals: Partial<Record<number, Refusal>> = {
  [code.Authentication]: { kind: 'question', button: '去认证', followUp: 'certification' },
  [code.InvoiceConfiguration]: { kind: 'question', button: '去完善', followUp: 'invoice' },
  [code.StoreOffline]: { kind: 'stores', followUp: 'stores' },
  [code.InquiryInvalid]: { kind: 'message', followUp: 'leave' },
  [code.InquiryBack]: { kind: 'message', followUp: 'leave' },
  [code.InquiryDecode]: { kind: 'message', followUp: 'decoding' },
  [code.PruductOnAndOffShelves]: { kind: 'message', followUp: 'shelves' },
  [code.PruductQuantityNotFullContainer]: { kind: 'message', followUp: 'stock' },
  [code.PruductQuantityMin]: { kind: 'message', followUp: 'stock' },
  [code.PruductStock]: { kind: 'message', followUp: 'stock' },
};

export const refusalOf = (errorCode: number): Refusal => refusals[errorCode] ?? { kind: 'message' };

/** "以下商家已下线：【甲】【乙】" as a lead and the stores' names. */
export const splitStores = (message: string) => {
  const from = message.indexOf('【');
  const [title, list] = from < 0 ? ['', message] : [message.slice(0, from), message.slice(from)];
  const stores = list.replaceAll('【', '').replaceAll('】', '，').split('，');
  return { title, stores: stores.filter(Boolean) };
};
