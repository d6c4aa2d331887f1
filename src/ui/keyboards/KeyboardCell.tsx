import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ButtonColor, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { useKeyPress } from './useKeyPress';

export const KEYBOARD_CELL_HEIGHT = 44;
/** How far above a key its touch area begins: half of the least space between two rows. */
const ABOVE = 4;

type CellProps = {
  text?: string;
  /** Stands in place of the label. */
  element?: ReactNode;
  onClick?: (text: string) => void;
  shadow?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disable?: boolean;
  accessibilityLabel?: string;
};

const isLatin = (text: string) => /^[0-9a-zA-Z]*$/.test(text);

export const KeyboardCell = ({
  text = '',
  element,
  onClick,
  shadow = true,
  style,
  textStyle,
  disable = false,
  accessibilityLabel = text,
}: CellProps) => {
  const keyPress = useKeyPress(() => onClick?.(text));
  const box = [styles.cell, shadow && styles.shadow];
  const label = [styles.label, isLatin(text) && styles.latin];

  if (disable) {
    return (
      <View style={styles.reach} aria-disabled>
        <View style={[box, styles.disabled]}>
          <Text style={[label, styles.disabledLabel]}>{text}</Text>
        </View>
      </View>
    );
  }
  return (
    <Touchable
      {...keyPress}
      isPreventDouble={false}
      activeOpacity={0.5}
      underlayColor="#A9ACB0"
      accessibilityLabel={accessibilityLabel}
      style={styles.reach}
    >
      <View style={[box, style]}>{element ?? <Text style={[label, textStyle]}>{text}</Text>}</View>
    </Touchable>
  );
};

type RowProps = { list: readonly string[]; onKeyPress: (text: string) => void; disableText?: readonly string[] };

/** Keys for the row that holds them. */
export const KeyboardCellRow = ({ list, onKeyPress, disableText = [] }: RowProps) =>
  list.map((text) => <KeyboardCell key={text} text={text} onClick={onKeyPress} disable={disableText.includes(text)} />);

/** The key that switches the layout. */
export const OperationCell = ({ text, onClick }: { text: string; onClick: (text: string) => void }) => (
  <KeyboardCell text={text} onClick={onClick} shadow={false} style={styles.wide} textStyle={styles.operation} />
);

export const BackSpaceCell = ({ onClick }: { onClick: () => void }) => (
  <KeyboardCell
    element={<IconFont name="clear-keyboard" size={36} color={TextColor.MAIN_TEXT} />}
    onClick={() => onClick()}
    accessibilityLabel="删除"
    shadow={false}
    style={styles.wide}
  />
);

const styles = StyleSheet.create({
  // Up to the next key and the next row: a press between two keys is meant for one of them.
  reach: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    marginTop: -ABOVE,
    paddingTop: ABOVE,
    borderRadius: 4,
  },
  cell: {
    width: 31,
    maxWidth: '100%',
    height: KEYBOARD_CELL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  shadow: {
    elevation: 1,
    shadowColor: ViewColor.ZU_BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.12,
  },
  label: { fontSize: 19, color: TextColor.BLACK },
  latin: { fontSize: 21 },
  disabled: { backgroundColor: ButtonColor.PARTS_GRAY_PADDING_BACKGROUND },
  disabledLabel: { color: TextColor.UNAUTH_CODE_TEXT },
  wide: { width: 54, backgroundColor: ButtonColor.GRAY_LINT },
  operation: { fontSize: 20 },
});
