import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

type Props = Pick<WebViewProps, 'injectedJavaScript' | 'scalesPageToFit' | 'startInLoadingState' | 'style'> & {
  address: string;
};

/** Whether an address leads to a web page: others could read files or run a script in the app. */
export const isWebAddress = (address: string) => /^https?:\/\/[^/]/i.test(address);

/** A web page as a part of a screen; nothing as long as there is no address for it. */
export const WebPage = ({ address, style, ...view }: Props) =>
  isWebAddress(address) ? (
    <WebView
      {...view}
      source={{ uri: address }}
      originWhitelist={['http://*', 'https://*']}
      javaScriptEnabled
      domStorageEnabled
      decelerationRate="normal"
      style={[styles.page, style]}
    />
  ) : null;

const styles = StyleSheet.create({ page: { flex: 1 } });
