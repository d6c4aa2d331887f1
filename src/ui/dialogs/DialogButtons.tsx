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

export const DialogButtons = ({ buttons, buttonStyle, style, ...guard }: Props) => (
  <View style={[styles.row, style]}>
    {looks.map((type, index) => (
      <ZuButton key={type} type={type} {...guard} {...buttons[index]} style={[styles.button, buttonStyle]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: getRealSize(40) },
  button: {
    width: getRealSize(225),
    height: getRealSize(80),
    borderRadius: getRealSize(40),
    fontSize: getRealSize(30),
  },
});
