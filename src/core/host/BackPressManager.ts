import { onDeviceEvent } from '#/core/events/deviceEvents';
import type { LifecycleEvent } from '#/core/events/hostEvents';
import { host } from './modules';

export type BackPressHandler = (press: LifecycleEvent) => boolean | undefined;

const handlers = new Set<BackPressHandler>();

const removeEventListener = (_event: string, handler: BackPressHandler) => {
  handlers.delete(handler);
};

export const BackPressManager = {
  addEventListener: (event: string, handler: BackPressHandler) => {
    handlers.add(handler);
    return { remove: () => removeEventListener(event, handler) };
  },
  removeEventListener,
  /** Leaves the key to the host, which closes the page or the app. */
  exitApp: () => host.DeviceEventManager?.invokeDefaultBackPressHandler(),
};

/** Starts asking the handlers, the newest first, whenever the Android back key is pressed. */
export const followBackKey = () =>
  onDeviceEvent('velkHardwareBackPress', (press) => {
    const taken = [...handlers].reverse().some((handler) => handler(press ?? {}) === true);
    if (!taken) BackPressManager.exitApp();
  });
