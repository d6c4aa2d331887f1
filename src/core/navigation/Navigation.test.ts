import { testHost } from '#preview/testing/seams';
import { openHostPage } from './hostPages';
import { Navigation } from './Navigation';
import { getRouterQuery } from './routeUri';

const performWithUri = jest.fn();
const pop = jest.fn();
let now = 1_000_000;

beforeEach(() => {
  now += 100_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  Object.assign(testHost.modules.ECAction ?? {}, { performWithUri, pop });
});

const openedAfter = (calls: [delay: number, name: string][]) => {
  for (const [delay, name] of calls) {
    now += delay;
    Navigation.navigate(name, { orderId: '8' });
  }
  return performWithUri.mock.calls.length;
};

test('a page opens under its address with its parameters', () => {
  Navigation.navigate('OrderDetail', { orderId: '8' });
  expect(performWithUri).toHaveBeenCalledWith('zededezo://route/rn/OrderDetail?query=%7B%22orderId%22%3A%228%22%7D');
  expect(getRouterQuery(performWithUri.mock.calls[0][0])).toEqual({ orderId: '8' });
});

test('a misspelt parameter doesn’t compile, wherever it comes from', () => {
  const misspelt = { orderIdd: '8', storeId: 'S1' };
  // @ts-expect-error: the page doesn't know it
  Navigation.navigate('OrderDetail', misspelt);
  // @ts-expect-error: nor does the host's
  openHostPage('order/orderDetail', misspelt);
});

test.each<[string, [number, string][], number]>([
  [
    'a second press is dropped, a later one counts',
    [
      [0, 'OrderDetail'],
      [500, 'OrderDetail'],
      [400, 'OrderDetail'],
    ],
    2,
  ],
  [
    'a dropped unknown page still blocks the next',
    [
      [0, 'InputVIN'],
      [300, 'OrderDetail'],
    ],
    0,
  ],
  [
    'a clock that was set back blocks nothing',
    [
      [0, 'OrderDetail'],
      [-3_600_000, 'OrderDetail'],
    ],
    2,
  ],
  ['a name that every record has is no page', [[0, 'constructor']], 0],
  ['a complete address of an unknown page is dropped', [[0, 'zededezo://route/rn/InputVIN?query=%7B%7D']], 0],
  ['a complete address of a host page is handed on', [[0, 'zededezo://route/native/order/x']], 1],
])('%s', (_name, calls, opened) => {
  expect(openedAfter(calls)).toBe(opened);
});

test('a page in place of this one may be one that only the host knows', () => {
  const replaceWithUri = jest.fn();
  Object.assign(testHost.modules.ECAction ?? {}, { replaceWithUri });
  Navigation.replace('InputVIN');
  expect(replaceWithUri).toHaveBeenCalledWith('zededezo://route/rn/InputVIN');
});

test('going back to a page closes those above it, and nothing when it is not open', async () => {
  const router = testHost.modules.ECAction;
  Object.assign(router ?? {}, {
    getStackLength: (answer: (length: number) => void) => answer(5),
    getLastestStackIndex: (uri: string, answer: (index: number) => void) => answer(uri.endsWith('/PackList') ? 2 : -1),
  });
  await Navigation.backToRouter('PackList');
  now += 1000;
  await Navigation.backToRouter('OrderDetail');
  now += 1000;
  await Navigation.backToRouteByUri('zededezo://route/rn/OrderDetail');
  expect(pop.mock.calls).toEqual([[2, true]]);
});

test('a page that an answer opens waits for its turn, unless it is no longer wanted', async () => {
  jest.useFakeTimers({ now });
  jest.spyOn(Date, 'now').mockRestore();
  Navigation.navigate('OrderDetail');
  const opened = [true, false].map((isWanted) => Navigation.arrive(() => isWanted, 'PackList'));
  await jest.advanceTimersByTimeAsync(500);
  expect(performWithUri).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1200);
  expect([await Promise.all(opened), performWithUri.mock.calls.length]).toEqual([[true, false], 2]);
  jest.useRealTimers();
});

test('two ways back at once close the pages above the target, and never the target', async () => {
  jest.useFakeTimers({ now });
  jest.spyOn(Date, 'now').mockRestore();
  let length = 5;
  Object.assign(testHost.modules.ECAction ?? {}, {
    getStackLength: (answer: (length: number) => void) => answer(length),
    getLastestStackIndex: (_uri: string, answer: (index: number) => void) => answer(2),
    // Pages are gone only once they have slid away.
    pop: (count: number) => {
      pop(count);
      setTimeout(() => {
        length -= count;
      }, 400);
    },
  });
  Navigation.backToRouter('PackList');
  Navigation.backToRouter('PackList');
  await jest.advanceTimersByTimeAsync(3000);
  expect([length, pop.mock.calls]).toEqual([3, [[2]]]);
  jest.useRealTimers();
});

test.each([
  'zededezo://route/rn/OrderDetail?query=%7B%22note%22%3A%22100%25%22%7D',
  encodeURIComponent('zededezo://route/rn/OrderDetail?query={"note":"100%"}'),
  encodeURIComponent('zededezo://route/rn/OrderDetail?query=%7B%22note%22%3A%22100%25%22%7D'),
])('the parameters are read from %s', (uri) => {
  expect(getRouterQuery(uri)).toEqual({ note: '100%' });
});
