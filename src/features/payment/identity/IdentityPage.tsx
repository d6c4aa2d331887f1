/*
 * Frames the identity forms with a header, a thin band and a scrolling area. Taps on a button in
 * that area work at once while the keyboard is up, since handled taps persist and needn't close it
 * first.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ViewColor } from '#/theme/palette';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';

type Props = {
  /**
   * Going back is all the header is given to do, so a caller needs no full navigation object.
   */
  navigation: Pick<NavigationProp, 'goBack'>;
  title: string;
  /** Stands in place of the way back. */
  left?: ReactNode;
  children: ReactNode;
};

/** The page around the form, which can be moved out from under the keyboard. */
export const IdentityPage = ({ navigation, title, left, children }: Props) => (
  <SafeAreaContainer headColor={ViewColor.DEFAULT_BACKGROUND} style={styles.page}>
    <AndroidStatusBar />
    <ZuNavigation navigation={navigation} navigationTitle={title} leftNavigationSection={left} />
    <View style={styles.band} />
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" style={styles.form}>
      {children}
    </ScrollView>
  </SafeAreaContainer>
);

/**
 * The form's flex gives the scrolling area the height that the header and the band leave.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  band: { height: getRealSize(10), backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  form: { flex: 1 },
});
