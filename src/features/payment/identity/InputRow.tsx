/*
 * Draws one labelled input whose text is held by the parent. Typing and the clearing mark both
 * report through onChangeText, so the parent has to pass the new value back in for either to show.
 * The mark appears while there is text that may be edited.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { IconColor, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuInputItem, type ZuInputItemProps } from '#/ui/fields/ZuInputItem';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';

/**
 * Further input props are passed through, but they are spread first: the row's own font size,
 * styles and accessibility label win over a caller's.
 */
type Props = ZuInputItemProps & {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  editable?: boolean;
  /** What stands behind the field. */
  children?: ReactNode;
};

/** A line of the form: what is asked for, where it is typed, and the mark that empties it. */
export const InputRow = ({ label, value, onChangeText, editable = true, children, ...input }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <ZuInputItem
      {...input}
      holdOuterValue
      inputAccessibilityLabel={label}
      editable={editable}
      value={value}
      onChangeText={onChangeText}
      fontSize={getRealSize(30)}
      style={styles.field}
      inputStyle={styles.input}
    />
    {editable && value ? (
      <Touchable
        isPreventDouble={false}
        accessibilityLabel={`清空${label}`}
        onPress={() => onChangeText('')}
        style={styles.clear}
      >
        <IconFont name="delete" size={getRealSize(34)} color={IconColor.ICON_CLEAR} />
      </Touchable>
    ) : null}
    {children}
  </View>
);

/**
 * Shared by the row, the input and the clearing mark, so that the mark can be tapped over the full
 * height of the line. It stands before the styles, which read it as the module loads.
 */
const HEIGHT = getRealSize(120);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.SPLIT_LINE,
  },
  label: { width: getRealSize(154), fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  field: { backgroundColor: ViewColor.ZU_TRANSPARENT },
  input: { height: HEIGHT },
  clear: { width: getRealSize(80), height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
