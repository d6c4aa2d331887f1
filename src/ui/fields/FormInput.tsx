/*
 * Gives ZuInputItem the look of a form: a fixed height for one line, or a minimum height that
 * grows with the text for several. The caller's props come after the defaults and override them,
 * while its styles are merged over these, key by key.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { growsWithText } from './TextInput';
import { ZuInputItem, type ZuInputItemProps } from './ZuInputItem';

/** Where the text of a form's line is typed. */
export const FormInput = ({ style, inputStyle, ...props }: ZuInputItemProps) => (
  <ZuInputItem
    holdOuterValue
    fontSize={getRealSize(30)}
    {...(props.multiline && growsWithText)}
    {...props}
    style={[styles.box, style]}
    inputStyle={[props.multiline ? styles.lines : styles.line, inputStyle]}
  />
);

const styles = StyleSheet.create({
  box: { backgroundColor: ViewColor.ZU_WHITE },
  line: { height: getRealSize(96) },
  lines: {
    height: 'auto',
    minHeight: getRealSize(130),
    paddingTop: getRealSize(28),
    paddingBottom: getRealSize(18),
    lineHeight: getRealSize(42),
    textAlignVertical: 'top',
  },
});
