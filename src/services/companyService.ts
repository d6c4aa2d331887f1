import type { NativeUserInfo } from '#/core/host/userInfo';
import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

export type CustomerManager = { customerManagerId: string } & Sparse<{
  customerManagerName: string;
  cellphone: string;
}>;
export type ListedCompany = { companyId: string } & Sparse<
  Record<'companyName' | 'displayName' | 'companyCode' | 'legalPerson' | 'legalPersonMobile', string>
>;
export type JoinApplication = { isAppUser: true; userLoginName?: string } & Sparse<
  Record<'companyId' | 'companyName' | 'legalPerson' | 'displayName', string>
>;

/** A new garage; the fields of its place come with an address chosen on the map. */
export type CompanyInfo = {
  companyName: string;
  address: string;
  customerManager: string;
  customerManagerId: string;
  isCustomerManagerValidated: boolean;
} & Partial<
  Record<
    | 'provinceId'
    | 'provinceName'
    | 'cityId'
    | 'cityName'
    | 'countyId'
    | 'countyName'
    | 'villageGeoId'
    | 'villageGeoName'
    | 'longitude'
    | 'latitude'
    | 'houseNumber',
    string
  >
>;

type CodeEntry = { isAppUser: true; userLoginName?: string; inviteCode: string };

export const searchCustomerManagersByKeyword = (keyword = '') =>
  Http.get<ApiResponse<{ customerManagers?: CustomerManager[] | null }>>(
    url`/users/customer_managers?keyword=${keyword}`,
  );
export const queryCompanies = (keywords: string) =>
  Http.post<ApiResponse<{ content?: ListedCompany[] | null }>>('/companies/query_companies', { keywords });
export const joinCompanyReq = (application: JoinApplication) =>
  Http.post<ApiResponse>('/users/companies/join', application);
export const saveCompanyInfo = (company: CompanyInfo) => Http.post<ApiResponse>('/users/save_company_info', company);
export const setDefaultCompanyId = () => Http.put<ApiResponse>('/users/_current/default_company');

// These three answer with the bare record.
export const cancelApplicationForEntry = () => Http.put<{ success?: boolean }>(`${REPLACE_URL_V1}/mobile/users/cancel`);
export const getAuthenticationStatus = () =>
  Http.get<{ authenticated?: boolean }>(`${REPLACE_URL_V1}/mobile/users/certification-status`);
export const userInviteCodeJoinNewCompany = (entry: CodeEntry) =>
  Http.post<{ success?: boolean; userInfo?: NativeUserInfo }>(`${REPLACE_URL_V1}/mobile/users/person/join`, entry);
