/*
 * Groups platform-wide requests: areas, bank lists, preferences, promotions, error reports and
 * scan records. Each function sends one request and returns its promise unchanged. Query text is
 * normally built by a single `url` template; `urlSwitch` differs because its parameter names are
 * known only at run time.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

/**
 * The prefix is joined outside the tag, so the tag receives only `geoId` as an inserted value.
 */
export const getAreaInfo = (geoId: string) => Http.get<ApiResponse>(REPLACE_URL_V1 + url`/public/area?geoId=${geoId}`);
export const getBankCityList = () => Http.get<ApiResponse>('/velkwallet_v2/cities');
/**
 * Only the city is required. `getBankListData('7')` asks for page 1 with 20 entries, and reaching
 * a later page means passing `bankName` first, since the parameters are positional.
 */
export const getBankListData = (cityId: string, bankName = '', pageNum = 1, pageSize = 20) =>
  Http.get<ApiResponse>(
    url`/velkwallet_v2/bank_list?cityId=${cityId}&bankName=${bankName}&pageNum=${pageNum}&pageSize=${pageSize}`,
  );
export const getPresentCity = (cityName: string) =>
  Http.get<ApiResponse>(url`/velkwallet_v2/city_by_name?cityName=${cityName}`);
/**
 * The id selects the entry in the path, and `entry` is sent whole as the PUT body.
 */
export const updatePerferences = (id: string, entry: object) => Http.put<ApiResponse>(url`/perferences/${id}`, entry);
export const getAppConfig = () => Http.get<ApiResponse>('/perferences/app_config');
/**
 * Takes an object with one string, not an array; several types must already be combined into that
 * string.
 */
export const getCustomerGroups = ({ types }: { types: string }) =>
  Http.get<ApiResponse>(url`/propagation/customergroups/exist?types=${types}`);
export const getCoupons = ({ types }: { types: string }) =>
  Http.get<ApiResponse>(url`/propagation/coupons?types=${types}`);
export const getNoRegions = (type: string) => Http.get<ApiResponse>(url`/propagation/no_regions?type=${type}`);
/**
 * Accepts any value and nests it under `errorInfo`, so the body is an object even when a plain
 * string is reported.
 */
export const uploadErrorInfo = (errorInfo: unknown) => Http.post<ApiResponse>('/public/errors', { errorInfo });
/**
 * Tags each name and value pair separately and joins them afterwards, which keeps the `&`
 * separators out of the tag. For example `{ a: '1', b: '2' }` gives `a=1&b=2`, in the object's own
 * key order. An empty object leaves the path ending in a question mark.
 */
export const urlSwitch = (parameters: Record<string, string>) =>
  Http.get<ApiResponse>(
    `/public/url_switch?${Object.entries(parameters)
      .map(([name, value]) => url`${name}=${value}`)
      .join('&')}`,
  );
export const saveVinCodeRecord = (vinRecord: object) => Http.post<ApiResponse>('/vincode_records/save', vinRecord);
