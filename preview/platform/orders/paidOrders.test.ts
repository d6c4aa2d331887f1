import { sumCents, toCents } from '#/core/format/money';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { promotionMatch } from '#/features/inquiries/inquiryService';
import { continueSubmitOrderParams } from '#/features/order-services/settle/settleRequests';
import { requestInquiryPreOrderData, submitOrder } from '#/features/order-services/settle/settleService';
import { getDefaultValueData } from '#/features/order-services/settle/settleView';
import { getJyOrderList } from '#/features/orders/ordersService';
import { checkoutOrder, getPaymentInfo, getTradeOrderInfoV2 } from '#/features/payment/paymentService';
import { toCashOffer, toTrialRequest } from '#/features/settlement/settle/productNotes';
import { getPaymentGroupId } from '#/services/orderService';
import { sampleSettles } from '../order-services/settle/orderedStores';
import { sampleDueOrders } from '../payment/dueOrders';

const listed = async (orderIds: string[]) => {
  const { data } = dataOf(await getJyOrderList({ pageNumber: 1, pageSize: 20 }));
  return data.filter(({ orderId }) => orderIds.includes(orderId));
};
const sumOf = (amounts: (number | string | undefined)[]) => sumCents(amounts.map(toCents));

/** Pays a group as one does who has been asked for its password, or whom another app has asked. */
const pay = async (paymentGroupId: string, method: 'VELKLOAN' | 'PAY_ONLINE') => {
  const { tradeOrderNo } = dataOf(await getTradeOrderInfoV2(paymentGroupId, method));
  const request = { device: 'IOS', payAmount: 0, payMethodType: method, paymentGroupId, payPw: '123456', orderIds: [] };
  await checkoutOrder(request as Parameters<typeof checkoutOrder>[0]);
  if (method === 'PAY_ONLINE') await Http.post<ApiResponse>(`/host/payments/${tradeOrderNo}`);
};

test.each([
  ['VELKLOAN', sampleSettles.twoStores],
  ['PAY_ONLINE', sampleSettles.twoStores],
  ['PAY_ONLINE', sampleSettles.threeStores],
  ['PAY_ONLINE', sampleSettles.twentyStores],
] as const)('orders paid by %s cost what was told, and stand in the list with it (%s)', async (method, settleId) => {
  const settled = getDefaultValueData(
    dataOf(await requestInquiryPreOrderData({ type: 'INIT', settlePayload: { settleId } })),
  );
  const trial = { subject: settled, data: dataOf(await promotionMatch(toTrialRequest(settled))) };
  const { orderIds = [] } = dataOf(await submitOrder(continueSubmitOrderParams(settled, [], {})));
  expect((await listed(orderIds)).map(({ statusId }) => statusId)).toEqual(orderIds.map(() => 'ORDER_WAIT_PAYED'));

  const { paymentGroupId } = dataOf(await getPaymentGroupId(orderIds));
  const { payInfos, payAmount, payOnlinePrice } = dataOf(await getPaymentInfo(paymentGroupId));
  const isOnline = method === 'PAY_ONLINE';
  const told = toCents(isOnline ? toCashOffer(settled, trial).total : settled.totalAmount?.totalAmount);
  expect([
    toCents(isOnline ? payOnlinePrice : payAmount),
    sumOf(payInfos.map((order) => (isOnline ? order.payOnlinePrice : order.amount))),
  ]).toEqual([told, told]);

  await pay(paymentGroupId, method);
  const paid = await listed(orderIds);
  expect(paid.map(({ statusId }) => statusId)).toEqual(orderIds.map(() => 'ORDER_APPROVED'));
  expect(sumOf(paid.map(({ actualCurrencyAmount }) => actualCurrencyAmount))).toBe(told);
});

test('an order that waited for its payment from the start is listed once it is paid', async () => {
  const { paymentGroupId } = dataOf(await getPaymentGroupId([sampleDueOrders.plain]));
  await pay(paymentGroupId, 'VELKLOAN');
  expect(await listed([sampleDueOrders.plain])).toMatchObject([{ actualCurrencyAmount: 1234.5 }]);
});
