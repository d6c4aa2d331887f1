/*
 * Looks up vehicle master data: kits, parts by keyword or standard name, exploded pictures and
 * sale models. Most requests are built from a VIN and one or two further codes. `getProductSets`
 * alone has two possible answer shapes, so its caller must tell them apart, as `fetchProductSet`
 * does by looking for `products`.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

/** The parts that make up a kit, and how many of each. */
export type ProductSet = { products: { productCode: string; productName: string; productCount: number }[] };

/** The record comes bare or in the envelope. */
export const getProductSets = (vin: string, productSetId: string) =>
  Http.get<ApiResponse<ProductSet> | ProductSet>(url`/mobile/maindata/product_set/${productSetId}?vin=${vin}`);
export const getProductSetsNew = (request: object) => Http.post<ApiResponse>('/maindata/products_sets/v2', request);
/**
 * The keywords come first here but second in the query; three plain strings make a swap easy to
 * miss.
 */
export const searchParts = (keywords: string, vinCode: string, brandCode: string) =>
  Http.get<ApiResponse>(
    url`/mobile/maindata/associative-words/bomb-pics?vinCode=${vinCode}&keywords=${keywords}&brandCode=${brandCode}`,
  );
/**
 * Takes the keyword before the VIN, the reverse of `getGeneralParts`.
 */
export const fuzzySearchParts = (keyWord: string, vin: string) =>
  Http.get<ApiResponse>(url`/maindata/standard_names?vin=${vin}&keyWord=${keyWord}`);
export const getGeneralParts = (vin: string, standardName: string) =>
  Http.get<ApiResponse>(url`/maindata/fast_oe?vin=${vin}&standardName=${standardName}`);
export const getOeCodeGeneralParts = (vin: string, brandId: string, oeCode: string) =>
  Http.get<ApiResponse>(url`/maindata/origin_part_info?vin=${vin}&brandId=${brandId}&oeCode=${oeCode}`);
/**
 * The prefix is joined outside the `url` tag, so it stays a literal part of the address instead of
 * being handled as an inserted value.
 */
export const getBombPicByVin = (vinCode: string, originalPart: string) =>
  Http.get<ApiResponse>(
    REPLACE_URL_V1 + url`/mobile/products/getBombPicByVin?vinCode=${vinCode}&originalPart=${originalPart}`,
  );
export const getSaleModelsByVin = (vin: string) => Http.get<ApiResponse>(url`/maindata/sale_models_by_vin?vin=${vin}`);
