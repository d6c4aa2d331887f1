/*
 * Tests the page of a returned inquiry through what a user presses and sees: asking again, the
 * cases in which that is refused, and loading again after a failure. Each test opens the page
 * first and intercepts requests afterwards, so the first load gets its usual answer and the
 * interception meets just what follows.
 */
import { act, screen } from '@testing-library/react-native';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { renderScreen } from '#preview/testing/renderScreen';
import { testPlatform, testStorage, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { ZuInquiryDetailScreen } from './ZuInquiryDetailScreen';

playTime();

/**
 * The wait lets the first load finish before a test goes on.
 */
const open = async (inquiryId: string) => {
  await renderScreen(ZuInquiryDetailScreen, 'ZuInquiryDetail', { inquiryId });
  await pass(1000);
};
/**
 * Keeps name and params alone, so that the comparisons don't depend on anything else that is
 * recorded about a navigation.
 */
const opened = () => told('navigate').map(({ name, params }) => [name, params]);

test('a returned inquiry is asked for again once, however slow its pictures are', async () => {
  await open('XD3002');
  // Collects the resolvers, so that the pictures' answer stays open until the test releases it.
  const answers: (() => void)[] = [];
  testPlatform.intercept(({ url }) =>
    url.includes('bomb_pic')
      ? new Promise((resolve) => answers.push(() => resolve({ status: 200, body: { errorCode: 0, data: { A: 1 } } })))
      : undefined,
  );
  // The second press comes while the answer is still held back; it may cause neither another
  // request nor another navigation.
  await press('重新询价');
  await pass(700);
  await press('重新询价');
  for (const answer of answers) answer();
  await pass(1000);
  const params = { fromType: 1, from: 'RETURNED_RE_INQUIRY', seriesId: 'TOYOTA-GRJ150L', locationId: 'JP' };
  expect(opened()).toEqual([['inquiry/replacement/require', params]]);
  // The number list has three places with the middle one empty, in line with the three needs that
  // are stored below.
  expect(testPlatform.received('bomb_pic').map(({ url }) => url)).toEqual([
    '/maindata/bomb_pic?vin=JTEBX9FJ3F5081234&partsNum=5QD811700B,,5QD521190B',
  ]);
  // If nothing was stored, the empty string makes JSON.parse throw, and the test fails here.
  const { inquiryDetails, oeBombPic } = JSON.parse(testStorage.getItem('QV_INQUIRY_REINQUIRY') ?? '');
  expect([inquiryDetails.needs.length, oeBombPic]).toEqual([3, { A: 1 }]);
});

// The columns are the case, the inquiry, the errorCode of later answers and the toasts expected.
// In none of the cases may the page navigate or store anything.
test.each([
  ['too short a VIN leads to the host’s alert', 'XD3008', 0, []],
  ['without exploded views there is nothing to begin with', 'XD3002', 9, ['获取爆炸图失败']],
  ['an ended session is told by the host alone', 'XD3002', 655, []],
])('%s', async (_name, inquiryId, errorCode, said) => {
  await open(inquiryId);
  testPlatform.intercept(() => ({ status: 200, body: { errorCode } }));
  await press('重新询价');
  await pass(1000);
  expect([toasts(), opened(), testStorage.getItem('QV_INQUIRY_REINQUIRY')]).toEqual([said, [], null]);
  // The only row with errorCode 0 is the one about the short VIN, so the code also tells where the
  // alert is expected.
  expect(told('device').some(({ module }) => module === 'ECVINAlertModal')).toBe(errorCode === 0);
});

test('what was added is there on the way back, and a load that fails can be repeated', async () => {
  await open('XD3002');
  testPlatform.intercept(() => ({ status: 200, body: { errorCode: 9, message: '忙' } }));
  // Reloading after the event fails without a toast; the way to try again is on the page itself.
  await act(async () => emitDeviceEvent('updateSupplementInfo'));
  expect(toasts()).toEqual([]);
  // Returning undefined lets requests through to their usual answers again, so the repeated load
  // succeeds.
  testPlatform.intercept(() => undefined);
  await press('点击刷新');
  expect(screen.getByText('个人备注：车主说是高配，带日行灯')).toBeTruthy();
  await press('历史修改记录');
  expect(screen.getByText('历史修改记录(3)')).toBeTruthy();
});
