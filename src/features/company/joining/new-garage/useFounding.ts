import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2, sayFailure } from '#/core/http/handleHttpError';
import { isToldByHost } from '#/core/http/refusals';
import { openGarageTabs } from '#/features/company/joining/wayOn';
import { getPlatformAddress, type PlatformAddress } from '#/services/addressService';
import { saveCompanyInfo, setDefaultCompanyId } from '#/services/companyService';
import { useAppDispatch } from '#/store/AppStore';
import { getOrUpdateAddress, updateUserAuthenticatedStatus } from '#/store/userActions';
import { type NewGarage, toCompanyInfo } from './newGarage';

const SECONDS_TO_READ = 3;
const FAILED = '完善信息失败，请重试';

const sayNotFound = () => Toast.fail('维修厂入驻失败');

/** The platform's own areas of a place; nothing when it has none, which the user has been told then. */
const findAreas = async ({ longitude = 0, latitude = 0 }: Partial<NonNullable<NewGarage['place']>> = {}) => {
  try {
    const answer = await getPlatformAddress(longitude, latitude);
    const { errorCode, data, message } = answer;
    if (errorCode === ErrorCode.SUCCESS && data) return data;
    const reason = errorCode !== ErrorCode.SUCCESS && message;
    handleHttpErrorV2(answer, () => (reason ? Toast.info(reason, SECONDS_TO_READ) : sayNotFound()));
  } catch (failure) {
    reportBug(failure);
    if (!isToldByHost(failure)) sayNotFound();
  }
  return undefined;
};

/** Brings a garage onto the platform, with its founder as the first of its people, and shows the garage's tabs. */
export const useFounding = () => {
  const dispatch = useAppDispatch();

  const enter = async (message: string) => {
    Toast.info(message);
    emitDeviceEvent(DeviceEventName.HOME_REFRESH);
    await openGarageTabs();
  };
  /** What the garage can do without for now is only told to the log. */
  const follow = async (steps: [failure: string, step: () => Promise<unknown>][]) => {
    for (const [failure, step] of steps) await step().catch((reason) => Logger.warn(failure, reason));
  };
  const refreshUser = ['更新用户信息失败', NativeUtil.refreshUserInfo] satisfies Parameters<typeof follow>[0][0];

  return useSubmit(
    async (garage: NewGarage) => {
      const areas: PlatformAddress | undefined = await findAreas(garage.place);
      if (!areas) return false;
      const answer = await saveCompanyInfo(toCompanyInfo(garage, areas));
      const { errorCode, message } = answer;
      if (errorCode === ErrorCode.JOINED_COMPANY) {
        // The garage may be there from a try whose answer was lost: then the host doesn't know of it yet.
        await follow([refreshUser]);
        await enter(message || FAILED);
        return true;
      }
      if (errorCode !== ErrorCode.SUCCESS) {
        handleHttpErrorV2(answer, () => Toast.info(FAILED));
        return false;
      }
      await follow([
        ['设置默认公司失败', setDefaultCompanyId],
        ['获取收货地址失败', () => dispatch(getOrUpdateAddress())],
        refreshUser,
        ['更新公司认证信息失败', () => dispatch(updateUserAuthenticatedStatus())],
      ]);
      await enter('完善信息成功');
      return true;
    },
    { onFailure: (failure) => sayFailure(failure, FAILED) },
  );
};
