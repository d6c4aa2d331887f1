import { screen } from '@testing-library/react-native';
import { onDeviceEvent } from '#/core/events/deviceEvents';
import { ok } from '#preview/platform/routing';
import { renderScreen } from '#preview/testing/renderScreen';
import { testPlatform, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { OrderTradeResultScreen } from './OrderTradeResultScreen';

playTime();

test('four products are recommended at most, and the order list hears which order has changed', async () => {
  const hotSaleProductList = Array.from({ length: 6 }, (_, index) => ({ productName: `刹车片${index}` }));
  testPlatform.intercept(() => ({ status: 200, body: ok({ hotSaleProductList }) }));
  await renderScreen(OrderTradeResultScreen, 'OrderTradeResult', { orderId: 'DD1' });
  await pass();
  expect(screen.getAllByText(/刹车片/)).toHaveLength(4);
  const hear = jest.fn();
  const list = onDeviceEvent('updateOrderListTabItem', hear);
  await press('返回订单');
  list.remove();
  expect(hear.mock.calls).toEqual([[{ orderId: 'DD1' }]]);
  expect(told('pop')).toHaveLength(1);
});

test('without recommendations the page is its header', async () => {
  testPlatform.intercept(() => ({ status: 500, body: '' }));
  await renderScreen(OrderTradeResultScreen, 'OrderTradeResult');
  await pass();
  expect(screen.getByText('交易完成')).toBeTruthy();
  expect(screen.queryByText(/更多推荐|到底/)).toBeNull();
  expect(told('toast')).toEqual([]);
});
