import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import type { Station } from '#/features/order-services/logistics/stations';
import type { PostalAddress } from '#/services/PostalAddress';
import { initPreOrderData, updatePurchaseConfirm, updateUser } from '#/store/actions';
import { purchaseConfirm } from '#/store/purchaseConfirm';
import { user } from '#/store/user';
import { refused } from '#preview/platform/routing';
import { noNetwork, testPlatform } from '#preview/testing/seams';
import { updateSelectedLogisticOrder, updateSelectedLogistics, updateSelectedLogisticsCoupon } from './changeLogistics';
import {
  changeGoldCoinUsedStatusForActivity,
  changeInvoiceNeed,
  changeInvoiceNeedForAcitivity,
  savedOrderCoupon,
  updatePreOrderBySeletedStoreCoupon,
  updateStoreMessage,
} from './changePreOrder';
import { updateOrderByNotSign, updateOrderSelectedAddress } from './moveAndReload';
import { initPreOrder } from './openPreOrder';
import { getLogisticsList, loadAvailableCoupons, selectedOrderCoupon } from './preOrderLists';
import { type HeldPreOrder, type PreOrderThunk, preOrderReducers } from './preOrderStore';

const address = { id: 'A2', cityGeoId: 'CN-44-01', countyGeoId: 'CN-44-01-11' } as PostalAddress;
const home = { id: 'A1', cityGeoId: 'CN-11' } as PostalAddress;

const station: Station = {
  facilityId: 'F1',
  facilityName: '太和仓',
  defaultValue: [{ displayLogisticsCompanyCode: 'ZT_NEXT', displayLogisticsCompanyName: '次日达', zelTrak: true }],
  trakLogistics: [
    { displayLogisticsCompanyCode: 'ZT_NEXT', displayLogisticsCompanyName: '次日达', logisticsFee: 9 },
    { displayLogisticsCompanyCode: 'ZT_TODAY', displayLogisticsCompanyName: '当日达' },
  ],
};
const item = { quotedId: 'Q1', quantity: 3, buyerPrice: 19.99, buyerBtPrice: 18, choiceFaclityId: 'F1' };
const held: HeldPreOrder = {
  option: 'PO 1',
  useGoldCoin: false,
  messageList: [{ productStoreId: 'S1', orderNote: '下午送' }],
  carts: [
    {
      storeId: 'S1',
      invoiceType: 'A',
      items: [{ ...item, quoteId: 'Q1', partsName: '水箱' }],
      stations: [station],
      isWeekday: false,
      weekday: '01月04日',
      id: 'INQ1',
    },
  ],
};

