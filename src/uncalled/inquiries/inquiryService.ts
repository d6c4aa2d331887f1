/*
 * Requests around inquiries: lists and details, suppliers, brands and parts, prices, promotions,
 * the inquiry cart and invoices. Each function builds a path and perhaps a body, then returns the
 * promise of `Http` directly, without caching, retrying or unpacking the answer. Values in a path
 * or query go through the `url` tag, while bodies are sent as given or wrapped in the field the
 * endpoint takes. Where `ApiResponse` has no type argument, callers get no description of the data
 * from here.
 */
import { PlatformType } from '#/core/constants/enumerations';
import { isIOS } from '#/core/device/platform';
import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { InquiryId } from '#/services/ids';

/**
 * The scenario is a literal type, so the compiler accepts this request for the settlement detail
 * view only. Each product item carries its own inquiry and store, so one request can span several
 * of both.
 */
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
  /**
   * Only `storeId` is described. Other fields can be read but are unknown, so a caller must narrow
   * them before use.
   */
  storeSummaries: { storeId: string; [field: string]: unknown }[];
  summaries: Sparse<{ cardName: string; totalDiscountAmount: number; cardProductId: string }>;
}>;

/**
 * The page comes first among the arguments but last in the query. Both numbers precede the store,
 * and swapping them would still compile.
 */
export const getInquiryList = (page: number, pageSize: number, storeId: string) =>
  Http.get<ApiResponse>(url`/inquiries/list?storeId=${storeId}&pageSize=${pageSize}&page=${page}`);
/**
 * The platform is decided at call time: iOS sends its own value, and any other platform is
 * reported as Android.
 */
export const getInquiryDetailSimple = (inquiryId: InquiryId) =>
  Http.get<ApiResponse>(
    url`/simple_inquiry/${inquiryId}/detail?platform=${isIOS() ? PlatformType.IOS : PlatformType.ANDROID}`,
  );
/**
 * The VIN may be null or absent even in a successful answer. `vinOf` in `productSetActions` turns
 * both into an empty string.
 */
export const getInquiryConciseDetails = (inquiryId: InquiryId) =>
  Http.get<ApiResponse<{ vin?: string | null }>>(url`/mobile/inquiries/${inquiryId}/concise_details`);
export const getInquiryForwardImage = (request: object) => Http.post<ApiResponse>('/inquiries/forward', request);

export const getAppointedSupplier = (request: object) =>
  Http.post<ApiResponse>('/supplier/appointed_supplier', request);
/**
 * Takes the bare id and wraps it, unlike the neighbouring `getAppointedSupplier`, which expects a
 * finished body.
 */
export const addCommonSupplier = (storeId: string) => Http.post<ApiResponse>('/supplier', { storeId });
export const getAppendSuppliers = (inquiryId: InquiryId) =>
  Http.get<ApiResponse>(url`/inquiries/append/${inquiryId}/suppliers`);
/**
 * Without store ids an empty list is still sent, so the body always has the `storeIds` field.
 */
export const appendSupplier = (inquiryId: InquiryId, storeIds: string[] = []) =>
  Http.put<ApiResponse>(url`/inquiries/append/${inquiryId}/suppliers`, { storeIds });
/**
 * Asks about one store for one inquiry: the inquiry is part of the path, the store part of the
 * query.
 */
export const getSupplierIsAllowAppend = (inquiryId: InquiryId, storeId: string) =>
  Http.get<ApiResponse>(url`/inquiries/append/${inquiryId}/suppliers/filter_reason?storeId=${storeId}`);
/**
 * A POST, although it is named as a read: the list of stores travels in the body, not in the
 * query.
 */
export const getQualityDiversions = (inquiryId: InquiryId, storeIds: string[]) =>
  Http.post<ApiResponse>('/inquiries/quality_diversions', { inquiryId, storeIds });

export const getAllBrandLists = () => Http.get<ApiResponse>('/inquiries/support_brands');
/**
 * The fields are free, so `URLSearchParams` writes and encodes the whole query. The result goes
 * into a plain template, since it is already encoded and not a single value for the `url` tag.
 */
export const getBrandDetail = (fields: Record<string, string>) =>
  Http.get<ApiResponse>(`/inquiries/brand_detail?${new URLSearchParams(fields)}`);
/**
 * Four ids in a row, three of them plain strings: the compiler won't notice if those are swapped.
 */
export const getBrandDetailShare = (inquiryId: InquiryId, userNeedsItemId: string, needId: string, oeId: string) =>
  Http.get<ApiResponse>(
    url`/inquiries/brand_share?inquiryId=${inquiryId}&userNeedsItemId=${userNeedsItemId}&needId=${needId}&oeId=${oeId}`,
  );
export const getInquiryProductDetail = (partType: string, brandId: string, partsNum: string) =>
  Http.get<ApiResponse>(url`/products/detail_for_inquiry?partType=${partType}&brandId=${brandId}&partsNum=${partsNum}`);
export const getOeCarSearch = (oeCode: string, brandId: string) =>
  Http.get<ApiResponse>(url`/maindata/oe_search?oeCode=${oeCode}&brandId=${brandId}`);
/**
 * Shares its name with a function in `epcService` that calls `/maindata/` instead of
 * `/maindata_v2/`.
 */
export const checkIfCanGoToEpcScreen = (vin: string) =>
  Http.get<ApiResponse>(url`/maindata_v2/vin_check_result?vin=${vin}`);
/**
 * The id goes into the path and the price into the body, whereas `correction4sPrice` sends
 * everything in the body.
 */
export const errorRecoveryApply = (id: string, price: object) =>
  Http.put<ApiResponse>(url`/inquiries/oe/${id}/4s_price`, price);
export const correction4sPrice = (price: object) => Http.put<ApiResponse>('/inquiries/4s_price_correction', price);
export const saveFeedbackResult = (feedback: object) => Http.post<ApiResponse>('/inquiries/feedback_result', feedback);

export const getCardInduction = (request: CardInductionRequest) =>
  Http.post<ApiResponse<CardInduction>>('/promotion/card/induction', request);
export const getPromotions = (request: object) => Http.post<ApiResponse>('/inquiries/promotion_info', request);
export const getRecommendPromotions = (request: object) =>
  Http.post<ApiResponse>('/inquiries/recommend_promotions', request);
export const getPromotionApportionInfo = (request: object) =>
  Http.post<ApiResponse>('/inquiries/apportion_promotions', request);
/**
 * The cart has its own promotion paths under `/inquiry-cart`; the pair above uses `/inquiries`
 * with the same endings.
 */
export const getInquiryCartRecommendPromotions = (request: object) =>
  Http.post<ApiResponse>('/inquiry-cart/recommend_promotions', request);
export const getInquiryCartPromotionApportionInfo = (request: object) =>
  Http.post<ApiResponse>('/inquiry-cart/apportion_promotions', request);
export const updateCartItem = (item: object) => Http.post<ApiResponse>('/inquiry-cart/update_cart/item', item);
/**
 * The spelling `facilitys` is the field name that goes out in the body, so renaming the parameter
 * changes the request.
 */
export const getCheckCloudInventory = (facilitys: object[]) =>
  Http.post<ApiResponse>('/inquiries/cloud_inventory/list', { facilitys });
export const getDefaultInvoice = () => Http.get<ApiResponse>('/inquiries/invoice');
