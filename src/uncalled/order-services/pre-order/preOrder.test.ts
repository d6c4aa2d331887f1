/*
 * Runs the pre-order actions on a real Redux store against a scripted platform, then checks both
 * the requests sent and the state that is left. `createStore` puts a pre-order and two addresses
 * in place, `answerUpdates` or a test's own `intercept` decides the answers, and `run` dispatches
 * the action. The fixtures are shared by all tests and some are compared by identity, so none may
 * be mutated. Where order matters, one answer is held back for 20 ms so that it arrives after a
 * later one.
 */
import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { sleep } from '#/core/async/sleep';
import type { Station } from '#/features/order-services/logistics/stations';
import type { PostalAddress } from '#/services/PostalAddress';
import type { BatchLogisticsRequest } from '#/services/preOrderRecords';
import { initPreOrderData, setSelectedAddressId, updatePurchaseConfirm, updateUser } from '#/store/actions';
import { purchaseConfirm } from '#/store/purchaseConfirm';
import { user } from '#/store/user';
import { ok, refused } from '#preview/platform/routing';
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
import { changeAddress, updateOrderByNotSign, updateOrderSelectedAddress } from './moveAndReload';
import { initPreOrder, initPreOrderForActivity } from './openPreOrder';
import { getLogisticsList, loadAvailableCoupons, selectedOrderCoupon } from './preOrderLists';
import { type HeldPreOrder, type PreOrderThunk, preOrderReducers } from './preOrderStore';

/**
 * This address is the selected one in each new store, which is why its id and city turn up in the
 * expected request bodies. `home` is the one to move to.
 */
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
/**
 * As the platform sends it, an item names its quote in `quotedId`; the kept line below has the
 * same value in `quoteId`. `mergePreOrder` joins the two on that pair.
 */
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

/**
 * Passing null gives a store without a pre-order, for tests that open one themselves; leaving the
 * argument out gives `held`.
 */
