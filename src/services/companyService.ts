import { asSent, flag, listOf, or, type Read, record, text } from '#/core/format/readers';
import { nativeUser } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

const customerManager = record(
  { customerManagerId: text, customerManagerName: text, cellphone: text },
  'customerManagerId',
);
export type CustomerManager = Read<typeof customerManager>;

const listedCompany = record({
  companyId: or(text, ''),
  companyName: or(text, ''),
  displayName: or(text, ''),
  companyCode: text,
  /** Who applies to join has to know that name. */
  legalPerson: or(text, ''),
  legalPersonMobile: or(text, ''),
});
export type ListedCompany = Read<typeof listedCompany>;

export type JoinApplication = { isAppUser: true } & Record<
  'userLoginName' | 'companyId' | 'companyName' | 'legalPerson' | 'displayName',
  string
>;

/** A new garage; the fields of its place come with an address chosen on the map. */
export type CompanyInfo = {
  companyName: string;
  address: string;
  customerManager: string;
  customerManagerId: string;
  isCustomerManagerValidated: boolean;
} & Record<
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
>;

type CodeEntry = { isAppUser: true; userLoginName: string; inviteCode: string };

export const searchCustomerManagersByKeyword = (keyword = '') =>
  Http.get<ApiResponse>(url`/users/customer_managers?keyword=${keyword}`).then(
    answerOf(record({ customerManagers: or(listOf(customerManager), []) })),
  );
export const queryCompanies = (keywords: string) =>
  Http.post<ApiResponse>('/companies/query_companies', { keywords }).then(
    answerOf(record({ content: or(listOf(listedCompany), []) })),
  );
export const joinCompanyReq = (application: JoinApplication) =>
  Http.post<ApiResponse>('/users/companies/join', application).then(answerOf(asSent));
export const saveCompanyInfo = (company: CompanyInfo) =>
  Http.post<ApiResponse>('/users/save_company_info', company).then(answerOf(asSent));
export const setDefaultCompanyId = () => Http.put<ApiResponse>('/users/_current/default_company');

// These three answer with the bare record.
export const cancelApplicationForEntry = () =>
  Http.put(`${REPLACE_URL_V1}/mobile/users/cancel`).then(bareAnswerOf(record({ success: flag })));
export const getAuthenticationStatus = () =>
  Http.get(`${REPLACE_URL_V1}/mobile/users/certification-status`).then(bareAnswerOf(record({ authenticated: flag })));
export const userInviteCodeJoinNewCompany = (entry: CodeEntry) =>
  Http.post(`${REPLACE_URL_V1}/mobile/users/person/join`, entry).then(
    bareAnswerOf(record({ success: flag, userInfo: nativeUser })),
  );
