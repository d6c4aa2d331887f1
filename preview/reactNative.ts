// The browser's `react-native`: react-native-web, with what it lacks or does otherwise than a phone.
import { type ComponentType, createElement, type ReactElement } from 'react';
import type { ImageBackgroundProps, StatusBarProps } from 'react-native';
import {
  View,
  type ViewProps,
  FlatList as WebFlatList,
  ImageBackground as WebImageBackground,
  Linking as WebLinking,
  PixelRatio as WebPixelRatio,
  Platform as WebPlatform,
  StatusBar as WebStatusBar,
  TextInput as WebTextInput,
  UIManager as WebUIManager,
} from 'react-native-web';
import { tagOf } from './host/inputTags';
import { requireNativeComponent } from './host/nativeViews';
import { phone } from './host/phone';
import { RefreshControl } from './RefreshControl';

export * from 'react-native-web';
export { RefreshControl, requireNativeComponent };

export const NativeModules = {
  ...phone.modules,
  StatusBarManager: phone.platform === 'ios' ? { HEIGHT: phone.statusBarHeight } : undefined,
};

/** Knows the host's own views besides. */
export const UIManager = Object.assign(WebUIManager, {
  hasViewManagerConfig: (name: string) => phone.views.has(name),
});

export const Platform = {
  ...WebPlatform,
  OS: phone.platform,
  constants: phone.platform === 'ios' ? { systemName: 'iOS', osVersion: '18.0' } : { Brand: 'Preview', Model: 'Phone' },
  select: <Value>(choices: Partial<Record<string, Value>>) =>
    choices[phone.platform] ?? choices.native ?? choices.default,
};

/** A phone has at least two pixels to a unit: on a coarser screen, the thinnest lines would be rounded away. */
export const PixelRatio = Object.assign(WebPixelRatio, { get: () => Math.max(2, window.devicePixelRatio) });

export const findNodeHandle = tagOf;

/** A page whose bar is translucent begins at the top of the screen: the host's own style sheet looks for this mark. */
const StatusBarMark = ({ translucent }: StatusBarProps) =>
  translucent ? createElement('i', { className: 'under-status-bar', hidden: true }) : null;

export const StatusBar = Object.assign(StatusBarMark, WebStatusBar, {
  currentHeight: phone.platform === 'android' ? phone.statusBarHeight : undefined,
});

/** Here a picture keeps its own size unless it is told to fill the view. */
export const ImageBackground = ({ imageStyle, ...props }: ImageBackgroundProps) =>
  createElement(WebImageBackground, { ...props, imageStyle: [{ width: 'auto', height: 'auto' }, imageStyle] });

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

type ScrolledProps = {
  onScrollBeginDrag?: () => void;
  onWheel?: () => void;
  onTouchMove?: () => void;
  onRefresh?: () => void;
  refreshing?: boolean;
  refreshControl?: ReactElement;
};

/** Here a list can be moved by the wheel too, and it says nothing when its user begins to move it. */
export const FlatList = ({ onScrollBeginDrag, onRefresh, refreshing = false, ...props }: ScrolledProps) =>
  createElement(WebFlatList as unknown as ComponentType<ScrolledProps>, {
    ...(onRefresh && { refreshControl: createElement(RefreshControl, { refreshing, onRefresh }) }),
    ...props,
    onWheel: onScrollBeginDrag,
    onTouchMove: onScrollBeginDrag,
  });

const safeArea = { paddingTop: 'var(--safe-top)', paddingBottom: 'var(--safe-bottom)' };

/** How far an empty safe area, a strip beside other content, lies under the status bar or the home bar. */
const fillUnsafe = (view: unknown) => {
  if (!(view instanceof HTMLElement)) return;
  const [above = 0, below = 0] = ['--safe-top', '--safe-bottom'].map(
    (name) => Number.parseFloat(getComputedStyle(view).getPropertyValue(name)) || 0,
  );
  // A dialog may still be sliding in: its offsets are those of the place where it will rest.
  let top = 0;
  for (let at: Element | null = view; at instanceof HTMLElement; at = at.offsetParent) top += at.offsetTop;
  const covered = (bar: number, distance: number) => Math.min(bar, Math.max(0, bar - distance));
  view.style.height = `${covered(above, top) + covered(below, window.innerHeight - top)}px`;
};

export const SafeAreaView = ({ style, ...props }: ViewProps) =>
  props.children === undefined
    ? createElement(View, { ...props, style, ref: fillUnsafe })
    : createElement(View, { ...props, style: [style, safeArea as ViewProps['style']] });
