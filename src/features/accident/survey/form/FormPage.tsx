import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { BottomBar } from '#/ui/page/BottomBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation, type ZuNavigationProps } from '#/ui/page/ZuNavigation';
import { Placeholder } from '#/ui/states/Placeholder';

type Props = Pick<ZuNavigationProps, 'navigation' | 'navigationGoBack'> & {
  title: string;
  /** What stands in for the form, when there is something to load for it. */
  state?: Omit<ComponentProps<typeof Placeholder>, 'children'>;
  /** What is entered is on its way: nothing more can be changed. */
  isSaving?: boolean;
  /** At the lower edge of the page. */
  buttons?: ReactNode;
  children?: ReactNode;
};

/** A page on which a surveyor fills in a form. */
export const FormPage = ({ title, state, isSaving = false, buttons, children, ...bar }: Props) => (
  <SafeAreaContainer headColor={ViewColor.ZU_WHITE}>
    <ZuNavigation {...bar} navigationTitle={title} isShowShadow style={styles.bar} />
    <Placeholder {...state}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.form}
        contentContainerStyle={styles.content}
      >
        <View style={isSaving ? styles.locked : null}>{children}</View>
      </ScrollView>
      <BottomBar style={styles.foot}>{buttons}</BottomBar>
    </Placeholder>
  </SafeAreaContainer>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: ViewColor.ZU_WHITE },
  form: { flex: 1 },
  content: { padding: getRealSize(24), paddingBottom: getRealSize(60) },
  locked: { pointerEvents: 'none', opacity: 0.6 },
  foot: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: getRealSize(24),
    paddingHorizontal: getRealSize(26),
    paddingVertical: getRealSize(16),
  },
});
