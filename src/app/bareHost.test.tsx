/*
 * Opens each page twice, on a host with its own views and maps and on one without, and compares
 * what is drawn.
 */
import '#preview/testing/onAndroid';
import { screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import type { RouteName } from '#/core/navigation/routeNames';
import { openSample } from '#preview/testing/openSample';
import { testHost } from '#preview/testing/seams';
import { playTime } from '#preview/testing/user';

playTime();

/** Opens a page and closes it again; gives what it drew by the host's views, in a web view or on a map. */
const look = async (name: RouteName) => {
  await openSample(name);
  // These are the names of drawn elements, not components, so they are looked up by their type as
  // a text.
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
  // The set-up asks `testHost.views` at each question, so an empty set takes effect at once,
  // without loading the app again.
  const replaced = [
    jest.replaceProperty(testHost, 'views', new Set()),
    jest.replaceProperty(NativeModules, 'RNMapsAirModule', null),
  ];
  expect(await look(name)).toEqual(bare);
  // Put back by hand, since the next row expects the whole host first.
  for (const property of replaced) property.restore();
});
