/*
 * Checks three things with small made-up data: which cart items survive when inquiries end or are
 * decoded again, when stock counts as too low, and how values are written into request addresses.
 * The first two call plain functions; the last one goes through a test platform that records each
 * received address.
 */
import { ok } from '#preview/platform/routing';
import { testPlatform } from '#preview/testing/seams';
import { removeCart } from './cartsApi';
import { continueBateObject, continueRecode, filterCartItemIds, type InquiryStatusItem } from './inquiryStatus';
import { getProductDetail } from './productsApi';
import { isProductStockout } from './stockService';

const need = (userNeedsItemId: string, userNeedsItemStatus: string) => ({ userNeedsItemId, userNeedsItemStatus });
/**
 * The store id doubles as the store name, and the cast allows a record with just the fields these
 * tests need.
 */
const inquiry = (inquiryStatus: string, storeId: string, ...userNeeds: ReturnType<typeof need>[]) =>
  ({ inquiryId: 'X', inquiryStatus, partInfo: [{ storeId, storeName: storeId, userNeeds }] }) as InquiryStatusItem;

test('inquiries that are over, and needs that are decoded again, are taken out of a cart', () => {
  const over = inquiry('ABATE', 'A', need('1', 'SALABLE'));
  const decoded = inquiry('QUOTE', 'A', need('2', 'RE_DECODE'), need('3', 'SALABLE'));
  const alone = inquiry('QUOTE', 'A', need('4', 'RE_DECODE'));
  const request = { cartItemIds: ['c1', 'c2', 'c3', 'c4'] };
  const cart = { 1: 'c1', 2: 'c2', 3: 'c3', 4: 'c4' };

  // Need 1 belongs to the inquiry that is over, so c1 leaves the cart while the other three items
  // stay.
  const ended = continueBateObject([over, decoded]);
  expect(ended).toMatchObject({ status: 'bate', bateData: [over], complete: false });
  expect(filterCartItemIds(cart, ended, request).cartItemIds).toEqual(['c2', 'c3', 'c4']);

  // Needs 2 and 4 wait for decoding and share store A, so they are merged under one store. The
  // number 7 is laid on need 4 by its id. Their items c2 and c4 go.
  const waiting = continueRecode([decoded, alone], [{ userNeedsItemId: '4', userNeedNumber: 7 }]);
  expect(waiting).toMatchObject({
    status: 'decode',
    decodeData: [{ storeId: 'A', userNeeds: [{ userNeedsItemId: '2' }, { userNeedsItemId: '4', userNeedNumber: 7 }] }],
    complete: false,
  });
  expect(filterCartItemIds(cart, waiting, request).cartItemIds).toEqual(['c1', 'c3']);
  expect([continueRecode([alone]), continueRecode([over])]).toMatchObject([{ complete: true }, {}]);
  // A result without a status takes nothing out.
  expect(filterCartItemIds(cart, {}, request)).toEqual(request);
});

// 1 + 2 = 3 is below 5, while 3 + 2 = 5 is just enough. Without attributes one piece suffices.
test.each([
  [[1, 2], [{ attrType: 'FULL_SALE', attrValue: '5' }], true],
  [[3, 2], [{ attrType: 'FULL_SALE', attrValue: '5' }], false],
  [[0], undefined, true],
  [[1], undefined, false],
])('of %j pieces, sold as %j, there are too few: %s', (counts, attributes, isOut) => {
  const places = counts.map((availableToPromiseTotal) => ({ availableToPromiseTotal }));
  expect(isProductStockout(places, attributes)).toBe(isOut);
});

test('values reach the platform as they are', async () => {
  testPlatform.intercept(() => ({ status: 200, body: ok() }));
  // The ampersand, space and slash inside values are escaped, the commas between list items are
  // not, and the empty value is left out.
  await getProductDetail('a&b', ['PRICE', 'TEXTS'], { empty: '', from: '1 2' });
  await removeCart(['1', 'a/b']);
  expect(testPlatform.received().map(({ url }) => url)).toEqual([
    '/products/product_detail?productId=a%26b&restColumns=PRICE,TEXTS&from=1%202',
    '/terminal-v1/mobile/carts?channel=PLATMALL&cartItemIds=1,a%2Fb',
  ]);
});
