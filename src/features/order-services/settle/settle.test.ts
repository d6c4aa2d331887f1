import { cloneDeep } from 'es-toolkit/object/cloneDeep';
import { createSampleAddresses } from '#preview/platform/address/addresses';
import { sampleSettles, storesOf } from '#preview/platform/order-services/settle/orderedStores';
import { createSettlement } from '#preview/platform/order-services/settle/settleEngine';
import { combineAftersalePolicyParams, combineProductLabelParams, combineStoreLabelParams } from './labelRequests';
import { settleData } from './settleRecords';
import {
  continueRefreshPreOrder,
  continueSubmitOrderParams,
  continueUpdatePreOrderParamsForAddress,
  continueUpdatePreOrderParamsForCoupons,
  continueUpdatePreOrderParamsForDiscountCard,
  continueUpdatePreOrderParamsForGoldCoin,
  continueUpdatePreOrderParamsForInvoice,
  continueUpdatePreOrderParamsForLogisitc,
  continueUpdatePreOrderParamsForLogisticsCoupon,
  continueUpdatePreOrderParamsForStoreCoupons,
  type SettleSelection,
} from './settleRequests';
import { getDefaultValueData, returnSelectAddressData, type SettleData } from './settleView';

const deepFreeze = <Value>(value: Value): Value => {
  if (typeof value === 'object' && value !== null) Object.values(Object.freeze(value)).forEach(deepFreeze);
  return value;
};

const createOrder = () => {
  const addresses = createSampleAddresses();
  const engine = createSettlement(sampleSettles.threeStores, storesOf(sampleSettles.threeStores) ?? [], addresses);
  const look = (): SettleData => {
    const answer = settleData(cloneDeep(engine.look()));
    if (!answer) throw new Error('An unreadable settlement');
    return deepFreeze(getDefaultValueData(answer));
  };
  return {
    look,
    change: (type: string, by: (state: SettleData) => SettleSelection) => {
      engine.apply(type, cloneDeep(by(look())));
      return look();
    },
  };
};

const stationsOf = (state: SettleData, position: number) => state.validGroups[position]?.stations ?? [];
const groupOf = (state: SettleData, storeId: string) => {
  const group = state.validGroups.find((one) => one.storeId === storeId);
  if (!group) throw new Error(`No ${storeId}`);
  return group;
};

test('a store that collects its orders ships from that warehouse alone', () => {
  const state = createOrder().look();
  expect(
    state.validGroups.map(({ stations = [], storeFacilityInfo }) => [
      stations.map(({ facilityId, collectionOrder, defaultValue }) => [
        facilityId,
        collectionOrder,
        defaultValue.map(({ title }) => title).join('/'),
      ]),
      storeFacilityInfo,
    ]),
  ).toEqual([
    [
      [
        ['F0', false, '次日达'],
        ['F1', undefined, '德邦 & 专线联运/汽运/送货上门/18:00 发车'],
      ],
      undefined,
    ],
    [[['F2', true, '次日达']], { facilityId: 'F2', facilityName: '深圳龙岗仓' }],
    [[['F3', undefined, '']], undefined],
  ]);
  expect(state.validGroups[0]?.inquiryItems.map(({ productItems }) => productItems.length)).toEqual([2, 1]);
});

