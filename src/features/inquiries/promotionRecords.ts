import { flag, listOf, number, numberOrText, or, type Read, record, text } from '#/core/format/readers';
import type { FacilityId, InquiryId, ProductId, QuoteId, StoreId } from '#/services/ids';

/** Quotes that are about to be bought, to learn which promotions take effect. */
export type CalculationRequest = {
  productItems: {
    productId: QuoteId;
    mallProductId: ProductId;
    inquiryId: InquiryId;
    storeId: StoreId;
    /** Of the stock place that it ships from; "" when there is none. */
    facilityId?: FacilityId;
    baseUnitPrice: number;
    quantity: number;
  }[];
  /** Without a code the platform proposes the promotion; "NULL" asks for none. */
  promotionItems: { productId: QuoteId; promotionCode?: string | undefined }[];
  businessGroup: 'INQUIRY';
  businessUnit: string;
  inquiryId: InquiryId;
  arriveAddressId: string | undefined;
};

const promotion = record(
  { promotionCode: text, coupons: or(listOf(record({ couponName: text })), []) },
  'promotionCode',
);
/** An offer of a store, of which a quote can use one. */
export type Promotion = Read<typeof promotion>;

const selectedItem = record({ quotationProductId: text<QuoteId> }, 'quotationProductId');
const promotionMatch = record(
  {
    storeId: text<StoreId>,
    /** The quotes that use it together. */
    selectedItems: listOf(selectedItem),
    promotionCode: text,
    discountName: text,
    discountAmount: numberOrText,
    /** They come to enough for it. */
    available: or(flag, false),
    /** "SUPPLIER" for an offer of the store's own. */
    source: text,
  },
  'storeId',
  'promotionCode',
);
export type PromotionMatch = Read<typeof promotionMatch>;

const recommendation = record({ promotionMatches: or(listOf(promotionMatch), []) });
/** The promotions that the platform proposes for the chosen quotes. */
export type Recommendation = Read<typeof recommendation>;

const inquiryFreight = record({
  applyObjectId: text,
  applyObjectName: or(text, ''),
  totalFeeAmount: numberOrText,
  payFeeAmount: numberOrText,
  /** How much more has to be bought until it ships free. */
  balanceAmount: numberOrText,
  /** "Y": it ships free; "N": it doesn't yet. */
  freePost: text,
});
export type InquiryFreight = Read<typeof inquiryFreight>;

const summaries = record({
  totalAmount: number,
  totalDiscountAmount: number,
  totalOriginalAmount: number,
  summaryItems: or(listOf(record({ promotionTypeDisplayName: or(text, ''), totalDiscountAmount: number })), []),
});
/** What the chosen quotes come to after their promotions. */
export type Summaries = Read<typeof summaries>;

export const calculation = record({
  productItems: or(
    listOf(record({ quotationProductId: text<QuoteId>, promotions: or(listOf(promotion), []) }, 'quotationProductId')),
    [],
  ),
  inquiryFreights: or(listOf(inquiryFreight), []),
  recommend: or(recommendation, { promotionMatches: [] }),
  summaries,
});
export type Calculation = Read<typeof calculation>;

/** The chosen quotes of an inquiry, to learn which of them the company has to approve. */
export type PurchaseCheck = {
  inquiryId: InquiryId;
  productInfoParams: {
    userNeedsItemId: QuoteId;
    storeId: StoreId;
    facilityId: FacilityId;
    facilityName: string;
    quantity: number;
    itemVoiceType: 'Y' | 'N';
    openInvoiceType: 'YES' | 'NO';
  }[];
};
export const approval = record({
  approval: or(flag, false),
  inquiryItems: or(listOf(record({ approvalItems: or(listOf(record({ userNeedsItemId: text<QuoteId> })), []) })), []),
});
export type Approval = Read<typeof approval>;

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
