import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { openGarageTabs } from '#/features/company/joining/wayOn';
import { getPlatformAddress, type PlatformAddress } from '#/services/addressService';
import { saveCompanyInfo, setDefaultCompanyId } from '#/services/companyService';
import { useAppDispatch } from '#/store/AppStore';
import { getOrUpdateAddress, updateUserAuthenticatedStatus } from '#/store/userActions';
import { type NewGarage, toCompanyInfo } from './newGarage';

const SECONDS_TO_READ = 3;
const FAILED = '完善信息失败，请重试';

/** The platform's own areas of a place; nothing when it has none, which the user has been told then. */
const findAreas = async ({ longitude = 0, latitude = 0 }: Partial<NonNullable<NewGarage['place']>> = {}) => {
  try {
    const { errorCode, data, message } = await getPlatformAddress(longitude, latitude);
    if (errorCode === ErrorCode.SUCCESS && data) return data;
    if (errorCode !== ErrorCode.SUCCESS && message) Toast.info(message, SECONDS_TO_READ);
    else Toast.fail('维修厂入驻失败');
  } catch (failure) {
    reportBug(failure);
    Toast.fail('维修厂入驻失败');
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
      const { errorCode, message } = await saveCompanyInfo(toCompanyInfo(garage, areas));
      if (errorCode === ErrorCode.JOINED_COMPANY) {
        // The garage may be there from a try whose answer was lost: then the host doesn't know of it yet.
        await follow([refreshUser]);
        await enter(message || FAILED);
        return true;
      }
      if (errorCode !== ErrorCode.SUCCESS) {
        Toast.info(FAILED);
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
    { onFailure: () => Toast.info(FAILED) },
  );
};
