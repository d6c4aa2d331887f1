/*
 * Draws a tick box with an optional label and reports presses, keeping no state: the picture
 * follows `isChecked`, and changes only when the owner passes a new value. The same press props go
 * either on the whole row or on the box alone, depending on `isTouchWholeView`.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = {
  /**
   * Counts as ticked when left out, so an owner whose value may be undefined has to pass false
   * itself.
   */
  isChecked?: boolean;
  /**
   * Isn't told the new state; the owner works it out from the one it keeps.
   */
  onCheck: () => void;
  /**
   * Drops the press handler and tells accessibility services, but leaves the icon as it is.
   */
  disabled?: boolean;
  title?: string;
  /** Stands in place of the title. */
  titleElement?: ReactNode;
  /** Stands in place of the title's own style. */
  titleStyle?: StyleProp<TextStyle>;
  checkedIcon?: ImageSourcePropType;
  unCheckIcon?: ImageSourcePropType;
  /** False: only the box takes presses. */
  isTouchWholeView?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  checkIconStyle?: StyleProp<ImageStyle>;
};

/** A round check box; its owner keeps whether it is ticked. */
export const CheckBox = ({
  isChecked = true,
  onCheck,
  disabled = false,
  title,
  titleElement,
  titleStyle,
  checkedIcon = CommonImage.circleSelected,
  unCheckIcon = CommonImage.circleDefault,
  isTouchWholeView = true,
  containerStyle,
  checkIconStyle,
}: Props) => {
  // The box's width is handed to `touchReach` only when the box is the sole target; a whole row
  // has no fixed width to give.
  const press = {
    accessibilityRole: 'checkbox',
    'aria-checked': isChecked,
    'aria-disabled': disabled,
    hitSlop: touchReach(getRealSize(34), isTouchWholeView ? undefined : getRealSize(34)),
    onPress: disabled ? undefined : onCheck,
    activeOpacity: 1,
    // Two quick taps are a tick and its taking back.
    isPreventDouble: false,
  } as const;
  const box = <Image source={isChecked ? checkedIcon : unCheckIcon} style={[styles.box, checkIconStyle]} />;
  // An empty title draws no Text at all, so its left margin doesn't appear either.
  const label = titleElement ?? (title ? <Text style={titleStyle ?? styles.title}>{title}</Text> : null);

  if (isTouchWholeView) {
    return (
      <Touchable {...press} style={[styles.row, containerStyle]}>
        {box}
        {label}
      </Touchable>
    );
  }
  // The label stands outside the touchable here, so the box needs the title as its accessible
  // name.
  return (
    <View style={[styles.row, containerStyle]}>
      <Touchable {...press} aria-label={title}>
        {box}
      </Touchable>
      {label}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { width: getRealSize(34), height: getRealSize(34) },
  title: { flexShrink: 1, marginLeft: getRealDP(20), fontSize: getRealDP(42), color: TextColor.KEY_TEXT },
});
