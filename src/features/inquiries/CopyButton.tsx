import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { copyText } from '#/core/device/copyText';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = {
  /** What is copied. */
  num: string;
  /** Says what came of it. */
  onCopied: (isDone: boolean) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export const CopyButton = ({ num, onCopied, accessibilityLabel, style }: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    hitSlop={touchReach(HEIGHT)}
    onPress={async () => onCopied(await copyText(num))}
    style={[styles.button, style]}
  >
    <Text style={styles.text}>复制</Text>
  </Touchable>
);

const HEIGHT = getRealSize(30);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(66),
    height: HEIGHT,
    borderRadius: getRealSize(15),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.GRAY_999,
  },
  text: { fontSize: getRealSize(20), lineHeight: getRealSize(28), color: TextColor.REMARK_TEXT_DARK },
});
