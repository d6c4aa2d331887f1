import { couponRequestBy } from '#/features/order-services/settle/spareSettleService';

// Nothing asks for the freight coupons of a pre-order yet: this moves to a live neighbour with its first caller.

export const returnGetLogisticsCouponParams = couponRequestBy('displayLogisticsCompanyCode');
