import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { followPages } from '#/core/page/openPages';
import { ok, type PlatformAnswer, refused } from '#preview/platform/routing';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { PurchaseTabScreen } from './PurchaseTabScreen';
import { toSearchText } from './searchText';

playTime();
followPages();

const open = async () => {
  await renderScreen(PurchaseTabScreen, 'PurchaseTab');
  await pass();
};
const box = () => screen.getByPlaceholderText(/^输入VIN码/);
const type = async (text: string) => {
  fireEvent.changeText(box(), text);
  await pass();
};
const list = () => screen.getAllByText(/^单号：/)[0];
const scrollToEnd = async () => {
  fireEvent(list(), 'endReached');
  await pass();
};
const pull = async () => {
  fireEvent(list(), 'refresh');
  await pass();
};
/** What was asked for, as 'order 2 ABCD': of which list, which page, by which text. */
const asked = () =>
  testPlatform.received('GET').flatMap(({ url }) => {
    const { pathname, searchParams: query } = new URL(url, 'http://platform');
    const name = { '/intention_inquiry': 'inquiry', '/order/list': 'order' }[pathname];
    return name ? [`${name} ${query.get('pageNum')} ${query.get('queryString') ?? query.get('keyword')}`.trim()] : [];
  });
const refuse = (message: string) => testPlatform.intercept(() => ({ status: 200, body: refused(5, message) }));
const backToPlatform = () => testPlatform.intercept(() => undefined);

test.each([
  ['lsv1', 'LSV1'],
  ['LSVAB2183E21045267', 'LSVAB2183E2104526'],
  ['ab😀cd', 'ABCD'],
  // Half of the emoji is cut off.
  ['LSVAB2183E210452😀', 'LSVAB2183E210452'],
  ['1️⃣☎', ''],
  // As it is pasted.
  [' LSVAB 2183E21045267\n', 'LSVAB2183E2104526'],
])('%s is searched for as %s', (typed, text) => {
  expect(toSearchText(typed)).toBe(text);
});

test('a text is searched for as soon as it is the end of a number or a whole VIN', async () => {
  await open();
  for (const text of ['452', '4526', '45267', '452']) await type(text);
  await pull();
  await scrollToEnd();
  expect(asked()).toEqual(['inquiry 1', 'inquiry 1 4526']);
  await type('');
  expect(asked().at(-1)).toBe('inquiry 1');
  expect(asked()).toHaveLength(3);
});

test('further pages belong to the rows on show, and a pull repeats the last search', async () => {
  await open();
  refuse('查询过于频繁');
  await type('4526');
  expect(toasts()).toEqual(['查询过于频繁']);
  backToPlatform();
  await type('45267');
  await scrollToEnd();
  await pull();
  expect(asked()).toEqual(['inquiry 1', 'inquiry 1 4526', 'inquiry 2', 'inquiry 1 4526']);
  const times = testPlatform.received('intention_inquiry').map(({ url }) => /endTime=(\d*)$/.exec(url)?.[1]);
  expect(times).toEqual(['', '', expect.stringMatching(/^\d{13}$/), '']);
});

test('after a search that was refused its rows are asked for again, not more of the former ones', async () => {
  await open();
  refuse('查询过于频繁');
  await type('4526');
  backToPlatform();
  await press('加载失败，点击重试');
  expect(asked()).toEqual(['inquiry 1', 'inquiry 1 4526', 'inquiry 1 4526']);
});

test('where nothing was found, a search that was refused doesn’t say so of itself', async () => {
  testPlatform.intercept(() => ({ status: 200, body: ok({ result: [] }) }));
  await open();
  expect(screen.getByText('您还没有采购询价记录～')).toBeTruthy();
  refuse('查询过于频繁');
  await type('4526');
  backToPlatform();
  await press('点击刷新');
  expect(asked()).toEqual(['inquiry 1', 'inquiry 1 4526', 'inquiry 1 4526']);
});

test('another page brings a list to the front, which loads anew, once', async () => {
  await open();
  await type('4526');
  const call = async (index?: number) => {
    act(() => DeviceEventEmitter.emit('SWITCH_ORDER_LIST_TAB', { index }));
    await pass();
  };
  await call(1);
  expect(box().props.value).toBe('');
  await type('0047');
  await call(1);
  await call(1);
  await call();
  await press('采购询价');
  const orders = ['order 1', 'order 1 0047', 'order 1', 'order 1'];
  expect(asked()).toEqual(['inquiry 1', 'inquiry 1 4526', ...orders, 'inquiry 1']);
});

