import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, told } from '#preview/testing/seams';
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

  fireEvent.changeText(screen.getByPlaceholderText(/^输入 VIN码/), '45-26');
  await pass(500);
  expect(sent().at(-1)).toEqual({ searchContext: '4526', pageNumber: 1, pageSize: 20 });
});

test('after a search that failed its rows come next, and none of the former one', async () => {
  await open();
  testPlatform.intercept(() => noNetwork);
  fireEvent.changeText(screen.getByPlaceholderText(/^输入 VIN码/), '0047');
  await pass(500);
  testPlatform.intercept(() => undefined);
  await press('加载失败，点击重试');
  expect(sent().at(-1)).toEqual({ searchContext: '0047', pageNumber: 1, pageSize: 20 });
  expect(screen.getAllByText(/^单号：/)).toHaveLength(1);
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
  testHost.emit('updateOrderListTabItem', { orderId: 'JY2406180046' });
  await pass();
  expect(screen.getByText('单号：JY2406180046 (已取消)')).toBeTruthy();
  expect(screen.getByText(/JY2406180047/)).toBeTruthy();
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
