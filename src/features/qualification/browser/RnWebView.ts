import { requireNativeComponent, type ViewProps } from 'react-native';

export type RnWebViewProps = ViewProps & {
  /** The page's address, as a text. */
  source: string;
  canZoom: boolean;
};

/** The host's own web view; on Android only. */
export const RnWebView = requireNativeComponent<RnWebViewProps>('RnWebView');
