import { keyMirror } from '#/core/constants/keyMirror';
import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

const MOBILE = `${REPLACE_URL_V1}/mobile/agreements`;

/** Under review, certified, begun, refused. The state is absent before the certification has begun. */
export const CertificateStatus = keyMirror('UNAUDITED', 'APPROVE', 'DRAFT', 'UNAPPROVE');
type CertificateStatusName = keyof typeof CertificateStatus;

export type AgreementSignState = Sparse<{
  certificateStatus: CertificateStatusName;
  invoiceStatus: string;
  whiteNoteStatus: string;
  signStatusDesc: string;
  hasCredit: boolean;
  creditLevel: string;
  isAgent: boolean;
}>;

export type CompanyAgreement = { id?: string; agreementStatus?: string | null };
export type AgreementList = AgreementSignState & { companyAgreementInfo?: CompanyAgreement[] | null };

/** The company as its business licence names it. */
export type BusinessLicense = Record<
  'companyName' | 'businessLicenseName' | 'businessAddress' | 'legalPerson' | 'regCode',
  string
>;
/** Object keys of the uploaded pictures. */
export type CertificationPictures = Record<
  'shopFacade' | 'workplace1' | 'workplace2' | 'businessLicenseCertificate',
  string
>;
export type CertificationDraft = Sparse<BusinessLicense & CertificationPictures>;
type ReviewedDraft = CertificationDraft &
  Sparse<{ authenticationStatus: CertificateStatusName; authenticationAuditRemark: string }>;
export type CertificateProfile = BusinessLicense &
  CertificationPictures & {
    contactPerson: string;
    contactNumber: string;
    customerManager?: string;
    customerManagerId?: string;
  };

export const getAgreements = () => Http.get<ApiResponse<AgreementSignState>>('/agreements/sign_state');
export const getAgreementsList = (agreementType: string) =>
  Http.get<ApiResponse<AgreementList>>(url`/agreements?agreementType=${agreementType}`);

// These five answer with the bare record.
export const getBusinessLicenseInfo = (objectKey: string) =>
  Http.post<{ businessLicenseInfo?: Sparse<BusinessLicense> | null }>(`${MOBILE}/analysis/business-license`, {
    url: objectKey,
  });
export const getDraftInfo = () => Http.get<{ whiteNoteProfiles?: ReviewedDraft | null }>(`${MOBILE}/white_note`);
export const saveQualificationDraftInfo = (draft: CertificationDraft) =>
  Http.post<unknown>(`${MOBILE}/qualification-profiles-draft`, draft);
export const submitCertificateProfile = (profile: CertificateProfile) =>
  Http.post<{ success?: boolean }>(`${MOBILE}/certificate-profile`, profile);
export const creditRemind = () => Http.get<{ success?: boolean }>(`${MOBILE}/credit-remind`);

export const getHistoryInvoiceProfiles = () => Http.get<unknown>(`${MOBILE}/invoice/enabled`);
export const getInvoiceProfiles = () => Http.get<unknown>(`${MOBILE}/invoice`);
export const submitInvoiceProfiles = (profile: object) => Http.post<unknown>(`${MOBILE}/invoice`, profile);
export const getWhiteNoteProfiles = getDraftInfo;
export const getInvoiceEnableOrderQuantity = () =>
  Http.get<unknown>(`${MOBILE}/invoice-enable/order-quantity/condition`);
export const generateRelationshipCertificate = (request: object) =>
  Http.post<unknown>(`${MOBILE}/generate-relationship-certificate`, request);

export const generateAgent = (id: string) => Http.post<unknown>('/mobile/agreements/generate-agent', { id });
export const signAgent = (id: string) => Http.post<unknown>(url`/mobile/agreements/sign-agent/${id}`);
export const saveDraftInfo = (draft: object) => Http.post<unknown>('/mobile/agreements/company-profiles-draft', draft);
export const submitWhiteNoteProfile = (profile: object) =>
  Http.post<unknown>('/mobile/agreements/white-note-profile', profile);
export const pdfFileTransformToImage = (pdfFileUrl: string, type: string) =>
  Http.post<unknown>('/mobile/agreements/pdf-to-image', { pdfFileUrl, type });
export const identifyIdCardDetail = (objectKey: string) =>
  Http.post<unknown>('/mobile/agreements/analysis/id-card', { url: objectKey });
export const refusedSign = (reason: string) => Http.post<unknown>('/mobile/agreements/contract/refuse', { reason });

export const getWhiteNoteContractUrl = (type = 'sign') =>
  Http.get<ApiResponse>(url`/agreements/contract_url?type=${type}`);
export const getNewDraftInfo = () => Http.get<ApiResponse>('/agreements/company_profile');
export const intendSignAgreement = (request: object) =>
  Http.post<ApiResponse>('/agreements/intend_sign_agreement', request);
export const signPictureLink = (request: object) => Http.post<ApiResponse>('/agreements/sign_picture_link', request);
export const intendSign = (memCode: string, businessPhase: string) =>
  Http.get<ApiResponse>(url`/agreements/intend_sign?memCode=${memCode}&businessPhase=${businessPhase}`);
export const guaranteeSignState = (memCode: string, businessPhase: string, protocolCode: string) =>
  Http.get<ApiResponse>(
    url`/agreements/guarantee_sign_state?memCode=${memCode}&businessPhase=${businessPhase}&protocolCode=${protocolCode}`,
  );
/** `query` is encoded by the caller. */
export const getAfterSaleServiceDeal = (query: string) => Http.get<ApiResponse>(`/agreements/detail?${query}`);
export const debitCardOCR = (request: object) => Http.post<ApiResponse>('/agreements/debit_card_ocr', request);
export const checkDebitInfo = (request: object) => Http.post<ApiResponse>('/agreements/check_debit_info', request);
export const getCompanyProfilesLegalPerson = () => Http.get<ApiResponse>('/agreements/companyprofiles/legalperson');
export const saveCompanyProfilesLegalPerson = (profile: object) =>
  Http.post<ApiResponse>('/agreements/companyprofiles/legalperson', profile);
export const getLivingAuthURL = () => Http.get<ApiResponse>('/agreements/authourization_url');
export const getFaceIdentification = () => Http.get<ApiResponse>('/agreements/identification_result');
export const getQrcode = () => Http.get<ApiResponse>('/agreements/qrcode');
export const ocrDistinguishCard = (request: object) => Http.post<ApiResponse>('/agreements/id_card_info', request);
export const saveCompanyProfileDraftData = (draft: object) =>
  Http.post<ApiResponse>('/agreements/company_profiles_draft', draft);
export const companyProfiles = (profile: object) => Http.post<ApiResponse>('/agreements/company_profiles', profile);

export const getThreeElementsCheck = (idNo: string, name: string, mobileNo: string, verifyPersonType: string) =>
  Http.get<ApiResponse>(
    url`/companies/three_elements_check?idNo=${idNo}&name=${name}&mobileNo=${mobileNo}&verifyPersonType=${verifyPersonType}`,
  );
export const getContractUrl = (request: object) => Http.post<ApiResponse>('/financial_joint/contract', request);
export const submitContractSign = (request: object) =>
  Http.post<ApiResponse>('/financial_joint/contract/sign', request);
export const getFinancialContractUrl = (request: object) =>
  Http.post<ApiResponse>('/financial_joint/signed_contract', request);
export const getFinancialJointOptions = () => Http.get<ApiResponse>('/financial_joint/options');
