import { keyMirror } from '#/core/constants/keyMirror';
import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

export const MOBILE = `${REPLACE_URL_V1}/mobile/agreements`;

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
