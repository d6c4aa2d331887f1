/*
 * Reads the stored current location from native storage and turns a failure into a logged warning
 * and `undefined`.
 */
import { Logger } from '#/core/host/Logger';
import { getLocalDataKey, NativeStorage } from '#/core/host/storage';
import { CURRENT_LOCATION_KEY } from '#/services/deliveryLocation';

export const getLocalAddress = async () => {
  try {
    // The key is resolved first, as the storage lookup depends on it. The outer `await` matters:
    // without it a rejected read would bypass the `catch` below.
    return await NativeStorage.getItem(await getLocalDataKey(CURRENT_LOCATION_KEY));
  } catch (reason) {
    Logger.warn('获取首页地址失败', reason);
    return undefined;
  }
};
