import { sumCents, timesCents, toCents, toYuan } from '#/core/format/money';
import { isInquiryProductDisabled, priceOf } from '#/features/order-services/purchase-needs/purchaseLines';
import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';

type Needs = Pick<PurchaseConfirm, 'needs'>;

const linesOf = ({ needs }: Needs) =>
  needs.flatMap((group) => group.quoteResults.map((line) => ({ group, line, isOut: isInquiryProductDisabled(line) })));

/** What is bought as things stand: the lines that are ticked and can be had. */
export const boughtLines = (purchase: Needs) => linesOf(purchase).filter(({ line, isOut }) => line.selected && !isOut);

/** What a piece costs, in yuan with whole cents. */
export const getDisplayPrice = (group: PurchaseStoreGroup, line: PurchaseQuoteLine) =>
  toYuan(toCents(priceOf(group, line)));

/** Names what is bought and how many of it: what is worked out for one such text holds for no other. */
export const quantitiesOf = (purchase: Needs) =>
  boughtLines(purchase)
    .map(({ line }) => `${line.quoteId}×${line.amount}`)
    .join();

/** What is ticked, and what it comes to before any promotion. */
export const summarize = (purchase: Needs) => {
  const lines = linesOf(purchase);
  const bought = boughtLines(purchase);
  return {
    isAllSelected: lines.every(({ line, isOut }) => isOut || line.selected),
    isAllUnSelected: bought.length === 0,
    isAllQuoteDisabled: lines.every(({ isOut }) => isOut),
    totalAmount: bought.reduce((sum, { line }) => sum + line.amount, 0),
    calculatePrice: sumCents(bought.map(({ group, line }) => timesCents(toCents(priceOf(group, line)), line.amount))),
  };
};
