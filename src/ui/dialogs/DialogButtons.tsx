import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ZuButton } from '#/ui/buttons/ZuButton';

export type DialogButton = {
  text: string;
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
};

type Props = {
  /** The left one refuses, the right one agrees. */
  buttons: readonly DialogButton[];
  delayOnPress?: number;
  isPreventDouble?: boolean;
  buttonStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

const looks = ['lightGray', 'primary'] as const;

/** So many characters would touch the edges of a button. */
const LONG = 6;

export const DialogButtons = ({ buttons, buttonStyle, style, ...guard }: Props) => {
  const wide = buttons.some(({ text }) => text.length >= LONG) ? styles.wide : null;
  return (
    <View style={[styles.row, style]}>
      {looks.map((type, index) => (
        <ZuButton key={type} type={type} {...guard} {...buttons[index]} style={[styles.button, wide, buttonStyle]} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: getRealSize(40) },
  button: {
    width: getRealSize(225),
    height: getRealSize(80),
    borderRadius: getRealSize(40),
    fontSize: getRealSize(30),
  },
  wide: { width: getRealSize(245) },
});
