import { act, fireEvent, screen } from '@testing-library/react-native';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ok } from '#preview/platform/routing';
import { holdBack } from '#preview/testing/holdBack';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { OrderListTabScreen } from './OrderListTabScreen';

playTime();

const open = async () => {
  await renderScreen(OrderListTabScreen, 'OrderListTab');
  await pass();
};
const sent = () => testPlatform.received('/orders/list').map(({ body }) => body);
const answerWith = (...rows: object[]) =>
  testPlatform.intercept(({ url }) =>
    url.includes('/orders/list')
      ? { status: 200, body: { errorCode: 0, data: { data: rows, total_page: 1 } } }
      : undefined,
  );
const type = async (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText(/^输入 VIN码/), text);
  await pass(500);
};
const unnarrowed = {
  orderTimeBegin: '',
  orderTimeEnd: '',
  statusId: '',
  createdBy: '',
  carBrandId: '',
  channelId: '',
};

test('of each group one option narrows the list, until a text is searched for', async () => {
  await open();
  await press('筛选');
  await pass(100);
  for (const option of ['待支付', '已发货', '李美玲', '大众', '大众']) await press(option);
  await press('确定');
  expect(sent()).toEqual([
    { searchContext: '', pageNumber: 1, pageSize: 20 },
    { ...unnarrowed, statusId: 'ORDER_SENT', createdBy: 'U1002', searchContext: '', pageNumber: 1, pageSize: 20 },
  ]);

  await type('45-26');
  expect(sent().at(-1)).toEqual({ searchContext: '4526', pageNumber: 1, pageSize: 20 });
});

test('after a search that failed its rows come next, and none of the former one', async () => {
  await open();
  testPlatform.intercept(() => noNetwork);
  await type('0047');
  testPlatform.intercept(() => undefined);
  await press('加载失败，点击重试');
  expect(sent().at(-1)).toEqual({ searchContext: '0047', pageNumber: 1, pageSize: 20 });
  expect(screen.getAllByText(/^单号：/)).toHaveLength(1);
});

const comeBack = async () => {
  act(() => testHost.emit('navigation_appear', { moduleName: 'OrderListTab' }));
  await pass();
};
test('who comes back while more rows load finds all that were read', async () => {
  await open();
  holdBack('/orders/list');
  fireEvent(screen.getByText(/JY2406180046/), 'endReached');
  await comeBack();
  expect(sent()).toMatchObject([{ pageNumber: 1 }, { pageNumber: 2 }]);
});

const pull = async () => {
  fireEvent(screen.getByText(/JY2406180046/), 'refresh');
  await pass();
};

test.each([
  ['on the way back', 'by a press', comeBack, () => press('加载失败，点击重试')],
  ['on the way back', 'by the same text', comeBack, () => type('0047 ')],
  ['by a pull', 'by a press', pull, () => press('加载失败，点击重试')],
])('a search that is repeated %s, and fails, says so and is made again %s', async (_when, _how, repeat, askAgain) => {
  await open();
  holdBack('/orders/list');
  await type('0047');
  await press(/JY2406180046/);
  testPlatform.intercept(() => noNetwork);
  await repeat();
  expect(toasts()).toEqual(['网络不可用，请检查网络设置']);
  testPlatform.intercept(() => undefined);
  await askAgain();
  expect(sent().at(-1)).toEqual({ searchContext: '0047', pageNumber: 1, pageSize: 20 });
  expect(screen.getAllByText(/^单号：/)).toHaveLength(1);
});

test('a list that could not be refreshed goes on where it was', async () => {
  await open();
  testPlatform.intercept(() => noNetwork);
  await pull();
  testPlatform.intercept(() => undefined);
  fireEvent(screen.getByText(/JY2406180046/), 'endReached');
  await pass();
  expect(sent().at(-1)).toEqual({ searchContext: '', pageNumber: 2, pageSize: 20 });
});

test('a text that is typed while the options of the filter load is what the list shows', async () => {
  const release = holdBack('/jy/order/brands');
  await open();
  await type('0047');
  release();
  await pass();
  expect(sent()).toEqual([{ searchContext: '0047', pageNumber: 1, pageSize: 20 }]);
});

test('a row is up to date when its order was seen, and when another page has changed it', async () => {
  await open();
  await press(/JY2406180046/);
  expect(told('navigate').at(-1)).toMatchObject({ name: 'order/orderDetail', params: { orderId: 'JY2406180046' } });

  const changed = { orderId: 'JY2406180046', createdBy: 'U1002', statusId: 'ORDER_CANCELLING' };
  answerWith(changed);
  testHost.emit('navigation_appear', { moduleName: 'OrderListTab' });
  await pass();
  expect(sent().at(-1)).toEqual({ createdBy: 'U1002', pageNumber: 1, pageSize: 10 });
  expect(screen.getByText('单号：JY2406180046 (取消处理中)')).toBeTruthy();

  answerWith({ ...changed, statusId: 'ORDER_CANCELLED' });
  emitDeviceEvent('updateOrderListTabItem', { orderId: 'JY2406180046' });
  await pass();
  expect(screen.getByText('单号：JY2406180046 (已取消)')).toBeTruthy();
  expect(screen.getByText(/JY2406180047/)).toBeTruthy();
});

test('of an order that changes twice, an answer that comes late doesn’t bring back how it was before', async () => {
  await open();
  const answers: ((statusId: string) => void)[] = [];
  testPlatform.intercept(
    () =>
      new Promise((resolve) => {
        answers.push((statusId) =>
          resolve({ status: 200, body: ok({ data: [{ orderId: 'JY2406180046', statusId }], total_page: 1 }) }),
        );
      }),
  );
  for (let change = 0; change < 2; change += 1) {
    emitDeviceEvent('updateOrderListTabItem', { orderId: 'JY2406180046' });
    await pass();
  }
  answers[1]?.('ORDER_CANCELLED');
  await pass();
  answers[0]?.('ORDER_CANCELLING');
  await pass();
  expect(screen.getByText('单号：JY2406180046 (已取消)')).toBeTruthy();
});

test('an order of which little is known is shown with what there is', async () => {
  answerWith({ orderId: 'JY1', productNameList: null, actualCurrencyAmount: null, statusId: 'ORDER_LOST' });
  await open();
  expect(screen.getByText('单号：JY1 ()')).toBeTruthy();
  expect(screen.getByText('共 0 种配件,报损总金额 ¥0.00')).toBeTruthy();
});

test('without the options of the filter the list asks for them again', async () => {
  testPlatform.intercept(() => noNetwork);
  await open();
  expect(screen.getByText('网络好像出了点问题')).toBeTruthy();
  testPlatform.intercept(() => undefined);
  await press('点击刷新');
  expect(screen.getByText(/JY2406180047/)).toBeTruthy();
  expect(testPlatform.received('/jy/order/brands')).toHaveLength(2);
});

test.each([[{}], ['']])('brands that come as %j leave the other filters alone', async (data) => {
  testPlatform.intercept(({ url }) => (url.includes('/brands') ? { status: 200, body: ok(data) } : undefined));
  await open();
  await press('筛选');
  expect(screen.getByText('李美玲')).toBeTruthy();
  expect(screen.queryByText('大众')).toBeNull();
  expect(toasts()).toEqual([]);
});
