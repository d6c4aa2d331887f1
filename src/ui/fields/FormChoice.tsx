import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { FormRow } from './FormRow';

type Props = {
  label: string;
  isRequired?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** What has been chosen. */
  text: string | undefined;
  placeholder: string;
  onPress: () => void;
  /** What stands behind the text. */
  children?: ReactNode;
};

/** A line of a form that is filled in elsewhere: the whole of it leads there. */
export const FormChoice = ({ text, placeholder, onPress, children, ...row }: Props) => (
  <Touchable aria-label={row.label} onPress={onPress}>
    <FormRow {...row}>
      <Text style={[styles.text, text ? null : styles.placeholder]}>{text || placeholder}</Text>
      {children}
    </FormRow>
  </Touchable>
);

const styles = StyleSheet.create({
  text: {
    flex: 1,
    paddingVertical: getRealSize(24),
    fontSize: getRealSize(30),
    lineHeight: getRealSize(42),
    color: TextColor.MAIN_TEXT,
  },
  placeholder: { color: TextColor.UNAUTH_CODE_TEXT },
});
