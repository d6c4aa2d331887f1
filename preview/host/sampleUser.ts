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
  position: '采购',
  companyId: 'C2001',
  garageCompanyId: 'G2001',
  companyName: '广州市白云区顺达汽车维修服务有限公司',
  company: {
    _id: 'C2001',
    companyName: '广州市白云区顺达汽车维修服务有限公司',
    companyAreaId: 'AREA_GZ',
    companyTeamId: 'TEAM_BAIYUN',
  },
  joinParty: true,
  entryApplied: false,
  isAuthenticated: true,
  logined: true,
};
