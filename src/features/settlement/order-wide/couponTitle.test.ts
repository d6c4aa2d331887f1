/*
 * Fixes the wording of coupon titles and the order in which a coupon is picked for display.
 */
import type { PlatformCoupon } from '#/features/order-services/coupons/couponRecords';
import { couponTitle, shownCoupon } from './couponTitle';

// Amounts come as numbers and as strings. A requirement of '0' and a missing one both read as no
// threshold, and a kind without its own wording falls back to the reason.
test.each<[PlatformCoupon, string]>([
  [{ couponType: 'REACH_AMOUNT_REDUCE', requirementAmount: 100, couponAmount: '10' }, '满100元减10元'],
  [{ couponType: 'REACH_AMOUNT_REDUCE', requirementAmount: '0', couponAmount: 10 }, '无门槛券，减10元'],
  [{ couponType: 'DISCOUNT', requirementAmount: 100, couponAmount: 9.5 }, '满100元,9.5折'],
  [{ couponType: 'DISCOUNT', couponAmount: 9.5 }, '无门槛券，9.5折'],
  [{ couponType: 'NEW', available: false, reason: '还差10元' }, '还差10元'],
])('a coupon says what it takes off: %j', (coupon, title) => {
  expect(couponTitle(coupon)).toBe(title);
});

test('the coupon in use is named before one that could be', () => {
  // C stands last, so it can win only by being selected; without it, B wins by being available.
  const coupons = [{ id: 'A' }, { id: 'B', available: true }, { id: 'C', selected: true }];
  expect([shownCoupon(coupons), shownCoupon(coupons.slice(0, 2)), shownCoupon([])]).toMatchObject([
    { id: 'C' },
    { id: 'B' },
    undefined as never,
  ]);
});
