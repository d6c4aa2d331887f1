import { at } from '../../repairs';

export type Warehouse = {
  facilityId: string;
  facilityName: string;
  /** Served by the platform's own logistics, else by other companies. */
  isZeltrak: boolean;
  /** The store collects its orders here. */
  isRecommended?: boolean;
  /** Stores share it. */
  isShared?: boolean;
  /** Nothing is in force until the user chooses. */
  hasNoDefault?: boolean;
};

export type OrderLine = {
  settleItemId: string;
  productId: string;
  productName: string;
  inquiryId: string;
  facilityId: string;
  quantity: number;
  /** Cents for a piece with an invoice; without one it costs less. */
  price: number;
  brandName: string;
  quality: string;
  partsNum: string;
  isPromoted?: boolean;
  unavailable?: { statusCode: string; statusDesc: string };
};

export type StoreOffer = {
  id: string;
  name: string;
  from: number;
  off?: number;
  rate?: number;
  fromPlatform?: boolean;
};

export type OrderedStore = {
  storeId: string;
  storeName: string;
  warehouses: Warehouse[];
  lines: OrderLine[];
  /** "B" for an order that was begun without invoices. */
  needInvoice?: 'A' | 'B' | undefined;
  promotion?: { desc: string; from: number; off: number };
  coupons: StoreOffer[];
  /** From so much on its goods travel free; in cents. */
  postFreeFrom?: number;
};

const warehouse = (position: number, more: Partial<Warehouse>): Warehouse => ({
  facilityId: `F${position}`,
  facilityName: at(['广州白云仓', '佛山南海仓', '深圳龙岗仓', '上海嘉定汽车城中心仓'], position),
  isZeltrak: true,
  ...more,
});

const parts = [
  '前刹车片',
  '左前大灯总成',
  '机油滤清器',
  '空调滤清器',
  '前保险杠（含雾灯框、牌照板、通风网，需喷漆 & 打孔）',
  '水箱',
];
const qualities = ['原厂件', '品牌件', '拆车件'];

const line = (storeId: string, position: number, more: Partial<OrderLine> = {}): OrderLine => ({
  settleItemId: `${storeId}-${position}`,
  productId: `P${storeId}-${position}`,
  productName: at(parts, position),
  inquiryId: 'XD3003',
  facilityId: 'F0',
  quantity: 1 + (position % 2),
  // Cents that don't add up to whole yuan.
  price: 12_335 + 7_891 * position,
  brandName: at(['驰安', '铂锐', '驰安', '铂锐', ''], position),
  quality: at(qualities, position),
  partsNum: `5QD1644${10 + position}B`,
  ...more,
});

const threeStores = (): OrderedStore[] => [
  {
    storeId: 'S101',
    storeName: '广州车配汇汽配',
    warehouses: [warehouse(0, { isShared: true }), warehouse(1, { isZeltrak: false })],
    lines: [
      line('S101', 0, { isPromoted: true }),
      line('S101', 1, { isPromoted: true }),
      line('S101', 2, { inquiryId: 'XD3004', facilityId: 'F1' }),
    ],
    promotion: { desc: '满300元减20元', from: 30_000, off: 2_000 },
    coupons: [
      { id: 'SC1', name: '满200减15', from: 20_000, off: 1_500 },
      { id: 'SC2', name: '九五折', from: 10_000, rate: 9.5, fromPlatform: true },
      { id: 'SC3', name: '满5000减400', from: 500_000, off: 40_000 },
    ],
  },
  {
    storeId: 'S102',
    storeName: '湛江港口汽车配件有限公司南海分公司 & 永福路直营店',
    warehouses: [warehouse(2, { isRecommended: true }), warehouse(3, {}), warehouse(1, { isZeltrak: false })],
    lines: [line('S102', 3, { facilityId: 'F2' }), line('S102', 4, { facilityId: 'F2' })],
    coupons: [{ id: 'SC4', name: '满100减5', from: 10_000, off: 500 }],
  },
  {
    storeId: 'S103',
    storeName: '珠江汽车零部件',
    warehouses: [warehouse(3, { isZeltrak: false, hasNoDefault: true })],
    lines: [
      line('S103', 5, { facilityId: 'F3' }),
      line('S103', 1, { facilityId: 'F3', unavailable: { statusCode: '50002005', statusDesc: '商品已下架' } }),
    ],
    coupons: [],
  },
];

const manyStores = (count: number, linesEach: number): OrderedStore[] =>
  Array.from({ length: count }, (_, store) => {
    const storeId = `S${201 + store}`;
    return {
      storeId,
      storeName: `第 ${store + 1} 家汽配`,
      warehouses: [warehouse(store % 4, { isZeltrak: store % 3 > 0 })],
      lines: Array.from({ length: linesEach }, (_line, position) =>
        line(storeId, position, { facilityId: `F${store % 4}` }),
      ),
      coupons: [{ id: `${storeId}-C`, name: '满100减5', from: 10_000, off: 500 }],
    };
  });

/** Settlements that exist from the start. One whose id ends with a refusal's code is refused so when it is submitted. */
export const sampleSettles = {
  threeStores: 'ST3001',
  twoStores: 'ST3004',
  oneStore: 'ST3002',
  twentyStores: 'ST3003',
  refusedWith: (code: string) => `ST-${code}`,
};

/** What is ordered in a settlement; absent for one that the platform doesn't know. */
export const storesOf = (settleId: string): OrderedStore[] | undefined => {
  if (settleId === sampleSettles.twentyStores) return manyStores(20, 10);
  if (settleId === sampleSettles.oneStore) return manyStores(1, 10);
  if (settleId === sampleSettles.threeStores) return threeStores();
  return settleId === sampleSettles.twoStores || /^ST-\d+$/.test(settleId) ? threeStores().slice(0, 2) : undefined;
};
