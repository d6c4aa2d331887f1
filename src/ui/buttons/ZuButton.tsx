/*
 * Draws a gradient button whose look comes from a named type, the caller's styles and whether a
 * finger is on it. `Touchable` is the outer layer and filters repeated taps before `press` decides
 * whether to ignore, report or delay them. Its press-in and press-out events set `isPressed`,
 * which brings in the active colours and styles on the next render. A caller's style is split over
 * three layers: the pressable, the gradient box and the label.
 */
import { pick } from 'es-toolkit/object/pick';
import { pickBy } from 'es-toolkit/object/pickBy';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { getRealSize } from '#/core/device/size';
import { ButtonColor } from '#/theme/palette';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';
import { Touchable } from './Touchable';
import { touchReach } from './touchReach';

type Colors = readonly string[];
/**
 * A look without `disabled` keeps its ordinary colours when the button is disabled.
 */
type Look = {
  colors: Colors;
  pressed: Colors;
  disabled?: Colors;
  border: TextStyle;
  label: string;
  shadow: string;
};

const looks = {
  primary: {
    colors: ButtonColor.SHADE,
    pressed: ButtonColor.SHADE_HIGHLIGHT,
    disabled: ButtonColor.SHADE_GRAY,
    border: { borderWidth: 0 },
    label: ButtonColor.TEXT_WHITE,
    shadow: ButtonColor.PROJECTION_RED,
  },
  lightGray: {
    colors: ButtonColor.LIGHTGRAY_DEFAULT,
    pressed: ButtonColor.LIGHTGRAY_HIGHLIGHT,
    border: { borderColor: ButtonColor.GRAY_LINT },
    label: ButtonColor.TEXT_BLACK,
    shadow: ButtonColor.PROJECTION_GRAY,
  },
  lightRed: {
    colors: ButtonColor.LIGHTRED_DEFAULT,
    pressed: ButtonColor.LIGHTRED_HIGHLIGHT,
    border: { borderColor: ButtonColor.RAD_LINT },
    label: ButtonColor.RAD_LINT,
    shadow: ButtonColor.PROJECTION_RED,
  },
  lightRedTransparent: {
    colors: ButtonColor.LIGHTRED_TRANSPARENT,
    pressed: ButtonColor.LIGHTRED_HIGHLIGHT,
    border: { borderColor: ButtonColor.RAD_LINT },
    label: ButtonColor.RAD_LINT,
    shadow: ButtonColor.PROJECTION_RED,
  },
} satisfies Record<string, Look>;

export type ZuButtonType = keyof typeof looks;

/**
 * An entry named in none of these lists, such as `padding`, is dropped without notice.
 */
const layers = {
  press: ['shadowOffset', 'shadowColor', 'shadowOpacity', 'marginTop', 'marginBottom', 'marginLeft', 'marginRight'],
  box: ['width', 'height', 'borderColor', 'borderWidth', 'borderRadius', 'backgroundColor'],
  label: ['fontSize', 'fontWeight', 'color'],
} satisfies Record<string, (keyof TextStyle)[]>;

/** The caller's one style, laid on the layer that each entry belongs to. An entry of 0 counts as not given. */
const split = (style: StyleProp<TextStyle>) => {
  // Flattening comes first, so a later 0 hides an earlier value: a `borderWidth` of 2 followed by
  // 0 ends up as the built-in width, not 2.
  const given = pickBy(StyleSheet.flatten(style) ?? {}, Boolean) as TextStyle;
  return {
    press: pick(given, layers.press),
    box: pick(given, layers.box),
    label: pick(given, layers.label),
  };
};

/**
 * One colour becomes a gradient of two equal ends. The empty list means "not given", which the
 * search for `colors` relies on.
 */
const flat = (color: TextStyle['backgroundColor']): Colors => (color ? [String(color), String(color)] : []);

