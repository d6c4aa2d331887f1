/*
 * Answers the requests about the user's account, phone number and company. Accounts holds the
 * user's record, while the pending applications, the invitation code and the verification codes
 * live as long as one set of routes. Joining a garage takes two stages: apply only marks the user
 * as waiting, and repeated reads of the user by the host run decide, which writes the outcome into
 * the record. Founding a company skips the waiting and takes effect at once.
 */
import type { NativeUserInfo } from '#/core/host/userInfo';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { CustomerManager, ListedCompany } from '#/services/companyService';
import { ok, type Routes, refused } from '../routing';
import type { Accounts } from './accounts';
import { createVerifyCodes } from './verifyCodes';

/** Codes and numbers of which something special comes; any other is taken. */
export const sampleCodes = {
  unknownInvitation: 'NOBODY',
  /** The phone number of another account. */
  takenCellphone: '13900139000',
};

/**
 * The display name drops everything up to the last 市 or 区 and the ending 有限公司: '广州市天河区骏达汽车维修有限公司'
 * becomes '骏达汽车维修'.
 */
const company = (companyId: string, companyName: string, legalPerson: string, legalPersonMobile = '') =>
  ({
    companyId,
    companyName,
    displayName: companyName.replace(/^.+[市区]|有限公司$/g, ''),
    companyCode: `GZ${companyId}`,
    legalPerson,
    legalPersonMobile,
  }) satisfies ListedCompany;

/**
 * The type promises at least one company, so companies[0] can be used without a check.
 */
const companies: [ListedCompany, ...ListedCompany[]] = [
  company('2101', '广州市天河区骏达汽车维修有限公司', '何志远', '13802012345'),
  company('2102', '广州市番禺区大石老黄汽修 & 钣喷中心', '黄伟', '13500006688'),
  company('2103', '佛山市南海区大沥诚信汽车服务有限公司', '欧阳建军', '020-86661234'),
  company('2104', '深圳市宝安区车之家汽车维修有限公司', ''),
  company('2105', '东莞市虎门镇顺达汽车维修服务有限公司', '梁'),
];
/** Its administrator turns everybody away. */
export const refusingCompany = '2103';

const customerManagers: CustomerManager[] = [
  { customerManagerId: 'M501', customerManagerName: '林晓东', cellphone: '13710001000' },
  { customerManagerId: 'M502', customerManagerName: '林小敏', cellphone: '13710002000' },
  { customerManagerId: 'M503', customerManagerName: '郑凯' },
];

/**
 * Null and undefined become '', so an empty search text matches every company name.
 */
const text = (value: unknown) => String(value ?? '');

/** What tells in a user's record to which garage they belong. */
const inCompany = (companyId: string, companyName: string): NativeUserInfo => ({
  joinParty: true,
  entryApplied: false,
  companyId,
  garageCompanyId: companyId,
  companyName,
  company: { _id: companyId, companyName },
  position: 'CHILD_ACCOUNT',
  roleId: 'COMPANY_STAFF',
});

const wrongCode = refused(ErrorCode.VERIFICATION_CODE_ERROR, '验证码错误');

/** How often the host has to read the user before a company's administrator has decided. */
const READS_UNTIL_DECISION = 3;

