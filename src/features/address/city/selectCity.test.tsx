import { fireEvent, screen } from '@testing-library/react-native';
import { ZuEventName } from '#/core/events/ZuEventName';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testPlatform, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { layoutOf, toRows } from './cityRows';
import { SelectCityScreen } from './SelectCityScreen';

playTime();

const heard = listenTo(ZuEventName.UPDATE_CURRENT_CITY);

test('a city is found by its name, blanks and emoji aside, and goes to the map', async () => {
  await renderScreen(SelectCityScreen, 'SelectCity');
  await pass();
  fireEvent.changeText(screen.getByPlaceholderText('请输入城市名'), '齐 齐😀');
  await pass(500);
  await press('齐齐哈尔市');
  expect(heard).toMatchObject([['updateCurrentCity', { city: { amapCityGeoName: '齐齐哈尔市', latitude: 47.4 } }]]);
  expect(told('pop')).toHaveLength(1);
});

test('cities that did not load can be asked for again', async () => {
  testPlatform.intercept(() => noNetwork);
  await renderScreen(SelectCityScreen, 'SelectCity');
  await pass();
  testPlatform.intercept(() => undefined);
  await press('点击刷新');
  expect(screen.getByText('杭州市')).toBeTruthy();
  expect(screen.getByText('鞍山市')).toBeTruthy();
});

test('every row’s place is known before it is drawn', () => {
  const city = { amapCityGeoId: '1', amapCityGeoName: '安庆市' };
  const rows = toRows([
    { start: 'A', data: [city] },
    { start: 'B', data: [city] },
  ]);
  const offsets = (shown: typeof rows) =>
    shown.map((_row, index) => layoutOf(shown, index, { head: 100, row: 40 }).offset);
  expect(offsets(rows)).toEqual([0, 100, 140, 180, 220]);
  expect(offsets(rows.slice(2, 4))).toEqual([0, 40]);
});
