import { getRealSize } from '#/core/device/size';
import type { Bare } from '#/core/events/hostEvents';

/** Between the part numbers of a screen and the one dropdown layer that it mounts. */
export const SHOW_DROPDOWN = 'SHOW_DROPDOWN';
export const HIDE_DROPDOWN = 'HIDE_DROPDOWN';

export type DropdownRequest = {
  originalNumbers: string[];
  /** The arrow's top edge in the window. */
  iconTop: number;
  /** The arrow's left edge in the window, or the number's when the dropdown is aligned to the left. */
  iconLeft: number;
  isAlignRight: boolean;
  hasAnimated: boolean;
};

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    [SHOW_DROPDOWN]: DropdownRequest;
    [HIDE_DROPDOWN]: Bare;
  }
}

export const ARROW_WIDTH = getRealSize(22);
export const LINE_HEIGHT = getRealSize(28);
export const INSET = getRealSize(16);
const BELOW_ARROW = getRealSize(26);
const ABOVE_ARROW = getRealSize(10);
const SPARE = getRealSize(12);
const EDGE = getRealSize(16);
const MOST_LINES = 7.5;

type Size = { width: number; height: number };

/** Where the box stands: at its arrow, above it where there is no room below, and always inside the window. */
export const placeDropdown = (
  { originalNumbers, iconTop, iconLeft, isAlignRight }: DropdownRequest,
  boxWidth: number,
  window: Size,
) => {
  const lines = Math.min(originalNumbers.length, MOST_LINES);
  const height = lines * LINE_HEIGHT + 2 * INSET;
  const opensUpwards = iconTop + height + BELOW_ARROW - SPARE > window.height;
  const left = isAlignRight ? iconLeft + ARROW_WIDTH - boxWidth : iconLeft;
  return {
    height,
    top: opensUpwards ? iconTop - height - ABOVE_ARROW : iconTop + BELOW_ARROW,
    left: Math.max(EDGE, Math.min(left, window.width - EDGE - boxWidth)),
  };
};
