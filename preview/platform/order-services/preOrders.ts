import type {
  BatchLogistics,
  DefaultLogisticsRequest,
  PreOrder,
  PreOrderRequest,
  PreOrderUpdate,
} from '#/services/preOrderRecords';
import { ok, type Routes, refused } from '../routing';

const line = (code: string, name: string, shifts: string[]) => ({
  displayLogisticsCompanyCode: code,
  displayLogisticsCompanyName: name,
  transportWayDTOS: [
    {
      transportationCode: 'ROAD',
      transportationName: '汽运',
      logisticsLocationDTOS: [
        {
          logisticsLocationCode: `${code}-GZ`,
          displayLocation: '送货上门',
          deliverType: 'HOME',
          departureTimeDTOS: shifts.map((time) => ({ displayShiftName: `${time} 发车`, lineShiftCode: time })),
        },
      ],
    },
  ],
});

const batch = (): BatchLogistics => ({
  commonlyUsedLogistics: [line('DB', '德邦 & 专线联运', ['18:00'])],
  otherLogistics: [line('SF', '顺丰速运', ['12:30', '20:00']), line('KY', '跨越速运', [])],
  trakLogistics: [
    {
      displayLogisticsCompanyCode: 'ZT_TODAY',
      displayLogisticsCompanyName: '当日达',
      deliveryTime: '今天 18:00 前',
      logisticsFee: '12.5',
    },
    {
      displayLogisticsCompanyCode: 'ZT_NEXT',
      displayLogisticsCompanyName: '次日达',
      deliveryTime: '明天 12:00 前',
      remainFee: 0,
    },
  ],
});

/** The logistics that hold unless the user chooses: one for each of a store's shipping stations. */
const defaultLogistics = ({ storeAndInquiryInfo }: DefaultLogisticsRequest) =>
  storeAndInquiryInfo.flatMap(({ storeId, products }) =>
    [...new Set(products.map(({ facilityId }) => facilityId))].map((facilityId) => ({
      storeId,
      facilityId,
      isSetRecommendLogistics: false,
      isZelTrak: true,
      logisticsCompanyCode: 'ZT_NEXT',
      logisticsCompanyName: '次日达',
      deliveryTime: '明天 12:00 前',
      logisticsFee: 0,
    })),
  );

type Config = { productStoreId?: string; priceType?: 'A' | 'B' };

/** All items stand in the cart of the first store: the request doesn't say which item is whose. */
const cartsOf = ({ items, openInvoiceConfig }: PreOrderRequest): PreOrder['carts'] => {
  const { productStoreId = 'S1', priceType = 'A' } = (openInvoiceConfig[0] ?? {}) as Config;
  return [
    { storeId: productStoreId, invoiceType: priceType, items: items as PreOrder['carts'][0]['items'], logistics: [] },
  ];
};

export const preOrderRoutes = (): Routes => {
  const preOrders = new Map<string, PreOrder>();
  return {
    'POST /orders/logistics_default': ({ body }) =>
      ok({ defaultLogisticsList: defaultLogistics(body as DefaultLogisticsRequest) }),
    'POST /orders/available_Logistics_list': () => ok(batch()),
    'POST /terminal-v1/mobile/orders/pre_orders': ({ body }) => {
      const preOrder = {
        option: `PO${preOrders.size + 1}`,
        carts: cartsOf(body as PreOrderRequest),
        useGoldCoin: false,
      };
      preOrders.set(preOrder.option, preOrder);
      return preOrder;
    },
    'PUT /terminal-v1/mobile/orders/pre_orders/:id': ({ params: { id = '' }, body }) => {
      const known = preOrders.get(id);
      if (!known) return refused(892, '预订单已失效，请重新下单');
      const update = body as PreOrderUpdate;
      const changed: PreOrder = {
        ...known,
        ...(update.updateType === 'GOLDCOIN' && { useGoldCoin: update.useGoldCoin }),
        ...(update.updateType === 'COUPON' && { couponId: update.couponIds[0] ?? null }),
        ...(update.updateType === 'INVOICETYPE' && {
          carts: known.carts.map((cart) =>
            cart.storeId === update.shopId ? { ...cart, invoiceType: update.priceType } : cart,
          ),
        }),
      };
      preOrders.set(id, changed);
      return changed;
    },
    'GET /terminal-v1/mobile/orders/coupons': () => ({
      coupons: [
        { id: 'C1', available: true, availableChannel: 'PLATMALL', payment: 'ONLINE' },
        { id: 'C2', available: false, availableChannel: 'PROMOTION', payment: 'ONLINE' },
      ],
    }),
    'GET /mobile/orders/tms': () => [
      { company: '德邦物流', companyId: 'DB', location: '太和营业点', locationId: 'DB-TH', isDefault: 1, tmsFee: 15 },
      {
        company: '顺丰速运',
        companyId: 'SF',
        location: '送货上门',
        locationId: 'SF-HOME',
        isDefault: 0,
        tmsFee: '22.00',
      },
    ],
    'GET /terminal-v1/mobile/orders/logistic-list': ({ query }) => {
      const first = (Number(query.pageNumber) - 1) * 20;
      const content = Array.from({ length: Math.max(0, Math.min(20, 45 - first)) }, (_, index) => ({
        recordId: `L${first + index + 1}`,
      }));
      return { content, last: first + 20 >= 45 };
    },
  };
};
