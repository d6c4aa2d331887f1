import { listOf, number, numberOrText, or, type Read, record, text, texts, time } from '#/core/format/readers';
import type { OrderStatusId } from './orderStatus';

/** What narrows the order list. An empty text leaves its field open; dates are YYYY-MM-DD. */
export type OrderFilterParams = Record<
  'orderTimeBegin' | 'orderTimeEnd' | 'statusId' | 'createdBy' | 'carBrandId' | 'channelId',
  string
>;
export type OrderListRequest = Partial<OrderFilterParams> & {
  searchContext?: string;
  pageNumber: number;
  pageSize: number;
};

const orderListItem = record(
  {
    orderId: text,
    vin: text,
    licensePlate: text,
    carBrandId: text,
    carModelInfo: text,
    channelName: text,
    productNameList: texts,
    /** How many kinds of parts it holds. */
    count: number,
    actualCurrencyAmount: numberOrText,
    /** Also one that this version does not know. */
    statusId: text<OrderStatusId>,
    orderDate: time,
    createdBy: text,
  },
  'orderId',
);
export type OrderListItem = Read<typeof orderListItem>;
export const orderPage = record({ data: or(listOf(orderListItem), []), total_page: or(number, 0) });
