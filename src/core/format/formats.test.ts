/*
 * Pins down by literal examples how texts, numbers, picture addresses and checks are handled. Most
 * tests run a list of inputs through one function and compare the whole list of results, so the
 * order of both lists must match. Timers are faked throughout, and no test advances them, so
 * nothing that is scheduled fires.
 */
import {
  escapeString,
  handleCELineFeed,
  maskBankCardNumber,
  omitDomainAndWatermarkForUrl,
  splitString,
  unescapeString,
} from '#/uncalled/core/texts';
import { checkID, formatThousand, genUuid, shallowEqual } from '#/uncalled/core/values';
import { toasts } from '#preview/testing/seams';
import { filterEmoji } from './emoji';
import { handleInputValue } from './partNumbers';
import { PatternMap, regExpTester } from './patterns';
import { formatBankCard, formatPhone, maskCellphone } from './phoneAndCard';
import { processImageUrl } from './pictureUrls';
import { checkCellPhoneNumber, checkNewPassword } from './validators';
import { fixedTwoDecimal, formatUnThousand, isEmpty } from './values';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test('phone and card numbers are grouped and masked', () => {
  // Seven digits leave the third group empty; it is dropped, so no space trails.
  expect(['13812345678', '1381234', '13', ' 138 1234 5678', null].map(formatPhone)).toEqual([
    '138 1234 5678',
    '138 1234',
    '13',
    '138 1234 5678',
    '',
  ]);
  // Called through an arrow function because `map` also passes the index, which would be taken for
  // the mask. Seven digits are below the least length of eight and stay as they are.
  expect(['138 1234 5678', '1381234', null].map((text) => maskCellphone(text))).toEqual(['138****5678', '1381234', '']);
  expect(formatBankCard('6222000011112222333')).toBe('6222 0000 1111 2222 333');
  expect(maskBankCardNumber('6222000011112222333')).toBe('6222 **** **** 2333');
});

test('named patterns', () => {
  expect(regExpTester({ mobilephone: '23812345678' })).toBe(false);
  expect(regExpTester({ telephone: '021-1234567' })).toBe(true);
  expect(regExpTester({ Chinese: null })).toBe(false);
  // A pattern for every match would go on where it last stood.
  expect([1, 2].map(() => regExpTester({ emoji: 'imicon12' }))).toEqual([true, true]);
  expect(() => regExpTester({ size: 'L' } as never)).toThrow(Object.keys(PatternMap).join('|'));
  // After the province come a letter, four or five letters or digits, and a last mark that may be
  // 学. The fourth plate lacks the province; the fifth has an I, which is excluded after the first
  // letter.
  expect(['沪A12345', '沪AD12345', '沪A1234学', 'A12345', '沪AI2345'].map((plate) => regExpTester({ plate }))).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
});

// Three of the four kinds are needed: "abcdef12" has only two. The padded one is 27 long, one over
// the limit, and a space is refused anywhere.
test.each([
  ['ABCdef12', true],
  ['abcdef1!', true],
  ['abcdefgh', false],
  ['abcdef12', false],
  ['Abcdef1!'.padEnd(27, 'x'), false],
  ['Abc def1!', false],
])('the password %s is strong: %s', (password, answer) => {
  expect(checkNewPassword(password)).toBe(answer);
});

test('a wrong mobile number is named in a toast, unless it is asked for silently', () => {
  expect([checkCellPhoneNumber('138'), checkCellPhoneNumber('138', false)]).toEqual([false, false]);
  // Failing passwords raise toasts too, so a count of one needs the record to start empty for this
  // test.
  expect(toasts()).toHaveLength(1);
});

// Separators go only at the start of a line, so the one at the end of "A,B," stays. "\r\n" first
// becomes two line breaks, then one. A semicolon is deleted rather than read as a separator, which
// joins 115 and 403.
test.each([
  ['A,,B', 'A，B'],
  [',A', 'A'],
  ['A,B,', 'A，B，'],
  ['A\n\nB', 'A\nB'],
  ['A\r\nB\r\n', 'A\nB\n'],
  [',', ''],
  ['06J-115;403（Q）', '06J-115403Q'],
])('typed part numbers %j become %j', (typed, cleaned) => {
  expect(handleInputValue(typed)).toBe(cleaned);
});

test('a pasted list gives each part number once', () => {
  expect(splitString('“A1”，B2、A1；😀C3', '')).toEqual(['A1', 'B2', 'C3']);
  expect(splitString('A1B2', 'A1\nB2')).toEqual(['A1', 'B2']);
});

test('emoji go, other text stays', () => {
  // The keycap goes as a whole, while plain 2 and 3 stay. Of the family only the three figures are
  // removed; the two joiners between them remain.
  expect(filterEmoji('左前门😀1️⃣ 2×3©👨‍👩‍👧')).toBe('左前门 2×3\u200D\u200D');
});

test('a picture address gets its watermark once, whatever query it has', () => {
  const mark = 'x-oss-process=style/shuiyin';
  const full = processImageUrl('licence.jpg');
  // Only the shape is checked, as the start of the address comes from the configuration.
  expect(full).toMatch(/^https?:\/\/.+\/licence\.jpg\?x-oss-process=style\/shuiyin$/);
  expect(processImageUrl(full)).toBe(full);
  expect(processImageUrl('https://a.b/c.jpg?v=2')).toBe(`https://a.b/c.jpg?v=2&${mark}`);
  expect(processImageUrl(null)).toBe('');
  expect(omitDomainAndWatermarkForUrl(full)).toBe('licence.jpg');
});

test('what counts as empty', () => {
  expect(['   ', Number.NaN, [], {}, null, undefined].map(isEmpty)).toEqual(Array(6).fill(true));
  // A date and a function have no keys of their own, yet count as something, because only plain
  // objects are judged by their keys.
  expect([0, false, true, 'a', [0], new Date(), () => {}].map(isEmpty)).toEqual(Array(7).fill(false));
});

test('the smaller utilities keep their rules', () => {
  expect(formatUnThousand('1,234,567.5')).toBe(1234567.5);
  expect(formatUnThousand('')).toBeUndefined();
  expect(formatThousand('1234567.1234')).toBe('1,234,567.1234');
  expect([fixedTwoDecimal('3'), fixedTwoDecimal(3), fixedTwoDecimal(null)]).toEqual(['3', '3.00', '0.00']);
  expect(genUuid()).toMatch(/^[\dA-F]{8}-[\dA-F]{4}-4[\dA-F]{3}-[89AB][\dA-F]{3}-[\dA-F]{12}$/);
  // Both second objects have one key and read as undefined under either name, so comparing counts
  // and values alone would call them equal.
  expect([shallowEqual({ a: 1 }, { a: 1 }), shallowEqual({ a: undefined }, { b: undefined })]).toEqual([true, false]);
  expect(escapeString('<a b>')).toBe('&lt;a&nbsp;b&gt;');
  expect(unescapeString('%u5DE6%20&nbsp;')).toBe('左  ');
  expect(handleCELineFeed('左前大灯abc', 1, 2, 7)).toBe('左前大\n灯abc');
});

test('an identity number needs a province, a birthday and its check mark', () => {
  // The weighted sum of the first 17 digits is 167, which leaves 2 when divided by 11, and that
  // stands for X.
  expect(['11010519491231002X', '11010519491231002x'].map(checkID)).toEqual([true, true]);
  expect(['110105194912310021', '991105194912310020', '110105194913310020'].map(checkID)).toEqual([
    false,
    false,
    false,
  ]);
});
