import '#preview/testing/onAndroid';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter, Keyboard, StatusBar, type View } from 'react-native';
import { enterPage } from '#/core/page/openPages';
import { PageContext } from '#/core/page/PageContext';
import { useKeyboard } from './useKeyboard';

const STATUS_BAR = 24;
Object.assign(StatusBar, { currentHeight: STATUS_BAR });

/** A view of a page that ends there, as the phone measures it: from below the status bar. */
const endingAt = (bottom: number) => ({
  current: { measureInWindow: (answer) => answer(0, 0, 375, bottom - STATUS_BAR) } as View,
});
const onPage = (routeName: string, bottom: number) => {
  const page = { routeName, isOpen: true };
  enterPage(page);
  const view = endingAt(bottom);
  const wrapper = ({ children }: PropsWithChildren) => <PageContext value={page}>{children}</PageContext>;
  return renderHook(() => useKeyboard(view), { wrapper }).result;
};

test.each([
  ['covers', 800, 300],
  ['has shrunk', 500, 0],
])('a page that the keyboard %s knows what of it is covered', (_how, bottom, overlap) => {
  const keyboard = onPage('AddPartNumQuery', bottom);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  expect(keyboard.current).toEqual({ isUp: true, overlap });
});

test('a keyboard that has gone is heard by every page, and its field left by the one in front', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => undefined);
  const pages = [onPage('ConfirmParts', 800), onPage('ConfirmParts', 800)];
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(pages.map(({ current }) => current.isUp)).toEqual([false, false]);
  expect(dismiss).toHaveBeenCalledTimes(1);
});