export const companyRoutes = (accounts: Accounts): Routes => {
  const verifyCodes = createVerifyCodes();
  // Read anew on each call, because the number changes with update_cellphone and with whoever
  // signs in.
  const ownCellphone = () => accounts.present().cellphone ?? '';
  let invitationCode = '';
  /** What each applicant becomes once the garage has decided: nothing more when it turns them down. */
  const applications = new Map<string | undefined, { readsLeft: number; joined: NativeUserInfo | undefined }>();
  // Applications are kept by login id, so signing in as somebody else neither loses nor advances
  // the first one's application.
  const applicant = () => accounts.present().userLoginId;

  // Undefined stands for a garage that will turn the applicant down. The answer is still ok, as
  // the refusal shows only after the decision.
  const apply = (joined: NativeUserInfo | undefined) => {
    const { joinParty, entryApplied } = accounts.present();
    // Keeps it to one open application for each user, and none for somebody who already belongs to
    // a company.
    if (joinParty || entryApplied) return refused(ErrorCode.BUSINESS_ERROR, '您已有公司或待审批的申请');
    applications.set(applicant(), { readsLeft: READS_UNTIL_DECISION, joined });
    accounts.change({ entryApplied: true });
    return ok();
  };
  const decide = () => {
    const application = applications.get(applicant());
    if (!application) return;
    // Starting at 3, the first two reads leave 2 and 1 and end here; the third reaches 0 and
    // decides.
    application.readsLeft -= 1;
    if (application.readsLeft > 0) return;
    applications.delete(applicant());
    // Spreading undefined adds nothing, so a refused applicant only stops waiting and may apply
    // again.
    accounts.change({ entryApplied: false, ...application.joined });
  };

  return {
    // How the host learns what has become of its user; the app has no such request.
    'GET /host/user': () => {
      // Has to run before the changes are read, so that the third read already brings the outcome.
      decide();
      return accounts.changed();
    },

    'GET /public/verify_code': ({ query: { channelId = '', cellphone = '' } }) => {
      // Takes mobile numbers of eleven digits starting with 1: '13800138000' passes,
      // '020-86661234' doesn't.
      if (!/^1\d{10}$/.test(cellphone)) return refused(ErrorCode.CELLPHONE_ERROR, '手机号格式不正确');
      verifyCodes.send(channelId, cellphone);
      return ok();
    },
    'GET /users/identify_Verification': ({ query: { verifyCode, channelId = '' } }) =>
      verifyCodes.isRight(verifyCode, channelId, ownCellphone()) ? ok() : wrongCode,
    'GET /users/company_by_tel': ({ query: { cellphone = '' } }) =>
      ok({ company: [sampleCodes.takenCellphone, ownCellphone()].includes(cellphone) ? companies[0] : null }),
    'PUT /users/update_cellphone': ({ body: { cellphone, verifyCode } }) => {
      const number = text(cellphone);
      // The code is checked against the new number, not the present one, and for the channel
      // 'BIND_CELLPHONE', so it must have been sent to that number for that purpose.
      if (!verifyCodes.isRight(verifyCode, 'BIND_CELLPHONE', number)) return wrongCode;
      // Both fields change together: the checks here read cellphone, while the staff list shows
      // contactNumber.
      accounts.change({ cellphone: number, contactNumber: number });
      return ok();
    },
    'GET /users/is_pilot': () => ok(true),
    'GET /users/invitation_code': () => ok({ invitationCode }),
    'POST /users/invitation_code': () => {
      // The same code each time; until this request the GET answers ''.
      invitationCode = 'SD8F2K';
      return ok({ invitationCode });
    },
    'GET /users/disable/reasons': () =>
      ok({ reasons: ['维修厂已停业', '更换手机号', '不再使用本平台采购', '配件价格不合适', '其他'] }),
    'POST /users/disable': () => ok(),

    'GET /users/customer_managers': ({ query: { keyword = '' } }) =>
      ok({ customerManagers: customerManagers.filter((manager) => manager.customerManagerName?.includes(keyword)) }),
    'POST /companies/query_companies': ({ body }) =>
      ok({ content: companies.filter(({ companyName }) => companyName?.includes(text(body.keywords))) }),
    'POST /users/companies/join': ({ body }) => {
      const { companyId, companyName } = body as ListedCompany;
      return apply(companyId === refusingCompany ? undefined : inCompany(companyId, companyName));
    },
    'POST /terminal-v1/mobile/users/person/join': ({ body }) => {
      // This answer is a bare success flag, without the wrapping of ok or refused.
      if (body.inviteCode === sampleCodes.unknownInvitation) return { success: false };
      const [{ companyId, companyName }] = companies;
      // Any other code applies to the first company, 2101. It can still fail when the user has a
      // company or is waiting, and on success userInfo shows the user as waiting, not yet as
      // joined.
      const success = apply(inCompany(companyId, companyName)).errorCode === ErrorCode.SUCCESS;
      return success ? { success, userInfo: accounts.changed() } : { success };
    },
    'PUT /terminal-v1/mobile/users/cancel': () => {
      // False when nothing was pending; the waiting flag is cleared either way.
      const success = applications.delete(applicant());
      accounts.change({ entryApplied: false });
      return { success };
    },
    'POST /users/save_company_info': ({ body }) => {
      if (accounts.present().joinParty) return refused(ErrorCode.JOINED_COMPANY, '您已加入维修厂，无需重复入驻');
      // An application still open must go, or a later read by the host would put the garage
      // applied to in place of the new company.
      applications.delete(applicant());
      // The position and role stand after the spread on purpose: they replace CHILD_ACCOUNT and
      // COMPANY_STAFF, making the founder the manager.
      accounts.change({
        ...inCompany('C3001', text(body.companyName)),
        actualAddress: text(body.address),
        position: 'MANAGER',
        roleId: 'COMPANY_ADMIN',
        roles: [{ roleName: '老板' }],
      });
      return ok();
    },
    'PUT /users/_current/default_company': () => ok(),
  };
};
