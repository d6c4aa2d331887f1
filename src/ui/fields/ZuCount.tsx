import { clamp } from 'es-toolkit/math/clamp';
import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MAX_INVENTORY_COUNT } from '#/core/constants/texts';
import { Toast } from '#/core/host/Toast';
import { ButtonColor, ViewColor } from '#/theme/palette';
import { QuantityField } from './QuantityField';
import { nextUnits, stepped, unitBounds } from './steps';
import { isQuantity, useCountEntry } from './useCountEntry';

export type CountChange = 'change' | 'plus' | 'minus' | 'blur';

type Props = {
  /** The caller keeps the quantity: it takes over at once what is reported, and gives another one when that can't be had. */
  initNum?: number;
  /** Whether a later `initNum` is what an unreadable text falls back to; else the first one is. */
  isCanChangeInitNum?: boolean;
  minNum?: number;
  maxNum?: number;
  /** Sold only in multiples of this. No page gives it: boxes are known only by the stock's answer (`getSoldQuantity`). */
  countUnit?: number;
  maxLength?: number;
  isDisabled?: boolean;
  isGrayMinus?: boolean;
  /** `isAsMeant` is false when it is not the quantity that was typed. */
  outInputTextChange: (quantity: number, reason: CountChange, isAsMeant: boolean) => void;
  /** A step or a typed quantity ran into the upper or the lower bound. */
  onDisableHint?: (isUpper: boolean, isLower: boolean) => void;
  onCountInputFocused?: () => void;
  inputAccessibilityLabel?: string;
  minusAccessibilityLabel?: string;
  plusAccessibilityLabel?: string;
  minusContainerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  plusContainerStyle?: StyleProp<ViewStyle>;
};

/** Keeps a quantity at whole units within a stock limit, and says when the limit is met. */
export const ZuCount = ({
  initNum = 1,
  isCanChangeInitNum = false,
  minNum = 1,
  maxNum = MAX_INVENTORY_COUNT,
  countUnit = 1,
  maxLength = 5,
  isDisabled = false,
  isGrayMinus = true,
  outInputTextChange,
  onDisableHint,
  onCountInputFocused,
  inputAccessibilityLabel,
  minusAccessibilityLabel,
  plusAccessibilityLabel,
  minusContainerStyle,
  inputContainerStyle,
  inputStyle,
  plusContainerStyle,
}: Props) => {
  const [first] = useState(initNum);
  const { text, current, type, reach } = useCountEntry(initNum, maxNum, isDisabled);

  const bounds = { min: minNum, max: maxNum };
  const fallback = clamp(isCanChangeInitNum ? Math.floor(initNum / countUnit) * countUnit : first, minNum, maxNum);

  const show = (next: number, reason: CountChange, isAsMeant = true) => {
    reach(next);
    outInputTextChange(next, reason, isAsMeant);
  };

  const units = unitBounds(countUnit, bounds);
  const after = (direction: 1 | -1) => units && stepped(current, nextUnits(current, countUnit, direction), units);
  const step = (direction: 1 | -1, reason: CountChange) => {
    if (isDisabled) return;
    const next = after(direction);
    if (next === undefined) onDisableHint?.(direction > 0, direction < 0);
    else show(next, reason);
  };

  const leave = () => {
    if (!isQuantity(text)) {
      Toast.info('您的输入有误，请您重新输入', 1);
      show(fallback, 'blur', false);
      return;
    }
    if (current < countUnit) onDisableHint?.(false, true);
    if (current > maxNum) onDisableHint?.(true, false);
    const whole = Math.floor(current / countUnit) * countUnit;
    const sold = unitBounds(countUnit, { ...bounds, min: Math.max(minNum, 1) });
    const left = sold ? clamp(whole, sold.min, sold.max) : fallback;
    show(left, 'blur', left === current);
  };

  return (
    <QuantityField
      minus={{
        color: after(-1) !== undefined || !isGrayMinus ? ButtonColor.TEXT_BLACK : ViewColor.COLOR_C8C9CC,
        accessibilityLabel: minusAccessibilityLabel,
        style: minusContainerStyle,
        onPress: () => step(-1, 'minus'),
      }}
      plus={{
        color: after(1) !== undefined ? ButtonColor.TEXT_BLACK : ViewColor.COLOR_C8C9CC,
        accessibilityLabel: plusAccessibilityLabel,
        style: plusContainerStyle,
        onPress: () => step(1, 'plus'),
      }}
      input={{
        value: text,
        editable: !isDisabled,
        maxLength,
        accessibilityLabel: inputAccessibilityLabel,
        style: inputStyle,
        cellStyle: inputContainerStyle,
        onFocus: onCountInputFocused,
        onBlur: leave,
        onChangeText: (changed) => {
          const read = isQuantity(changed) ? clamp(Number(changed), minNum, maxNum) : undefined;
          type(changed, read);
          if (read !== undefined) outInputTextChange(read, 'change', true);
        },
      }}
    />
  );
};
