import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { Timer } from '#/core/async/Timer';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { LoginScreenEventName } from '#/core/events/LoginScreenEventName';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Loading } from '#/core/host/Loading';
import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { Toast } from '#/core/host/Toast';
import {
  type NativeUserInfo,
  getECUserInfo as readHostUser,
  updateECUserInfo as writeHostUser,
} from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { isToldByHost, refusalOf } from '#/core/http/refusals';
import { getVelkAddressList, setDefaultAddressId as requestDefaultAddress } from '#/services/addressService';
import { CertificateStatus, getAgreements, getAgreementsList } from '#/services/agreementService';
import { getAuthenticationStatus, userInviteCodeJoinNewCompany } from '#/services/companyService';
import type { Thunk } from './AppStore';
import { resetAll, setDefaultAddressId, updateUser } from './actions';
import { clearAddress } from './mallHome';
import type { UserState } from './user';

/**
 * Reads who is signed in. Whoever signs in after somebody else finds nothing of that person in the store:
 * actions that keep what the store holds when a request fails ask this first.
 */
export const recogniseUser = (): Thunk<Promise<NativeUserInfo | undefined>> => async (dispatch, getState) => {
  const user = await readHostUser();
  const { userLoginId: known } = getState().user;
  if (user?.userLoginId && user.userLoginId !== known) {
    if (known) {
      dispatch(resetAll());
      dispatch(clearAddress());
    }
    dispatch(updateUser({ userLoginId: user.userLoginId }));
  }
  return user;
};

/**
 * Asks for data of whoever is signed in. An answer that comes after somebody else has signed in belongs to nobody any
 * more: it counts as failed, and nothing of it may be kept.
 */
const ownData =
  <Data>(request: () => Promise<Data>): Thunk<Promise<Data>> =>
  async (dispatch) => {
    const asking = await dispatch(recogniseUser());
    const data = await request();
    const present = await dispatch(recogniseUser());
    const failure: HttpFailure = { message: 'Another user has signed in' };
    // A record that can't be read for a moment is nobody else's.
    if (present && present.userLoginId !== asking?.userLoginId) throw failure;
    return data;
  };

/** Lets the page that asked for it close first; the host then shows its sign-in. */
export const logout = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  Timer.setTimeout(async () => {
    try {
      await NativeUtil.dispatchNativeLogout();
      emitDeviceEvent(LoginScreenEventName.LOGIN_CLOSE);
    } catch (reason) {
      Logger.warn('退出登录失败', reason);
    }
  }, 300);
  if (getState().user.logined) dispatch(resetAll());
};

/** The same from a page over which the host may still show its policies. */
export const signOut = (): Thunk<Promise<void>> => (dispatch) => {
  SharedEmitter.emit(ZuEventName.DISMISS_POLICY_ALERT);
  return dispatch(logout());
};

export const getECUserInfo = (): Thunk<Promise<NativeUserInfo>> => async (dispatch) => {
  const user = await dispatch(recogniseUser());
  const isKnown = user && Object.keys(user).length > 0;
  dispatch(updateUser(isKnown ? user : { logined: false }));
  return isKnown ? user : {};
};

type Addresses = Pick<UserState, 'addressList' | 'defaultAddressId' | 'defaultAddress'> & { isLoaded: boolean };

const askForAddresses = latestOnly((dispatch: Parameters<Thunk<unknown>>[0]) => dispatch(ownData(getVelkAddressList)));
let newestLoad: Promise<Addresses>;

const loadAddresses = (): Thunk<Promise<Addresses>> => async (dispatch, getState) => {
  const known = (isLoaded: boolean) => {
    const { addressList, defaultAddressId, defaultAddress } = getState().user;
    return { addressList, defaultAddressId, defaultAddress, isLoaded };
  };
  try {
    const answer = await askForAddresses(dispatch);
    if (answer === overtaken) return newestLoad;
    const { errorCode, data } = answer;
    if (errorCode !== ErrorCode.SUCCESS) throw errorCode;
    const list = data ?? [];
    const chosen = list.find(({ isDefaultAddress }) => isDefaultAddress);
    const defaultAddress = chosen ?? (list[0] && { ...list[0], isDefaultAddress: true });
    if (defaultAddress && !chosen) requestDefaultAddress(defaultAddress.id).catch(() => undefined);
    const addressList = defaultAddress && !chosen ? [defaultAddress, ...list.slice(1)] : list;
    dispatch(
      updateUser({
        addressList,
        defaultAddressId: defaultAddress?.id ?? '0',
        defaultAddress: defaultAddress ?? {},
      }),
    );
    return known(true);
  } catch (failure) {
    Logger.warn('获取收货地址失败', failure);
    return known(false);
  }
};

