/*
 * Gives the app the signed-in user that the host keeps. The host's JSON text is parsed by
 * `NativeUtil` and then shaped by `nativeUser`. Failures don't reach callers: a failed read gives
 * undefined and a failed update gives false.
 */
import { useEffect, useState } from 'react';
import { flag, listOf, type Read, record, text } from '#/core/format/readers';
import { Logger } from './Logger';
import { NativeUtil } from './NativeUtil';

const company = record({ _id: text, companyName: text, companyAreaId: text, companyTeamId: text });

/** Reads the signed-in user as the host keeps it; the host may hold more than the app reads. */
export const nativeUser = record({
  userId: text,
  userLoginId: text,
  userLoginName: text,
  userName: text,
  displayName: text,
  labelName: text,
  cellphone: text,
  contactNumber: text,
  avatar: text,
  roleId: text,
  position: text,
  roles: listOf(record({ roleName: text })),
  companyId: text,
  garageCompanyId: text,
  companyName: text,
  company,
  actualAddress: text,
  joinParty: flag,
  entryApplied: flag,
  isAuthenticated: flag,
  logined: flag,
  creditInfo: record({}),
});
export type NativeUserInfo = Read<typeof nativeUser>;

export const getECUserInfo = async (): Promise<NativeUserInfo | undefined> => {
  try {
    return nativeUser(await NativeUtil.getUserInfo());
  } catch (reason) {
    Logger.warn('获取原生用户数据异常', reason);
    return undefined;
  }
};

export const updateECUserInfo = async (fields: Partial<NativeUserInfo>): Promise<unknown> => {
  try {
    // The `await` keeps a rejection inside this `try`. A falsy answer from the host is thrown by
    // `NativeUtil`, so it also ends as false.
    return await NativeUtil.updateUserInfo(fields);
  } catch {
    return false;
  }
};

/** The user as known when the screen first shows; later changes are not followed. */
export const useUserInfo = (): { userInfo: NativeUserInfo } => {
  // Starts as an empty record, so every field must be taken as possibly undefined; a failed read
  // leaves it that way.
  const [userInfo, setUserInfo] = useState<NativeUserInfo>({});
  useEffect(() => {
    // Cleared on unmount, so that an answer that comes late sets no state.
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
