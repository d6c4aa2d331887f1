import type { Sparse } from '#/core/http/ApiResponse';
import type { OrderListItem } from '#/features/orders/ordersRecords';

/** An order as the platform sends it, nulls and texts for numbers included. */
export type SentOrder = { orderId: string } & Sparse<Omit<OrderListItem, 'orderId' | 'orderDate'>> & {
    orderDate?: number | string;
    channelId?: string | undefined;
  };

/** What stands in the garage. */
export const repairedCars = [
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
] satisfies Partial<SentOrder>[];

/** The parts that its cars need. */
export const baskets = [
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

export const at = <Row>(rows: readonly Row[], index: number) => rows[index % rows.length] as Row;

/** Eight hours east, as the garages' calendar runs. */
export const dayOf = (time: number) => new Date(time + 8 * 3_600_000).toISOString().slice(0, 10);
