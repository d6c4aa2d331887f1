/*
 * Picks one font family for each of three text roles, by platform, and offers it both as a
 * function and as a ready constant.
 */
import { isIOS } from '#/core/device/platform';

const families = {
  regular: { ios: 'PingFangSC-Regular', android: 'System' },
  medium: { ios: 'PingFangSC-Medium', android: 'sans-serif-medium' },
  sameWidth: { ios: 'Helvetica Neue', android: 'monospace' },
} as const;

const familyOf = (role: keyof typeof families) => families[role][isIOS() ? 'ios' : 'android'];

export const getRegularFontFamily = () => familyOf('regular');
export const getMediumFontFamily = () => familyOf('medium');
export const getSameWidthFontFamily = () => familyOf('sameWidth');

/**
 * Worked out once, when the module loads: 'PingFangSC-Regular' on iOS, 'System' on whatever else
 * isIOS() turns down.
 */
export const regularFontFamily = getRegularFontFamily();
export const mediumFontFamily = getMediumFontFamily();
export const sameWidthFontFamily = getSameWidthFontFamily();