export type ZuButtonProps = {
  onPress?: (() => void) | undefined;
  type?: ZuButtonType;
  text?: string;
  /**
   * Goes on last and unsplit, so it beats the label entries of `style` and `activeStyle`, and a 0
   * in it counts.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Stands in place of the label. */
  contentSection?: ReactNode;
  /** Milliseconds from the tap until `onPress`. */
  delayOnPress?: number;
  disabled?: boolean;
  /** A disabled button that still reports its presses. */
  isCanPress?: boolean;
  linearColors?: Colors;
  linearActiveColors?: Colors;
  shadow?: boolean;
  isPreventDouble?: boolean;
  timeout?: number;
  style?: StyleProp<TextStyle>;
  activeStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string | undefined;
  activeOpacity?: number;
};

export const ZuButton = ({
  onPress,
  type = 'primary',
  text = '确定',
  textStyle,
  contentSection,
  delayOnPress = 0,
  disabled = false,
  isCanPress = false,
  linearColors = [],
  linearActiveColors = [],
  shadow = false,
  isPreventDouble = true,
  timeout = 600,
  style,
  activeStyle,
  accessibilityLabel,
  activeOpacity = 1,
}: ZuButtonProps) => {
  const [isPressed, setIsPressed] = useState(false);
  // Several taps can be waiting at once: with a delay of 1000 and a guard of 600, taps at 0 and
  // 700 report at 1000 and 1700.
  const delayed = useRef<ReturnType<typeof Timer.setTimeout>[]>([]);
  useEffect(() => () => delayed.current.forEach(Timer.clearTimeout), []);

  const press = () => {
    if (disabled && !isCanPress) return;
    // A disabled button that may report skips the delay. A delayed tap calls the `onPress` of the
    // render in which it was made, even if the prop has changed since.
    if (disabled || !delayOnPress) onPress?.();
    else delayed.current.push(Timer.setTimeout(() => onPress?.(), delayOnPress));
  };

  const look: Look = looks[type];
  const isGray = disabled && look.disabled !== undefined;
  const own = split(style);
  const active = isPressed ? split(activeStyle) : undefined;

  // Listed by rank: the caller's gradient, then the caller's flat colour, then the gray of a
  // disabled look.
  const atRest = [linearColors, flat(own.box.backgroundColor), isGray ? look.disabled : undefined];
  const whilePressed = [linearActiveColors, flat(active?.box.backgroundColor)];
  // The first non-empty list wins, and the look's own colours come last. So a disabled `primary`
  // stays gray while pressed, and `linearColors` without any active colours stay as they are under
  // the finger.
  const colors =
    [...(isPressed ? whilePressed : []), ...atRest].find((choice) => choice?.length) ??
    (isPressed ? look.pressed : look.colors);

  // A grayed button gets the gray shadow even when `shadow` is false.
  const shadowColor = isGray ? ButtonColor.PROJECTION_GRAY : shadow ? look.shadow : undefined;
  // Flattened so that the final height can be read for `hitSlop`: a height of 30 gives (44 - 30) /
  // 2 = 7 more above and below, and a height in percent gives none.
  const box = StyleSheet.flatten([styles.box, look.border, own.box, active?.box]);

  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled && !isCanPress}
      activeOpacity={activeOpacity}
      underlayColor="rgba(255, 255, 255, 0)"
      isPreventDouble={isPreventDouble}
      timeout={timeout}
      hitSlop={typeof box.height === 'number' ? touchReach(box.height) : undefined}
      onPress={press}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[styles.press, shadowColor ? { shadowColor, shadowOpacity: 0.3 } : null, own.press, active?.press]}
    >
      <Gradient colors={colors} style={[box, styles.filled]}>
        {contentSection ?? (
          <Text numberOfLines={1} style={[styles.label, { color: look.label }, own.label, active?.label, textStyle]}>
            {text}
          </Text>
        )}
      </Gradient>
    </Touchable>
  );
};

/**
 * The radius is half the built-in height, which makes the ends round; a caller who sets a greater
 * height has to set `borderRadius` too.
 */
const styles = StyleSheet.create({
  press: { shadowOffset: { width: 0, height: 0 } },
  box: {
    width: getRealSize(670),
    height: getRealSize(88),
    borderRadius: getRealSize(44),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ButtonColor.GRAY_LINT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // The gradient is the fill: under a translucent one the colour would count twice.
  filled: { backgroundColor: 'transparent' },
  label: { paddingHorizontal: getRealSize(12), fontSize: getRealSize(32), fontWeight: '500' },
});
