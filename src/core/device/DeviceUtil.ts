import { StatusBar } from 'react-native';
import { getIsIphone6p, iosStatusBarHeight, isTallIphoneX } from './insets';
import { deviceBrand, deviceModel, isAndroid, isIOS, systemName, systemVersion } from './platform';
import { getDeviceHeight, getDeviceWidth, getRealSize } from './size';
import { getAppVersion } from './version';

export const getUserAgent = (app: string) =>
  `${app}/${getAppVersion()} ${systemName()}/${systemVersion()} ${deviceBrand()}/${deviceModel()}`;

export const USER_AGENT = () => getUserAgent('zededezo');

/** Device answers that follow the current window; their insets differ in places from those of `insets.ts`. */
export const DeviceUtil = {
  get USER_AGENT() {
    return getUserAgent('zoreziv');
  },
  get isAndroid() {
    return isAndroid;
  },
  get isIOS() {
    return isIOS();
  },
  get isIphone6p() {
    return getIsIphone6p();
  },
  get isIphoneX() {
    return isTallIphoneX();
  },
  get DEVICE_HEIGHT() {
    return getDeviceHeight();
  },
  get DEVICE_WIDTH() {
    return getDeviceWidth();
  },
  getStatusBarHeight: () => (isIOS() ? iosStatusBarHeight(isTallIphoneX()) : StatusBar.currentHeight),
  getHeaderHeight: () => getRealSize(88),
  getBottomPadding: () => (isAndroid ? 8 : DeviceUtil.getBottomHeight()),
  getBottomHeight: () => (isTallIphoneX() ? 34 : 0),
  getAndroidBottomPadding: () => (isAndroid ? 8 : 0),
};
