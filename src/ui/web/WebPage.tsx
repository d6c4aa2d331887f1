import { Linking, StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { isIOS } from '#/core/device/platform';
import { makePhoneCall } from '#/core/host/phoneCalls';
import { reportBug } from '#/core/host/reportBug';

type Props = Pick<WebViewProps, 'injectedJavaScript' | 'scalesPageToFit' | 'startInLoadingState' | 'style'> & {
  address: string;
};

/** Whether an address leads to a web page: others could read files or run a script in the app. */
export const isWebAddress = (address: string) => /^https?:\/\/[^/]/i.test(address);

const TEL = 'tel:';

/**
 * Decides where a page may lead. Other apps are not for it to open: it could do so by itself. Only iOS tells a tap, and
 * there a phone number that was tapped is dialled.
 */
const mayLoad: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, navigationType }) => {
  if (navigationType === 'click' && url.startsWith(TEL)) makePhoneCall(url.slice(TEL.length));
  return isWebAddress(url) || url.startsWith('about:blank');
};

/** Android would hand the address of a new window to whichever app wants it. */
const openWindow: WebViewProps['onOpenWindow'] = ({ nativeEvent: { targetUrl } }) => {
  if (isWebAddress(targetUrl)) Linking.openURL(targetUrl).catch(reportBug);
};

/** A web page as a part of a screen; nothing as long as there is no address for it. */
export const WebPage = ({ address, style, ...view }: Props) =>
  isWebAddress(address) ? (
    <WebView
      {...view}
      source={{ uri: address }}
      // The web view opens other apps for what isn't listed here, without asking.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      onOpenWindow={isIOS() ? undefined : openWindow}
      javaScriptEnabled
      domStorageEnabled
      decelerationRate="normal"
      style={[styles.page, style]}
    />
  ) : null;

const styles = StyleSheet.create({ page: { flex: 1 } });