test.each(['updateOrderListTabScreen', 'INQUIRY_REFRESH'] as const)(
  '"%s" loads the list on show anew, where it is, and says nothing over the page above',
  async (name) => {
    await open();
    await press('订单');
    await type('0047');
    refuse('查询过于频繁');
    await act(async () => testHost.emit('navigation_appear', { moduleName: 'QuotesDetail' }));
    act(() => emitDeviceEvent(name));
    await pass();
    expect([asked(), toasts()]).toEqual([['inquiry 1', 'order 1', 'order 1 0047', 'order 1 0047'], []]);
    backToPlatform();
    await act(async () => testHost.emit('navigation_appear', { moduleName: 'PurchaseTab' }));
    expect(asked().at(-1)).toBe('order 1 0047');
    expect(asked()).toHaveLength(5);
  },
);

test('a list that was left says and shows nothing any more', async () => {
  let answer: (late: PlatformAnswer) => void = () => undefined;
  const late = new Promise<PlatformAnswer>((resolve) => {
    answer = resolve;
  });
  testPlatform.intercept(({ url }) => (url.includes('intention_inquiry') ? late : undefined));
  await open();
  await press('订单');
  answer({ status: 200, body: refused(5, '查询过于频繁') });
  await pass();
  expect(toasts()).toEqual([]);
  expect(screen.getByText('单号：JY2406180047')).toBeTruthy();
});

test('a further page that does not come is asked for again by a drag that ends at the bottom', async () => {
  await open();
  testPlatform.intercept(() => noNetwork);
  await scrollToEnd();
  await scrollToEnd();
  await scrollToEnd();
  expect(asked()).toEqual(['inquiry 1', 'inquiry 2', 'inquiry 2']);
  backToPlatform();
  const drag = async (y: number) => {
    const nativeEvent = { contentOffset: { y }, contentSize: { height: 6000 }, layoutMeasurement: { height: 600 } };
    fireEvent(list(), 'scrollEndDrag', { nativeEvent });
    await pass();
  };
  await drag(3000);
  await drag(5400);
  await scrollToEnd();
  expect(asked().slice(3)).toEqual(['inquiry 2', 'inquiry 3']);
  expect(toasts()).toEqual([]);
});

test.each([
  ['refused', { status: 200, body: refused(5, '查询过于频繁') }, ['查询过于频繁']],
  ['refused without a reason', { status: 200, body: refused(5, '') }, []],
  ['lost', noNetwork, []],
])('a first load that is %s is not taken for an empty list', async (_how, answer, said) => {
  testPlatform.intercept(() => answer);
  await open();
  expect(screen.queryByText(/^您还没有/)).toBeNull();
  expect(toasts()).toEqual(said);
  backToPlatform();
  await press('点击刷新');
  expect(screen.getByText('单号：CG2001')).toBeTruthy();
});

test('a row shows what it has, and opens what it is about', async () => {
  const result = [
    {
      id: 'CG1',
      state: 'EXPIRED',
      stateDesc: '已过期',
      parts: ['水箱', null, '冷凝器'],
      inquirydata: '2020-03-04 08:00',
    },
    { id: 'CG2', state: 'AUDITING', stateDesc: '审核中', parts: null },
  ];
  testPlatform.intercept(({ url }) => ({
    status: 200,
    body: ok(
      url.includes('order') ? { content: [{ orderId: 'JY1' }, { orderId: 'JY2', totalAmount: 1234.5 }] } : { result },
    ),
  }));
  await open();
  expect(screen.getByText('2020年 03-04')).toBeTruthy();
  expect(screen.queryByText('审核中')).toBeNull();
  expect(screen.queryByText(/没有更多/)).toBeNull();
  await press('水箱,冷凝器');
  const quotes = { name: 'QuotesDetail', params: { intentionInquiryId: 'CG1', fromType: 'PurchaseView' } };
  expect(told('navigate').at(-1)).toMatchObject(quotes);

  await press('订单');
  await pass(1000);
  expect(screen.getByText('共 -- 种配件，报损总金额 ￥-- ')).toBeTruthy();
  expect(screen.getByText(/￥1,234\.50/)).toBeTruthy();
  await press('单号：JY1');
  expect(told('navigate').at(-1)).toMatchObject({ name: 'OrderDetail', params: { orderId: 'JY1' } });
});
