import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

type DocumentConfig = Sparse<{ zizavPointAgreements: Sparse<Record<'website' | 'privacy', string>> }>;

/** `templateUrl` is the address of the policy's page. */
export const getPrivacyPolicy = (type: string) =>
  Http.get<ApiResponse<{ templateUrl?: string | null }>>(url`/public/presale/policy?type=${type}`);
export const getApolloCommonConfig = (key = '') =>
  Http.get<ApiResponse<DocumentConfig>>(`/public/app/document_config${key && url`?key=${key}`}`);

export const uploadErrorInfo = (errorInfo: unknown) => Http.post<ApiResponse>('/public/errors', { errorInfo });
export const urlSwitch = (parameters: Record<string, string>) =>
  Http.get<ApiResponse>(
    `/public/url_switch?${Object.entries(parameters)
      .map(([name, value]) => url`${name}=${value}`)
      .join('&')}`,
  );
export const saveVinCodeRecord = (vinRecord: object) => Http.post<ApiResponse>('/vincode_records/save', vinRecord);
