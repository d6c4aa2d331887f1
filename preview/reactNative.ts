// The browser's `react-native`: react-native-web, with what it lacks or does otherwise than a phone.
import { Linking as WebLinking, Platform as WebPlatform, StatusBar as WebStatusBar } from 'react-native-web';
import { tagOf } from './host/inputTags';
import { phone } from './host/phone';

export * from 'react-native-web';

export const NativeModules = {
  ...phone.modules,
  StatusBarManager: phone.platform === 'ios' ? { HEIGHT: phone.statusBarHeight } : undefined,
};

export const Platform = {
  ...WebPlatform,
  OS: phone.platform,
  constants: phone.platform === 'ios' ? { systemName: 'iOS', osVersion: '18.0' } : { Brand: 'Preview', Model: 'Phone' },
  select: <Value>(choices: Partial<Record<string, Value>>) =>
    choices[phone.platform] ?? choices.native ?? choices.default,
};

export const findNodeHandle = tagOf;

export const StatusBar = Object.assign(WebStatusBar, {
  currentHeight: phone.platform === 'android' ? phone.statusBarHeight : undefined,
});

export const InteractionManager = {
  runAfterInteractions: (task?: () => void) => {
    const id = setTimeout(() => task?.());
    return { cancel: () => clearTimeout(id) };
  },
};

/** A dialer or another app that a phone would open is a line in the log. */
export const Linking = Object.assign(WebLinking, {
  canOpenURL: async () => true,
  openURL: async (url: string) => phone.record('link', { url }),
});
