import { Linking } from 'react-native';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { isIOS } from '#/core/device/platform';
import { Logger } from './Logger';
import { NativeStorage } from './storage';

/** The customer-service number, as the host has stored it; empty before it has. */
export const getContactNumber = async () => {
  try {
    return (await NativeStorage.getItem(StorageKeyName.contactNumberKey)) || '';
  } catch {
    return '';
  }
};

/** Opens the dialer; a device that can't dial shows nothing. */
export const makePhoneCall = async (number: string) => {
  const address = `${isIOS() ? 'telprompt' : 'tel'}:${number}`;
  try {
    const canOpen = await Linking.canOpenURL(address);
    Logger.log('是否能打开url', address, canOpen);
    if (canOpen) await Linking.openURL(address);
  } catch (reason) {
    Logger.warn('拨打电话失败', reason);
  }
};

export const goToNativePhone = makePhoneCall;
