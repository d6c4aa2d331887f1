import { getStockInfo } from './getStockInfo';

test.each([
  ['调货5天发', { source: 'MANUALLY', productType: 'DISPATCH_GOODS', arrivalTime: 5 }, { availableToPromiseTotal: 0 }],
  ['调货', { source: 'MANUALLY', productType: 'DISPATCH_GOODS' }, {}],
  ['有货', { source: 'MANUALLY' }, { availableToPromiseTotal: 0 }],
  ['缺货', { source: 'AUTO' }, { availableToPromiseTotal: 0, showInvOrNo: 'Y' }],
  ['7', { source: 'AUTO' }, { availableToPromiseTotal: 7, showInvOrNo: 'Y' }],
  ['有货', { source: 'AUTO' }, { availableToPromiseTotal: 7 }],
  ['有货', {}, {}],
] as const)('%s is said of %j with %j', (said, goods, inventory) => {
  expect(getStockInfo({ ...goods, inventory })).toBe(said);
});
