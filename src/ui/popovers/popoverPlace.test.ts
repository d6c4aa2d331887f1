/*
 * Checks `placePopover` with plain numbers, without rendering anything. `place` fills in an
 * ordinary case, and each test changes only what it is about: the arrow's side, the room below, or
 * an anchor at the window's edge.
 */
import { getRealSize } from '#/core/device/size';
import { placePopover } from './popoverPlace';

const anchor = { x: 100, y: 300, width: 120, height: 20 };
const window = { width: 375, height: 812 };
const triangle = { width: getRealSize(22), height: getRealSize(12) };
const place = (options: Partial<Parameters<typeof placePopover>[0]> = {}) =>
  placePopover({
    anchor,
    window,
    box: { width: 160, height: 50 },
    excursionX: 10,
    excursionTitleX: getRealSize(20),
    ...options,
  });

test.each([
  ['left', 90, 100 + getRealSize(20)],
  ['right', 220 - 160 + 10, 220 - getRealSize(20) - triangle.width],
  [undefined, 80, 160 - triangle.width / 2],
] as const)('with its arrow at %s it stands under its anchor', (arrowPlace, left, arrowLeft) => {
  // The anchor ends at 300 + 20 = 320; the triangle follows after the gap, and the box after the
  // triangle.
  const top = 320 + getRealSize(12);
  expect(place({ arrowPlace })).toEqual({
    left,
    top: top + triangle.height,
    triangle: { left: arrowLeft, top },
    isAbove: false,
  });
});

test('it opens above where the room below is too small for it', () => {
  // Leaves exactly 372 units below the anchor. Less the 40 kept free that is the 332 asked for, so
  // the box still fits; one point lower it opens above.
  const room = { ...anchor, y: window.height - 20 - getRealSize(372) };
  const popoverHeight = getRealSize(332);
  expect(place({ anchor: room, popoverHeight }).isAbove).toBe(false);
  const above = place({ anchor: { ...room, y: room.y + 1 }, popoverHeight });
  expect(above.isAbove).toBe(true);
  expect(above.triangle.top).toBe(above.top + 50);
  expect(above.triangle.top + triangle.height).toBeLessThanOrEqual(room.y + 1);
  // With no `popoverHeight` the box's own height counts: only 12 remain below, too few for 50, and
  // there is more above.
  expect(place({ anchor: { ...anchor, y: 780 } }).isAbove).toBe(true);
});

/**
 * Narrower than the box, so a centred box would stick out at either edge and has to be pushed in,
 * while the arrow stays over the anchor.
 */
const badge = getRealSize(60);
test.each([0, window.width - badge])(
  'near an edge, at %d, the box stays in the window and its arrow at the anchor',
  (x) => {
    const { left, triangle: arrow } = place({ anchor: { ...anchor, x, width: badge } });
    expect(left).toBeGreaterThan(0);
    expect(left + 160).toBeLessThan(window.width);
    expect(arrow.left).toBeGreaterThanOrEqual(x);
    expect(arrow.left + triangle.width).toBeLessThanOrEqual(x + badge);
  },
);
