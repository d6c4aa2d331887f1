/*
 * Requests for tyre inquiries, from specifications and creation through quotes to supplementary
 * data, with insurance policies and licence recognition at the end. Each function makes one call
 * and returns its promise unchanged. Reads by id mostly use GET with the id in the path or query;
 * lists and finished request objects are posted. Spelling varies between tyre and tire in the
 * names, while the inquiry paths use `tyre_inquiry`.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/**
 * The id is a demand id, sent in the query; `getTireInquiryCheck` and its neighbours put theirs in
 * the path.
 */
export const getInquiryDetails = (demandId: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/demand?demandId=${demandId}`);
/**
 * Without an argument an empty filter list is posted, so the field is always present.
 */
export const getTyreSpecifications = (filter: object[] = []) =>
  Http.post<ApiResponse>('/tyre_inquiry/tyre/specifications', { filter });
/**
 * Count first, then type; the path lies outside `/tyre_inquiry`.
 */
export const getVinCodeRecords = (count: number, type: string) =>
  Http.get<ApiResponse>(url`/vincode_records?count=${count}&type=${type}`);
export const getTireInquiryCheck = (id: string) => Http.get<ApiResponse>(url`/tyre_inquiry/${id}/check`);
export const getTireInquiryVehicleModels = (id: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/vehicle/models/${id}`);
/**
 * Reads the specifications under one id, while `getTyreSpecifications` posts a filter to the same
 * path without an id.
 */
export const getTireInquiryTireSpecifications = (id: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/tyre/specifications/${id}`);
export const tireReleaseInquiry = (inquiry: object) => Http.post<ApiResponse>('/tyre_inquiry/create', inquiry);
export const checkInquirySpecification = (vin: string, partsText: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/condition?vin=${vin}&partsText=${partsText}`);
/**
 * `getTyreInquiryLabel` posts to a path below this one, so a change of the base path concerns
 * both.
 */
export const getQuoteDetail = (request: object) => Http.post<ApiResponse>('/tyre_inquiry/detail', request);
export const getQuoteProgressInfo = (request: object) => Http.post<ApiResponse>('/tyre_inquiry/progress_info', request);
/**
 * `isSentry` is written into the query even when false, as the text "false".
 */
export const getTyreInquiry = (demandId: string, isSentry = false) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/header?demandId=${demandId}&isSentry=${isSentry}`);
export const checkoutDetermine = (request: object) =>
  Http.post<ApiResponse>('/tyre_inquiry/determine_avail_product', request);
export const getTyreInquiryLabel = (request: object) => Http.post<ApiResponse>('/tyre_inquiry/detail/label', request);
export const getTyreInquiryTrial = (request: object) => Http.post<ApiResponse>('/tyre_inquiry/trial', request);
export const getTyreInquiryNumber = () => Http.get<ApiResponse>('/tyre_inquiry/number');
export const getTyreBrands = () => Http.get<ApiResponse>('/tyre_inquiry/brands');
/**
 * Brand codes are wrapped in `brandCodeList`, so callers pass the bare array.
 */
export const getTyrePatterns = (brandCodeList: string[]) =>
  Http.post<ApiResponse>('/tyre_inquiry/pattern', { brandCodeList });
export const getTyreProperty = () => Http.get<ApiResponse>('/tyre_inquiry/tyre_feature');
/**
 * Differs from the hint request below by one word in the path, `bubble`; both take only the demand
 * id.
 */
export const getTyreSupplementInfoEntryConfig = (demandId: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/find_goods_config?demandId=${demandId}`);
export const getTyreSupplementInfoHintConfig = (demandId: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/find_goods_bubble_config?demandId=${demandId}`);
/**
 * Saves what `loadTireSupplementData` reads back. Saving takes one object as the body, so a demand
 * id must already be in it if the server is to receive one.
 */
export const updateTireSupplementData = (supplement: object) =>
  Http.post<ApiResponse>('/tyre_inquiry/save/addition', supplement);
export const loadTireSupplementData = (demandId: string) =>
  Http.get<ApiResponse>(url`/tyre_inquiry/query/addition?demandId=${demandId}`);
/**
 * Posts the barcode in a body, under `/tyre` rather than `/tyre_inquiry`.
 */
export const checkTyreCode = (barcode: string) => Http.post<ApiResponse>('/tyre/check_tyre_code', { barcode });
export const limitTypeInquiry = () => Http.get<ApiResponse>('/tyre_inquiry/inquiry/limit');

export const getInsuranceDetail = (id: string) => Http.get<ApiResponse>(url`/aftersale/insurance_policy/${id}`);
export const submitInsurancePolicy = (policy: object) => Http.post<ApiResponse>('/aftersale/insurance_policy', policy);
/**
 * Despite its general name, this posts to the insurance policy path; `submitInsurancePolicy` uses
 * the same path without `/update`.
 */
export const updateInquiryInfo = (policy: object) =>
  Http.post<ApiResponse>('/aftersale/insurance_policy/update', policy);
/**
 * Sends the picture's address, not its bytes. The spelling `lisence` is part of the path.
 */
export const getOCRInfo = (imgUrl: string) => Http.post<ApiResponse>('/ocr/vehicle/lisence', { imgUrl });
