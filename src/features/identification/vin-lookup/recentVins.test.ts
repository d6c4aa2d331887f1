import { parseRecentVins, withRecentCar } from './recentVins';

const car = (vinCode: string, saleModelName?: string) => ({ vinCode, saleModelName, carBrandName: '大众', sent: {} });
const vinsOf = (recent: ReturnType<typeof withRecentCar>) => recent.map(({ vinCode }) => vinCode);

test('a car used again moves to the head, with its new title and time', () => {
  const earlier = ['A', 'B', 'C'].reduce((recent, vin) => withRecentCar(recent, car(vin), 1000), parseRecentVins());
  const recent = withRecentCar(earlier, car('A', '朗逸'), 1_700_000_000_999);
  expect(vinsOf(recent)).toEqual(['A', 'C', 'B']);
  expect(recent[0]).toMatchObject({ title: '朗逸', operationTime: '1700000000000' });
});

test('the eleventh VIN drops the oldest', () => {
  const vins = Array.from({ length: 11 }, (_, index) => `VIN${index}`);
  const recent = vins.reduce((known, vin) => withRecentCar(known, car(vin)), parseRecentVins());
  expect(vinsOf(recent)).toEqual(vins.slice(1).reverse());
});

test.each([['not JSON'], ['null'], ['{"a":1}'], ['[null, 5]'], [''], [null]])(
  'the stored text %p is an empty list',
  (text) => expect(parseRecentVins(text)).toEqual([]),
);
