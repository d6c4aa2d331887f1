import { AppStore } from '#/store/AppStore';
import { resetAll } from '#/store/actions';
import { chosenQuotes } from '#preview/platform/purchase/quotedParts';
import { ok, refused } from '#preview/platform/routing';
import { holdBack } from '#preview/testing/holdBack';
import { noNetwork, testPlatform, testStorage, told } from '#preview/testing/seams';
import { initPurchaseNeeds, purchaseIn } from './purchaseActions';
import { getMaxQuantity } from './stockQuantities';
import type { StockCheck } from './stockService';

beforeEach(() => {
  AppStore.dispatch(resetAll());
});

const leave = (...chosen: string[]) =>
  testStorage.setItem('QV_CACHE_INQUIRY_QUOTE_DETAIL', JSON.stringify(chosenQuotes('XD2001', chosen)));
const begin = () => AppStore.dispatch(initPurchaseNeeds());
const purchase = () => purchaseIn(AppStore.getState());
const lines = () =>
  purchase().needs.flatMap(({ storeId, quoteResults }) =>
    quoteResults.map(({ quoteId, amount, maxStockAmount }) => [storeId, quoteId, amount, maxStockAmount]),
  );

test.each([
  [[{ attrType: 'FULL_SALE', attrValue: '5' }], 23, 20],
  [[{ attrType: 'FULL_SALE', attrValue: '5' }], 4, 0],
  [[{ attrType: 'SALES_VOLUME', attrValue: '3' }], 2, 0],
  [[{ attrType: 'SALES_VOLUME', attrValue: '3' }], 7, 7],
  [
    [
      { attrType: 'FULL_SALE', attrValue: 'abc' },
      { attrType: 'SALES_VOLUME', attrValue: '2' },
    ],
    9,
    9,
  ],
  [undefined, undefined, 99999],
])('what is sold as %j can be bought of %s: %s', (attributes, available, most) => {
  expect(getMaxQuantity(attributes, available)).toBe(most);
});

test('the chosen quotes are grouped by store, each part once, in the quantities that can be had', async () => {
  // Two quotes are chosen for the first part; the fourth has one only by hand.
  leave('Q00', 'Q01', 'Q30', 'Q51');
  await begin();
  expect(lines()).toEqual([
    ['S101', 'XD2001-Q00', 2, 99999],
    ['S101', 'XD2001-Q30', 1, 99999],
    ['S101', 'XD2001-Q51', 1, 99999],
  ]);
  expect(purchase()).toMatchObject({ id: 'XD2001', spreadInvoiceType: 'INVOICE' });
  expect(purchase().needs[0]?.quoteResults[0]).toMatchObject({ partsNum: '5QD164410B', isFreePost: true });
  const [check] = testPlatform.received('determine_avail').map(({ body }) => body as StockCheck);
  expect(check?.storeInfos.map(({ productInfos }) => productInfos.length)).toEqual([2]);
});

test.each([
  ['INVENTORY_FAIL', 1, [], { amount: 1, maxStockAmount: 1 }],
  // A box is no answer to who wants two.
  ['INVENTORY_FAIL', 100, [{ attrType: 'FULL_SALE', attrValue: 100 }], { amount: 2, maxStockAmount: 100 }],
  ['INVENTORY_FAIL', 0, [], { maxStockAmount: 0, stockInfos: [] }],
  ['PRODUCT_OFF_SHELF', 0, [], { amount: 2, isOff: true }],
])('a part that the stock answers %s, %s', async (type, availableTotalQuantity, attrs, left) => {
  leave('Q00');
  const result = [{ storeId: 'S101', productInfos: [{ productId: 'PR-00', type, availableTotalQuantity, attrs }] }];
  testPlatform.intercept(({ url }) =>
    url.includes('determine_avail') ? { status: 200, body: ok({ result }) } : undefined,
  );
  await begin();
  expect(purchase().needs[0]?.quoteResults[0]).toMatchObject(left);
});

test('labels, address and stock may fail; without the quotes nothing is changed', async () => {
  leave('Q00');
  testPlatform.intercept(({ url }) => (url.includes('label') ? noNetwork : { status: 200, body: refused(700, '忙') }));
  await begin();
  expect(lines()).toEqual([['S101', 'XD2001-Q00', 2, undefined]]);
  testStorage.setItem('QV_CACHE_INQUIRY_QUOTE_DETAIL', 'no JSON');
  await begin();
  expect(lines()).toHaveLength(1);
  expect(told('log').at(-1)?.text).toMatch(/^初始化采购确认页数据失败：/);
});

test('of two choices the newer one stands, whichever is answered last', async () => {
  leave('Q00');
  const release = holdBack('determine_avail');
  const older = begin();
  await new Promise(setImmediate);
  testPlatform.intercept(() => undefined);
  leave('Q10');
  await begin();
  release();
  await older;
  expect(lines().map(([, quoteId]) => quoteId)).toEqual(['XD2001-Q10']);
});
