import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  leftText: string;
  leftStyle?: StyleProp<TextStyle>;
  rightText: string;
  rightStyle?: StyleProp<TextStyle>;
};

/** What is told of a case, and its name before it. */
export const ReportLeftRightItem = ({ leftText, leftStyle, rightText, rightStyle }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.label, leftStyle]}>{leftText}</Text>
    <Text style={[styles.value, rightStyle]}>{rightText}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: getRealSize(12) },
  label: {
    width: getRealSize(176),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.COLOR_646566,
  },
  value: {
    flex: 1,
    marginLeft: getRealSize(8),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.MAIN_TEXT,
  },
});
