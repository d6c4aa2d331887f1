import { PayResultImage } from '#/theme/pictures';

/** What is known of a payment, as its page says it. A failure has the platform's reason for its detail. */
export const EPayState = {
  pending: {
    picture: () => PayResultImage.payLoadingNew,
    title: '支付结果确认中...',
    detail: '扣款可能存在延迟，稍后可刷新订单状态，若有疑问请联系栩岚客服',
  },
  success: { picture: () => PayResultImage.paySuccessNew, title: '支付成功', detail: '等待商家审核订单' },
  fail: { picture: () => PayResultImage.payFailNew, title: '支付失败', detail: '' },
};
export type PayState = keyof typeof EPayState;