const createStore = (preOrder: HeldPreOrder | null = held) => {
  const store = configureStore({
    reducer: { user, purchaseConfirm, ...preOrderReducers },
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  store.dispatch(updateUser({ addressList: [home, address], selectedAddressId: 'A2' }));
  store.dispatch(initPreOrderData(preOrder));
  return store;
};
type Store = ReturnType<typeof createStore>;
const run = <Result>({ dispatch }: Store, action: PreOrderThunk<Result>) => dispatch(action as never) as Result;

/** What the platform makes of an update; it knows nothing of warehouses, notes and names. */
const answer = { option: 'other', useGoldCoin: true, carts: [{ storeId: 'S1', invoiceType: 'B', items: [item] }] };
const answerUpdates = (body: unknown = answer) =>
  testPlatform.intercept(({ method, url }) => {
    if (method === 'PUT') return body instanceof Error ? body : { status: 200, body };
    return url.includes('promotions_group') ? { status: 200, body: { S1: ['满500减20'] } } : undefined;
  });
const updates = () => testPlatform.received('PUT').map(({ url, body }) => ({ url, body }));

const coupon = {
  logisticsCouponId: 'LC1',
  couponName: '运费券',
  logistcsFacilityResults: [
    { facilityId: 'F1', isUpgradeLogistics: true, deliveryType: 'ZT_TODAY', isAvailable: true },
  ],
};
const place = { contactMechId: 'A2', geoId: 'CN-44-01', shopId: 'S1', facilityId: 'F1', facilityName: '太和仓' };

const changes: [name: string, action: PreOrderThunk<Promise<unknown>>, body: object][] = [
  [
    'a coupon of the store',
    updatePreOrderBySeletedStoreCoupon('C9', 'S1'),
    { updateType: 'STORE_COUPON', couponIds: ['C9'], shopId: 'S1' },
  ],
  ['gold coins', changeGoldCoinUsedStatusForActivity('hotsale'), { updateType: 'GOLDCOIN', useGoldCoin: true }],
  [
    'no invoice',
    changeInvoiceNeed(held.carts[0] as never, 'INQUIRY'),
    { updateType: 'INVOICETYPE', shopId: 'S1', priceType: 'B', geoId: 'CN-44-01', addressId: 'A2' },
  ],
  [
    'no invoice for a product',
    changeInvoiceNeedForAcitivity(held.carts[0] as never, 'ACTIVITY'),
    {
      updateType: 'INVOICETYPE',
      shopId: 'S1',
      priceType: 'B',
      geoId: 'CN-44-01',
      addressId: 'A2',
      arriveAddressId: 'CN-44-01',
    },
  ],
  [
    'other logistics',
    updateSelectedLogistics({
      storeId: 'S1',
      station,
      selected: [{ displayLogisticsCompanyCode: '', displayLogisticsCompanyName: '自提' }],
    }),
    { updateType: 'LOGISTICS', ...place, companyId: '', company: '自提' },
  ],
  [
    'a freight coupon',
    updateSelectedLogisticsCoupon({ selectedCoupon: coupon, storeId: 'S1' }),
    {
      updateType: 'FREE_MAIL',
      freeMailLogisticsList: [
        {
          updateType: 'FREE_MAIL',
          ...place,
          isZeltrak: true,
          zeltrakService: 'ZT_TODAY',
          companyId: 'ZT_TODAY',
          company: '当日达',
          logisticsCouponDTO: { logisticsCouponId: 'LC1', logisticsCouponType: '运费券' },
        },
      ],
    },
  ],
  ['another address', updateOrderSelectedAddress(address), { updateType: 'INQUIRY_ADDRESS', addressId: 'A2' }],
  ['what the platform keeps', updateOrderByNotSign(), { updateType: 'ORDER_CACHE' }],
];

describe.each(changes)('a pre-order with %s', (_name, action, body) => {
  test('is told to the platform, and keeps what the platform does not send', async () => {
    answerUpdates();
    const store = createStore();
    await run(store, action);
    expect(updates()).toEqual([{ url: '/terminal-v1/mobile/orders/pre_orders/PO%201', body }]);
    const { carts, messageList } = store.getState().preOrder as HeldPreOrder;
    expect(messageList).toEqual(held.messageList);
    expect(carts[0]?.invoiceType).toBe('B');
  });

  test.each([
    ['can not be reached', noNetwork],
    ['says no', refused(892, '预订单已失效')],
  ])('stays as it was when the platform %s', async (_failure, body) => {
    answerUpdates(body);
    const store = createStore();
    await run(store, action).catch(() => undefined);
    expect(store.getState().preOrder).toBe(held);
  });
});

test('quotes keep their names and warehouses, and are summed at the price that counts', async () => {
  answerUpdates();
  const store = createStore();
  await run(store, changeInvoiceNeed(held.carts[0] as never, 'INQUIRY'));
  expect(store.getState().preOrder?.carts).toEqual([
    expect.objectContaining({
      totalAmount: 54,
      weekday: '01月04日',
      id: 'INQ1',
      promotionGroups: ['满500减20'],
      items: [{ ...item, quoteId: 'Q1', partsName: '水箱' }],
      stations: [expect.objectContaining({ facilityId: 'F1' })],
    }),
  ]);
  // The platform's own logistics are asked about for the address that the buyer has picked.
  expect(testPlatform.received('available_Logistics_list').map(({ body }) => body)).toMatchObject([
    { facilityInfoList: [{ postalAddress: { addressId: 'A2' } }] },
  ]);
});

test('what the buyer writes and chooses while a change is on its way stays', async () => {
  answerUpdates();
  const store = createStore();
  const changing = run(store, changeGoldCoinUsedStatusForActivity('hotsale'));
  run(store, updateStoreMessage({ productStoreId: 'S2', orderNote: '轻放' }));
  run(store, updateSelectedLogisticOrder('S1', station, [{ code: 'SF' }]));
  await changing;
  expect(store.getState().preOrder).toMatchObject({
    useGoldCoin: true,
    messageList: [{ orderNote: '下午送' }, { orderNote: '轻放' }],
    carts: [{ stations: [{ defaultValue: [{ code: 'SF' }] }] }],
  });
});

test('what comes for a pre-order that was left is dropped', async () => {
  answerUpdates();
  const store = createStore();
  const changing = run(store, changeGoldCoinUsedStatusForActivity('hotsale'));
  const next = { ...held, option: 'PO 2' };
  store.dispatch(initPreOrderData(next));
  await changing;
  expect(store.getState().preOrder).toBe(next);
});

test('a platform coupon is selected, taken, and given back', async () => {
  answerUpdates();
  const store = createStore();
  await run(store, loadAvailableCoupons());
  await run(store, selectedOrderCoupon({ id: 'C1' }));
  await run(store, savedOrderCoupon('quotation', 'QUOTATION'));
  expect(store.getState().preOrder?.couponId).toBe('C1');
  await run(store, selectedOrderCoupon({ id: 'C1' }));
  await run(store, savedOrderCoupon());
  expect(store.getState().preOrder?.couponId).toBeUndefined();
  expect(updates().map(({ body }) => body)).toEqual([
    { updateType: 'COUPON', couponIds: ['C1'], cartChannelEnum: 'QUOTATION' },
    { updateType: 'COUPON', couponIds: [] },
  ]);
});

test.each([
  ['a new note', { productStoreId: 'S2', orderNote: '轻放' }, ['下午送', '轻放']],
  ['an empty note', { productStoreId: 'S2', orderNote: '' }, ['下午送']],
  ['another note', { productStoreId: 'S1', orderNote: '上午送' }, ['上午送']],
  ['a note that was emptied', { productStoreId: 'S1', orderNote: '' }, []],
])('%s counts for its store', (_name, message, notes) => {
  const store = createStore();
  run(store, updateStoreMessage(message));
  expect(store.getState().preOrder?.messageList?.map(({ orderNote }) => orderNote)).toEqual(notes);
});

test('the records of logistics come page by page, and anew', async () => {
  const store = createStore();
  const ids = () => store.getState().logisticsListObject.concordance.length;
  const counts: number[] = [];
  for (const isRefresh of [false, false, false, false, true]) {
    await run(store, getLogisticsList(isRefresh));
    counts.push(ids());
  }
  expect(counts).toEqual([20, 40, 45, 45, 20]);
});

const needs = {
  id: 'INQ1',
  needs: [
    {
      storeId: 'S1',
      quoteResults: [
        { quoteId: 'Q1', selected: true, isQuickQuote: true, stockInfos: [{ facilityId: 'F1', isDefault: true }] },
      ],
    },
  ],
};

test('a pre-order of chosen quotes is filled with warehouses and their logistics', async () => {
  const store = createStore(null);
  store.dispatch(updatePurchaseConfirm(needs));
  await run(store, initPreOrder(false));
  await waitFor(() => expect(store.getState().preOrder?.carts[0]?.stations).toBeDefined());
  expect(store.getState().preOrder?.carts[0]).toMatchObject({
    storeId: 'S1',
    stations: [
      {
        facilityId: 'F1',
        defaultValue: [{ displayLogisticsCompanyCode: 'ZT_NEXT' }],
        trakLogistics: [{ displayLogisticsCompanyCode: 'ZT_TODAY' }, { displayLogisticsCompanyCode: 'ZT_NEXT' }],
      },
    ],
  });
});
