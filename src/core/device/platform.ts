import { Platform } from 'react-native';

// Every platform test of the app goes through these two.
export const isAndroid: boolean = Platform.OS === 'android';
export const isIOS = (): boolean => Platform.OS === 'ios';

type Constants = Partial<Record<'Brand' | 'Model' | 'Release' | 'systemName' | 'osVersion' | 'interfaceIdiom', string>>;

const constants = () => (Platform.constants ?? {}) as Constants;

export const deviceBrand = () => constants().Brand ?? (isIOS() ? 'Apple' : '');
export const deviceModel = () => constants().Model ?? (isIOS() ? 'iPhone' : '');
export const systemName = () => constants().systemName ?? (isAndroid ? 'Android' : 'iOS');
export const systemVersion = () => constants().osVersion ?? constants().Release ?? '';

export const isPad = () => constants().interfaceIdiom === 'pad';
export const isTV = () => Platform.isTV === true;