/**
 * Loads the user's addresses. What can't be loaded stays as it was last known, and the caller learns of it. A changed
 * address may have a new id: an answer from before the change must not bring the former one back, so that whoever has
 * asked earlier gets what came of the newest load.
 */
export const getOrUpdateAddress = (): Thunk<Promise<Addresses>> => (dispatch) => {
  newestLoad = dispatch(loadAddresses());
  return newestLoad;
};

type DefaultChoice = { id: string; isNeedToast?: boolean };

export const setDefaultAddress =
  ({ id, isNeedToast = false }: DefaultChoice): Thunk<Promise<void>> =>
  async (dispatch) => {
    Loading.show();
    // Goods go to the default address: it must not move here when the platform has refused.
    const failure = await dispatch(ownData(() => requestDefaultAddress(id))).then(
      ({ success }) => (success === false ? refusalOf({}) : undefined),
      (reason: unknown) => reason,
    );
    Loading.hide();
    if (!failure) {
      dispatch(setDefaultAddressId(id));
      if (isNeedToast) Toast.success('设置成功');
    } else if (!isToldByHost(failure)) {
      Toast.fail('设置失败');
    }
  };

/** Asks whether the company is certified and tells the host. Gives nothing when there is no answer. */
export const updateUserAuthenticatedStatus =
  (updatesStore = true): Thunk<Promise<{ isAuthenticated: boolean } | undefined>> =>
  async (dispatch) => {
    try {
      const { authenticated } = await dispatch(ownData(getAuthenticationStatus));
      if (typeof authenticated !== 'boolean') throw new Error('No certification status');
      const status = { isAuthenticated: authenticated };
      await writeHostUser(status);
      if (updatesStore) dispatch(updateUser(status));
      return status;
    } catch (failure) {
      Logger.info('更新公司认证信息状态失败', failure);
      return undefined;
    }
  };

/** The answer's data, or nothing when it was refused or never came. */
const dataOrNothing = async <Data>(request: Promise<ApiResponse<Data>>, failureText: string) => {
  try {
    const { errorCode, data } = await request;
    return errorCode === ErrorCode.SUCCESS && data ? data : undefined;
  } catch (failure) {
    Logger.warn(failureText, failure);
    return undefined;
  }
};

/**
 * Loads the company's agreements and certification state; the half that fails stays as it was last known. Gives whether the
 * platform has said how far the certification is: a garage that has not begun one has no state either.
 */
export const updateQualificationInfo = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const request = ownData(() =>
    Promise.all([
      dataOrNothing(getAgreementsList('AGENT'), '获取公司信用评级失败'),
      dataOrNothing(getAgreements(), '获取公司协议签署情况或询价限制次数失败'),
    ]),
  );
  const answers = await dispatch(request).catch(() => undefined);
  if (!answers) return false;
  const [agreements, signState] = answers;
  const known = getState().user.qualificationInfo;
  // What is newer lies over what is older; of two new halves, what neither names is no longer so.
  const latest = {
    ...(agreements && signState ? {} : known),
    ...agreements,
    ...signState,
    // Only the sign state names it: without one there, nothing is certified.
    ...(signState && { certificateStatus: signState.certificateStatus }),
  };
  const qualificationInfo = {
    ...latest,
    isQualified: latest.certificateStatus === CertificateStatus.APPROVE,
    companyAgreementInfo: (agreements ? agreements.companyAgreementInfo?.[0] : known.companyAgreementInfo) ?? {},
  };
  dispatch(updateUser({ qualificationInfo }));
  return signState !== undefined;
};

/** Joins the company that gave out the code; gives whether that worked. */
export const joinCompany =
  (inviteCode: string): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const user = await readHostUser();
      const { userLoginName } = user ?? {};
      if (!userLoginName) throw new Error('Nobody is signed in');
      const entry = { isAppUser: true, userLoginName, inviteCode } as const;
      const { success, userInfo = {} } = await dispatch(ownData(() => userInviteCodeJoinNewCompany(entry)));
      if (success !== true) return false;
      await writeHostUser(userInfo);
      dispatch(updateUser(userInfo));
      Logger.warn('加入公司成功');
      return true;
    } catch (failure) {
      Logger.warn('加入公司失败', failure);
      // The caller has nothing to add to it.
      if (isToldByHost(failure)) throw failure;
      return false;
    }
  };

/** Changes fields of the user's record, the host's and the store's. */
export const updateECUserInfo =
  (fields: NativeUserInfo): Thunk<Promise<void>> =>
  async (dispatch) => {
    await writeHostUser(fields);
    dispatch(updateUser(fields));
  };
export const updateUserEntryAppliedStatus = (entryApplied: boolean) => updateECUserInfo({ entryApplied });

/** The platform has the new number already: the host's pages read it there. */
export const updateCellphone =
  (cellphone: string): Thunk<void> =>
  (dispatch) => {
    SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
    dispatch(updateUser({ cellphone }));
  };
