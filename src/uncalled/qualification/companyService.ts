/*
 * Wraps the company, supplier and verification endpoints as thin functions. Each call builds one
 * request and returns what `Http` gives back, so response codes and failures are left to the
 * caller. Values a caller supplies for a path or query pass through the `url` tag, while posted
 * data travels as the body.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

/**
 * The result is typed `unknown`, so callers must narrow it before reading a field.
 */
export const getCompanyInfo = () => Http.get<unknown>(`${REPLACE_URL_V1}/mobile/agreements/company/current`);
export const getSuppliersBySearchCompanyName = (companyName: string) =>
  Http.get<ApiResponse>(url`/companies/suppliers?companyName=${companyName}`);
/**
 * Sends both lists whole and works out no difference between them. They share a type, so swapped
 * arguments still compile.
 */
export const updateSuppliers = (preStoreIds: string[], curStoreIds: string[]) =>
  Http.post<ApiResponse>('/supplier/update', { preStoreIds, curStoreIds });
export const getCommonSuppliers = () => Http.get<ApiResponse>('/supplier/common_supplier');
/**
 * `date` may be text or a number, since either ends up as text in the query.
 */
export const getValidateCaptchaData = (accountName: string, date: string | number) =>
  Http.get<ApiResponse>(url`/agreements/companies/captcha?accountName=${accountName}&date=${date}`);
/**
 * The object is itself the body, not nested under a key.
 */
export const updateVerification = (verification: object) =>
  Http.post<ApiResponse>('/agreements/verification', verification);
export const getCompanyId = (storeId: string) => Http.get<ApiResponse>(url`/store/${storeId}/company`);
/**
 * Needs a company id; `getCompanyId` is the lookup here that starts from a store id.
 */
export const getCompanyQualificationImage = (companyId: string) =>
  Http.get<ApiResponse>(url`/agreements/company_profiles/license_path?companyId=${companyId}`);
