/*
 * Checks the sums, names and order of the lines that toReductions makes.
 */
import { toYuan } from '#/core/format/money';
import { toReductions } from './adjustments';

test('what is taken off adds up, kind by kind', () => {
  const adjustments = [
    ['STORE_PROMOTION_FULLOFF', 10],
    ['INQUIRY_FULLOFF', '5.5'],
    ['STORE_CUSTOMIZE_INQ_COMBO', 4.5],
    ['STORE_COUPON', 6],
    ['STORE_COUPON', 9],
    ['COUPON', 8],
    ['COUPON', 3.1],
    ['STRICT_SELECTION_CARD', 5],
    // Shown by the account of coins, and never here.
    ['GOLDCOIN', 2],
    ['PAY_ONLINE', 0],
  ].map(([adjustmentType, adjustmentValue]) => ({ adjustmentType: String(adjustmentType), adjustmentValue }));
  // The coins come from this 2; the GOLDCOIN adjustment must not raise them to 4.
  const shown = toReductions(adjustments as Parameters<typeof toReductions>[0], 2);
  // Promotions are 10 + 5.5 + 4.5 = 20, coupons 8 + 3.1 = 11.1, and with the card's 5 their
  // heading reads 16.1. PAY_ONLINE is 0 and drops out.
  expect(shown.map(({ title, amount }) => `${title} ${toYuan(amount)}`)).toEqual([
    '商家促销 20',
    '商家优惠 15',
    '栩岚优惠 16.1',
    '严选折扣卡 5',
    '栩岚优惠券 11.1',
    '金币抵用 2',
  ]);
});
