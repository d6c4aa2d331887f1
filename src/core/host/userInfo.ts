import { useEffect, useState } from 'react';
import { Logger } from './Logger';
import { NativeUtil } from './NativeUtil';

/** The signed-in user as the host keeps it; the host may hold more than the app reads. */
export type NativeUserInfo = Partial<{
  userId: string;
  userLoginId: string;
  userLoginName: string;
  userName: string;
  displayName: string;
  labelName: string;
  cellphone: string;
  contactNumber: string;
  avatar: string;
  roleId: string;
  position: string;
  companyId: string;
  garageCompanyId: string;
  companyName: string;
  company: Partial<Record<'_id' | 'companyName' | 'companyAreaId' | 'companyTeamId', string | null>> | null;
  joinParty: boolean;
  entryApplied: boolean;
  isAuthenticated: boolean;
  logined: boolean;
}>;

export const getECUserInfo = async (): Promise<NativeUserInfo | undefined> => {
  try {
    return (await NativeUtil.getUserInfo()) as NativeUserInfo;
  } catch (reason) {
    Logger.warn('获取原生用户数据异常', reason);
    return undefined;
  }
};

export const updateECUserInfo = async (fields: Partial<NativeUserInfo>): Promise<unknown> => {
  try {
    return await NativeUtil.updateUserInfo(fields);
  } catch {
    return false;
  }
};

/** The user as known when the screen first shows; later changes are not followed. */
export const useUserInfo = (): { userInfo: NativeUserInfo } => {
  const [userInfo, setUserInfo] = useState<NativeUserInfo>({});
  useEffect(() => {
    let shown = true;
    getECUserInfo().then((user) => {
      if (shown && user) setUserInfo(user);
    });
    return () => {
      shown = false;
    };
  }, []);
  return { userInfo };
};
