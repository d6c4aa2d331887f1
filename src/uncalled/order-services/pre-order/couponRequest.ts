import { couponRequestBy } from '#/uncalled/order-services/settle/settleService';

/** The freight coupons of a pre-order. */
export const returnGetLogisticsCouponParams = couponRequestBy('displayLogisticsCompanyCode');
