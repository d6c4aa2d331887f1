import { flag, listOf, number, numberOrText, or, type Read, record, text } from '#/core/format/readers';
import type { Sparse } from '#/core/http/ApiResponse';
import type { InquiryId } from '#/services/ids';

/** Quotes that are about to be bought, to learn which promotions take effect. */
export type CalculationRequest = {
  productItems: {
    /** The quote's id; `mallProductId` is the product's. */
    productId: string;
    mallProductId: string;
    inquiryId: InquiryId;
    storeId: string;
    /** Of the stock place that it ships from; "" when there is none. */
    facilityId: string;
    baseUnitPrice: number;
    quantity: number;
  }[];
  promotionItems: { productId: string; promotionCode: string }[];
  businessGroup: 'INQUIRY';
  businessUnit: string;
  inquiryId: InquiryId;
  arriveAddressId: string;
};

export type Calculation = Sparse<{
  productItems: ({ quotationProductId: string } & Sparse<{
    unitPrice: number;
    labels: unknown[];
    promotions: Sparse<{ promotionCode: string; coupons: { couponName?: string | null }[] }>[];
  }>)[];
  inquiryFreights: unknown[];
  recommend: Sparse<{
    promotionMatches: Sparse<{
      storeId: string;
      promotionCode: string;
      discountName: string;
      available: boolean;
      source: string;
      selectedItems: { quotationProductId: string }[];
    }>[];
  }>;
  summaries: Sparse<{
    totalAmount: number;
    totalDiscountAmount: number;
    totalOriginalAmount: number;
    summaryItems: unknown[];
  }>;
}>;

/** The chosen quotes of an inquiry, to learn which of them the company has to approve. */
export type PurchaseCheck = {
  inquiryId: InquiryId;
  productInfoParams: {
    userNeedsItemId: string;
    storeId: string;
    facilityId: string;
    facilityName: string;
    quantity: number;
    itemVoiceType: 'Y' | 'N';
    openInvoiceType: 'YES' | 'NO';
  }[];
};
export type Approval = Sparse<{
  approval: boolean;
  inquiryItems: { approvalItems?: { userNeedsItemId: string }[] | null }[];
}>;

export type CardInductionRequest = {
  systemScenario: 'SETTLE_DETAIL_VIEW';
  businessGroup: string;
  businessUnit: string;
  productItems: {
    productId: string;
    inquiryId: InquiryId;
    storeId: string;
    quantity: number;
    price: number;
    adjustments: number[];
  }[];
};
/** What a discount card would save, by store and in all. */
export type CardInduction = Sparse<{
  storeSummaries: { storeId: string; [field: string]: unknown }[];
  summaries: Sparse<{ cardName: string; totalDiscountAmount: number; cardProductId: string }>;
}>;

/** The lines of a settlement, to learn what paying at once would save. */
export type PromotionTrialRequest = {
  businessGroup: string | undefined;
  businessUnit: string | undefined;
  productItems: { productId: string; baseUnitPrice: number; productNumber: number }[];
};
export const promotionTrial = record({
  trialTotalAdjustment: or(number, 0),
  /** Without freight. */
  trialTotalPrice: or(number, 0),
  promotionCalculateProductItems: or(
    listOf(record({ productId: text, trialAdjustment: numberOrText }, 'productId')),
    [],
  ),
});
export type PromotionTrial = Read<typeof promotionTrial>;

/** Whether stores let the buyer change their invoices, and why not. */
export const invoiceSupport = record({ invoiceInfo: or(listOf(record({ isChange: flag, message: text })), []) });
