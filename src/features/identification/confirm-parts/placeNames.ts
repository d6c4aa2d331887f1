import { getBottomSpace } from '#/core/device/insets';
import { getRealSize } from '#/core/device/size';

type Anchor = { top: number; height: number };

const MOST = 610;
/** The picture and the text that stand for an empty list. */
const EMPTY = 280;
const GAP = 28;

/** Where the popover stands beside its control: below it, or above where it would reach over the screen's edge. */
export const placeNames = (control: Anchor, count: number, windowHeight: number) => {
  const height = getRealSize(Math.min(count > 0 ? count * 60 + 40 : EMPTY, MOST));
  const top = control.top + control.height + getRealSize(GAP);
  const isAbove = top + height > windowHeight - getBottomSpace();
  return { isAbove, edge: isAbove ? { bottom: windowHeight - control.top + getRealSize(GAP) } : { top } };
};
