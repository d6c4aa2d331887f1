/*
 * Runs the date picker, the VIN scanner, the location request and the way back to the inquiry page
 * against a fake host, which answers as told and records what it was asked.
 */
import { Navigation } from '#/core/navigation/Navigation';
import { testHost, told } from '#preview/testing/seams';
import { DatePicker } from './DatePicker';
import { InquiryRouteHandler } from './InquiryRouteHandler';
import { Location } from './Location';
import { ScanType, VinScanner } from './VinScanner';

/**
 * The arguments of the latest device call, or undefined when there was none.
 */
const asked = () => told('device').at(-1)?.args;

test.each([
  [[], { max: '5000', min: String(new Date(2010, 0, 1).getTime()), value: '5000', title: '' }],
  [['', '1', '', '开始时间'], { max: '5000', min: '1', value: '5000', title: '开始时间' }],
  [['9000', '1', '3000'], { max: '9000', min: '1', value: '3000', title: '' }],
])('a date picker with %j opens with its bounds', async (given, shown) => {
  // The clock stands at 5000, which the first two rows expect as both the upper bound and the
  // value.
  jest.useFakeTimers({ now: 5000 });
  DatePicker.initDatePicker(...given);
  testHost.answer('ECDatePicker', 'show', 'close');
  expect(await DatePicker.show()).toBe('close');
  expect(asked()).toEqual([shown]);
  jest.useRealTimers();
});

test('a scan that finds nothing fails', async () => {
  testHost.answer('ECVinScanModule', 'startScanVinCode', null);
  // The scanner throws the host's `null` itself, so the rejection carries null and no `Error`.
  await expect(VinScanner.startScanVinCode(ScanType.SCAN_TYPE_DEFAULT)).rejects.toBeNull();
});

test('a position that nobody allows or refuses is given up', async () => {
  jest.useFakeTimers();
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const request = expect(Location.requestLocation()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(10_000);
  await request;
  jest.useRealTimers();
});

test('the way back to the host’s inquiry page is taken only when that page is open', async () => {
  const pops = () => told('pop').length;
  await InquiryRouteHandler.backToRouterInquiryDetail(Navigation);
  expect(pops()).toBe(0);
  InquiryRouteHandler.handleInquiryDetailWithQuery({ inquiryId: 'I1' });
  // Puts another page on top of the inquiry page; one step back must leave just the inquiry page.
  testHost.open('zededezo://route/native/someOtherPage');
  await InquiryRouteHandler.backToRouterInquiryDetail(Navigation);
  expect(pops()).toBe(1);
  expect(testHost.getState().pages.map(({ name }) => name)).toEqual(['inquiry/quotationResult']);
});
