import { keyMirror } from '#/core/constants/keyMirror';

/** How far an order has come. */
export const OrderStatus = keyMirror(
  'ORDER_COMPLETED',
  'ORDER_APPROVED',
  'ORDER_WAIT_PAYED',
  'ORDER_CANCELLED',
  'ORDER_SENT',
  'ORDER_CREATED',
  'ORDER_CANCELLING',
);
export type OrderStatusId = keyof typeof OrderStatus;

export const OrderStatusText: Record<OrderStatusId, string> = {
  ORDER_COMPLETED: '已完成',
  ORDER_APPROVED: '待发货',
  ORDER_WAIT_PAYED: '待支付',
  ORDER_CANCELLED: '已取消',
  ORDER_SENT: '已发货',
  ORDER_CREATED: '审核中',
  ORDER_CANCELLING: '取消处理中',
};
