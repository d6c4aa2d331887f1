/*
 * Runs the settlement's thunks against a small store and an intercepted platform, and checks both
 * what was sent and what the store holds afterwards. Most amounts rest on one fixture: goods for
 * 100, logistics for 20 and a credit of 121.21, which leaves 1.21 to spare. Tests push the order
 * over that limit, fail a request halfway or change the store while a request is under way.
 */
import { configureStore } from '@reduxjs/toolkit';
import { sleep } from '#/core/async/sleep';
import type { PostalAddress } from '#/services/PostalAddress';
import { AppStore, type Thunk } from '#/store/AppStore';
import { updateOrderSettle, updateUser } from '#/store/actions';
import { user } from '#/store/user';
import { ok, refused } from '#preview/platform/routing';
import { noNetwork, testPlatform } from '#preview/testing/seams';
import { groupSettleLogistics } from './cartSettle';
import type {
  CartSettle,
  CartSettleStore,
  SettleLogisticsFee,
  SettleModifyRequest,
  SettleModifyResult,
} from './cartSettleRecords';
import type { SettleLogisticsFeeRequest } from './cartSettleService';
import {
  changeSettleLogisticsCoupon,
  changeSettleUserAddress,
  initSettle,
  modifySettle,
  orderSettle,
  updateSettle,
} from './settleActions';

/**
 * Has just the fields that the fee request reads, hence the cast.
 */
const address = { id: 'A1', cityGeoId: 'CN-44-01', countyGeoId: 'CN-44-01-11' } as PostalAddress;

/**
 * Two inquiries at 5 yuan each, so two such stores cost 20. settleGroupId has the form that
 * groupSettleLogistics builds, or the fees would find no inquiry.
 */
const storeOf = (storeId: string): CartSettleStore => ({
  inquiryIds: ['I1', 'I2'],
  facilitys: [{ facilityId: 'F1', facilityName: '太和仓' }],
  supplierCompanyId: `${storeId}-C`,
  settleInquiryItems: Object.fromEntries(
    ['I1', 'I2'].map((inquiryId) => [
      inquiryId,
      {
        inquiryId,
        settleGroupId: `${storeId}-${inquiryId}`,
        facilityIds: ['F1'],
        orderLogisticsPrice: 5,
        settleProductsItems: [
          {
            settleItemId: `${storeId}-${inquiryId}-1`,
            originalId: 'P1',
            userNeedsItemId: 'N1',
            facilityName: '太和仓',
            quantity: 1,
            price: 50,
            buyerPrice: 50,
          },
        ],
      },
    ]),
  ),
});
/**
 * Shared by the tests, which works because changes copy the settlement and never write into it. It
 * has no amountPrice until a change or a load counts one.
 */
const settle: CartSettle = {
  settleId: 'ST 1',
  storeIds: ['S1', 'S2'],
  settleStoreItems: { S1: storeOf('S1'), S2: storeOf('S2') },
  actualAmount: 100,
  couponSettle: { selected: true, canUsed: true, couponId: 'C1' },
  paymentsSettle: { choosePaymentTypes: ['VELKLOAN'], account: 121.21 },
};

/**
 * Each test gets its own store, but the line of changes and the last opened id live in the
 * settleActions module and outlast it.
 */
