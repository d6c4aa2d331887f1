import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppRegistry, NativeModules } from 'react-native';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ExtraRouteNames, RouteNames } from '#/core/navigation/routeNames';
import { useBackKey } from '#/core/page/useBackKey';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { AppStore } from '#/store/AppStore';
import { updateUser } from '#/store/actions';
import { Text } from '#/ui/text/Text';
import { testHost, told } from '#preview/testing/seams';
import type { Screen } from './Screen';
import { start } from './start';
import { withNavigation } from './withNavigation';

const uri = (name: string) => `zededezo://route/rn/${name}`;

/**
 * Root functions by page name; a name that is registered again replaces its earlier function.
 */
const roots = new Map<string, () => unknown>();

beforeAll(() => {
  // The mock must stand before start() runs, or the roots would go to the real registry and the
  // map would stay empty.
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, root) => {
    roots.set(name, root);
    return name;
  });
  start();
});
/**
 * The page is told that it has appeared only after it is rendered, under the name its address
 * carries. The async act lets effects and promises settle before a test looks. The default query
 * holds a nested 0, so a falsy value can be told from a missing one.
 */
const open = async (Screen: Screen, name = 'OrderDetail', query: unknown = { orderId: '8', note: { by: 0 } }) => {
  const Page = withNavigation(Screen);
  const page = render(<Page protocolUri={uri(name)} content={{ query: query as Record<string, unknown> }} />);
  await act(async () => testHost.emit('navigation_appear', { moduleName: name }));
  return page;
};

/**
 * Grows in the order of the calls and is not emptied, so the expectations count on the whole
 * sequence.
 */
const heard: string[] = [];

const Listening: Screen = ({ navigation }) => {
  const name = navigation.getParam('name');
  useBackKey(() => {
    heard.push(`back ${name}`);
    return false;
  });
  // Unlike the refresh below, this listener asks to be heard only in front; the two together show
  // the difference when two pages are open.
  useDeviceEvent('ENTERJUMPPAGE', () => heard.push(`pick ${name}`), { heardBy: 'inFront' });
  useDeviceEvent('HOME_REFRESH', () => heard.push(`refresh ${name}`));
  return null;
};

/**
 * Inside an array JSON.stringify writes undefined as null, so the missing parameter is seen as
 * null while the nested 0 stays 0.
 */
const Params: Screen = ({ navigation }) => (
  <Text onPress={() => navigation.setParams({ orderId: '9' })}>
    {JSON.stringify([navigation.getParam('orderId'), navigation.getParam('note.by'), navigation.getParam('none')])}
  </Text>
);

/** React says on the console what a screen has thrown. */
const expectComplaint = () => jest.spyOn(console, 'error').mockReturnValueOnce();

const Broken: Screen = () => {
  throw new Error('no data');
};

test('a screen reads and changes its parameters', async () => {
  await open(Params);
  fireEvent.press(screen.getByText('["8",0,null]'));
  expect(screen.getByText('["9",0,null]')).toBeTruthy();
});

// None of these is a record of parameters, so only the address is left for the screen to read.
test.each([null, 'text', 5])('parameters that are %j open the page all the same', async (query) => {
  await open(({ navigation }) => <Text>{JSON.stringify(navigation.getParam())}</Text>, 'OrderDetail', query);
  expect(screen.getByText(`{"protocolUri":"${uri('OrderDetail')}"}`)).toBeTruthy();
});

test('a screen that throws leaves a trace without what the user typed, and a way back, which counts once', async () => {
  expectComplaint();
  await open(Broken);
  // The first line must be the bare word Error, with no message after it, and the second a stack
  // frame. The array also demands exactly one log entry.
  expect(told('log')).toMatchObject([{ text: expect.stringMatching(/^Error\n.* at /) }]);
  expect(told('log')[0]?.text).not.toContain('no data');
  fireEvent.press(screen.getByLabelText('返回'));
  fireEvent.press(screen.getByLabelText('返回'));
  expect(told('pop')).toHaveLength(1);
});

