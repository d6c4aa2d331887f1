import { getByteLen, removeOtherText } from './searchText';

test.each([
  ['', 0],
  ['abcd', 4],
  ['奥迪', 4],
  ['a奥', 3],
  ['é', 1],
  ['𠮷', 4],
])('%j is %i bytes long', (text, length) => {
  expect(getByteLen(text)).toBe(length);
});

test.each([
  ['A-1 2/B', 'A12B'],
  ['奥迪，A6', '奥迪，A6'],
  ['[大灯]😀_{左}`~^', '大灯左'],
  [undefined, ''],
])('%j is searched as %j', (text, cleaned) => {
  expect(removeOtherText(text)).toBe(cleaned);
});
