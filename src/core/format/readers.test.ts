/*
 * Checks that readers convert what they can, drop what they can't, and still give usable results
 * for malformed input.
 */
import { flag, listOf, number, numberOrText, or, paramsOf, record, text } from './readers';

const part = record({ partId: numberOrText, partsName: text, price: number, isScarce: flag }, 'partId');
const inquiry = record({ parts: or(listOf(part), []), vin: text });

// `vin` is an object, which is no text, so the field disappears; `note` has no reader and passes
// through.
test('a record is read field by field, and keeps what the app does not know', () => {
  const sent = { parts: [{ partId: 7, partsName: 5, price: '1,200.50', isScarce: 'Y', note: [1] }], vin: {} };
  expect(inquiry(sent)).toEqual({
    parts: [{ partId: 7, partsName: '5', price: 1200.5, isScarce: true, note: [1] }],
  });
});

// An empty `partId` counts as missing and costs the whole item, while 0 is a valid one.
test.each([
  [{ parts: [null, '暂无', { partsName: 'no id' }, { partId: '' }, { partId: 0 }] }, { parts: [{ partId: 0 }] }],
  [{ parts: '暂无' }, { parts: [] }],
  [null, undefined],
  [[], undefined],
])('%j reads as %j', (sent, read) => expect(inquiry(sent)).toEqual(read));

test('a page opens whatever its parameters are', () => {
  // "x" is no record, so an empty one is read instead and the defaults still apply.
  const readParams = paramsOf({ id: or(text, ''), isNew: flag });
  expect([undefined, 'x', { id: {}, isNew: 'Y' }].map(readParams)).toEqual([
    { id: '' },
    { id: '' },
    { id: '', isNew: true },
  ]);
});
