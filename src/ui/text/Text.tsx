import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { isAndroid } from '#/core/device/platform';

/** All text of the app: it keeps its design size, whatever the system's font scale. */
export const Text = ({ style, ...props }: TextProps) => (
  <NativeText allowFontScaling={false} {...props} style={isAndroid ? [styles.android, style] : style} />
);

const styles = StyleSheet.create({
  android: { fontFamily: 'System' },
});
