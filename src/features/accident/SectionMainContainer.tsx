import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  title: string;
  /** What stands behind the title. */
  rightView?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The title of a part of a case. */
export const ReportHeaderItem = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.head}>
    <View style={styles.bar} />
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/** One part of a case, on a card of its own. */
export const SectionMainContainer = ({ title, rightView, style, children }: Props) => (
  <View style={[styles.card, style]}>
    <ReportHeaderItem title={title}>{rightView}</ReportHeaderItem>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: getRealSize(20),
    paddingHorizontal: getRealSize(24),
    paddingTop: getRealSize(20),
    paddingBottom: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: getRealSize(40), marginBottom: getRealSize(8) },
  bar: {
    width: getRealSize(6),
    height: getRealSize(28),
    marginRight: getRealSize(12),
    borderRadius: getRealSize(4),
    backgroundColor: ACCENT,
  },
  title: { fontSize: getRealSize(28), fontWeight: 'bold', color: TextColor.BLACK },
});
