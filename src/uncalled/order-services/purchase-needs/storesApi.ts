/*
 * Builds the requests about a single store and the product lists shown for stores. Each function
 * sends one request and hands back its promise untouched, so failures and error codes are left to
 * the caller. Some addresses carry the REPLACE_URL_V1 prefix and others don't, so it can't be
 * added in one common place.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

/**
 * The prefix is joined outside the template, so the url tag handles just the store id as a value.
 */
export const getStoreWeekday = (storeId: string) =>
  Http.get<{ todayIsWeekday?: boolean; nextWeekday?: number | string }>(
    REPLACE_URL_V1 + url`/mobile/stores/${storeId}/weekday`,
  );
export const getStoreTagProducts = (storeId: string, request: object) =>
  Http.post<ApiResponse>(url`/store/${storeId}/tag/products`, request);
/**
 * The default puts false rather than undefined into the query.
 */
export const getStoreHomeTagsProducts = (storeId: string, isFilterOrderGoods = false) =>
  Http.get<ApiResponse>(url`/store/${storeId}/home/tag/products?isFilterOrderGoods=${isFilterOrderGoods}`);
export const getStoreBasicInfos = (storeId: string) =>
  Http.get(REPLACE_URL_V1 + url`/mobile/stores/${storeId}/basic-infos`);
export const getStoreGroups = (storeId: string) => Http.get(REPLACE_URL_V1 + url`/mobile/stores/${storeId}/groups`);
export const getClassifiedList = (request: object) => Http.post<ApiResponse>('/store/classified_list', request);
export const getShoppingMallProductItems = (request: object) =>
  Http.post<ApiResponse>('/products/product_list', request);
export const getStoreFacilityDetail = (storeId: string) =>
  Http.get<ApiResponse>(url`/mobile/stores/${storeId}/facility-detail`);
export const getStoreAvailable = (storeId: string, countyGeoId: string) =>
  Http.get<ApiResponse>(url`/store/${storeId}/available?countyGeoId=${countyGeoId}`);
