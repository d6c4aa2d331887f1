/*
 * Draws a label with a red star in front when an entry is required. The caller's style comes last,
 * so a fixed width from FormLine applies, and even an empty label keeps its column and the fields
 * stay aligned.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { label: string; required?: boolean; style?: ViewProps['style'] };

/** What a line of a surveyor's form asks for. */
export const RequiredLabel = ({ label, required = true, style }: Props) => (
  <View style={[styles.label, style]}>
    {required ? <Text style={[styles.text, styles.star]}>*</Text> : null}
    <Text style={styles.text}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', minWidth: getRealSize(120) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_646566 },
  star: { color: TextColor.RED_TEXT },
});
