import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/** A flag or text that the platform keeps for the user; `name` says what it is for. */
export type PreferenceEntry = { key: string; name: string; value: string };

/** A key is set when its list is not empty. */
export const getPerferences = (key: string) =>
  Http.get<ApiResponse<{ perferences?: PreferenceEntry[] | null }>>(url`/perferences?key=${key}`);
export const createPerferences = (entry: PreferenceEntry) => Http.post<ApiResponse>('/perferences', entry);

export const updatePerferences = (id: string, entry: object) => Http.put<ApiResponse>(url`/perferences/${id}`, entry);
export const getAppConfig = () => Http.get<ApiResponse>('/perferences/app_config');
export const getCustomerGroups = ({ types }: { types: string }) =>
  Http.get<ApiResponse>(url`/propagation/customergroups/exist?types=${types}`);
export const getCoupons = ({ types }: { types: string }) =>
  Http.get<ApiResponse>(url`/propagation/coupons?types=${types}`);
export const getNoRegions = (type: string) => Http.get<ApiResponse>(url`/propagation/no_regions?type=${type}`);
