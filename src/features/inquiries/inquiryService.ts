/*
 * Sends the requests about inquiries, their supplements, invoices and promotions. Nearly all take
 * one path: Http sends the request, and answerOf reads the response with the record reader that
 * belongs to the endpoint. The functions share no state and catch nothing, so a rejected request
 * reaches the caller as a rejection.
 */
import { PlatformType } from '#/core/constants/enumerations';
import { isIOS } from '#/core/device/platform';
import { asSent, listOf } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { InquiryId } from '#/services/ids';
import { inquiryDetail } from './inquiryDetailRecords';
import {
  allowedAppend,
  carBrands,
  channel,
  type InquiryListQuery,
  inquiryFilterConditions,
  inquiryPage,
  inquiryStatusItem,
} from './inquiryRecords';
import {
  approval,
  type CalculationRequest,
  calculation,
  invoiceSupport,
  type PromotionTrialRequest,
  type PurchaseCheck,
  promotionTrial,
} from './promotionRecords';
import { recentAffairs, type SubmittedSupplement, supplementOutcome, supplementPageInfo } from './supplementRecords';

/**
 * Asked anew for each request that needs it; whatever is not iOS counts as Android.
 */
const device = () => (isIOS() ? PlatformType.IOS : PlatformType.ANDROID);

/**
 * Page and size go into the address, the query into the body. The list asks for page 1 first, so
 * pages count from one.
 */
export const newGetInquiryList = (query: InquiryListQuery, page: number, size: number) =>
  Http.post<ApiResponse>(url`/inquiries/list_new?page=${page}&size=${size}`, query).then(answerOf(inquiryPage));
/**
 * Statuses and users come in one answer, so a filter gets both or neither.
 */
export const getInquiryFilter = () =>
  Http.get<ApiResponse>('/inquiries/filter_conditions').then(answerOf(inquiryFilterConditions));
/**
 * Unlike the brands below, the channels have no empty list to fall back on when they can't be
 * read.
 */
export const getInquiryFilterChannel = () => Http.get<ApiResponse>('/jy/channels').then(answerOf(listOf(channel)));
export const getInquiryFilterBrand = () => Http.get<ApiResponse>('/jy/inquiry/brands').then(answerOf(carBrands));

/**
 * The body is the bare array, while the simple-demand request below wraps its ids in an object.
 */
export const getInquiriesStatus = (inquiries: { inquiryId: InquiryId; userNeedsItemIds?: string[] }[]) =>
  Http.post<ApiResponse>('/inquiries/status', inquiries).then(answerOf(listOf(inquiryStatusItem)));
/**
 * No reader is applied here: the caller gets the response as Http gives it and has to check its
 * shape.
 */
export const getSimpleDemandInquiriesStatus = (inquiryIds: InquiryId[]) =>
  Http.post<ApiResponse>('/simple_inquiry/status', { inquiryIds });
/**
 * The second piece begins with "&" because platform has already opened the query string. The
 * reader gives the detail without the needs that suppliers added, next to the record as sent.
 */
export const getInquiryDetailNew = (inquiryId: InquiryId, fromPage?: string) =>
  Http.get<ApiResponse>(
    url`/inquiries/${inquiryId}/detailV2?platform=${device()}` + (fromPage ? url`&fromPage=${fromPage}` : ''),
  ).then(answerOf(inquiryDetail));

/**
 * A flag that is missing counts as not allowed.
 */
export const getInquiryAllowAppend = (inquiryId: InquiryId) =>
  Http.get<ApiResponse>(url`/inquiries/append_by_inquiryId/${inquiryId}/is_allow`).then(answerOf(allowedAppend));
export const appendQualities = (addition: { inquiryId: InquiryId; qualities: (number | string)[] }) =>
  Http.post<ApiResponse>('/inquiries/append/qualities', addition).then(answerOf(asSent));

// A simple-demand inquiry has paths of its own.
export const getInquirySupplementData = (inquiryId: InquiryId, isSimpleDemand = false) =>
  Http.get<ApiResponse>(
    isSimpleDemand
      ? url`/simple_inquiry/resources?inquiryId=${inquiryId}`
      : url`/inquiries/supplement_page_info?inquiryId=${inquiryId}&platform=${device()}`,
  ).then(answerOf(supplementPageInfo));
/**
 * Both kinds of inquiry share this path and differ by Y or N, where the supplement requests switch
 * paths.
 */
export const getRecentAffairsQuote = (inquiryId: InquiryId, isSimpleDemand = false) =>
  Http.get<ApiResponse>(
    url`/recent_affairs/quote?inquiryId=${inquiryId}&isSimpleDemand=${isSimpleDemand ? 'Y' : 'N'}`,
  ).then(answerOf(recentAffairs));
/**
 * The flag defaults to false here as well, so a simple-demand inquiry has to pass it both when
 * reading and when submitting.
 */
export const submitInquirySupplementData = (supplement: SubmittedSupplement, isSimpleDemand = false) =>
  Http.post<ApiResponse>(
    isSimpleDemand ? '/simple_inquiry/resources_supplement' : '/inquiries/resources_supplement',
    supplement,
  ).then(answerOf(supplementOutcome));

/**
 * Spelled YES and NO, not Y and N as above.
 */
export const verifyInvoiceSupport = (stores: { storeId: string; openInvoice: 'YES' | 'NO' }[]) =>
  Http.post<ApiResponse>('/invoice/types', stores).then(answerOf(invoiceSupport));
export const getCalculationInfo = (request: CalculationRequest) =>
  Http.post<ApiResponse>('/promotion/purchase_discount/calculation', request).then(answerOf(calculation));
export const groupInquiryPurchaseCheck = (checks: PurchaseCheck[]) =>
  Http.post<ApiResponse>('/inquiries/rule/check', checks).then(answerOf(approval));
export const promotionMatch = (request: PromotionTrialRequest) =>
  Http.post<ApiResponse>('/promotion/promotion_match', request).then(answerOf(promotionTrial));