test('what is repeated to the platform changes nothing, and names what is chosen', () => {
  const order = createOrder();
  const before = order.look();
  expect(order.change('REFRESH', continueRefreshPreOrder)).toEqual(before);
  expect(continueRefreshPreOrder(before)).toMatchObject({
    settleId: 'ST3001',
    application: 'IOS',
    terminal: 'APP',
    goldCoinUsed: false,
    strictSelectionCardUsed: false,
    postalAddressId: 'A1001',
    choicePlatmallCouponIds: ['PC1'],
    storeCoupons: [
      { storeId: 'S101', couponId: 'SC1' },
      { storeId: 'S102', couponId: 'SC4' },
    ],
    invoices: [
      { storeId: 'S101', inquiryId: 'XD3003', needInvoice: 'A' },
      { storeId: 'S101', inquiryId: 'XD3004', needInvoice: 'A' },
      { storeId: 'S102', inquiryId: 'XD3003', needInvoice: 'A' },
      { storeId: 'S103', inquiryId: 'XD3003', needInvoice: 'A' },
      { storeId: 'S103', inquiryId: 'XD3003', needInvoice: 'A' },
    ],
    logistics: {
      zeltrakServices: [
        {
          storeId: 'S101',
          facilityId: 'F0',
          logisticsCompanyCode: 'OY_NEXT',
          centralizeFlag: false,
          warehouseType: 'YUN',
        },
        {
          storeId: 'S102',
          facilityId: 'F2',
          logisticsCompanyCode: 'OY_NEXT',
          centralizeFlag: true,
          warehouseType: 'OWN',
        },
        {
          storeId: 'S102',
          facilityId: 'F3',
          logisticsCompanyCode: 'OY_NEXT',
          centralizeFlag: false,
          warehouseType: 'OWN',
        },
      ],
      logisticCoupons: [],
    },
  });
  expect(continueRefreshPreOrder(before).logistics.queltoLogistics?.[0]).toEqual({
    storeId: 'S101',
    facilityId: 'F1',
    logisticsCompanyCode: 'DB',
    transportationCode: 'ROAD',
    logisticsLocationCode: 'DB-HOME',
    landingLogisticsLocationCode: 'LD-DB-HOME',
    deliverType: 'HOME',
    departureTime: '18:00',
    lineShiftCode: 'B18:00',
    displayShiftName: '18:00 发车',
  });
});

/** Every choice of the order, by name. */
const chosen = (state: SettleData) => ({
  coins: state.settleGoldCoin?.selected,
  card: state.promotionActivities[0]?.selected,
  platformCoupon: state.settlePlatCoupon?.coupons.find(({ selected }) => selected)?.id,
  address: returnSelectAddressData(state.settlePostalAddress).id,
  storeCoupons: state.validGroups.map(({ storeCoupons }) => storeCoupons.find(({ selected }) => selected)?.id),
  freightCoupons: state.validGroups.map(({ selectedLogisticCoupons }) => selectedLogisticCoupons?.logisticsCouponId),
  invoices: state.validGroups.map(({ inquiryItems }) => inquiryItems.map(({ needInvoice }) => needInvoice).join('')),
  logistics: state.validGroups.map(({ stations = [] }) =>
    stations.map(({ defaultValue }) => defaultValue.map(({ title }) => title).join('/')),
  ),
});
type Chosen = ReturnType<typeof chosen>;

const logisticsChange = (state: SettleData, position: number, place: number, code: string) => {
  const station = stationsOf(state, position)[place];
  const isZeltrak = Boolean(station?.trakLogistics?.length);
  const { storeId = '', facilityId = '' } = station ?? {};
  const [title, option] = isZeltrak ? ['当日达', { zelTrak: true }] : ['跨越速运', {}];
  const change = {
    storeId,
    facilityId,
    logisticsCompanyCode: code,
    isZeltrak,
    defaultValue: [{ title, code, displayLogisticsCompaniesCode: code, ...option }],
  };
  const zeltrakService = { storeId, facilityId, logisticsCompanyCode: code, centralizeFlag: false };
  return continueUpdatePreOrderParamsForLogisitc(change, state, { zeltrakService });
};

