import { cleanPartNumberText, partNumbersOf } from './partNumberText';
import { type PartsSearchRecords, withSearch } from './searchRecords';
import { toNeededParts } from './toNeededParts';

test.each([
  ['x1-b2, c3\n\n d4', 'X1-B2， C3\n D4', ['X1B2', 'C3', 'D4']],
  ['A1,,B2', 'A1，B2', ['A1', 'B2']],
  ['A1,', 'A1，', ['A1']],
  [',A1', 'A1', ['A1']],
  ['A1, - ,B2', 'A1， - ，B2', ['A1', 'B2']],
  ['刹车片', '', []],
])('the text %j becomes %j', (typed, shown, partNumbers) => {
  expect(cleanPartNumberText(typed)).toBe(shown);
  expect(partNumbersOf(shown)).toEqual(partNumbers);
});

test('each entered number becomes a part, with what the catalogue knows of it', () => {
  const found = [
    { oeCode: '12-345', stdName: '刹车片', stdNameObj: { stdNameCode: 'S1', categoryCode: 'C1' }, cartTypes: [] },
    {
      oeCode: '5QD 615 B',
      stdName: '刹车盘',
      cartTypes: ['1,234,567.00', '5'].map((price4s) => ({ price4s, sent: {} })),
    },
  ];
  expect(toNeededParts(['5QD615B', 'X9', '12345'], found)).toEqual([
    { userNeedName: '5QD615B', partsName: '刹车盘', oeCode: '5QD 615 B', priceOf4s: 1_234_567 },
    { userNeedName: 'X9' },
    { userNeedName: '12345', partsName: '刹车片', oeCode: '12-345', categoryId: 'S1' },
  ]);
});

test('a brand keeps its last five searches, each once', () => {
  const search = (brandId: string, ...oeCodeList: string[]) => ({
    brandId,
    brandName: '',
    brandLogoUrl: '',
    oeCodeList,
    parts: [],
  });
  const searches = ['1', '2', '3', '4', '5', '6'].map((number) => search('VW', number, 'A'));
  const all = [search('BYD', '1', 'A'), ...searches, search('VW', '3', 'A'), search('VW', 'A', '3')];
  const records = all.reduce<PartsSearchRecords>(withSearch, {});
  expect(records.BYD).toHaveLength(1);
  expect(records.VW?.map(({ oeCodeList }) => oeCodeList.join(''))).toEqual(['A3', '3A', '6A', '5A', '4A']);
});
