import type { Approval } from '#/features/inquiries/promotionRecords';
import type { PurchaseConfirm } from '#/features/order-services/purchase-needs/purchaseRecords';
import { qualityName } from '#/features/purchase/quote-line/qualityName';
import { boughtLines, getDisplayPrice } from './purchaseTotals';

/** The parts among those that are bought which the company has to approve of. */
export const toApprovalItems = (purchase: PurchaseConfirm, inquiryItems: Approval['inquiryItems']) => {
  const named = inquiryItems.flatMap(({ approvalItems }) =>
    approvalItems.map(({ userNeedsItemId }) => userNeedsItemId),
  );
  return boughtLines(purchase)
    .filter(({ line }) => named.includes(line.quoteId))
    .map(({ group, line }) => ({
      userNeedsItemId: line.quoteId,
      productName: line.needsName,
      partsNum: line.partsNum,
      brandName: line.brandName,
      qualityName: qualityName(line),
      price: getDisplayPrice(group, line),
      storeName: line.storeName,
    }));
};
export type ApprovalItem = ReturnType<typeof toApprovalItems>[number];
