import { CONFIRM_PARTS } from '#/core/constants/texts';
import { markPieces } from './markPieces';
import { placeNames } from './placeNames';

const marked = (text: string, key: string | RegExp) =>
  markPieces(text, key)
    .map((piece) => (piece.isMarked ? `[${piece.text}]` : piece.text))
    .join('');

test.each([
  ['左前大灯总成', CONFIRM_PARTS.splitKey, '[左前]大灯总成'],
  ['左前大灯总成', '大灯', '左前[大灯]总成'],
  ['前门前饰条', '前', '[前]门[前]饰条'],
  ['左前大灯', '', '左前大灯'],
])('in %s the key %s stands out', (text, key, expected) => {
  expect(marked(text, key)).toBe(expected);
});

test('the names open below their control, and above it where they would leave the screen', () => {
  const windowHeight = 1600;
  expect(placeNames({ top: 1200, height: 56 }, 3, windowHeight)).toEqual({ isAbove: false, edge: { top: 1284 } });
  expect(placeNames({ top: 1300, height: 56 }, 4, windowHeight)).toEqual({ isAbove: true, edge: { bottom: 328 } });
});
