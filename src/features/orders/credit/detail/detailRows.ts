import type { CreditOrderDetail, CreditOrderEntry, CreditOrderItem } from '#/features/orders/credit/creditOrderService';

export type DetailRow = { key: string; order: CreditOrderEntry } & (
  | { kind: 'head'; title: string }
  | { kind: 'line'; item: CreditOrderItem; index: number }
  | { kind: 'foot' }
);

/** Each order with its head, its lines and its foot; several orders are numbered. */
export const toDetailRows = ({ orderList }: CreditOrderDetail): DetailRow[] =>
  orderList.flatMap((order, position) => {
    const { orderId, orderItems } = order;
    const title = orderList.length > 1 ? `订单${position + 1}（${orderId}）` : orderId;
    return [
      { key: `${orderId} head`, order, kind: 'head', title },
      ...orderItems.map((item, index) => ({
        key: `${orderId} ${index}`,
        order,
        kind: 'line' as const,
        item,
        index: index + 1,
      })),
      { key: `${orderId} foot`, order, kind: 'foot' },
    ];
  });
