import { sumCents, timesCents, toCents, toYuan } from '#/core/format/money';
import type { Summaries } from '#/features/inquiries/promotionRecords';
import {
  defaultFacility,
  isInquiryProductDisabled,
  priceOf,
} from '#/features/order-services/purchase-needs/purchaseLines';
import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';

type Stores = Pick<PurchaseConfirm, 'needs'>;

const linesOf = ({ needs }: Stores) =>
  needs.flatMap((group) => group.quoteResults.map((line) => ({ group, line, isOut: isInquiryProductDisabled(line) })));

/** What is bought as things stand: the lines that are ticked and can be had. */
export const boughtLines = (purchase: Stores) => linesOf(purchase).filter(({ line, isOut }) => line.selected && !isOut);

/** What a piece costs, in yuan with whole cents. */
export const getDisplayPrice = (group: PurchaseStoreGroup, line: PurchaseQuoteLine) =>
  toYuan(toCents(priceOf(group, line)));

/** Names what is bought and on what terms: what is worked out for one such text holds for no other. */
export const termsOf = (purchase: Stores) =>
  boughtLines(purchase)
    .map(({ group, line }) => {
      const { quoteId, amount, stockInfos, pickedPromotion } = line;
      // As JSON, in which no promotion picked and none wanted differ.
      return JSON.stringify([quoteId, amount, priceOf(group, line), defaultFacility(stockInfos), pickedPromotion]);
    })
    .join();

/** What the platform has worked out; a 0 that no discount explains says that it has not. */
export const workedOutTotal = ({ totalAmount, totalDiscountAmount }: Partial<Summaries>) =>
  totalAmount === 0 && !totalDiscountAmount ? undefined : totalAmount;

/** Whether everything among these that can be had is ticked. */
export const isAllTicked = (lines: PurchaseQuoteLine[]) =>
  lines.every((line) => line.selected || isInquiryProductDisabled(line));

/** What is ticked, and what it comes to before any promotion. */
export const summarize = (purchase: Stores) => {
  const lines = linesOf(purchase);
  const bought = boughtLines(purchase);
  return {
    isAllSelected: isAllTicked(lines.map(({ line }) => line)),
    isAllUnSelected: bought.length === 0,
    isAllQuoteDisabled: lines.every(({ isOut }) => isOut),
    selectedCount: bought.reduce((sum, { line }) => sum + line.amount, 0),
    calculatePrice: sumCents(bought.map(({ group, line }) => timesCents(toCents(priceOf(group, line)), line.amount))),
  };
};
