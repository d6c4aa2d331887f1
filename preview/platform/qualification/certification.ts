import type { BusinessLicense, CertificationDraft, CertificationPictures } from '#/services/agreementService';
import { sampleUser } from '../../host/sampleUser';
import type { Accounts } from '../company/accounts';
import { ok, type Routes } from '../routing';

const license: BusinessLicense = {
  companyName: sampleUser.companyName ?? '',
  businessLicenseName: sampleUser.companyName ?? '',
  businessAddress: '广州市白云区太和镇大源北路 88 号',
  legalPerson: '陈志强',
  regCode: '91440111MA5D2X8K7P',
};

const draw = (drawing: string) =>
  new Blob(
    [`<svg xmlns="http://www.w3.org/2000/svg" width="720" height="540" viewBox="0 0 720 540">${drawing}</svg>`],
    { type: 'image/svg+xml' },
  );

const car = (x: number, colour: string) =>
  `<g transform="translate(${x} 330)"><path d="M0 70q4-34 40-38l26-30h84l34 32q32 2 34 36v22H0z" fill="${colour}"/><path d="M52 32l20-22h34v22zm62 0V10h32l24 22z" fill="#dfeaf2"/><circle cx="48" cy="92" r="22" fill="#2b2f36"/><circle cx="170" cy="92" r="22" fill="#2b2f36"/></g>`;

const bays = (colour: string) =>
  draw(
    `<rect width="720" height="540" fill="#e8ecf0"/><rect y="420" width="720" height="120" fill="#b9c1c9"/>${[
      40, 270, 500,
    ]
      .map((x) => `<rect x="${x}" y="90" width="180" height="330" fill="#f7f9fb" stroke="#f5a623" stroke-width="8"/>`)
      .join('')}${car(250, colour)}`,
  );

/** The garage's pictures, named as the certification names them. */
const pictures: Record<keyof CertificationPictures, () => Blob> = {
  shopFacade: () =>
    draw(
      `<rect width="720" height="540" fill="#cfe3f1"/><rect x="60" y="120" width="600" height="320" fill="#f4f1ea"/><rect x="60" y="120" width="600" height="84" fill="#d8432f"/><text x="360" y="178" font-family="sans-serif" font-size="44" font-weight="600" text-anchor="middle" fill="#fff">顺达汽车维修</text><rect x="100" y="240" width="220" height="200" fill="#8a97a3"/><rect x="400" y="240" width="220" height="200" fill="#8a97a3"/><rect y="440" width="720" height="100" fill="#9aa3ab"/>`,
    ),
  workplace1: () => bays('#2f6db5'),
  workplace2: () => bays('#d8432f'),
  businessLicenseCertificate: () =>
    draw(
      `<rect width="720" height="540" fill="#f6efdc"/><rect x="24" y="24" width="672" height="492" fill="none" stroke="#b08d3c" stroke-width="6"/><text x="360" y="120" font-family="sans-serif" font-size="56" text-anchor="middle" fill="#3b3220">营业执照</text>${[
        license.businessLicenseName,
        license.regCode,
        license.legalPerson,
        license.businessAddress,
      ]
        .map(
          (line, index) =>
            `<text x="70" y="${210 + index * 60}" font-family="sans-serif" font-size="26" fill="#3b3220">${line}</text>`,
        )
        .join('')}<circle cx="580" cy="420" r="58" fill="none" stroke="#d8432f" stroke-width="6"/>`,
    ),
};

const sampleDraft: CertificationDraft = {
  ...license,
  ...Object.fromEntries(Object.keys(pictures).map((name) => [name, `samples/${name}`])),
};

type Certification = { draft: CertificationDraft; readsLeft: number };

/** How often the state has to be read before the reviewer has decided. */
const READS_UNTIL_REVIEWED = 4;

const review = ({ regCode = '' }: CertificationDraft): CertificationDraft =>
  regCode.length === 18
    ? { authenticationStatus: 'APPROVE', authenticationAuditRemark: '' }
    : { authenticationStatus: 'UNAPPROVE', authenticationAuditRemark: '统一社会信用代码与营业执照不一致' };

/** Each garage has its own certification; the owner's stands from the start. */
export const certificationRoutes = (accounts: Accounts): Routes => {
  const certifications = new Map<string | undefined, Certification>([
    [sampleUser.companyId, { draft: { ...sampleDraft, authenticationStatus: 'APPROVE' }, readsLeft: 0 }],
  ]);
  const present = () => {
    const { companyId } = accounts.present();
    const known = certifications.get(companyId) ?? { draft: {}, readsLeft: 0 };
    certifications.set(companyId, known);
    return known;
  };
  const change = (draft: CertificationDraft) => Object.assign(present().draft, draft);
  const status = () => present().draft.authenticationStatus;
  const reviewed = () => {
    const certification = present();
    certification.readsLeft -= 1;
    if (certification.readsLeft === 0) change(review(certification.draft));
    return status();
  };
  const isCertified = () => status() === 'APPROVE';

  return {
    'GET /pictures/samples/:name': ({ params: { name = '' } }) => pictures[name as keyof typeof pictures]?.(),
    'GET /agreements/sign_state': () =>
      ok({
        certificateStatus: reviewed(),
        invoiceStatus: isCertified() ? 'APPROVE' : null,
        isAgent: true,
        signStatusDesc: isCertified() ? '已开通' : '',
      }),
    'GET /agreements': () =>
      ok(
        isCertified()
          ? {
              companyAgreementInfo: [{ id: 'AG3001', agreementStatus: 'SIGNED' }],
              hasCredit: true,
              creditLevel: 'A',
              whiteNoteStatus: 'APPROVE',
            }
          : { companyAgreementInfo: [], hasCredit: false, whiteNoteStatus: 'defalut' },
      ),
    'POST /terminal-v1/mobile/agreements/analysis/business-license': () => ({
      businessLicenseInfo: { ...license, companyName: accounts.present().companyName },
    }),
    'GET /terminal-v1/mobile/agreements/white_note': () => ({ whiteNoteProfiles: present().draft }),
    'POST /terminal-v1/mobile/agreements/qualification-profiles-draft': ({ body }) => {
      change({ ...body, authenticationStatus: status() ?? 'DRAFT' });
      return { success: true };
    },
    'POST /terminal-v1/mobile/agreements/certificate-profile': ({ body }) => {
      change({ ...body, authenticationStatus: 'UNAUDITED' });
      present().readsLeft = READS_UNTIL_REVIEWED;
      return { success: true };
    },
    'GET /terminal-v1/companies/:id': ({ params: { id } }) =>
      id === sampleUser.garageCompanyId ? { customerManagerId: 'M501', customerManagerName: '林晓东' } : {},
    'GET /terminal-v1/mobile/agreements/credit-remind': () => ({ success: true }),
    'GET /terminal-v1/mobile/users/certification-status': () => ({ authenticated: isCertified() }),
  };
};
