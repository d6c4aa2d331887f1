import type { NativeUserInfo } from '#/core/host/userInfo';

/** The user who is signed in when the preview starts. */
export const sampleUser: NativeUserInfo = {
  userId: 'U1001',
  userLoginId: '13800138000',
  userLoginName: '13800138000',
  userName: '陈志强',
  displayName: '陈志强',
  labelName: '采购员',
  cellphone: '13800138000',
  contactNumber: '13800138000',
  avatar: '',
  roleId: 'COMPANY_ADMIN',
  position: 'MANAGER',
  roles: [{ roleName: '老板' }],
  companyId: 'C2001',
  garageCompanyId: 'G2001',
  companyName: '广州市白云区顺达汽车维修服务有限公司',
  company: {
    _id: 'C2001',
    companyName: '广州市白云区顺达汽车维修服务有限公司',
    companyAreaId: 'AREA_GZ',
    companyTeamId: 'TEAM_BAIYUN',
  },
  actualAddress: '广东省广州市白云区太和镇大源北路 88 号',
  joinParty: true,
  entryApplied: false,
  isAuthenticated: true,
  logined: true,
};

/** Who has an account and no garage yet. */
export const newcomer: NativeUserInfo = {
  userId: 'U1900',
  userLoginId: '13600136000',
  userLoginName: '13600136000',
  userName: '刘小虎',
  displayName: '',
  cellphone: '13600136000',
  contactNumber: '13600136000',
  joinParty: false,
  entryApplied: false,
  isAuthenticated: false,
  logined: true,
};

/** Whose garage is new on the platform, and not certified yet. */
export const founder: NativeUserInfo = {
  ...newcomer,
  userId: 'U1901',
  userLoginId: '13600136001',
  userLoginName: '13600136001',
  userName: '黄小燕',
  cellphone: '13600136001',
  contactNumber: '13600136001',
  roleId: 'COMPANY_ADMIN',
  position: 'MANAGER',
  companyId: 'C3000',
  garageCompanyId: 'G3000',
  companyName: '佛山市禅城区小燕汽车服务部',
  joinParty: true,
};

/** Who looks at damaged cars for insurers, and refers them to garages. */
const surveyor: NativeUserInfo = {
  ...sampleUser,
  userId: 'U1950',
  userLoginId: '13711100022',
  userLoginName: '13711100022',
  userName: '周伟民',
  displayName: '周伟民',
  labelName: '查勘员',
  cellphone: '13711100022',
  contactNumber: '13711100022',
  roleId: 'COMPANY_STAFF',
  position: 'CHILD_ACCOUNT',
  roles: [{ roleName: '查勘员' }],
};

/** Everybody who can sign in on the preview's phone. */
export const sampleUsers = { owner: sampleUser, newcomer, founder, surveyor };
export type SampleUser = keyof typeof sampleUsers;
