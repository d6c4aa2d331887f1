import { isInquiryProductDisabled, isInvoiced } from '#/features/order-services/purchase-needs/purchaseLines';
import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';
import { getSameProductResult, type RepeatCheckItem } from '#/features/settlement/product/repeatedKits';

export type PurchaseRow = { key: string } & (
  | { kind: 'store'; group: PurchaseStoreGroup; needsIndex: number; isOut: boolean }
  | {
      kind: 'line';
      line: PurchaseQuoteLine;
      index: number;
      isLast: boolean;
      isOut: boolean;
      isInvoiced: boolean;
      isRepeated: boolean;
    }
);

const toRepeatCheck = (line: PurchaseQuoteLine): RepeatCheckItem => ({
  quoteId: line.quoteId,
  partsBrandQuality: line.partsBrandQualityId,
  brandId: line.brandId,
  partsNum: line.partsNum,
  products: line.suiteDetailInfo?.suiteDetail?.products ?? [],
});

/** The page from top to bottom: each store with its lines, of which those that can't be bought come last. */
export const toPurchaseRows = ({ needs }: Pick<PurchaseConfirm, 'needs'>): PurchaseRow[] => {
  const candidates = needs.flatMap(({ quoteResults }) => quoteResults.map(toRepeatCheck));
  return needs.flatMap((group, needsIndex): PurchaseRow[] => {
    const available = group.quoteResults.filter((line) => !isInquiryProductDisabled(line));
    const lines = [...available, ...group.quoteResults.filter(isInquiryProductDisabled)];
    return [
      { key: group.storeId, kind: 'store', group, needsIndex, isOut: available.length === 0 },
      ...lines.map((line, index) => ({
        key: line.quoteId,
        kind: 'line' as const,
        line,
        index,
        isLast: index === lines.length - 1,
        isOut: index >= available.length,
        isInvoiced: isInvoiced(group),
        isRepeated: getSameProductResult(toRepeatCheck(line), candidates) ?? false,
      })),
    ];
  });
};
