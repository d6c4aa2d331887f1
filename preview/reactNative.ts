// The browser's `react-native`: react-native-web, with what it lacks or does otherwise than a phone.
import { type ComponentType, createElement } from 'react';
import {
  View,
  type ViewProps,
  FlatList as WebFlatList,
  Linking as WebLinking,
  Platform as WebPlatform,
  StatusBar as WebStatusBar,
  TextInput as WebTextInput,
} from 'react-native-web';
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

const { State } = WebTextInput as unknown as { State: { currentlyFocusedField: () => unknown } };
// The same under the phone's newer name.
Object.assign(State, { currentlyFocusedInput: State.currentlyFocusedField });

type ScrolledProps = { onScrollBeginDrag?: () => void; onWheel?: () => void; onTouchMove?: () => void };

/** Here a list can be moved by the wheel too, and it says nothing when its user begins to move it. */
export const FlatList = ({ onScrollBeginDrag, ...props }: ScrolledProps) =>
  createElement(WebFlatList as unknown as ComponentType<ScrolledProps>, {
    ...props,
    onWheel: onScrollBeginDrag,
    onTouchMove: onScrollBeginDrag,
  });

const safeArea = { paddingTop: 'var(--safe-top)', paddingBottom: 'var(--safe-bottom)' };

export const SafeAreaView = ({ style, ...props }: ViewProps) =>
  createElement(View, { ...props, style: [style, safeArea as ViewProps['style']] });
