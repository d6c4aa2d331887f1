/*
 * Lays out a minus button, a number input and a plus button in one bordered row. It holds no
 * quantity and checks no bounds: presses and typed text go straight to the caller's handlers, and
 * the caller passes back the text and colours to show.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { regularFontFamily } from '#/theme/fonts';
import { ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { ZuInputItem, type ZuInputItemProps } from './ZuInputItem';

type ButtonProps = {
  /**
   * Runs for each of several quick taps, since the double press guard is off for both buttons.
   */
  onPress: () => void;
  /**
   * Paints the bars of the sign. A grey one only looks disabled: `onPress` still runs, so the
   * caller must refuse the step itself.
   */
  color: string;
  /**
   * Missing or empty, it falls back to a general name for the button.
   */
  accessibilityLabel?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

type Props = {
  minus: ButtonProps;
  plus: ButtonProps;
  /**
   * Number type, `holdOuterValue` and font size are set after these props are spread, so they stay
   * the same for all callers.
   */
  input: Pick<ZuInputItemProps, 'value' | 'editable' | 'maxLength' | 'onChangeText' | 'onFocus' | 'onBlur'> & {
    color?: string;
    accessibilityLabel?: string;
    /**
     * For the digits themselves; it comes last and so wins over `color`. `cellStyle` is for the
     * box around them, where a different width belongs.
     */
    style?: StyleProp<TextStyle>;
    cellStyle?: StyleProp<ViewStyle>;
  };
};

/**
 * Shared by the buttons, the input's cell and the number, which have to change together to stay
 * level.
 */
const HEIGHT = getRealSize(42);
/**
 * Also given to `touchReach` to widen the press area. Each button sets its side towards the input
 * to 0, so that it doesn't take taps meant for the number.
 */
const BUTTON = getRealSize(50);

/** How the steppers look: a number between minus and plus. Their rules are their own. */
export const QuantityField = ({
  minus,
  plus,
  input: { color, accessibilityLabel, style, cellStyle, ...input },
}: Props) => (
  <View style={styles.row}>
    <Touchable
      isPreventDouble={false}
      accessibilityLabel={minus.accessibilityLabel || '减少'}
      hitSlop={{ ...touchReach(HEIGHT, BUTTON), right: 0 }}
      onPress={minus.onPress}
      style={[styles.button, minus.style]}
    >
      <View style={[styles.bar, { backgroundColor: minus.color }]} />
    </Touchable>
    <View style={styles.separator} />
    <View style={[styles.input, cellStyle]}>
      <ZuInputItem
        {...input}
        type="number"
        holdOuterValue
        fontSize={getRealSize(20)}
        inputAccessibilityLabel={accessibilityLabel || '数量'}
        style={styles.field}
        inputStyle={[styles.number, color ? { color } : null, style]}
      />
    </View>
    <View style={styles.separator} />
    <Touchable
      isPreventDouble={false}
      accessibilityLabel={plus.accessibilityLabel || '增加'}
      hitSlop={{ ...touchReach(HEIGHT, BUTTON), left: 0 }}
      onPress={plus.onPress}
      style={[styles.button, plus.style]}
    >
      <View style={[styles.bar, { backgroundColor: plus.color }]} />
      <View style={[styles.upright, { backgroundColor: plus.color }]} />
    </Touchable>
  </View>
);

/**
 * The plus is two bars, 16 by 3 and 3 by 16, both absolute and centred by the button's alignment,
 * so they cross in the middle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderWidth: getRealSize(1),
    borderColor: ViewColor.COLOR_C8C9CC,
    borderRadius: getRealSize(8),
  },
  button: { width: BUTTON, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', width: getRealSize(16), height: getRealSize(3) },
  upright: { position: 'absolute', width: getRealSize(3), height: getRealSize(16) },
  separator: { width: getRealSize(1), height: getRealSize(38), backgroundColor: ViewColor.COLOR_D5D6D7 },
  input: { width: getRealSize(94), height: HEIGHT },
  field: { borderRadius: getRealSize(4), backgroundColor: ViewColor.ZU_WHITE },
  number: { minWidth: 0, height: HEIGHT, textAlign: 'center', fontFamily: regularFontFamily },
});
