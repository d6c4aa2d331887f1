/*
 * Checks the request built for each kind of source, without sending anything. The first test
 * follows a quote of an inquiry through prices, box fees and promotion; the table then runs the
 * other origins through the same function. Objects are matched in part, but arrays must have the
 * expected length.
 */
import { preOrderRequestOf } from './preOrderRequest';
import type { MallSource, NeedsSource, ProductSource, TyreSource } from './preOrderSources';

/**
 * The prices differ so that a mixed-up field shows. Without an invoice, price is 90 - 3 = 87 and
 * buyerPrice 95 - 3 = 92, while atPrice stays 100 - 5 = 95. F9 must not turn up, because a quick
 * quote ships from its default stock.
 */
const line = {
  quoteId: 'Q1',
  productId: 'P1',
  partsName: '',
  partsNum: ' 5QD 121 ',
  amount: 2,
  selected: true,
  isQuickQuote: true,
  stockInfos: [{ facilityId: 'F1', facilityName: '太和仓', isDefault: true }],
  departureId: 'F9',
  departure: '',
  sellerPrice: 100,
  sellerBtPrice: 90,
  price: 110,
  btPrice: 95,
  atBoxFee: '5',
  btBoxFee: 3,
  taxRate: 0.13,
};
/**
 * There is no origin, which is what marks a source as the quotes of an inquiry; the channel then
 * comes from inquiryType.
 */
const needs = {
  id: 'INQ1',
  inquiryType: 'COMMON_INQUIRY',
  needs: [
    {
      storeId: 'S1',
      invoiceNeed: false,
      invoiceSupport: 'SUPPORT',
      promotions: [{ promotionId: 'PR1', promotionName: '满减' }],
      selectedPromotionId: 'PR1',
      quoteResults: [line],
    },
  ],
} as unknown as NeedsSource;

test('chosen quotes are asked for at their own prices, boxes apart', () => {
  expect(preOrderRequestOf(needs)).toMatchObject({
    cartChannelEnum: 'COMMON_INQUIRY',
    openInvoiceConfig: [{ openInvoiceType: 'SUPPORT', priceType: 'B', productStoreId: 'S1', taxRate: 0.13 }],
    items: [
      {
        choiceFaclityId: 'F1',
        productName: '5QD121',
        price: 87,
        atPrice: 95,
        buyerPrice: 92,
        promotions: [{ promotionId: 'PR1', promotionDesc: '满减', selected: true }],
        quoteAdjustments: [
          { invoiceType: 'B', sellerAdjustment: '5', buyyerAdjustment: -5 },
          { invoiceType: 'A', sellerAdjustment: 3, buyyerAdjustment: -3 },
        ],
      },
    ],
  });
});

const goods = { stationId: 'F1', quantity: 1, productId: 'P1', productStoreId: 'S1', atPrice: 9, price: 8 };
// The goods carry both atPrice and price, so the rows show which origin lets them through: none
// for a hot sale, only atPrice for an activity, both for group buying. The two tyres share store
// S1 and must give one invoice entry.
test.each<[source: unknown, request: object]>([
  [
    { ...goods, origin: 'hotsale' },
    { cartChannelEnum: 'PLATMALL', items: [expect.not.objectContaining({ atPrice: 9 })] },
  ],
  [
    { ...goods, origin: 'activity' },
    { cartChannelEnum: 'PROMOTION', items: [expect.not.objectContaining({ price: 8 })] },
  ],
  [
    { ...goods, origin: 'groupBuying', groupBuying: 'GB1' },
    { cartChannelEnum: 'GROUP_BUY', groupBuyingId: 'GB1', items: [{ atPrice: 9, price: 8 }] },
  ],
  [
    { ...goods, origin: 'quotation', quoteId: 'QT1', objectId: 'O1' },
    { cartChannelEnum: 'QUOTATION', quotationId: 'QT1', items: [{ objectId: 'O1' }] },
  ],
  [
    { origin: 'shoppingCart', commodityStoreInfos: [{ afterSalePolicys: ['7天'], commodityInfos: [goods, goods] }] },
    { cartChannelEnum: 'PLATMALL', items: Array(2).fill(expect.objectContaining({ afterSalePolicys: ['7天'] })) },
  ],
  [
    {
      origin: 'TYRE_INQUIRY',
      inquiryType: 'TYRE',
      priceType: 'A',
      items: ['MANUALLY', 'AUTO'].map((quotedType) => ({ storeId: 'S1', quotedType, price: '8.5', taxRate: 0.13 })),
    },
    {
      cartChannelEnum: 'TYRE',
      openInvoiceConfig: [{ priceType: 'A', productStoreId: 'S1', taxRate: 0.13 }],
      items: [{ checkInventory: false, price: 8.5 }, { checkInventory: true }],
    },
  ],
])('each kind of goods is asked for in its own way: %j', (source, request) => {
  expect(preOrderRequestOf(source as MallSource | ProductSource | TyreSource)).toMatchObject(request);
});
