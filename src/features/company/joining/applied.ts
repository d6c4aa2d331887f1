import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { NativeStorage } from '#/core/host/storage';
import { getECUserInfo } from '#/core/host/userInfo';

/** Reads from the platform whose application there is, and how far it is. It fails when the host can't learn it. */
export const readApplication = async () => {
  await NativeUtil.refreshUserInfo();
  const { userLoginName, userLoginId, joinParty, entryApplied } = (await getECUserInfo()) ?? {};
  if (!userLoginName) throw new Error('Nobody is signed in');
  const state = entryApplied ? 'waiting' : joinParty ? 'approved' : 'none';
  return { state, userLoginName, userLoginId } as const;
};

const keyOf = (userLoginId = '') => `displayName-${userLoginId}`;

/** The garage that the user has applied to, for the page that follows the application. */
export const keepAppliedGarage = async (displayName: string, userLoginId?: string) => {
  try {
    await NativeStorage.setItem(keyOf(userLoginId), displayName);
  } catch (reason) {
    Logger.warn('存储申请的公司失败', reason);
  }
};

export const readAppliedGarage = async () => {
  try {
    return await NativeStorage.getItem(keyOf((await getECUserInfo())?.userLoginId));
  } catch {
    return null;
  }
};
