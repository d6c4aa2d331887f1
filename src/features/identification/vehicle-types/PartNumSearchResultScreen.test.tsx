import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '#preview/testing/renderScreen';
import { testHost, testPlatform, told } from '#preview/testing/seams';
import { PartNumSearchResultScreen } from './PartNumSearchResultScreen';

beforeEach(() => jest.useFakeTimers());

const opened = () => told('navigate').at(-1);

test('a vehicle type opens its picture with all that the catalogue said of it', async () => {
  await renderScreen(PartNumSearchResultScreen, 'PartNumSearchResult', { brandId: 'VW', oeCode: '9004A' });
  expect(screen.getAllByText('9004A')).toHaveLength(2);
  expect(screen.getAllByText('备注：--').length).toBeGreaterThan(0);
  fireEvent.press(screen.getAllByLabelText('查看EPC图')[0] as never);
  expect(opened()).toMatchObject({ name: 'jyinquiry/epcImage', params: { item: { pictureId: 'EPC1' } } });
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getAllByLabelText('查看EPC图').at(-1) as never);
  expect(opened()?.params).toEqual({ item: { epcModelName: null, price4s: '', info: null } });
});

test('a refused search says why and can be repeated', async () => {
  testPlatform.intercept(() => ({ status: 200, body: { errorCode: 700, data: null, message: '品牌暂未开通' } }));
  await renderScreen(PartNumSearchResultScreen, 'PartNumSearchResult', { brandId: 'VW', oeCode: 'X99999999' });
  expect(testHost.getState().toast?.text).toBe('品牌暂未开通');
  testPlatform.intercept(() => undefined);
  await act(async () => fireEvent.press(screen.getByText('点击刷新')));
  expect(screen.getByText('暂无结果')).toBeTruthy();
});