const createStore = () => {
  const store = configureStore({
    reducer: { user, orderSettle },
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  store.dispatch(updateUser({ addressList: [address], selectedAddressId: 'A1' }));
  store.dispatch(updateOrderSettle(settle));
  return store;
};
/**
 * The small store's dispatch isn't typed for the app's thunks, so the action is cast and its
 * result typed here.
 */
const run = <Result>({ dispatch }: ReturnType<typeof createStore>, action: Thunk<Result>) =>
  dispatch(action as never) as Result;

type Answers = { fees?: SettleLogisticsFee[] | Error | 'refused'; amount?: number };
/**
 * Tells three outcomes of a fee request apart: an Error is returned as the failure itself,
 * 'refused' is an HTTP 200 with an error code, and a list is a success. Changes are answered with
 * the bare record, without an envelope.
 */
const answer = ({ fees = [], amount = 100 }: Answers = {}) =>
  testPlatform.intercept(({ url }) => {
    if (url.includes('logistics_fee')) {
      if (fees instanceof Error) return fees;
      return { status: 200, body: fees === 'refused' ? refused(700, '不行') : ok({ fees }) };
    }
    const result: SettleModifyResult = { actualAmount: amount };
    return url.includes('settle/modify') ? { status: 200, body: result } : undefined;
  });
/**
 * The payment types of each change sent, in order; undefined stands for a change that named none.
 */
const paid = () =>
  testPlatform.received('settle/modify').map(({ body }) => (body as { paymentTypes?: string[] }).paymentTypes);
/**
 * The line id is the inquiry's first and only one, as storeOf builds it.
 */
const feeOf = (settleGroupId: string, totalFee: number): SettleLogisticsFee => ({
  settleGroupId,
  logisticsPrice: { totalFee, isSettleOnLine: true },
  logisticsItems: [{ id: `${settleGroupId}-1`, freePost: '包邮' }],
});

test('what is asked for says each inquiry by itself, the last store first', () => {
  expect(groupSettleLogistics(settle).map(({ settleGroupId }) => settleGroupId)).toEqual([
    'S2-I1',
    'S2-I2',
    'S1-I1',
    'S1-I2',
  ]);
});

// With logistics of 20 the first order comes to 121.21, exactly the credit, and one request is
// enough. The second comes to 121.22, one cent over, so a second request adds the online payment.
test.each([
  ['covers the order to the cent', 101.21, [undefined]],
  ['falls short', 101.22, [undefined, ['VELKLOAN', 'PAY_ONLINE']]],
])('a credit that %s is paid beside only then', async (_name, amount, types) => {
  answer({ amount });
  const store = createStore();
  // The types given here are only written into the settlement; the first request doesn't carry
  // them, which is why it shows as undefined.
  await run(store, modifySettle({ settleId: 'ST 1', couponId: '', goldCoinUsed: false }, ['VELKLOAN']));
  expect(paid()).toStrictEqual(types);
  // The answer has no couponSettle, so the coupon keeps its id and loses its selection.
  expect(store.getState().orderSettle).toMatchObject({
    totalLogisticsPrice: 20,
    couponSettle: { couponId: 'C1', selected: false },
  });
});

const coupon = {
  selectedCoupon: {
    logisticsCouponId: 'LC1',
    couponName: '运费券',
    logistcsFacilityResults: [
      { facilityId: 'F1', isUpgradeLogistics: true, deliveryType: 'ZT_TODAY', isAvailable: true },
    ],
  },
  storeId: 'S1',
};

test('an address brings its warehouses and fees, and a coupon faster logistics that the credit no longer covers', async () => {
  // Four fees of 5 make 120, below the credit, so the address alone sends no change of payment.
  answer({ fees: ['S1-I1', 'S1-I2', 'S2-I1', 'S2-I2'].map((group) => feeOf(group, 5)) });
  const store = createStore();
  await run(store, changeSettleUserAddress(address));
  expect(store.getState().orderSettle).toMatchObject({
    amountPrice: 120,
    noAllPublish: false,
    settleStoreItems: { S1: { stations: [{ facilityId: 'F1', defaultValue: [{ code: 'ZT_NEXT' }] }] } },
  });
  // Only one inquiry is priced anew: 9 + 5 + 5 + 5 is 24, and 124 exceeds the credit. The other
  // three keep the 5 they had.
  answer({ fees: [feeOf('S1-I1', 9)] });
  expect(await run(store, changeSettleLogisticsCoupon(coupon))).toBe('当日达');
  expect(paid()).toEqual([['VELKLOAN', 'PAY_ONLINE']]);
  expect(store.getState().orderSettle).toMatchObject({
    amountPrice: 124,
    noAllPublish: false,
    settleStoreItems: { S1: { logisticsCouponId: 'LC1', stations: [{ defaultValue: [{ code: 'ZT_TODAY' }] }] } },
  });
  // The logistics that the coupon was for are gone, and their fees are asked for without it.
  await run(store, changeSettleUserAddress(address));
  // Even the 124 from before is still in force here for the inquiries' prices; what is checked is
  // just that the store's coupon id was emptied.
  expect(store.getState().orderSettle?.settleStoreItems.S1).toMatchObject({ logisticsCouponId: '' });
});

test('an address that raises the order above the credit has the rest paid online', async () => {
  // The new logistics bring the order to 124, which is over the credit and triggers the request.
  // Its answer then sets the goods to 101, hence 125 in the end.
  answer({ fees: [feeOf('S1-I1', 9)], amount: 101 });
  const store = createStore();
  await run(store, changeSettleUserAddress(address));
  expect(paid()).toEqual([['VELKLOAN', 'PAY_ONLINE']]);
  expect(store.getState().orderSettle).toMatchObject({
    amountPrice: 125,
    paymentsSettle: { choosePaymentTypes: ['VELKLOAN', 'PAY_ONLINE'] },
  });
});

// The first request succeeds and makes 150 + 20 = 170, over the credit; the second, which carries
// paymentTypes, fails. The step hands its first result to `take` before it throws again, so the
// 170 stays although the promise rejects.
test('a change that the platform has taken holds, though its payment online could not be told', async () => {
  testPlatform.intercept(({ url, body }) => {
    if (!url.includes('settle/modify')) return undefined;
    return (body as SettleModifyRequest).paymentTypes ? noNetwork : { status: 200, body: { actualAmount: 150 } };
  });
  const store = createStore();
  const change = modifySettle({ settleId: 'ST 1', couponId: '', goldCoinUsed: false });
  await expect(run(store, change)).rejects.toBeDefined();
  expect(store.getState().orderSettle).toMatchObject({ amountPrice: 170 });
});

/**
 * Differs in its id alone, which is what a change compares before it writes.
 */
const others: CartSettle = { ...settle, settleId: 'ST 2' };
test.each<[name: string, done: Thunk<unknown>, outcome: object]>([
  ['another settlement that is opened', (dispatch) => dispatch(updateOrderSettle(others)), others],
  [
    'what the buyer does',
    (dispatch) => dispatch(updateSettle({ ...settle, storeIds: ['S2'] })),
    { actualAmount: 120, amountPrice: 130, storeIds: ['S2'] },
  ],
])('a change leaves %s meanwhile as it is', async (_name, done, outcome) => {
  const store = createStore();
  testPlatform.intercept(({ url }) => {
    if (!url.includes('settle/modify')) return undefined;
    // Acts while the change is still waiting for its answer. As 120 + 20 exceeds the credit, a
    // second request follows and this runs twice, with the same outcome. The result is applied to
    // what the store holds by then: with S2 alone, 120 + 10 is 130.
    run(store, done);
    return { status: 200, body: { actualAmount: 120 } };
  });
  await run(store, modifySettle({ settleId: 'ST 1', couponId: '', goldCoinUsed: false }));
  expect(store.getState().orderSettle).toMatchObject(outcome);
});

// Both changes belong to one settlement and so go through one line. The first sets one fee to 6,
// making 21; the second fails and is only logged, so that 21 remains. The order of 121 stays
// within the credit, and no payment request is needed.
test('of two addresses one that fails leaves the logistics of the other', async () => {
  testPlatform.intercept(({ url, body }) => {
    if (!url.includes('logistics_fee')) return undefined;
    const isKnown = (body as SettleLogisticsFeeRequest).arriveAddressId === 'A1';
    return isKnown ? { status: 200, body: ok({ fees: [feeOf('S1-I1', 6)] }) } : noNetwork;
  });
  const store = createStore();
  await Promise.all(['A1', 'A2'].map((id) => run(store, changeSettleUserAddress({ ...address, id }))));
  expect(store.getState().orderSettle).toMatchObject({ totalLogisticsPrice: 21 });
});

// A refusal becomes an empty list, not a failure, so the change still goes through: prices stay at
// 4 × 5, and without a fee settled online noAllPublish turns true.
test('refused fees are none: what logistics cost stays as it was known', async () => {
  answer({ fees: 'refused' });
  const store = createStore();
  await run(store, changeSettleUserAddress(address));
  expect(store.getState().orderSettle).toMatchObject({ totalLogisticsPrice: 20, noAllPublish: true });
});

// Compared by identity: the step throws before anything is dispatched, so the store still has the
// very same object. The thunks log the failure and resolve, which is why the await doesn't throw.
test.each([
  ['fees that never came', changeSettleUserAddress(address)],
  ['logistics that the store does not have', changeSettleLogisticsCoupon(coupon)],
])('a change fails as a whole by %s', async (_name, action) => {
  answer({ fees: noNetwork });
  const store = createStore();
  await run(store, action as Thunk<Promise<unknown>>);
  expect(store.getState().orderSettle).toBe(settle);
});

// The slash and the question mark have to be encoded, or they would split the path and start a
// query. The total of 120 is counted on loading, since the answer has none.
test('a settlement is loaded by an id of any kind', async () => {
  testPlatform.intercept(({ url }) => (url.includes('/settle/') ? { status: 200, body: settle } : undefined));
  const store = createStore();
  await run(store, initSettle(true, 'a/b?c'));
  expect(testPlatform.received('settle').map(({ url }) => url)).toEqual([
    '/terminal-v1/mobile/carts-v2/settle/a%2Fb%3Fc',
  ]);
  expect(store.getState().orderSettle).toMatchObject({ amountPrice: 120 });
});

test('of two settlements the one that was opened last is shown, and its address kept, whichever is answered first', async () => {
  // Settlement 1 is answered 20 ms late, when 2 has already been opened. Both its record and the
  // default address fetched for it are then dropped, so A1 stays selected.
  testPlatform.intercept(({ url }) => {
    const answered = { status: 200, body: { ...settle, settleId: url.at(-1) } };
    return url.endsWith('/1') ? sleep(20).then(() => answered) : answered;
  });
  const store = createStore();
  await Promise.all([initSettle(false, '1'), initSettle(true, '2')].map((open) => run(store, open)));
  expect(store.getState()).toMatchObject({ orderSettle: { settleId: '2' }, user: { selectedAddressId: 'A1' } });
});

// Reading the id of a settlement that isn't there throws inside the thunk's try, so it ends in the
// log before any fee is asked for.
test("the app's own store, which holds no such settlement, takes an address without harm", async () => {
  await AppStore.dispatch(changeSettleUserAddress(address));
  expect(testPlatform.received('logistics_fee')).toEqual([]);
});
