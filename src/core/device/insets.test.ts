import { Dimensions, NativeModules } from 'react-native';
import { getBottomSpace, getStatusBarHeight } from './insets';
import { getRealDP, getRealSize } from './size';

const setWindow = (width: number, height: number) =>
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });

test.each([
  ['a phone of today with an island', 852, 59, [59, 34]],
  ['a phone without a notch', 667, 20, [20, 0]],
  ['a phone without a notch during a call', 667, 40, [40, 0]],
  ['a notched phone that does not tell', 812, undefined, [44, 34]],
  ['a plain phone that does not tell', 667, undefined, [20, 0]],
])('%s leaves room for its bars', (_name, height, measured, insets) => {
  setWindow(375, height);
  NativeModules.StatusBarManager = { HEIGHT: measured };
  expect([getStatusBarHeight(), getBottomSpace()]).toEqual(insets);
});

test('lengths of both designs fill the window', () => {
  setWindow(360, 800);
  expect([getRealSize(750), getRealDP(1080)]).toEqual([360, 360]);
});