test.each<[string, (state: SettleData) => SettleSelection, Partial<Chosen>]>([
  ['GOLD_COIN', (state) => continueUpdatePreOrderParamsForGoldCoin(true, state), { coins: true }],
  ['SELECTION_CARD', (state) => continueUpdatePreOrderParamsForDiscountCard(true, state), { card: true }],
  ['PLATMALL_COUPON', (state) => continueUpdatePreOrderParamsForCoupons(true, 'PC2', state), { platformCoupon: 'PC2' }],
  [
    'PLATMALL_COUPON',
    (state) => continueUpdatePreOrderParamsForCoupons(false, 'PC1', state),
    { platformCoupon: undefined },
  ],
  [
    'STORE_COUPON',
    (state) => continueUpdatePreOrderParamsForStoreCoupons(true, 'S101', 'SC2', state),
    { storeCoupons: ['SC2', 'SC4', undefined] },
  ],
  [
    'STORE_COUPON',
    (state) => continueUpdatePreOrderParamsForStoreCoupons(false, 'S101', 'SC1', state),
    { storeCoupons: [undefined, 'SC4', undefined] },
  ],
  [
    'INVOICE',
    (state) =>
      continueUpdatePreOrderParamsForInvoice({ storeId: 'S101', inquiryId: 'XD3004', needInvoice: 'B' }, state),
    { invoices: ['AB', 'A', 'A'] },
  ],
  ['ADDRESS', (state) => continueUpdatePreOrderParamsForAddress('A1002', state), { address: 'A1002' }],
  [
    'ZELTRAK',
    (state) => logisticsChange(state, 1, 0, 'OY_TODAY'),
    { logistics: [['次日达', '德邦 & 专线联运/汽运/送货上门/18:00 发车'], ['当日达'], ['']] },
  ],
  [
    'LOGISTICS',
    (state) => logisticsChange(state, 0, 1, 'KY'),
    { logistics: [['次日达', '跨越速运'], ['次日达'], ['']] },
  ],
  [
    'LOGISTICS',
    (state) => logisticsChange(state, 2, 0, 'KY'),
    { logistics: [['次日达', '德邦 & 专线联运/汽运/送货上门/18:00 发车'], ['次日达'], ['跨越速运']] },
  ],
  [
    'LOGISTIC_COUPON',
    (state) =>
      continueUpdatePreOrderParamsForLogisticsCoupon(
        { storeId: 'S102', logisticsCouponId: 'FC1', isCancelCoupon: false },
        state,
      ),
    { freightCoupons: [undefined, 'FC1', undefined] },
  ],
])('%s changes one thing and leaves the rest as it was', (type, by, expected) => {
  const order = createOrder();
  const before = chosen(order.look());
  expect(chosen(order.change(type, by))).toEqual({ ...before, ...expected });
});

test.each([
  ['saved again', { logisticsCouponId: 'FC1', isCancelCoupon: false }, 'FC1'],
  ['chosen again', { logisticsCouponId: 'FC1' }, ''],
  ['given up', { logisticsCouponId: 'FC1', isCancelCoupon: true }, ''],
  ['exchanged', { logisticsCouponId: 'FC2', isCancelCoupon: false }, 'FC2'],
  ['left alone', { logisticsCouponId: '', isCancelCoupon: false }, 'FC1'],
])('a freight coupon that is %s is sent for its own store alone', (_name, change, couponId) => {
  const order = createOrder();
  const use = (logisticsCouponId: string) => (state: SettleData) =>
    continueUpdatePreOrderParamsForLogisticsCoupon(
      { storeId: 'S101', logisticsCouponId, isCancelCoupon: false },
      state,
    );
  const state = order.change('LOGISTIC_COUPON', use('FC1'));
  expect(groupOf(state, 'S102').storeLogisticCoupons?.[0]).toMatchObject({ selected: true, storeId: 'S101' });
  const { logistics, changeProductLogisticsRequest } = continueUpdatePreOrderParamsForLogisticsCoupon(
    { storeId: 'S101', ...change },
    state,
  );
  const sent = { storeId: 'S101', couponId };
  expect(logistics.logisticCoupons).toEqual([sent, { storeId: 'S102', couponId: '' }]);
  expect(changeProductLogisticsRequest).toEqual(change.logisticsCouponId ? { logisticCoupon: sent } : {});
});

test('an order is submitted with what can be ordered, its total and a mark of its own', () => {
  const state = createOrder().look();
  const remarks = [{ storeId: 'S101', inquiryId: 'XD3003', remark: '下午送' }];
  const order = continueSubmitOrderParams(state, remarks, { channelId: 'CH1' });
  expect(order).toMatchObject({
    businessGroup: 'INQUIRY',
    businessUnit: 'COMMON_INQUIRY',
    clientRequestId: expect.stringMatching(/^ST3001\d{13}$/),
    totalAmount: state.totalAmount?.totalAmount,
    buyerRemarks: remarks,
    channelId: 'CH1',
    channelName: '',
    licensePlate: '',
  });
  expect(order.products.map(({ settleItemId }) => settleItemId)).toEqual([
    'S101-0',
    'S101-1',
    'S101-2',
    'S102-3',
    'S102-4',
    'S103-5',
  ]);
});

