import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/** The parts that make up a kit, and how many of each. */
export type ProductSet = { products: { productCode: string; productName: string; productCount: number }[] };

/** The record comes bare or in the envelope. */
export const getProductSets = (vin: string, productSetId: string) =>
  Http.get<ApiResponse<ProductSet> | ProductSet>(url`/mobile/maindata/product_set/${productSetId}?vin=${vin}`);
/** Exploded views. What comes is handed on unread. */
export const getBombPic = (vin: string, partNumbers: readonly string[]) =>
  Http.get<ApiResponse>(url`/maindata/bomb_pic?vin=${vin}&partsNum=${partNumbers}`);

export const getProductSetsNew = (request: object) => Http.post<ApiResponse>('/maindata/products_sets/v2', request);
