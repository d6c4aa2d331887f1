import { fireEvent, screen } from '@testing-library/react-native';
import { onDeviceEvent } from '#/core/events/deviceEvents';
import type { QuoteHandOver } from '#/features/inquiries/quoteRecords';
import { samplePurchaseInquiries } from '#preview/platform/inquiries/sampleInquiries';
import { ok, refused } from '#preview/platform/routing';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, testStorage, toasts, told } from '#preview/testing/seams';
import { pass, playTime } from '#preview/testing/user';
import { QuotesDetailScreen } from './QuotesDetailScreen';

playTime();

const { quoted, expired, ordered, changing } = samplePurchaseInquiries;
const open = async (intentionInquiryId: string, params = {}) => {
  const page = await renderScreen(QuotesDetailScreen, 'QuotesDetail', { intentionInquiryId, ...params });
  await pass(1000);
  return page;
};
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByText(name).at(-1) as never);
  await pass(1000);
};
const pressLabel = async (label: string, position = 0) => {
  fireEvent.press(screen.getAllByLabelText(label)[position] as never);
  await pass(1000);
};
const choose = async (position: number) => {
  fireEvent.press(screen.getAllByRole('checkbox')[position] as never);
  await pass();
};
const opened = (kind = 'navigate') =>
  testHost.log.filter((entry) => entry.kind === kind).map(({ name, params }) => [name, params]);
const handedOver = (): QuoteHandOver => JSON.parse(testStorage.getItem('QV_CACHE_JY_INQUIRY_QUOTE_DETAIL') ?? '{}');

test('what is ordered after the prices were refreshed is what the page shows', async () => {
  await open(changing);
  await choose(0);
  await pressLabel('已选配件');
  fireEvent.changeText(screen.getByLabelText('数量'), '3');
  await pressLabel('关闭');
  const before = screen.getByText(/合计：¥/);
  expect(before).toHaveTextContent('合计：¥2,853.00');
  await press('刷新报价');
  expect(screen.getByText('左倒车镜总成：单价由¥951.00变为¥961.00')).toBeTruthy();
  expect(screen.getByText(/合计：¥/)).toHaveTextContent('合计：¥2,883.00');
  await press('下单');
  expect(opened()).toEqual([['ConfirmOrder', {}]]);
  const { inquiryDetail, selectedQuotes } = handedOver();
  expect(selectedQuotes).toMatchObject([{ quotePrice: 961, quantity: 3, partsName: '左倒车镜总成' }]);
  expect(inquiryDetail.parts[0]?.qualityPrices[0]?.quotePrices?.[0]).toEqual(selectedQuotes[0]);
});

test('only the minus button gives a quote up, and the last one closes the sheet', async () => {
  await open(quoted);
  await choose(0);
  await pressLabel('已选配件');
  const quantity = () => screen.getByLabelText('数量');
  for (const typed of ['0', '']) {
    fireEvent.changeText(quantity(), typed);
    fireEvent(quantity(), 'blur');
    expect(quantity().props.value).toBe('1');
  }
  await pressLabel('减少');
  expect(screen.queryByLabelText('数量')).toBeNull();
  await choose(1);
  expect(screen.queryByLabelText('数量')).toBeNull();
});

test('a quote that is sold out says so, and nothing is ordered without a choice', async () => {
  await open(quoted);
  await choose(3);
  await press('下单');
  expect(toasts()).toEqual(['无库存的不可选', '请选中报价后再下单哦~']);
  expect(opened()).toEqual([]);
});

test('a quality without quotes says why', async () => {
  const states = ['outOfStock', 'UNQUOTE', 'QUOTE'];
  const qualityPrices = states.map((quoteStatus) => ({ qualityId: quoteStatus, qualityName: '原厂件', quoteStatus }));
  const inquiry = { intentionInquiryId: quoted, parts: [{ skuId: '1', partsName: '发动机盖', qualityPrices }] };
  testPlatform.intercept(() => ({ status: 200, body: ok(inquiry) }));
  await open(quoted);
  expect(screen.getAllByText(/^(缺货|报价中…|暂无报价)$/).map(({ props }) => props.children)).toEqual([
    '缺货',
    '报价中…',
    '暂无报价',
  ]);
});

