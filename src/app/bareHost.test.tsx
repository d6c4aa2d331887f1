import '#preview/testing/onAndroid';
import { screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import type { RouteName } from '#/core/navigation/routeNames';
import { samplePages } from '#preview/samplePages';
import { renderScreen } from '#preview/testing/renderScreen';
import { testHost, testStorage } from '#preview/testing/seams';
import { pass, playTime } from '#preview/testing/user';
import { navigators } from './navigators';

playTime();

/** Opens a page and closes it again; gives what it drew by the host's views, in a web view or on a map. */
const look = async (name: RouteName) => {
  const { params, stored = {} } =
    Object.values(samplePages)
      .flat()
      .find((page) => page.name === name) ?? {};
  for (const [key, value] of Object.entries(stored)) testStorage.setItem(key, JSON.stringify(value));
  await renderScreen(navigators[name].screen(), name, params);
  await pass(1000);
  const drawn = ['ECServiceLabelView', 'RnWebView', 'iframe', 'svg'].filter(
    (type) => screen.UNSAFE_queryAllByType(type as never).length > 0,
  );
  const kits = screen.queryAllByText('套件明细').length > 0 ? ['kits'] : [];
  screen.unmount();
  return [...drawn, ...kits];
};

test.each<[RouteName, string[], string[]]>([
  ['PurchaseConfirm', ['ECServiceLabelView', 'kits'], []],
  ['Browser', ['RnWebView'], ['iframe']],
  ['AddressDetail', ['svg'], []],
])('%s draws %j, and %j on a host without views and maps', async (name, whole, bare) => {
  expect(await look(name)).toEqual(whole);
  const replaced = [
    jest.replaceProperty(testHost, 'views', new Set()),
    jest.replaceProperty(NativeModules, 'RNMapsAirModule', null),
  ];
  expect(await look(name)).toEqual(bare);
  for (const property of replaced) property.restore();
});
