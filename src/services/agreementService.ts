import { keyMirror } from '#/core/constants/keyMirror';
import { flag, listOf, type Read, type Reader, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

export const MOBILE = `${REPLACE_URL_V1}/mobile/agreements`;

/** Under review, certified, begun, refused. The state is absent before the certification has begun. */
export const CertificateStatus = keyMirror('UNAUDITED', 'APPROVE', 'DRAFT', 'UNAPPROVE');
type CertificateStatusName = keyof typeof CertificateStatus;

/** A rating; 0 is none. */
const level: Reader<string> = (value) => (value ? text(value) : undefined);

const signState = {
  certificateStatus: text<CertificateStatusName>,
  invoiceStatus: text,
  whiteNoteStatus: text,
  signStatusDesc: text,
  hasCredit: flag,
  creditLevel: level,
  isAgent: flag,
};
const agreementSignState = record(signState);
export type AgreementSignState = Read<typeof agreementSignState>;

const companyAgreement = record({ id: text, agreementStatus: text });
export type CompanyAgreement = Read<typeof companyAgreement>;

const license = {
  companyName: text,
  businessLicenseName: text,
  businessAddress: text,
  legalPerson: text,
  regCode: text,
};
/** The company as its business licence names it. */
export type BusinessLicense = Record<keyof typeof license, string>;
/** Object keys of the uploaded pictures. */
export type CertificationPictures = Record<
  'shopFacade' | 'workplace1' | 'workplace2' | 'businessLicenseCertificate',
  string
>;
const certificationDraft = record({
  ...license,
  shopFacade: text,
  workplace1: text,
  workplace2: text,
  businessLicenseCertificate: text,
  authenticationStatus: text<CertificateStatusName>,
  /** Why the reviewer has refused it. */
  authenticationAuditRemark: text,
});
export type CertificationDraft = Read<typeof certificationDraft>;
export type CertificateProfile = BusinessLicense &
  CertificationPictures & {
    contactPerson: string;
    contactNumber: string;
    customerManager?: string;
    customerManagerId?: string;
  };

/** A garage that has signed nothing may have no state at all. */
export const getAgreements = () =>
  Http.get<ApiResponse>('/agreements/sign_state').then(answerOf(agreementSignState, {}));
export const getAgreementsList = (agreementType: string) =>
  Http.get<ApiResponse>(url`/agreements?agreementType=${agreementType}`).then(
    answerOf(record({ ...signState, companyAgreementInfo: listOf(companyAgreement) })),
  );

// These five answer with the bare record.
export const getBusinessLicenseInfo = (objectKey: string) =>
  Http.post(`${MOBILE}/analysis/business-license`, { url: objectKey }).then(
    bareAnswerOf(record({ businessLicenseInfo: record(license) })),
  );
export const getDraftInfo = () =>
  Http.get(`${MOBILE}/white_note`).then(bareAnswerOf(record({ whiteNoteProfiles: certificationDraft })));
export const saveQualificationDraftInfo = (draft: BusinessLicense & CertificationPictures) =>
  Http.post<unknown>(`${MOBILE}/qualification-profiles-draft`, draft);
export const submitCertificateProfile = (profile: CertificateProfile) =>
  Http.post(`${MOBILE}/certificate-profile`, profile).then(bareAnswerOf(record({ success: flag })));
export const creditRemind = () => Http.get(`${MOBILE}/credit-remind`).then(bareAnswerOf(record({ success: flag })));