test('a page that is opened without an address shows its screen', async () => {
  const Page = withNavigation(() => <Text>好了</Text>);
  render(<Page protocolUri={null as never} />);
  expect(screen.getByText('好了')).toBeTruthy();
});

test('a screen that threw can be tried again', async () => {
  expectComplaint();
  let isBroken = true;
  await open(() => {
    if (isBroken) throw new Error('no data');
    return <Text>好了</Text>;
  });
  // The flag changes before the press, because the retry renders the same screen function again
  // and reads it at once.
  isBroken = false;
  fireEvent.press(screen.getByText('点击刷新'));
  expect(screen.getByText('好了')).toBeTruthy();
});

test('a page that is gone closes nothing any more', async () => {
  // The screen hands its goBack out while rendering, so it can still be called once the page is
  // unmounted.
  let goBack: () => void = () => undefined;
  const { unmount } = await open(({ navigation }) => {
    goBack = navigation.goBack;
    return null;
  });
  unmount();
  goBack();
  expect(told('pop')).toEqual([]);
});

test('the back key and a screen’s own events reach only the page in front', async () => {
  await open(Listening, 'ConfirmParts', { name: 'first' });
  // Both pages carry the same module name, so the name alone cannot tell which of them is in
  // front.
  const second = await open(Listening, 'ConfirmParts', { name: 'second' });
  act(() => {
    emitDeviceEvent('ENTERJUMPPAGE', {});
    emitDeviceEvent('HOME_REFRESH');
    testHost.emit('velkHardwareBackPress', { moduleName: 'ConfirmParts' });
  });
  expect(heard).toEqual(['pick second', 'refresh first', 'refresh second', 'back second']);
  // With the second page gone, the first is in front again and hears the pick it missed before.
  second.unmount();
  act(() => emitDeviceEvent('ENTERJUMPPAGE', {}));
  expect(heard.at(-1)).toBe('pick first');
});

test('the host has a root for each page and the keyboards, and may draw one again without losing its state', () => {
  // The keyboard is registered apart from the routes, so its name is added by hand; merging the
  // keys also drops duplicates.
  const names = Object.keys({ ...RouteNames, ...ExtraRouteNames, CustomKeyboard: '' });
  expect([...roots.keys()].sort()).toEqual(names.sort());
  // Identity matters here: React would unmount the old tree and lose its state if the root
  // returned a new component.
  expect(roots.get('OrderDetail')?.()).toBe(roots.get('OrderDetail')?.());
});

test('whoever signs in finds nothing of the former user', async () => {
  AppStore.dispatch(updateUser({ userLoginId: 'former', addressList: [{ id: 'A' }] }));
  await act(async () => testHost.emit('LOGIN_SUCCESS'));
  expect(AppStore.getState().user).toMatchObject({ userLoginId: '13800138000', addressList: [] });
});

test('the app starts on a host that offers nothing', () => {
  // The copy is taken before the deletion, since the modules have to be put back for the tests
  // that follow.
  const modules = { ...NativeModules };
  for (const name of Object.keys(testHost.modules)) delete NativeModules[name];
  expect(start).not.toThrow();
  Object.assign(NativeModules, modules);
});

test('the app writes nothing to the console once it has shipped', () => {
  const written = jest.spyOn(console, 'info').mockReturnValue();
  // Copied after info is mocked, so restoring the console brings back the mock and its recorded
  // calls.
  const speaking = { ...console };
  // The order counts: start() with false replaces the console's methods, and a later start() with
  // true would not bring them back.
  for (const isBeingBuilt of [true, false]) {
    Object.assign(globalThis, { __DEV__: isBeingBuilt });
    start();
    const { info } = console;
    info(isBeingBuilt);
  }
  Object.assign(globalThis, { __DEV__: true });
  Object.assign(console, speaking);
  // Only the first round reaches the mock, with true; in the second, info is already the silent
  // function and false is lost.
  expect(written.mock.calls).toEqual([[true]]);
});
