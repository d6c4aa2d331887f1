/*
 * Checks how amounts are rounded, grouped and summed, and how the smaller formatters treat short,
 * empty and unreadable input.
 */
import { formatDecimal } from '#/uncalled/core/numbers';
import { formatCents, sumCents, toCents } from './money';
import { formatCurrency, getInteger, getPage, hidePrice } from './numbers';
import { formatPartNum, sliceText } from './texts';

// 0.125 is exact in binary and rounds up; 1.005 is stored slightly below its written value and
// rounds down. -0.004 loses its sign with its digits.
test.each([
  [1234567.891, '1,234,567.89'],
  ['-1234.5', '-1,234.50'],
  ['$1,234', '1,234.00'],
  [0.125, '0.13'],
  [1.005, '1.00'],
  [-0.004, '0.00'],
  [null, '0.00'],
  [{}, '0.00'],
  ['abc', '0.00'],
])('%j is shown as %s', (value, text) => {
  expect(formatCurrency(value)).toBe(text);
});

test('amounts add up to the cent', () => {
  // In cents: 10 + 20 + 128050 + 115 + 0 = 128195.
  expect(formatCents(sumCents([0.1, 0.2, '1,280.50', 1.15, null].map(toCents)))).toBe('1,281.95');
  expect(toCents(-19.99)).toBe(-1999);
});

test('the smaller formatters keep their rules', () => {
  expect(hidePrice(1234.5)).toBe('?,???.50');
  expect(formatDecimal(1.239)).toBe('1.23');
  expect([getInteger(2.5), getInteger(''), getInteger({})]).toEqual(['3', '0', '0']);
  // 25 rows hold one full page of 20, so page 2 is next.
  expect([0, 20, 25].map((count) => getPage(count, 20))).toEqual([1, 2, 2]);
  expect(['abcdefgh', 'abcdef'].map((text) => sliceText(text))).toEqual(['abcde...', 'abcdef']);
  expect(sliceText('abcdefgh', 6, '')).toBe('abcdef');
  expect([' 12 34 ', '  ', null].map(formatPartNum)).toEqual(['1234', '-', '-']);
});
