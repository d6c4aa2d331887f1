import { SafeAreaView, StyleSheet, View, type ViewProps } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { isIOS } from '#/core/device/platform';
import { ViewColor } from '#/theme/palette';

type Props = ViewProps & {
  /** Behind the status bar on iOS, for a bar of another colour than the page. */
  headColor?: string;
};

/** Keeps a screen clear of the notch and the home bar. */
export const SafeAreaContainer = ({ headColor, style, children, ...props }: Props) => (
  <SafeAreaView {...props} style={[styles.container, style]}>
    {headColor && isIOS() ? (
      <View style={[styles.head, { height: getStatusBarHeight(), backgroundColor: headColor }]} />
    ) : null}
    {children}
  </SafeAreaView>
);

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  head: { position: 'absolute', top: 0, right: 0, left: 0 },
});
