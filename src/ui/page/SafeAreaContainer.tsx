import { SafeAreaView, StyleSheet, View, type ViewProps } from 'react-native';
import { isIOS } from '#/core/device/platform';
import { ViewColor } from '#/theme/palette';

type Props = ViewProps & {
  /** Behind the status bar on iOS, for a bar of another colour than the page. */
  headColor?: string;
};

/** Keeps a screen clear of the notch and the home bar. */
export const SafeAreaContainer = ({ headColor, style, children, ...props }: Props) => (
  <SafeAreaView {...props} style={[styles.container, style]}>
    {headColor && isIOS() ? <View style={[styles.head, { backgroundColor: headColor }]} /> : null}
    {children}
  </SafeAreaView>
);

/** More than any notch or island takes: the rest lies above the screen. */
const HEAD = 200;

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  head: { height: HEAD, marginTop: -HEAD },
});
