import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  label: string;
  isRequired?: boolean;
  /** Of several lines, the first of which stands beside the label. */
  isTall?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  children: ReactNode;
};

/** A line of a form: what is asked for, and where it is entered. */
export const FormRow = ({ label, isRequired = false, isTall = false, style, labelStyle, children }: Props) => (
  <View style={[styles.row, isTall ? styles.tall : null, style]}>
    {isRequired ? <Text style={styles.star}>*</Text> : null}
    <Text style={[styles.label, labelStyle]}>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getRealSize(98),
    marginHorizontal: getRealSize(28),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.SPLIT_LINE,
  },
  tall: { alignItems: 'flex-start' },
  label: {
    width: getRealSize(170),
    fontSize: getRealSize(30),
    lineHeight: getRealSize(98),
    color: TextColor.MAIN_TEXT,
  },
  // Before the edge, so that all labels begin in one line.
  star: {
    position: 'absolute',
    left: -getRealSize(16),
    fontSize: getRealSize(30),
    lineHeight: getRealSize(98),
    color: ViewColor.BRAND,
  },
});