test('totals add up to the cent, whatever is chosen', () => {
  const order = createOrder();
  order.change('GOLD_COIN', (state) => continueUpdatePreOrderParamsForGoldCoin(true, state));
  order.change('SELECTION_CARD', (state) => continueUpdatePreOrderParamsForDiscountCard(true, state));
  const { totalAmount } = order.look();
  const cents = (amount: unknown) => Math.round(Number(amount) * 100);
  const off = (totalAmount?.totalAdjustments ?? []).reduce(
    (sum, { adjustmentValue }) => sum + cents(adjustmentValue),
    0,
  );
  expect(cents(totalAmount?.totalAmount)).toBe(
    cents(totalAmount?.productTotalAmount) + cents(totalAmount?.logisticsTotalAmount) - off,
  );
  expect(totalAmount?.totalAdjustments.map(({ adjustmentType }) => adjustmentType)).toEqual([
    'STORE_PROMOTION_FULLOFF',
    'STORE_COUPON',
    'STORE_COUPON',
    'STRICT_SELECTION_CARD',
    'COUPON',
    'GOLDCOIN',
  ]);
});

test('labels and policies are asked for by part, with the company that carries it', () => {
  const state = createOrder().look();
  expect(combineStoreLabelParams(state)).toEqual(['S101', 'S102', 'S103']);
  const { products, postalAddressId, type } = combineProductLabelParams(state);
  expect([type, postalAddressId]).toEqual(['INQUIRY', 'A1001']);
  // Parts without a brand have no label.
  expect(products.map(({ productId, logisticsCompanyCode }) => [productId, logisticsCompanyCode])).toEqual([
    ['PS101-0', 'OY_NEXT'],
    ['PS101-1', 'OY_NEXT'],
    ['PS101-2', 'DB'],
    ['PS102-3', 'OY_NEXT'],
    ['PS103-5', ''],
    ['PS103-1', ''],
  ]);
  expect(
    combineAftersalePolicyParams('A1002', [{ productId: 'PS101-2' }, { productId: 'none' }], 'INQUIRY', state),
  ).toEqual({
    businessGroup: 'INQUIRY',
    productIds: ['PS101-2', 'none'],
    postalAddressId: 'A1002',
    logisticsCompanyRequests: [
      { productId: 'PS101-2', logisticsCompanyCode: 'DB' },
      { productId: 'none', logisticsCompanyCode: '' },
    ],
  });
});

test('logistics without a company are none, and codes go back of the kind that they came in', () => {
  const sent = createOrder().look();
  const [group] = sent.validGroups.filter(({ storeId }) => storeId === 'S103');
  const settledAs = (defaultLogisticsDTO: object) => {
    const services = group?.queltoLogisticsService.map((service) => ({ ...service, defaultLogisticsDTO }));
    const answer = settleData({ ...sent, validGroups: [{ ...group, queltoLogisticsService: services }] });
    if (!answer) throw new Error('An unreadable settlement');
    return getDefaultValueData(answer);
  };
  const none = settledAs({ storeId: null, facilityId: null, logisticsCompanyCode: null });
  const change = {
    storeId: 'S103',
    facilityId: 'F3',
    logisticsCompanyCode: 'KY',
    defaultValue: [{ title: '跨越速运', code: 'KY', displayLogisticsCompaniesCode: 'KY' }],
    isZeltrak: false,
  };
  expect(continueRefreshPreOrder(none).logistics.queltoLogistics).toEqual([]);
  expect(continueUpdatePreOrderParamsForLogisitc(change, none, {}).logistics.queltoLogistics).toEqual([
    { storeId: 'S103', facilityId: 'F3', logisticsCompanyCode: 'KY' },
  ]);
  const codes = { transportationCode: 2, logisticsLocationCode: 3, deliverType: 1, lineShiftCode: 4 };
  const known = settledAs({ logisticsCompanyCode: 'KY', ...codes });
  expect(continueRefreshPreOrder(known).logistics.queltoLogistics).toMatchObject([codes]);
});