const createStore = (preOrder: HeldPreOrder | null = held) => {
  const store = configureStore({
    reducer: { user, purchaseConfirm, ...preOrderReducers },
    // Only the development checks of Redux Toolkit are switched off. The defaults still bring the
    // thunk middleware, without which none of these actions could be dispatched.
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  store.dispatch(updateUser({ addressList: [home, address], selectedAddressId: 'A2' }));
  store.dispatch(initPreOrderData(preOrder));
  return store;
};
type Store = ReturnType<typeof createStore>;
/**
 * The casts let a thunk through whatever state its type asks for. Its result is handed back, so a
 * test can await an asynchronous action.
 */
const run = <Result>({ dispatch }: Store, action: PreOrderThunk<Result>) => dispatch(action as never) as Result;

/** What the platform makes of an update; it knows nothing of warehouses, notes and names. */
const answer = {
  option: 'other',
  useGoldCoin: true,
  messageList: [],
  carts: [{ storeId: 'S1', invoiceType: 'B', items: [item] }],
};
/**
 * `meanwhile` runs after the update has been sent and before its answer is given, which makes it
 * the place for what happens while a change is on its way. An `Error` as the body is returned as a
 * failed connection instead of an answer. Requests that get undefined fall through to the test
 * platform's own answers.
 */
const answerUpdates = (body: unknown = answer, meanwhile = () => {}) =>
  testPlatform.intercept(({ method, url }) => {
    if (method === 'PUT') {
      meanwhile();
      return body instanceof Error ? body : { status: 200, body };
    }
    return url.includes('promotions_group') ? { status: 200, body: { S1: ['满500减20'] } } : undefined;
  });
const updates = () => testPlatform.received('PUT').map(({ url, body }) => ({ url, body }));

/**
 * The coupon gives only the code ZT_TODAY. The company name expected in the request, 当日达, has to
 * be found under that code in the station's `trakLogistics`.
 */
const coupon = {
  logisticsCouponId: 'LC1',
  couponName: '运费券',
  logistcsFacilityResults: [
    { facilityId: 'F1', isUpgradeLogistics: true, deliveryType: 'ZT_TODAY', isAvailable: true },
  ],
};
/**
 * The address part comes from the selected address and the warehouse name from the station, so
 * both logistics changes below share these fields.
 */
const place = { contactMechId: 'A2', geoId: 'CN-44-01', shopId: 'S1', facilityId: 'F1', facilityName: '太和仓' };

/**
 * The thunks are made once and run in several tests, each time on a fresh store that they read
 * only when run. The expected bodies are reversals of what is held: the cart has invoice type A,
 * so B is asked for, and gold coins go from false to true.
 */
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

// Each row is run three times: once with an answer, and once for each of the two ways the platform
// can fail.
describe.each(changes)('a pre-order with %s', (_name, action, body) => {
  test('is told to the platform, and keeps what the platform does not send', async () => {
    answerUpdates();
    const store = createStore();
    await run(store, action);
    // Exactly one update may go out, addressed to the held option with its space encoded. The
    // answer's own option, "other", plays no part in it.
    expect(updates()).toEqual([{ url: '/terminal-v1/mobile/orders/pre_orders/PO%201', body }]);
    const { carts, messageList } = store.getState().preOrder as HeldPreOrder;
    // The answer has an empty `messageList`, so this fails as soon as an answer simply replaces
    // what is held.
    expect(messageList).toEqual(held.messageList);
    expect(carts[0]?.invoiceType).toBe('B');
  });

  test.each([
    ['can not be reached', noNetwork],
    ['says no', refused(892, '预订单已失效')],
  ])('stays as it was when the platform %s', async (_failure, body) => {
    answerUpdates(body);
    const store = createStore();
    // A rejection is swallowed because only the state matters here, whether or not the action
    // passes the failure on.
    await run(store, action).catch(() => undefined);
    // `toBe` asks for the very same object, so even a change that was written early and then
    // undone with equal values would fail.
    expect(store.getState().preOrder).toBe(held);
  });
});

test('quotes keep their names and warehouses, and are summed at the price that counts', async () => {
  answerUpdates();
  const store = createStore();
  await run(store, changeInvoiceNeed(held.carts[0] as never, 'INQUIRY'));
  // The answer has invoice type B, so `buyerBtPrice` counts: 18 × 3 = 54. At the invoiced price of
  // 19.99 the sum would be 59.97. No `amount` or `origin` is added to the item, since quotes have
  // no origin.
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
  const store = createStore();
  // Both edits are made while the update is under way. A result built from the pre-order as it was
  // at sending would lose the second note and the choice of SF.
  answerUpdates(answer, () => {
    run(store, updateStoreMessage({ productStoreId: 'S2', orderNote: '轻放' }));
    run(store, updateSelectedLogisticOrder('S1', station, [{ code: 'SF' }]));
  });
  await run(store, changeGoldCoinUsedStatusForActivity('hotsale'));
  expect(store.getState().preOrder).toMatchObject({
    useGoldCoin: true,
    messageList: [{ orderNote: '下午送' }, { orderNote: '轻放' }],
    carts: [{ stations: [{ defaultValue: [{ code: 'SF' }] }] }],
  });
});

test('what the platform has changed holds, though the promotions for it never come', async () => {
  testPlatform.intercept(({ method }) => (method === 'PUT' ? { status: 200, body: answer } : noNetwork));
  const store = createStore();
  // The action rejects because the promotions fail, yet the state below has the new values: the
  // platform's answer must be stored before promotions are asked for.
  await expect(run(store, changeGoldCoinUsedStatusForActivity('hotsale'))).rejects.toBeDefined();
  expect(store.getState().preOrder).toMatchObject({ useGoldCoin: true, carts: [{ invoiceType: 'B' }] });
});

/**
 * Carries out each change as it comes, but is slow to answer for gold coins and logistics. These say which address they
 * are for; the one at "A3" can't be told.
 */
const answerOutOfTurn = () => {
  // This is the platform's own memory, made anew with each call of `answerOutOfTurn`. It changes
  // when a request arrives, not when the answer goes out, so later answers include earlier
  // changes.
  const known = { useGoldCoin: false, invoiceType: 'A' };
  const late = (body: unknown) => sleep(20).then(() => ({ status: 200, body }));
  testPlatform.intercept(({ method, url, body }) => {
    if (url.includes('available_Logistics_list')) {
      // The address id is sent back as the name of the logistics company, so the stations in the
      // store show which address they were looked up for.
      const [facility] = (body as BatchLogisticsRequest).facilityInfoList;
      return late(ok({ trakLogistics: [{ displayLogisticsCompanyName: facility?.postalAddress.addressId }] }));
    }
    if (method !== 'PUT') return undefined;
    const { addressId, useGoldCoin, priceType } = body as Partial<Record<string, string>>;
    // The refusal comes before `known` is touched, so a failed move leaves no trace on the
    // platform either.
    if (addressId === 'A3') return noNetwork;
    // `Object.assign` skips undefined, so a request changes only what it names: `priceType` B
    // alone leaves `useGoldCoin` as it was.
    Object.assign(known, useGoldCoin && { useGoldCoin }, priceType && { invoiceType: priceType });
    const preOrder = { useGoldCoin: known.useGoldCoin, carts: [{ storeId: 'S1', ...known, items: [item] }] };
    // The late answer is put together before the wait. If both changes were sent at once, the one
    // for gold coins would still say invoice type A and arrive after the answer with B, undoing
    // it. The first row below would catch that.
    return useGoldCoin ? late(preOrder) : { status: 200, body: preOrder };
  });
};
const logisticsTo = (id: string) => [{ trakLogistics: [{ displayLogisticsCompanyName: id }] }];
const toNoInvoice = changeInvoiceNeed(held.carts[0] as never, 'INQUIRY');

test.each<[name: string, changes: PreOrderThunk<Promise<unknown>>[], outcome: object]>([
  [
    'gold coins and no invoice',
    [changeGoldCoinUsedStatusForActivity('hotsale'), toNoInvoice],
    { useGoldCoin: true, carts: [{ invoiceType: 'B' }] },
  ],
  [
    'another address and no invoice',
    [updateOrderSelectedAddress(home), toNoInvoice],
    { carts: [{ invoiceType: 'B', stations: logisticsTo('A1') }] },
  ],
  [
    'another address, and one that fails',
    [updateOrderSelectedAddress(home), updateOrderSelectedAddress({ ...home, id: 'A3' })],
    { carts: [{ stations: logisticsTo('A1') }] },
  ],
])('of two quick changes none undoes the other: %s', async (_name, changes, outcome) => {
  answerOutOfTurn();
  const store = createStore();
  // `needs` is declared further down, which works because test bodies run only after the whole
  // file has been evaluated. Moving an address drops the stations, and the chosen quotes are the
  // goods from which they are filled again.
  store.dispatch(updatePurchaseConfirm(needs));
  // An invoice change takes its address from the selection, so A1 is selected to agree with the
  // move to `home`.
  store.dispatch(setSelectedAddressId('A1'));
  // The move to A3 rejects by design; `allSettled` waits for both changes all the same.
  await Promise.allSettled(changes.map((action) => run(store, action)));
  expect(store.getState().preOrder).toMatchObject(outcome);
});

test('goods of a quotation keep its promotions under other logistics, and are asked for none of the mall', async () => {
  // The total of 480 differs on purpose from 2 × 250 = 500. Goods with an origin keep the
  // platform's total, so a sum worked out here would show.
  const sent = { storeId: 'S1', totalAmount: 480, weekdayInfo: { todayIsWeekday: false } };
  answerUpdates({ carts: [{ ...sent, items: [{ productId: 'P1', quantity: 2, buyerBtPrice: 250 }] }] });
  // This is both the starting state and the expected one. The sent item has neither `amount` nor
  // `origin`: the merge takes 2 from its quantity, and the origin from the first kept item. The
  // weekday survives because the sent `weekdayInfo` is laid over the kept one.
  const kept = {
    items: [{ productId: 'P1', quantity: 2, amount: 2, origin: 'quotation' }],
    promotionGroups: ['满500减20'],
    weekdayInfo: { todayIsWeekday: false, weekday: '01月04日' },
  };
  const store = createStore({ ...held, carts: [{ storeId: 'S1', stations: [station], ...kept }] });
  await run(store, updateSelectedLogistics({ storeId: 'S1', station, selected: [{ code: 'SF' }] }));
  expect(store.getState().preOrder?.carts[0]).toMatchObject({ ...kept, totalAmount: 480 });
  await run(store, updatePreOrderBySeletedStoreCoupon('C9', 'S1'));
  // The two changes together may ask for promotions just once, and for the QUOTATION channel; a
  // request for PLATMALL would break the list.
  expect(testPlatform.received('promotions_group').map(({ url }) => url)).toEqual([
    expect.stringContaining('channel=QUOTATION'),
  ]);
});

const product = (origin: 'hotsale' | 'quotation') =>
  ({ origin, productStoreId: 'S1', stationId: 'F1', quantity: 2, productId: 'P1' }) as const;

test('goods of a quotation stay so, though the invoice is chosen before the pre-order is filled', async () => {
  const store = createStore(null);
  // Without a known pre-order, opening resolves once the pre-order is shown and does not wait for
  // the filling. The cart read next is therefore the one that a quick user would act on.
  await run(store, initPreOrderForActivity(product('quotation'), undefined, home));
  const [unfilled] = store.getState().preOrder?.carts ?? [];
  await run(store, changeInvoiceNeedForAcitivity(unfilled as never, 'ACTIVITY'));
  expect(store.getState().preOrder?.carts).toMatchObject([{ items: [{ origin: 'quotation' }] }]);
});

test('an address whose logistics never come takes away nothing but the ways to the former one', async () => {
  testPlatform.intercept(({ method, url }) => {
    if (method === 'PUT') return { status: 200, body: answer };
    return url.includes('weekday') ? noNetwork : undefined;
  });
  const store = createStore();
  store.dispatch(updatePurchaseConfirm(needs));
  await run(store, updateOrderSelectedAddress(home));
  // Only the stations are taken out of the expectation. `toEqual` ignores keys that are undefined,
  // so a cart with `stations: undefined` passes, while a lost weekday or part name does not.
  const { stations: _ways, ...known } = held.carts[0] as HeldPreOrder['carts'][0];
  expect(store.getState().preOrder?.carts).toEqual([{ ...known, invoiceType: 'B', totalAmount: 54 }]);
});

test('promotions of the mall that have ended go when the pre-order is filled anew', async () => {
  testPlatform.intercept(({ method, url }) => {
    if (url.includes('promotions_group')) return { status: 200, body: {} };
    return method === 'PUT' ? { status: 200, body: answer } : undefined;
  });
  const store = createStore({
    ...held,
    carts: held.carts.map((cart) => ({ ...cart, promotionGroups: ['满500减20'] })),
  });
  // The merge falls back on kept promotions when a cart brings none, so the filling has to clear
  // them when the platform answers with an empty record. It is not awaited by the action, hence
  // the `waitFor`.
  await run(store, updateOrderByNotSign({ origin: 'shoppingCart', commodityStoreInfos: [] }));
  await waitFor(() => expect(store.getState().preOrder?.carts[0]?.promotionGroups).toBeUndefined());
});

test('the ways to another address are known for all warehouses, or for none', async () => {
  const carts = [{ ...held.carts[0], stations: [station, { ...station, facilityId: 'F2' }] }] as HeldPreOrder['carts'];
  const store = createStore({ ...held, carts });
  testPlatform.intercept(({ url }) => (url.includes('facilityId=F2') ? noNetwork : undefined));
  await expect(run(store, changeAddress('A1'))).rejects.toBeDefined();
  // F1 was answered and only F2 failed, yet the carts must be the same array: no warehouse gets
  // its new ways alone.
  expect(store.getState().preOrder?.carts).toBe(carts);
  testPlatform.intercept(() => undefined);
  await run(store, changeAddress('A1'));
  expect(store.getState().preOrder?.carts[0]?.stations).toMatchObject(Array(2).fill({ selectedLogisticsId: 'DB-TH' }));
});

test.each([
  ['the next one', { ...held, option: 'PO 2' }],
  ['none', null],
])('nothing more is done to a pre-order that was left for %s', async (_name, next) => {
  const store = createStore();
  // The pre-order is swapped while the first of the two changes is on its way.
  answerUpdates(answer, () => store.dispatch(initPreOrderData(next)));
  await Promise.all([toNoInvoice, toNoInvoice].map((change) => run(store, change)));
  // The one update is the first change, which had already been sent. The second must notice that
  // its pre-order is gone and send nothing, and the late answer must not touch `next`.
  expect(updates()).toHaveLength(1);
  expect(store.getState().preOrder).toBe(next);
});

test('of two pre-orders the one that was opened last is shown, whichever is made first', async () => {
  let made = 0;
  testPlatform.intercept(({ method, url }) => {
    if (method !== 'POST' || !url.endsWith('pre_orders')) return undefined;
    // The number is taken on arrival, before any wait, so PO 1 is the first request even though
    // its answer comes last.
    made += 1;
    const answered = { status: 200, body: { option: `PO ${made}`, carts: [] } };
    return made === 1 ? sleep(20).then(() => answered) : answered;
  });
  const store = createStore();
  await Promise.all([initPreOrder(false), initPreOrder(false)].map((open) => run(store, open)));
  expect(store.getState().preOrder?.option).toBe('PO 2');
});

const opened: HeldPreOrder = { option: 'known', carts: [] };
// In each row the earlier opening has to look its address up, while the later one is given `home`
// and can overtake it.
test.each<[name: string, earlier: PreOrderThunk<Promise<void>>, later: PreOrderThunk<Promise<void>>]>([
  ['quotes', initPreOrder(false), initPreOrderForActivity(product('quotation'), undefined, home)],
  ['a product', initPreOrderForActivity(product('hotsale')), initPreOrder(false, opened, home)],
])(
  '%s whose address is found late take the place of nothing that was opened since, nor its address',
  async (...opening) => {
    const [, earlier, later] = opening;
    testPlatform.intercept(({ url }) =>
      url.includes('post_addresses') ? sleep(20).then(() => ({ status: 200, body: ok([home]) })) : undefined,
    );
    const store = createStore(null);
    const late = run(store, earlier);
    await run(store, later);
    const shown = store.getState().preOrder?.option;
    await late;
    // The slow lookup finds A1, and an opening that looked up its address also selects it. A2
    // still being selected proves that the overtaken one was dropped whole, not just its
    // pre-order.
    expect(store.getState()).toMatchObject({ preOrder: { option: shown }, user: { selectedAddressId: 'A2' } });
  },
);

test('a platform coupon is selected, taken, and given back', async () => {
  answerUpdates();
  const store = createStore();
  await run(store, loadAvailableCoupons());
  await run(store, selectedOrderCoupon({ id: 'C1' }));
  await run(store, savedOrderCoupon('quotation', 'QUOTATION'));
  expect(store.getState().preOrder?.couponId).toBe('C1');
  // Choosing the selected coupon again clears the choice. The platform hears of it only on saving,
  // as an empty `couponIds`.
  await run(store, selectedOrderCoupon({ id: 'C1' }));
  await run(store, savedOrderCoupon());
  expect(store.getState().preOrder?.couponId).toBeUndefined();
  expect(updates().map(({ body }) => body)).toEqual([
    { updateType: 'COUPON', couponIds: ['C1'], cartChannelEnum: 'QUOTATION' },
    { updateType: 'COUPON', couponIds: [] },
  ]);
});

// The store starts with one note, for S1. A note replaces the one of its own store, and an empty
// one removes it or, where there was none, adds nothing.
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
  // Pages hold 20 records, and the third has the last 5. The fourth call finds the end and adds
  // nothing; a refresh starts again with the first page instead of appending.
  expect(counts).toEqual([20, 40, 45, 45, 20]);
});

