import { clamp } from 'es-toolkit';
import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MAX_INVENTORY_COUNT } from '#/core/constants/texts';
import { Toast } from '#/core/host/Toast';
import { ButtonColor, ViewColor } from '#/theme/palette';
import { QuantityField } from './QuantityField';
import { stepped, wholeUnits } from './stepped';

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
  outInputTextChange: (quantity: number, reason: CountChange) => void;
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
  const [typed, setTyped] = useState<string>();
  const [first] = useState(initNum);
  const [last, setLast] = useState({ initNum, maxNum });

  // A limit that drops to the caller's own number is the answer to a step that went too far.
  if (last.initNum !== initNum || last.maxNum !== maxNum) {
    setLast({ initNum, maxNum });
    if (last.initNum !== initNum || initNum === maxNum) setCount(initNum);
  }

  const bounds = { min: minNum, max: maxNum };
  const fallback = clamp(isCanChangeInitNum ? Math.floor(initNum / countUnit) * countUnit : first, minNum, maxNum);
  const text = typed ?? String(count);
  const current = isQuantity(text) ? Number(text) : typed === undefined ? count : fallback;

  const show = (next: number, reason: CountChange) => {
    setCount(next);
    setTyped(undefined);
    outInputTextChange(next, reason);
  };

  const step = (by: number, reason: CountChange) => {
    if (isDisabled) return;
    const next = stepped(current, by, bounds);
    if (current + by > maxNum) onDisableHint?.(true, false);
    else if (next === undefined) onDisableHint?.(false, true);
    if (next !== undefined) show(next, reason);
  };

  const leave = () => {
    if (!isQuantity(text)) {
      Toast.info('您的输入有误，请您重新输入', 1);
      show(fallback, 'blur');
      return;
    }
    if (current < countUnit) onDisableHint?.(false, true);
    if (current > maxNum) onDisableHint?.(true, false);
    show(wholeUnits(current, countUnit, bounds) ?? fallback, 'blur');
  };

  const canSubtract = current - countUnit >= minNum;
  const canAdd = current + countUnit <= maxNum;

  return (
    <QuantityField
      minus={{
        color: canSubtract || !isGrayMinus ? ButtonColor.TEXT_BLACK : ViewColor.COLOR_C8C9CC,
        accessibilityLabel: minusAccessibilityLabel,
        style: minusContainerStyle,
        onPress: () => step(-countUnit, 'minus'),
      }}
      plus={{
        color: canAdd ? ButtonColor.TEXT_BLACK : ViewColor.COLOR_C8C9CC,
        accessibilityLabel: plusAccessibilityLabel,
        style: plusContainerStyle,
        onPress: () => step(countUnit, 'plus'),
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
          setTyped(changed);
          if (isQuantity(changed)) outInputTextChange(clamp(Number(changed), minNum, maxNum), 'change');
        },
      }}
    />
  );
};
