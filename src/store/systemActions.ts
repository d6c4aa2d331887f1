/*
 * Asks the host about WeChat and notifications and writes the answers into the system state.
 */
import { EnvConfig } from '#/core/host/EnvConfig';
import { Logger } from '#/core/host/Logger';
import { host } from '#/core/host/modules';
import { NotificationSettings } from '#/core/host/NotificationSettings';
import type { Thunk } from './AppStore';
import { isWXServerIsConnect, updateSystem } from './actions';

const MAX_TRIES = 10;

/** Registers the app with WeChat, which a payment there needs. */
export const wxSDKRegisterApp = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    let isRegistered = false;
    // Tries follow each other without a pause and end at the first success: one refusal makes two
    // calls, ten refusals make the flag false.
    for (let tries = 0; !isRegistered && tries < MAX_TRIES; tries += 1) {
      // If the module is absent, the result is undefined and counts as a refusal.
      isRegistered = (await host.WeChatSDK?.registerApp(EnvConfig.wechatAppId ?? '')) === true;
      Logger.warn('WeChat注册：', isRegistered);
    }
    dispatch(isWXServerIsConnect(isRegistered));
  } catch (reason) {
    // An exception ends the remaining tries and leaves the flag in the store as it was; the
    // caller's promise still resolves.
    Logger.warn('WeChat注册失败：', reason);
  }
};

export const setSystemNotificationSwitchStatus = (): Thunk<Promise<void>> => async (dispatch) => {
  // There is no catch here, so a failed query rejects to the caller and nothing is dispatched.
  dispatch(updateSystem({ isSystemNotificationOpened: await NotificationSettings.getNotificationEnabled() }));
};
