import { getRealSize } from '#/core/device/size';

export type Size = { width: number; height: number };
export type Anchor = Size & { x: number; y: number };
export type ArrowPlace = 'left' | 'right' | 'center';

export const TRIANGLE: Size = { width: getRealSize(22), height: getRealSize(12) };

const GAP = getRealSize(12);
/** The least room between a box and the edge of the window. */
const EDGE = getRealSize(10);
const CORNER = getRealSize(10);
/** Where a box above its anchor ends, over the anchor's lower edge. */
const ABOVE = getRealSize(60);

const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

type Options = {
  anchor: Anchor;
  box: Size;
  window: Size;
  arrowPlace?: ArrowPlace | undefined;
  /** How far the box reaches beyond the anchor's edge on the arrow's side. */
  excursionX: number;
  /** How far inside that edge the triangle stands. */
  excursionTitleX: number;
  /** The room that the box needs below its anchor; else it opens above. Its own height unless given. */
  popoverHeight?: number | undefined;
};

/** Where a popover's box and its triangle stand: at their anchor, and inside the window. */
export const placePopover = ({
  anchor,
  box,
  window,
  arrowPlace,
  excursionX,
  excursionTitleX,
  popoverHeight,
}: Options) => {
  const right = anchor.x + anchor.width;
  const bottom = anchor.y + anchor.height;
  const across = {
    left: { box: anchor.x - excursionX, triangle: anchor.x + excursionTitleX },
    right: { box: right - box.width + excursionX, triangle: right - excursionTitleX - TRIANGLE.width },
    center: {
      box: anchor.x + (anchor.width - box.width) / 2,
      triangle: anchor.x + (anchor.width - TRIANGLE.width) / 2,
    },
  }[arrowPlace ?? 'center'];
  const left = within(across.box, EDGE, Math.max(EDGE, window.width - box.width - EDGE));

  const roomBelow = window.height - bottom;
  const isAbove =
    popoverHeight === undefined
      ? roomBelow < GAP + TRIANGLE.height + box.height && roomBelow < anchor.y
      : roomBelow - getRealSize(40) < popoverHeight;
  const top = isAbove
    ? bottom - Math.max(ABOVE, anchor.height + GAP + TRIANGLE.height) - box.height
    : bottom + GAP + TRIANGLE.height;

  return {
    left,
    top: Math.max(EDGE, top),
    triangle: {
      left: within(across.triangle, left + CORNER, left + box.width - CORNER - TRIANGLE.width),
      top: isAbove ? Math.max(EDGE, top) + box.height : top - TRIANGLE.height,
    },
    isAbove,
  };
};
