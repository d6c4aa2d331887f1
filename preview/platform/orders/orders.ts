import { InquiryStateText } from '#/core/constants/enumerations';
import type { OrderListItem, OrderPackage } from '#/services/orderService';
import { sampleChannels, sampleStaff } from '../company/sampleStaff';
import { sampleBrands } from '../identification/sampleCars';
import { ok, type Routes } from '../routing';

const HOUR = 3_600_000;

const cars = [
  {
    carBrandId: 'VW',
    vin: 'LSVAB2183E2104526',
    licensePlate: '粤A·8K2F6',
    carModelInfo: '大众 朗逸 2014款 1.6L 自动舒适版',
  },
  {
    carBrandId: 'TOYOTA',
    vin: 'JTEBX9FJ3F5081234',
    licensePlate: '粤B·D12345',
    carModelInfo: '丰田 普拉多 2015款 4.0L 自动TX-L',
  },
  {
    carBrandId: 'BYD',
    vin: 'LGXC16DF4J0012345',
    licensePlate: null,
    carModelInfo: '比亚迪 秦 2018款 DM 1.5T 智联尊尚型',
  },
  {
    carBrandId: 'BENZ',
    vin: 'LE4WG4CB8KL501276',
    licensePlate: '粤E·66A88',
    carModelInfo: '奔驰 C级 2019款 C 260 L 运动版 & 夜色套件（北京奔驰，国产，9挡手自一体，后驱）',
  },
  { carBrandId: null, vin: null, licensePlate: '', carModelInfo: '通用件（无车型）' },
] satisfies Partial<OrderListItem>[];

const baskets = [
  ['前刹车片', '后刹车片', '制动液 DOT4 1L'],
  ['左前大灯总成'],
  ['机油滤清器', '空气滤清器', '空调滤清器', '火花塞', '变速箱油 ATF & 滤网套装'],
  [
    '前保险杠',
    '左前叶子板',
    '前中网',
    '左前雾灯',
    '发动机盖',
    '水箱',
    '冷凝器',
    '电子扇总成',
    '左前减震器',
    '前挡风玻璃',
  ],
];

const statuses = [
  'ORDER_WAIT_PAYED',
  'ORDER_APPROVED',
  'ORDER_SENT',
  'ORDER_COMPLETED',
  'ORDER_CREATED',
  'ORDER_COMPLETED',
  'ORDER_CANCELLED',
  'ORDER_CANCELLING',
];

const at = <Row>(rows: readonly Row[], index: number) => rows[index % rows.length] as Row;

/** The newest first: today's, yesterday's, and on back into last year. */
const sampleOrders = (): OrderListItem[] =>
  Array.from({ length: 47 }, (_, index) => {
    const productNameList = at(baskets, index);
    const time = Date.now() - HOUR * (1 + index * (index < 6 ? 2 : 9 * index));
    return {
      orderId: `JY2406${String(180_047 - index)}`,
      ...at(cars, index),
      channelId: at(sampleChannels, index).channelId,
      channelName: at(sampleChannels, index).displayName,
      productNameList,
      count: productNameList.length,
      actualCurrencyAmount: index === 4 ? null : Math.round(productNameList.length * 38_650 * (1 + index / 7)) / 100,
      statusId: at(statuses, index),
      // The platform sends times as numbers and as texts.
      orderDate: index % 2 ? String(time) : time,
      createdBy: at(sampleStaff, index).userId,
    };
  });

const packagesOf = ({ productNameList, statusId }: OrderListItem): OrderPackage[] => [
  {
    shipGroupId: '00001',
    shipGroupName: '包裹1',
    statusName: statusId === 'ORDER_COMPLETED' ? '已签收' : '运输中',
    logisticsCompany: '顺丰速运',
    logisticsNumber: 'SF1406622183951',
    latestLogistics: '【广州市】快件已到达 广州白云太和营业点',
    productNames: productNameList,
    quantity: productNameList?.length,
  },
  {
    shipGroupId: '00002',
    shipGroupName: '包裹2',
    statusName: '待发货',
    logisticsCompany: '德邦 & 专线联运',
    logisticsNumber: null,
    latestLogistics: null,
    productNames: ['安装附件包'],
    quantity: 1,
  },
];

const text = (value: unknown) => String(value ?? '');

/** Whether an order is among those that a request asks for; an empty field asks for nothing. */
const isWanted = (order: OrderListItem & { channelId?: string }, wanted: Record<string, unknown>) => {
  // Eight hours east, as the garages' calendar runs.
  const day = new Date(Number(order.orderDate) + 8 * HOUR).toISOString().slice(0, 10);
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
const inquiryStatus = Object.entries(InquiryStateText).map(([statusId, statusName]) => ({ statusId, statusName }));

export const orderRoutes = (): Routes => {
  const orders = sampleOrders();
  const find = (id: unknown) => orders.find(({ orderId }) => orderId === id);
  const isPayable = (id: string) => (find(id)?.statusId ?? 'ORDER_WAIT_PAYED') === 'ORDER_WAIT_PAYED';

  return {
    'POST /orders/list': ({ body }) => {
      const [page, size] = [Number(body.pageNumber) || 1, Number(body.pageSize) || 20];
      const wanted = orders.filter((order) => isWanted(order, body));
      return ok({ data: wanted.slice((page - 1) * size, page * size), total_page: Math.ceil(wanted.length / size) });
    },
    'GET /jy/order/brands': () => ok(brands),
    'GET /jy/inquiry/brands': () => ok(brands),
    'GET /jy/channels': () => ok(sampleChannels),
    'GET /inquiries/filter_conditions': () => ok({ inquiryStatus, inquiryUsers: sampleStaff }),
    'GET /orders/:id/packages': ({ params: { id } }) => {
      const order = find(id);
      return ok({ orderId: id, packages: order ? packagesOf(order) : [] });
    },
    'POST /orders/check_order_payable': ({ body }) => {
      const ids = body.orderIds as string[];
      return ok({ payableOrderIds: ids.filter(isPayable), unpayableOrderIds: ids.filter((id) => !isPayable(id)) });
    },
    'POST /payments/payment_group_id': ({ body }) =>
      ok({ paymentGroupId: `PG-${(body.orderIds as string[]).join('-')}` }),
  };
};
