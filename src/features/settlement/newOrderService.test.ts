import { ok, refused } from '#preview/platform/routing';
import { noNetwork, testPlatform, toasts } from '#preview/testing/seams';
import {
  getCheckInquiryDecodeList,
  getCheckInquiryOffList,
  getCheckStoreStatusName,
  submitToSettlement,
} from './newOrderService';

const quotes = {} as Parameters<typeof submitToSettlement>[0];

test.each([
  [{ status: 200, body: ok({ settleId: 'ST1' }) }, { isSuccess: true, settleId: 'ST1' }, []],
  [
    { status: 200, body: refused(500001026, '库存不足') },
    { isSuccess: false, errorData: { errorCode: 500001026, message: '库存不足' } },
    [],
  ],
  [
    { status: 200, body: refused(500001026, '') },
    { isSuccess: false, errorData: { errorCode: 500001026, message: '去下单异常' } },
    [],
  ],
  [{ status: 200, body: ok({ settleId: null }) }, { isSuccess: false }, ['去下单异常']],
  [noNetwork, { isSuccess: false }, ['去下单异常']],
])('quotes that are to be settled: %#', async (answer, outcome, said) => {
  testPlatform.intercept(() => answer);
  expect([await submitToSettlement(quotes), toasts()]).toEqual([outcome, said]);
});

test('stores and quotes that can not be ordered now are found; without an answer there are none', async () => {
  const states = ['RE_DECODE', 'PRODUCT_OFF', 'NOT_FOUND', 'VALID'];
  const quotationProducts = states.map((state) => ({ quotationProductId: state, state }));
  const stores = [
    { storeId: 'A', isOffLine: true, isEnabled: true },
    { storeId: 'B', isOffLine: false, isEnabled: false },
    { storeId: 'C', isOffLine: false, isEnabled: true },
    { isOffLine: true },
  ];
  const list = [
    { state: 'Y', quotationProducts },
    { state: 'N', quotationProducts },
  ];
  const check = () =>
    Promise.all([
      getCheckStoreStatusName(['A', 'B', 'C']),
      getCheckInquiryDecodeList({ list: [] }),
      getCheckInquiryOffList({ list: [] }),
    ]);
  testPlatform.intercept(() => ({ status: 200, body: ok({ stores, list }) }));
  expect(await check()).toEqual([['A', 'B'], ['RE_DECODE'], ['PRODUCT_OFF', 'NOT_FOUND']]);
  testPlatform.intercept(() => noNetwork);
  expect(await check()).toEqual([[], [], []]);
});
