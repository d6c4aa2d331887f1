import { act, fireEvent, screen } from '@testing-library/react-native';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { followPages } from '#/core/page/openPages';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { SearchPriceListScreen } from './SearchPriceListScreen';

beforeEach(() => jest.useFakeTimers());
followPages();

const entry = (inquiryId: string, more = {}) => ({
  inquiryId,
  updateTime: Date.now(),
  carBrandName: '大众',
  partsName: `配件${inquiryId}`,
  ...more,
});
const answer = (data: unknown) => testPlatform.intercept(() => ({ status: 200, body: { errorCode: 0, data } }));
const show = (moduleName: string) => act(async () => testHost.emit('navigation_appear', { moduleName }));
const reload = () => act(async () => emitDeviceEvent('REFRESH_INQUIRY_HISTORY_TAB'));

test('a price check opens with what its page needs to tell whether it has changed', async () => {
  answer([entry('1', { updateTime: 5, carModelName: '朗逸', vin: 'LSV1' }), entry('2'), entry('3'), entry('4')]);
  await renderScreen(SearchPriceListScreen, 'InquiryHistoryTab');
  expect(screen.getAllByText('VIN: -')).toHaveLength(3);
  expect(screen.queryByText('没有更多了～')).toBeNull();
  fireEvent.press(screen.getByText('朗逸'));
  expect(told('navigate').at(-1)).toMatchObject({
    name: 'InquiryDetail',
    params: { inquiryId: '1', isFromPriceList: true, updateTime: 5 },
  });
});

test('a reload that fails below another page keeps the old list without a word, until the page is seen again', async () => {
  answer(['1', '2', '3', '4', '5'].map((id) => entry(id)));
  await renderScreen(SearchPriceListScreen, 'InquiryHistoryTab');
  expect(screen.getByText('没有更多了～')).toBeTruthy();
  testPlatform.intercept(() => noNetwork);
  await show('InquiryDetail');
  await reload();
  expect([screen.queryAllByText('配件1').length, toasts()]).toEqual([1, []]);
  answer([]);
  await show('InquiryHistoryTab');
  expect(screen.getByText('暂无历史记录')).toBeTruthy();
  expect(screen.queryByText(/实时情况/)).toBeNull();
});

test('a first load that fails is not taken for an empty history', async () => {
  testPlatform.intercept(() => noNetwork);
  await renderScreen(SearchPriceListScreen, 'InquiryHistoryTab');
  expect(screen.queryByText('暂无历史记录')).toBeNull();
  answer([entry('1')]);
  await act(async () => fireEvent.press(screen.getByText('点击刷新')));
  expect(screen.getByText('配件1')).toBeTruthy();
});
