import { record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { CompanyIds } from '#/services/companyIds';
import type { PriceInquiryId, PurchaseInquiryId } from '#/services/ids';
import { type InquiryPriceQuality, priceDetail } from './priceRecords';
import { quotesDetail } from './quoteRecords';

type QualityId = InquiryPriceQuality['qualityId'];

/** What suppliers are asked for one part. */
export type PublishedPart = {
  /** The part's position in the inquiry. */
  skuIndex: number;
  intentionQualityIds: QualityId[];
  /** Qualities that they were asked for before. */
  inquiriedQualityIds: QualityId[];
  /** The part has no reference price and is asked for as it is. */
  isScarce?: true;
};

export type PublishedInquiry = {
  inquiryId: PriceInquiryId;
  /** The purchase inquiry to extend; without it a new one is made. */
  intentionInquiryId?: PurchaseInquiryId;
  parts: PublishedPart[];
};

const published = record({ intentionInquiryId: text<PurchaseInquiryId> });

export const getInquiryPriceDetail = (inquiryId: PriceInquiryId) =>
  Http.get<ApiResponse>(url`/inquiry_price/${inquiryId}`).then(answerOf(priceDetail));
/** Determines the prices anew. */
export const freshInquiryPriceList = (inquiryId: PriceInquiryId, companyIds: CompanyIds) =>
  Http.put<ApiResponse>(url`/inquiry_price/${inquiryId}`, companyIds).then(answerOf(priceDetail));

export const publishInquiry = (inquiry: PublishedInquiry) =>
  Http.post<ApiResponse>('/inquiries', inquiry).then(answerOf(published));
export const getQuotesPriceDetail = (intentionInquiryId: PurchaseInquiryId) =>
  Http.get<ApiResponse>(url`/quote/${intentionInquiryId}`).then(answerOf(quotesDetail));
