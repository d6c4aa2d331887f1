import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { CompanyIds } from '#/features/identification/companyIds';
import type { PriceInquiryId, PurchaseInquiryId } from '#/features/identification/inquiryIds';
import type { InquiryPriceDetail } from './priceRecords';
import type { QuotesPriceDetail } from './quoteRecords';

/** What suppliers are asked for one part. */
export type PublishedPart = {
  /** The part's position in the inquiry. */
  skuIndex: number;
  intentionQualityIds: string[];
  /** Qualities that they were asked for before. */
  inquiriedQualityIds: string[];
  /** The part has no reference price and is asked for as it is. */
  isScarce?: true;
};

export type PublishedInquiry = {
  inquiryId: PriceInquiryId;
  /** The purchase inquiry to extend; without it a new one is made. */
  intentionInquiryId?: PurchaseInquiryId;
  parts: PublishedPart[];
};

export const getInquiryPriceDetail = (inquiryId: PriceInquiryId) =>
  Http.get<ApiResponse<InquiryPriceDetail>>(url`/inquiry_price/${inquiryId}`);
/** Determines the prices anew. */
export const freshInquiryPriceList = (inquiryId: PriceInquiryId, companyIds: CompanyIds) =>
  Http.put<ApiResponse<InquiryPriceDetail>>(url`/inquiry_price/${inquiryId}`, companyIds);

export const publishInquiry = (inquiry: PublishedInquiry) =>
  Http.post<ApiResponse<{ intentionInquiryId?: PurchaseInquiryId | null }>>('/inquiries', inquiry);
export const getQuotesPriceDetail = (intentionInquiryId: PurchaseInquiryId) =>
  Http.get<ApiResponse<QuotesPriceDetail>>(url`/quote/${intentionInquiryId}`);
