/*
 * Issues the requests around agreements, invoices, identity checks and contract signing, one
 * request per call and with no state kept between calls. Two groups of endpoints sit side by side:
 * the ones under `MOBILE` or `/mobile/agreements` are typed `unknown`, and the rest are typed
 * `ApiResponse`. Several endpoints in the two groups have near-identical paths, so check the exact
 * path before replacing one function with another. Errors and response codes pass straight through
 * to the caller.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import { getDraftInfo, MOBILE } from '#/services/agreementService';

/**
 * Reads the `/enabled` sub-path, a different resource from the one `getInvoiceProfiles` reads.
 */
export const getHistoryInvoiceProfiles = () => Http.get<unknown>(`${MOBILE}/invoice/enabled`);
export const getInvoiceProfiles = () => Http.get<unknown>(`${MOBILE}/invoice`);
/**
 * Posts to the same path that `getInvoiceProfiles` reads; only the HTTP method separates them.
 */
export const submitInvoiceProfiles = (profile: object) => Http.post<unknown>(`${MOBILE}/invoice`, profile);
/**
 * An alias, not a wrapper: both names hold the same function, so a change to the parameters or
 * result of `getDraftInfo` shows up here too.
 */
export const getWhiteNoteProfiles = getDraftInfo;
export const getInvoiceEnableOrderQuantity = () =>
  Http.get<unknown>(`${MOBILE}/invoice-enable/order-quantity/condition`);
export const generateRelationshipCertificate = (request: object) =>
  Http.post<unknown>(`${MOBILE}/generate-relationship-certificate`, request);
/**
 * The id goes in the body here, whereas `signAgent` puts it in the path and sends no body.
 */
export const generateAgent = (id: string) => Http.post<unknown>('/mobile/agreements/generate-agent', { id });
export const signAgent = (id: string) => Http.post<unknown>(url`/mobile/agreements/sign-agent/${id}`);
/**
 * Uses the hyphenated mobile path; `saveCompanyProfileDraftData` posts to a separate underscore
 * path.
 */
export const saveDraftInfo = (draft: object) => Http.post<unknown>('/mobile/agreements/company-profiles-draft', draft);
export const submitWhiteNoteProfile = (profile: object) =>
  Http.post<unknown>('/mobile/agreements/white-note-profile', profile);
export const pdfFileTransformToImage = (pdfFileUrl: string, type: string) =>
  Http.post<unknown>('/mobile/agreements/pdf-to-image', { pdfFileUrl, type });
/**
 * The argument is an object key, but the request carries it in a field called `url`; renaming that
 * field would change the request.
 */
export const identifyIdCardDetail = (objectKey: string) =>
  Http.post<unknown>('/mobile/agreements/analysis/id-card', { url: objectKey });
export const refusedSign = (reason: string) => Http.post<unknown>('/mobile/agreements/contract/refuse', { reason });
/**
 * Omitting the argument, or passing `undefined`, requests `type=sign`.
 */
export const getWhiteNoteContractUrl = (type = 'sign') =>
  Http.get<ApiResponse>(url`/agreements/contract_url?type=${type}`);
/**
 * The path is singular, `company_profile`, while `companyProfiles` posts to the plural
 * `company_profiles`.
 */
export const getNewDraftInfo = () => Http.get<ApiResponse>('/agreements/company_profile');
export const intendSignAgreement = (request: object) =>
  Http.post<ApiResponse>('/agreements/intend_sign_agreement', request);
export const signPictureLink = (request: object) => Http.post<ApiResponse>('/agreements/sign_picture_link', request);
/**
 * A GET with two query values, unlike `intendSignAgreement`, which posts an object to another
 * path.
 */
export const intendSign = (memCode: string, businessPhase: string) =>
  Http.get<ApiResponse>(url`/agreements/intend_sign?memCode=${memCode}&businessPhase=${businessPhase}`);
/**
 * Extends the pair used by `intendSign` with a protocol code. All three parameters are strings, so
 * their order is not checked by the compiler.
 */
export const guaranteeSignState = (memCode: string, businessPhase: string, protocolCode: string) =>
  Http.get<ApiResponse>(
    url`/agreements/guarantee_sign_state?memCode=${memCode}&businessPhase=${businessPhase}&protocolCode=${protocolCode}`,
  );
/** `query` is encoded by the caller. */
export const getAfterSaleServiceDeal = (query: string) => Http.get<ApiResponse>(`/agreements/detail?${query}`);
export const debitCardOCR = (request: object) => Http.post<ApiResponse>('/agreements/debit_card_ocr', request);
export const checkDebitInfo = (request: object) => Http.post<ApiResponse>('/agreements/check_debit_info', request);
export const getCompanyProfilesLegalPerson = () => Http.get<ApiResponse>('/agreements/companyprofiles/legalperson');
/**
 * Writes to the path that `getCompanyProfilesLegalPerson` reads, so the two must change together.
 */
export const saveCompanyProfilesLegalPerson = (profile: object) =>
  Http.post<ApiResponse>('/agreements/companyprofiles/legalperson', profile);
/**
 * The spelling of the path is part of the request; altering it here would ask for a different
 * resource.
 */
export const getLivingAuthURL = () => Http.get<ApiResponse>('/agreements/authourization_url');
export const getFaceIdentification = () => Http.get<ApiResponse>('/agreements/identification_result');
export const getQrcode = () => Http.get<ApiResponse>('/agreements/qrcode');
export const ocrDistinguishCard = (request: object) => Http.post<ApiResponse>('/agreements/id_card_info', request);
export const saveCompanyProfileDraftData = (draft: object) =>
  Http.post<ApiResponse>('/agreements/company_profiles_draft', draft);
export const companyProfiles = (profile: object) => Http.post<ApiResponse>('/agreements/company_profiles', profile);
/**
 * Four strings in a row: a swapped `idNo` and `name` would compile and be sent under the wrong
 * query names.
 */
export const getThreeElementsCheck = (idNo: string, name: string, mobileNo: string, verifyPersonType: string) =>
  Http.get<ApiResponse>(
    url`/companies/three_elements_check?idNo=${idNo}&name=${name}&mobileNo=${mobileNo}&verifyPersonType=${verifyPersonType}`,
  );
/**
 * A POST although it fetches, because the request details travel as a body object.
 */
export const getContractUrl = (request: object) => Http.post<ApiResponse>('/financial_joint/contract', request);
export const submitContractSign = (request: object) =>
  Http.post<ApiResponse>('/financial_joint/contract/sign', request);
/**
 * Separate from `getContractUrl`: this one asks the `signed_contract` endpoint.
 */
export const getFinancialContractUrl = (request: object) =>
  Http.post<ApiResponse>('/financial_joint/signed_contract', request);
export const getFinancialJointOptions = () => Http.get<ApiResponse>('/financial_joint/options');
