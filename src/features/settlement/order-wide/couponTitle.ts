/*
 * Picks the coupon a settlement shows and words its title by kind and threshold.
 */
import { formatNum } from '#/core/format/values';
import { type PlatformCoupon, PlatformCouponType } from '#/features/order-services/coupons/couponRecords';

/** The coupon that a settlement names: the one in use, else one that could be. */
export const shownCoupon = (coupons: PlatformCoupon[]) =>
  coupons.find(({ selected }) => selected) ?? coupons.find(({ available }) => available);

export const couponTitle = (coupon: PlatformCoupon) => {
  const { couponType, couponAmount, requirementAmount, available, reason = '' } = coupon;
  const amount = formatNum(couponAmount);
  // A missing requirement and '0' both count as no threshold, because the comparison is made on
  // the formatted number.
  const hasThreshold = Number(formatNum(requirementAmount)) !== 0;
  if (couponType === PlatformCouponType.REACH_AMOUNT_REDUCE)
    return hasThreshold ? `满${requirementAmount}元减${amount}元` : `无门槛券，减${amount}元`;
  if (couponType === PlatformCouponType.DISCOUNT)
    return hasThreshold ? `满${requirementAmount}元,${amount}折` : `无门槛券，${amount}折`;
  // Other kinds have no wording: the title is empty while the coupon is available, else the reason
  // it isn't.
  return available ? '' : reason;
};
