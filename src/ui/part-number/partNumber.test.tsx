/*
 * Tests the dropdown in its three parts: the arithmetic of `placeDropdown`, the `PartNumber` that
 * is pressed, and the `PartNumberModal` that lists the numbers. The two components are not
 * rendered together; the tests send the show and hide events that join them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getRealSize } from '#/core/device/size';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { testHost } from '#preview/testing/seams';
import { pressShade } from '#preview/testing/user';
import { PartNumber } from './PartNumber';
import { PartNumberModal } from './PartNumberModal';
import { type DropdownRequest, HIDE_DROPDOWN, placeDropdown, SHOW_DROPDOWN } from './partNumberDropdown';

const window = { width: 375, height: 812 };
const numbers = (count: number) => Array.from({ length: count }, (_, index) => `8K0-${index}`);
const request = (changes: Partial<DropdownRequest> = {}): DropdownRequest => ({
  originalNumbers: numbers(2),
  iconTop: 300,
  iconLeft: 250,
  isAlignRight: true,
  hasAnimated: false,
  ...changes,
});

test('the dropdown stands at its arrow, opens upwards near the bottom and never leaves the window', () => {
  const units = getRealSize;
  // Two lines of 28 and two insets of 16 make a height of 88 units. Aligned to the right, the box
  // ends where the arrow does: 250 plus the arrow's 22 units, less the width of 100.
  expect(placeDropdown(request(), 100, window)).toEqual({
    height: 2 * units(28) + 2 * units(16),
    top: 300 + units(26),
    left: 250 + units(22) - 100,
  });
  expect(placeDropdown(request({ isAlignRight: false, iconLeft: 90 }), 100, window).left).toBe(90);

  // Too near the bottom of 812, the box ends 10 units above the arrow's top edge.
  const low = placeDropdown(request({ iconTop: 780 }), 100, window);
  expect(low.top + low.height).toBe(780 - units(10));

  // Both counts lie over the limit of 7.5 lines, so 8 and 20 numbers give the same height and the
  // rest is scrolled.
  const heights = [8, 20].map(
    (count) => placeDropdown(request({ originalNumbers: numbers(count) }), 100, window).height,
  );
  expect(heights).toEqual([7.5 * units(28) + 2 * units(16), heights[0]]);

  // One box would begin left of the window, the other would end at 340 + 200 = 540, beyond 375;
  // both are pushed back inside.
  const wide = [request({ iconLeft: 60 }), request({ iconLeft: 340, isAlignRight: false })];
  for (const { left } of wide.map((asked) => placeDropdown(asked, 200, window))) {
    expect(left).toBeGreaterThan(0);
    expect(left + 200).toBeLessThan(window.width);
  }
});

test('only several factory numbers can be opened; missing ones are dashes', () => {
  const { rerender } = render(<PartNumber brandNumber="" originalNumbers={null} />);
  expect(screen.getAllByText('--')).toHaveLength(2);
  rerender(<PartNumber brandNumber="BS-1" originalNumbers={numbers(1)} />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<PartNumber brandNumber="BS-1" originalNumbers={numbers(2)} />);
  fireEvent.press(screen.getByText('8K0-0'));
  expect(screen.getByRole('button', { expanded: true })).toBeTruthy();
  // No modal is mounted here: `PartNumber` collapses by hearing the event itself.
  act(() => emitDeviceEvent(HIDE_DROPDOWN));
  expect(screen.getByRole('button', { expanded: false })).toBeTruthy();
});

test.each([
  ['a press beside it', pressShade],
  ['leaving the page', () => act(() => testHost.emit('navigation_disappear', { moduleName: 'OrderDetail' }))],
])('%s closes the dropdown, a press on a number does not', (_, close) => {
  render(<PartNumberModal />);
  act(() => emitDeviceEvent(SHOW_DROPDOWN, request()));
  // Must come before the closing, since it shows that a press inside the list leaves it open.
  fireEvent.press(screen.getByText('8K0-1'));
  expect(screen.getByText('8K0-1')).toBeTruthy();
  close();
  expect(screen.queryByText('8K0-1')).toBeNull();
});
