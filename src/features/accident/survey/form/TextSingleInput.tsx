import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { filterEmojiNew } from '#/core/format/emoji';
import { TextColor } from '#/theme/palette';
import { TextInput } from '#/ui/fields/TextInput';
import { FIELD_HEIGHT, FieldBox } from './FieldBox';
import { isAccepted } from './typed';

type Props = Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> & {
  /** Names the field for who can't see the label before it. */
  label: string;
  value: string | undefined;
  onChangeText?: (text: string) => void;
  /** At the end of the field, as a unit. */
  rightComponent?: ReactNode;
  validationRegex?: RegExp;
};

/** One line that is typed. What does not pass is dropped: the field goes on showing what it holds. */
export const TextSingleInput = ({
  label,
  value = '',
  onChangeText,
  rightComponent,
  validationRegex,
  keyboardType = 'default',
  ...input
}: Props) => {
  const change = (typed: string) => {
    const text = filterEmojiNew(typed);
    if (isAccepted(text, { value, validationRegex, isDecimal: keyboardType === 'decimal-pad' })) onChangeText?.(text);
  };
  return (
    <FieldBox>
      <TextInput
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        underlineColorAndroid="transparent"
        placeholderTextColor={TextColor.COLOR_C8C9CC}
        {...input}
        keyboardType={keyboardType}
        value={value}
        onChangeText={change}
        style={styles.input}
      />
      {rightComponent}
    </FieldBox>
  );
};

const styles = StyleSheet.create({
  // A browser's inputs would else be as wide as their longest text.
  input: {
    flex: 1,
    minWidth: 0,
    height: FIELD_HEIGHT,
    padding: 0,
    fontSize: getRealSize(24),
    color: TextColor.COLOR_2A2B2C,
  },
});
