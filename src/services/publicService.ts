import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

type DocumentConfig = Sparse<{ zizavPointAgreements: Sparse<Record<'website' | 'privacy', string>> }>;

/** `templateUrl` is the address of the policy's page. */
export const getPrivacyPolicy = (type: string) =>
  Http.get<ApiResponse<{ templateUrl?: string | null }>>(url`/public/presale/policy?type=${type}`);
export const getApolloCommonConfig = (key = '') =>
  Http.get<ApiResponse<DocumentConfig>>(`/public/app/document_config${key && url`?key=${key}`}`);
