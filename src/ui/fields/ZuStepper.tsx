import { clamp } from 'es-toolkit/math/clamp';
import { useState } from 'react';
import { MAX_INVENTORY_COUNT } from '#/core/constants/texts';
import { TextColor } from '#/theme/palette';
import { QuantityField } from './QuantityField';
import { stepped } from './steps';

type Props = {
  quantity?: number;
  minQuantity?: number;
  maxQuantity?: number;
  step?: number;
  addQuantity: (quantity: number) => void;
  subtractQuantity: (quantity: number) => void;
  /** The field was left: what counts of the typed quantity. */
  onBlurInput: (quantity: number) => void;
  /** Each change while typing, held within the bounds; an emptied field counts as 0. */
  didchangeQuantity?: (quantity: number) => void;
  /** Tells the user that a typed quantity was out of bounds. */
  ToastInfo?: () => void;
  isEditZuStepper?: boolean;
};

const ALLOWED = TextColor.COLOR_2A2B2C;
const BLOCKED = TextColor.UNAUTH_CODE_TEXT;

/** Shows the caller's quantity; only what is being typed stands in its place until the field is left. */
export const ZuStepper = ({
  quantity = 1,
  minQuantity = 1,
  maxQuantity = MAX_INVENTORY_COUNT,
  step = 1,
  addQuantity,
  subtractQuantity,
  onBlurInput,
  didchangeQuantity,
  ToastInfo,
  isEditZuStepper = true,
}: Props) => {
  const [typed, setTyped] = useState<string>();
  const text = typed ?? String(quantity);
  const current = Number(text);
  const bounds = { min: minQuantity, max: maxQuantity };
  const withinBounds = (value: number) => clamp(value, minQuantity, maxQuantity);

  const buttonFor = (by: number, report: (quantity: number) => void) => {
    const next = stepped(current, current + by, bounds);
    return {
      color: isEditZuStepper && next !== undefined ? ALLOWED : BLOCKED,
      onPress: () => {
        if (!isEditZuStepper || next === undefined) return;
        setTyped(undefined);
        report(next);
      },
    };
  };

  return (
    <QuantityField
      minus={buttonFor(-step, subtractQuantity)}
      plus={buttonFor(step, addQuantity)}
      input={{
        value: text,
        color: isEditZuStepper ? ALLOWED : BLOCKED,
        editable: isEditZuStepper,
        maxLength: 5,
        onChangeText: (changed) => {
          setTyped(changed);
          didchangeQuantity?.(withinBounds(Number(changed)));
        },
        onBlur: () => {
          setTyped(undefined);
          if (current !== withinBounds(current)) ToastInfo?.();
          onBlurInput(withinBounds(current));
        },
      }}
    />
  );
};
