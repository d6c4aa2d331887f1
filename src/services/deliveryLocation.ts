import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { getLocalDataKey, NativeStorage } from '#/core/host/storage';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getDefaultAddress as requestDefaultAddress } from './addressService';
import type { PostalAddress } from './PostalAddress';

export const CURRENT_LOCATION_KEY = 'QV_CACHE_GOODS_FILTER_ADDRESS';

/** The user's default address; an empty record when there is none or it can't be loaded. */
export const getDefaultAddress = async (): Promise<Partial<PostalAddress>> => {
  try {
    const { errorCode, data } = await requestDefaultAddress();
    return (errorCode === ErrorCode.SUCCESS && data) || {};
  } catch (failure) {
    Logger.warn('获取收货地址失败', failure);
    return {};
  }
};

/** Keeps where goods are to be delivered, as JSON text, and tells the host. */
export const saveLocation = async (location: string) => {
  try {
    await NativeStorage.setItem(await getLocalDataKey(CURRENT_LOCATION_KEY), location);
    await NativeUtil.updateAddressInfo(JSON.parse(location));
  } catch (reason) {
    Logger.warn('存储首页地址失败', reason);
  }
};
