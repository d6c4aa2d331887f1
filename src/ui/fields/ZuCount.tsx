import { clamp } from 'es-toolkit/math/clamp';
import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MAX_INVENTORY_COUNT } from '#/core/constants/texts';
import { Toast } from '#/core/host/Toast';
import { ButtonColor, ViewColor } from '#/theme/palette';
import { QuantityField } from './QuantityField';
import { nextUnits, stepped, unitBounds, useStepped } from './useStepped';

export type CountChange = 'change' | 'plus' | 'minus' | 'blur';

type Props = {
  initNum?: number;
  /** Whether a later `initNum` is what an unreadable text falls back to; else the first one is. */
  isCanChangeInitNum?: boolean;
  minNum?: number;
  maxNum?: number;
  /** Sold only in multiples of this. */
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

const isQuantity = (text: string) => /^\d*[1-9]\d*$/.test(text);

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
  const [count, setCount] = useState(initNum);
  const [first] = useState(initNum);
  const [last, setLast] = useState({ initNum, maxNum });

  // From an emptied field a step goes on from the last quantity, never from an earlier one.
  const readTyped = (typed: string) => (isQuantity(typed) ? Number(typed) : count);
  const { text, current, isTyping, type, settle } = useStepped(count, readTyped);

  // A limit that drops to the caller's own number is the answer to a step that went too far.
  if (last.initNum !== initNum || last.maxNum !== maxNum) {
    setLast({ initNum, maxNum });
    // While one types, the caller only repeats what it was told.
    if (!isTyping && (last.initNum !== initNum || initNum === maxNum)) setCount(initNum);
  }

  const bounds = { min: minNum, max: maxNum };
  const fallback = clamp(isCanChangeInitNum ? Math.floor(initNum / countUnit) * countUnit : first, minNum, maxNum);

  const show = (next: number, reason: CountChange, isAsMeant = true) => {
    setCount(next);
    settle();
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
          type(changed);
          if (!isQuantity(changed)) return;
          const next = clamp(Number(changed), minNum, maxNum);
          // Whoever deletes 15 leaves a 1 on the way, and never meant it.
          if (!text.startsWith(changed)) setCount(next);
          outInputTextChange(next, 'change', true);
        },
      }}
    />
  );
};
