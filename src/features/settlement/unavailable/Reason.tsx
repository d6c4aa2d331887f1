import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** Why something can't be ordered any more. */
export const Reason = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) =>
  text ? (
    <Text numberOfLines={2} style={[styles.reason, style]}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  reason: { maxWidth: '50%', fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.RAD_TEXT },
});