test('the order does not open when its quotes could not be handed over', async () => {
  await open(quoted);
  await choose(0);
  const storage = testHost.modules.ECAsyncStorage as { setItem: unknown };
  const { setItem } = storage;
  storage.setItem = () => Promise.reject(new Error('full'));
  await press('下单');
  storage.setItem = setItem;
  expect(opened()).toEqual([]);
  expect(toasts()).toEqual(['请求失败']);
});

test('an expired inquiry can only be asked again, once, and gives way to the new one', async () => {
  await open(expired);
  await choose(0);
  expect(screen.queryByLabelText('已选配件')).toBeNull();
  expect(screen.queryByText('下单')).toBeNull();
  for (const answer of [refused(1, '询价次数已用完'), ok({ intentionInquiryId: '' }), noNetwork]) {
    testPlatform.intercept(() => (answer instanceof Error ? answer : { status: 200, body: answer }));
    await press('重新询价');
  }
  expect(toasts()).toEqual(['询价次数已用完', '您还没有已采购询价哦~', '网络不可用，请检查网络设置']);
  testPlatform.intercept(() => undefined);
  await press('重新询价');
  await press('重新询价');
  expect(testPlatform.received('POST /inquiries')).toHaveLength(4);
  expect(opened('replace')).toEqual([['QuotesDetail', { intentionInquiryId: expect.stringMatching(/^CG/) }]]);
});

test.each([
  ['at once', false],
  ['from the page opened anew', true],
])('an inquiry whose answer was lost is not asked again %s, but found', async (_name, isReopened) => {
  const page = await open(expired);
  testPlatform.loseAnswer('POST /inquiries');
  await press('重新询价');
  expect(toasts()).toEqual(['没有收到平台答复，请再点一次，不会重复提交']);
  if (isReopened) {
    page.unmount();
    await open(expired);
  }
  await press('重新询价');
  expect(testPlatform.received('POST /inquiries')).toHaveLength(1);
  expect(opened('replace')).toEqual([['QuotesDetail', { intentionInquiryId: expect.stringMatching(/^CG/) }]]);
});

test('an expired inquiry that was asked again before is asked again, though there was no network at first', async () => {
  for (const answers of [[undefined], [noNetwork, undefined]]) {
    const page = await open(expired);
    for (const answer of answers) {
      testPlatform.intercept(() => answer);
      await press('重新询价');
      await pass(1000);
    }
    page.unmount();
  }
  const opened = told('replace').map(({ params }) => (params as { intentionInquiryId: string }).intentionInquiryId);
  expect([opened.length, new Set(opened).size]).toEqual([2, 2]);
});

test('an inquiry that is asked again takes the place of no other page once its own is gone', async () => {
  const page = await open(expired);
  fireEvent.press(screen.getByText('重新询价'));
  page.unmount();
  await pass(1000);
  expect(testPlatform.received('POST /inquiries')).toHaveLength(1);
  expect([opened('replace'), toasts()]).toEqual([[], ['采购询价已发布']]);
});

test('a failed load can be tried again', async () => {
  testPlatform.intercept(() => ({ status: 200, body: refused(1, '') }));
  await open(quoted);
  expect(screen.getByText('数据加载失败，请重试～')).toBeTruthy();
  testPlatform.intercept(() => undefined);
  await press('点击刷新');
  expect(screen.getAllByRole('checkbox').length).toBeGreaterThan(0);
});

test('the way back leads to the opener, or else to the purchase inquiries', async () => {
  const heard = jest.fn();
  const subscription = onDeviceEvent('SWITCH_ORDER_LIST_TAB', heard);
  const page = await open(quoted, { fromType: 'PurchaseView' });
  await pressLabel('返回');
  expect(told('pop')).toHaveLength(1);
  expect(heard).not.toHaveBeenCalled();
  page.unmount();
  await open(quoted);
  await pressLabel('返回');
  expect(heard).toHaveBeenCalledWith({ index: 0 });
  expect(opened()).toEqual([['mainPage/Tabs', { tabIndex: 2 }]]);
  subscription.remove();
});

test('parts are added with the reference prices, and ordered ones are shown where there are any', async () => {
  const page = await open(quoted);
  await press('已下单');
  await press('追加询价配件');
  page.unmount();
  await open(ordered);
  await press('已下单');
  expect(toasts()).toEqual(['本单没有已下单配件哦~']);
  expect(opened()).toEqual([
    ['InquiryDetail', { inquiryId: 'XJ1006', isFromPurchaseQuote: true, updateTime: expect.any(Number) }],
    ['OrderDetail', { intentionInquiryId: ordered }],
  ]);
});
