import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, NativeModules, Platform } from 'react-native';
import { pass, playTime } from '#preview/testing/user';
import { WebPage } from './WebPage';

// The package itself: the preview's web view is never told where a page leads.
jest.mock('react-native-webview', () => {
  jest.requireActual('react-native').NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier: jest.fn() };
  return jest.requireActual('react-native-webview/lib/index');
});

playTime();

const show = () => {
  render(<WebPage address="https://pages.example/policy" />);
  return screen.UNSAFE_getByType('RNCWebView' as never);
};

/** How a page comes to lead somewhere, as the phones tell it. */
const ways = {
  'by itself': { navigationType: 'other', isTopFrame: true },
  'from a frame': { navigationType: 'other', isTopFrame: false },
  'by a tap': { navigationType: 'click', isTopFrame: true },
  'on Android, in whatever way,': {},
};

test.each<[keyof typeof ways, string, boolean, string[]]>([
  ['by itself', 'https://pages.example/more', true, []],
  ['on Android, in whatever way,', 'http://pages.example/more', true, []],
  ['from a frame', 'about:blank', true, []],
  ['by itself', 'weixin://dl/business', false, []],
  ['from a frame', 'alipays://platformapi', false, []],
  ['by a tap', 'weixin://dl/business', false, []],
  ['on Android, in whatever way,', 'intent://scan/#Intent;end', false, []],
  ['by itself', 'tel:400-820-6688', false, []],
  ['on Android, in whatever way,', 'tel:400-820-6688', false, []],
  ['by a tap', 'tel:400-820-6688', false, ['telprompt:400-820-6688']],
])('a page that leads %s to %s loads it: %s, and has the phone open %j', async (way, url, isLoaded, opened) => {
  fireEvent(show(), 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 7, ...ways[way] } });
  await pass();
  expect(NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier.mock.calls).toEqual([[isLoaded, 7]]);
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).toEqual(opened);
});

test('a new window on Android is for the browser, and for no other app', () => {
  jest.replaceProperty(Platform, 'OS', 'android' as 'ios');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const page = show();
  for (const targetUrl of ['weixin://dl/business', 'https://pages.example/more']) {
    fireEvent(page, 'openWindow', { nativeEvent: { targetUrl } });
  }
  expect(openURL.mock.calls).toEqual([['https://pages.example/more']]);
  jest.restoreAllMocks();
});
