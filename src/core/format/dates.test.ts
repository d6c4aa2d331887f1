import {
  formatTimeDiff,
  formatTimeForAfterSale,
  getLastWeekTimestamp,
  getThisWeekTimestamp,
} from '#/uncalled/core/dates';
import { epcEntryformatDateTime, formatDate, formatDateTime, formatTimeByPattern, isToday } from './dates';
import { formatUTCTime, getElapsedTime, readInstant, startElapsedTimer } from './instants';

const local = (...fields: [number, number, number, number?, number?, number?]) => new Date(...fields).getTime();

beforeEach(() => jest.useFakeTimers({ now: local(2024, 4, 12, 10) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['last night', local(2024, 4, 11, 23), false],
  ['early this morning', local(2024, 4, 12, 7), true],
  ['this minute', local(2024, 4, 12, 10), true],
  ['tomorrow', local(2024, 4, 13, 0), false],
])('%s is today: %s %s', (_name, stamp, answer) => {
  expect(isToday(stamp)).toBe(answer);
});

test('a time is written the shorter, the nearer it is', () => {
  const stamps = [local(2024, 4, 12, 9, 5), local(2024, 2, 7), local(2009, 2, 31)];
  expect(stamps.map((stamp) => formatDateTime(stamp))).toEqual(['09:05', '03/07', '2009/03/31']);
  expect(stamps.map((stamp) => formatDateTime(stamp, true))).toEqual(['2024/05/12', '2024/03/07', '2009/03/31']);
  expect(stamps.map((stamp) => epcEntryformatDateTime(String(stamp)))).toEqual(['09:05', '03月07日', '9年03月']);
});

test('what is no time is written as nothing', () => {
  expect([formatDate(undefined), formatDateTime('soon'), formatUTCTime('soon'), formatUTCTime('')]).toEqual([
    '',
    '',
    '',
    '',
  ]);
  expect(formatTimeByPattern(undefined, 'MM月DD日')).toBe('05月12日');
  expect(formatTimeByPattern('1714528800000', 'X')).toBe('1714528800');
});

test('durations and the last second of a day', () => {
  expect(formatTimeDiff(80)).toEqual({ days: 0, hours: 0, min: 0, sec: 0, milliSec: 0 });
  expect(formatTimeDiff(86_400_000 + 3_600_000 + 60_000 + 1001)).toEqual({
    days: 1,
    hours: 1,
    min: 1,
    sec: 1,
    milliSec: 1,
  });
  expect(formatTimeForAfterSale(local(2023, 4, 5, 23, 59, 59))).toBe('2023-05-05 24时');
  expect(formatTimeForAfterSale(local(2023, 4, 5, 0, 30))).toBe('2023-05-05 0时');
});

test('a week begins on Monday, on a Sunday too', () => {
  expect(getThisWeekTimestamp().startTimestamp).toBe(local(2024, 4, 6));
  expect(getLastWeekTimestamp()).toEqual({
    startTimestamp: local(2024, 3, 29),
    endTimestamp: local(2024, 4, 5, 23, 59, 59),
  });
});

test.each([
  ['2024-05-01 10:00:00', '2024-05-01 10:00:00'],
  ['2024/5/1 10:00', '2024-05-01 10:00:00'],
  ['2024-05-01T10:00:00.123456Z', '2024-05-01 18:00:00'],
  ['2024-05-01T10:00:00+0000', '2024-05-01 18:00:00'],
  [0, '1970-01-01 08:00:00'],
  ['1714528800000', '2024-05-01 10:00:00'],
])('the date %s is the platform time %s', (value, text) => {
  expect(formatUTCTime(value)).toBe(text);
});

test('a running time is told once a second until it is stopped', () => {
  expect(getElapsedTime(0, 100 * 3_600_000)).toBe('100:00:00');
  expect(getElapsedTime(1000, 0)).toBe('00:00:00');
  expect(getElapsedTime('soon')).toBeNull();
  expect(() => startElapsedTimer('soon', jest.fn())).toThrow('Invalid startTime format');

  const tick = jest.fn();
  const stop = startElapsedTimer(readInstant('2024-05-12 09:00:00'), tick);
  const stopOther = startElapsedTimer(0, jest.fn());
  expect(jest.getTimerCount()).toBe(1);
  jest.advanceTimersByTime(2000);
  stop();
  stopOther();
  expect(jest.getTimerCount()).toBe(0);
  jest.advanceTimersByTime(2000);
  expect(tick.mock.calls).toEqual([['01:00:01'], ['01:00:02']]);
});
