import { createElement } from 'react';
import { View, type ViewProps } from 'react-native';

type FrameProps = { address: string; script?: string | undefined; style?: ViewProps['style'] };

/** A web page within the app's. A script for it is only noted: pages of other sites take none. */
export const WebFrame = ({ address, script, style }: FrameProps) => (
  <View style={style}>
    {createElement('iframe', {
      title: '网页',
      src: address,
      'data-script': script,
      // Web views are white where a page says nothing else.
      style: { width: '100%', height: '100%', border: 0, background: '#fff' },
    })}
  </View>
);

type Props = { source: { uri: string }; injectedJavaScript?: string; style?: ViewProps['style'] };

/** The preview's web view, in place of the package that hosts link. */
export const WebView = ({ source, injectedJavaScript, style }: Props) => (
  <WebFrame address={source.uri} script={injectedJavaScript} style={style} />
);
