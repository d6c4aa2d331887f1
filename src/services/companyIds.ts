import type { NativeUserInfo } from '#/core/host/userInfo';

/** By which the platform sets the reference prices of a garage. */
export type CompanyIds = { companyAreaId: string; companyTeamId: string };

export const getCompanyIds = (user?: NativeUserInfo): CompanyIds => ({
  companyAreaId: user?.company?.companyAreaId || '',
  companyTeamId: user?.company?.companyTeamId || '',
});
