import { InquiryStateText } from '#/core/constants/enumerations';
import type { OrderStatusId } from '#/features/orders/orderStatus';
import { sampleChannels, sampleStaff } from '../company/sampleStaff';
import { brandLogo, sampleBrands } from '../identification/sampleCars';
import { pageOf } from '../listPages';
import { at, baskets, dayOf, repairedCars, type SentOrder } from '../repairs';
import { ok, type Routes } from '../routing';

const HOUR = 3_600_000;
/** So many orders are in the purchase tab, which keeps those of the last months. */
const RECENT = 130;

const statuses: OrderStatusId[] = [
  'ORDER_WAIT_PAYED',
  'ORDER_APPROVED',
  'ORDER_SENT',
  'ORDER_COMPLETED',
  'ORDER_CREATED',
  'ORDER_COMPLETED',
  'ORDER_CANCELLED',
  'ORDER_CANCELLING',
];

/** The newest first: today's, yesterday's, and on back for years. */
export const sampleOrders = (): SentOrder[] =>
  Array.from({ length: 1000 }, (_, index) => {
    const productNameList = at(baskets, index);
    const time = Date.now() - HOUR * (1 + index * (index < 6 ? 2 : Math.min(9 * index, 24)));
    return {
      orderId: `JY2406${String(180_047 - index)}`,
      ...at(repairedCars, index),
      channelId: at(sampleChannels, index).channelId,
      channelName: at(sampleChannels, index).displayName,
      productNameList,
      count: productNameList.length,
      actualCurrencyAmount:
        index === 4 ? null : Math.round(productNameList.length * 38_650 * (1 + (index % 130) / 7)) / 100,
      statusId: at(statuses, index),
      // The platform sends times as numbers and as texts.
      orderDate: index % 2 ? String(time) : time,
      createdBy: at(sampleStaff, index).userId,
    };
  });

/** An order as the purchase tab lists it. */
const toRow = ({ orderId, carBrandId, vin, ...order }: SentOrder) => ({
  orderId,
  carBrandLogo: carBrandId ? brandLogo(carBrandId) : null,
  carModelName: order.carModelInfo,
  vin,
  productsName: order.productNameList?.join('，'),
  productsNum: order.count,
  totalAmount: order.actualCurrencyAmount,
  updateTime: order.orderDate,
});

const text = (value: unknown) => String(value ?? '');

/** Whether an order is among those that a request asks for; an empty field asks for nothing. */
const isWanted = (order: SentOrder, wanted: Record<string, unknown>) => {
  const day = dayOf(Number(order.orderDate));
  const search = text(wanted.searchContext).toUpperCase();
  const found = [order.orderId, order.vin, order.licensePlate, order.carModelInfo, ...(order.productNameList ?? [])];
  return (
    (['statusId', 'createdBy', 'carBrandId', 'channelId'] as const).every(
      (field) => !wanted[field] || order[field] === wanted[field],
    ) &&
    (!wanted.orderTimeBegin || day >= text(wanted.orderTimeBegin)) &&
    (!wanted.orderTimeEnd || day <= text(wanted.orderTimeEnd)) &&
    found.some((value) => text(value).toUpperCase().includes(search))
  );
};

const brands = Object.entries(sampleBrands).map(([carBrandId, { name }]) => ({ carBrandId, carBrandName: name }));
/** An expired inquiry has two states under one name; the filter offers it once. */
const inquiryStatus = Object.entries(InquiryStateText)
  .filter(([statusId]) => statusId !== 'EXPIRED')
  .map(([statusId, statusName]) => ({ statusId, statusName }));

export const orderRoutes = (orders = sampleOrders()): Routes => {
  return {
    'POST /orders/list': ({ body }) => {
      const [page, size] = [Number(body.pageNumber) || 1, Number(body.pageSize) || 20];
      const wanted = orders.filter((order) => isWanted(order, body));
      return ok({ data: wanted.slice((page - 1) * size, page * size), total_page: Math.ceil(wanted.length / size) });
    },
    'GET /order/list': ({ query }) => {
      const { rows, more, totalPages } = pageOf(orders.slice(0, RECENT), query.keyword, query, {
        timeOf: ({ orderDate }) => Number(orderDate),
        searched: ({ orderId, vin }) => [orderId, vin],
      });
      return ok({ content: rows.map(toRow), totalPages, ...more });
    },
    'GET /jy/order/brands': () => ok(brands),
    'GET /jy/inquiry/brands': () => ok(brands),
    'GET /jy/channels': () => ok(sampleChannels),
    'GET /inquiries/filter_conditions': () => ok({ inquiryStatus, inquiryUsers: sampleStaff }),
  };
};