test('who reaches the end of the records twice finds each page once, and an empty one ends them', async () => {
  testPlatform.intercept(({ url }) =>
    url.includes('pageNumber=3') ? { status: 200, body: { content: [], last: false } } : undefined,
  );
  const store = createStore();
  await run(store, getLogisticsList(false));
  await Promise.all([false, false].map((isRefresh) => run(store, getLogisticsList(isRefresh))));
  await run(store, getLogisticsList(false));
  const { concordance, isLast } = store.getState().logisticsListObject;
  expect([new Set(concordance).size, concordance.length, isLast]).toEqual([40, 40, true]);
  // Four calls make three requests, so one of them must have found nothing left to ask. The empty
  // page ends the list although it says `last: false`; otherwise scrolling on would ask forever.
  expect(testPlatform.received('logistic-list')).toHaveLength(3);
});

/**
 * `selected` is needed: `chosenNeeds` drops quotes without it, and then a need that has none left.
 * The quote states no amount, so it counts as 1.
 */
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
  // `initPreOrder` resolves before the stations are filled in when it opens a new pre-order, so
  // the test has to wait for them.
  await waitFor(() => expect(store.getState().preOrder?.carts[0]?.stations).toBeDefined());
  // The default is ZT_NEXT although ZT_TODAY heads the list, so simply taking the first entry
  // would fail here.
  expect(store.getState().preOrder?.carts[0]).toMatchObject({
    storeId: 'S1',
    id: 'INQ1',
    stations: [
      {
        facilityId: 'F1',
        defaultValue: [{ displayLogisticsCompanyCode: 'ZT_NEXT' }],
        trakLogistics: [{ displayLogisticsCompanyCode: 'ZT_TODAY' }, { displayLogisticsCompanyCode: 'ZT_NEXT' }],
      },
    ],
  });
});
