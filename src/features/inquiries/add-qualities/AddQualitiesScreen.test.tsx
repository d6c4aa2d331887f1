/*
 * Plays a user who adds qualities to an inquiry, against a platform and a host that the tests
 * steer. The helpers open the page with two qualities chosen, submit, and read back what the
 * platform received and which pages the host was told to open. The cases cover lost answers,
 * inquiries that take nothing more, and failures after which a second try has to succeed.
 */
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { AddQualitiesScreen } from './AddQualitiesScreen';

playTime();
beforeEach(() => testHost.modules.ECAction?.popToTop());

/**
 * Only BRAND is asked for already. A `checked` that is missing or null has to count as false, so
 * the other two can be pressed.
 */
const qualityData = [
  { qualityId: 'BRAND', qualityName: '品牌件', checked: true },
  { qualityId: 'DISMANTLED', qualityName: '拆车件' },
  { qualityId: 'OTHER', qualityName: '其他', checked: null },
];
/**
 * The presses go against the order of the list, while the request is expected in list order.
 */
const open = async (inquiryId: string) => {
  await renderScreen(AddQualitiesScreen, 'AddQualities', { inquiryId, carModelName: '秦', qualityData });
  await press('其他');
  await press('拆车件');
};
/**
 * The time before the press keeps it apart from the press before, and the time after it lets the
 * requests be answered.
 */
const submit = async () => {
  await pass(600);
  await press('提交');
  await pass(300);
};
const appended = () => testPlatform.received('append/qualities').map(({ body }) => body);
const shown = () => told('open').map(({ name, params }) => [name, params]);
const back = ['inquiry/quotationResult', { inquiryId: 'XD3003', fromScreen: 'AddQualities' }];

// The first submit loses its answer, the second finds the qualities in the inquiry and reports
// success, and the third meets an empty choice. So one request is received.
test('the chosen qualities are added once, also when the answer was lost', async () => {
  await open('XD3003');
  testPlatform.loseAnswer('append/qualities');
  await submit();
  await submit();
  await submit();
  expect(appended()).toEqual([{ inquiryId: 'XD3003', qualities: ['DISMANTLED', 'OTHER'] }]);
  expect(toasts()).toEqual(['没有收到平台答复，请再点一次，不会重复提交', '追加询价单品质成功']);
  expect([told('event').map(({ name }) => name), shown()]).toEqual([['QUOTE_DETAIL'], [back]]);
});

// The second submit holds OTHER alone, yet DISMANTLED is settled along with it.
test('a quality that is chosen after a lost answer is added alone, and none can be added twice', async () => {
  await renderScreen(AddQualitiesScreen, 'AddQualities', { inquiryId: 'XD3003', qualityData });
  await press('拆车件');
  testPlatform.loseAnswer('append/qualities');
  await submit();
  testPlatform.intercept(({ url }) =>
    url.includes('is_allow') ? { status: 200, body: { errorCode: 0, data: { isAllowAppend: true } } } : undefined,
  );
  await press('拆车件');
  await press('其他');
  await submit();
  // The user comes back from the inquiry.
  await pass(2000);
  // Both are fixed by now: pressing them chooses nothing, so submitting sends nothing.
  for (const name of ['拆车件', '其他']) {
    await press(name);
    await submit();
  }
  expect(appended()).toMatchObject([{ qualities: ['DISMANTLED'] }, { qualities: ['OTHER'] }]);
});

test('an inquiry that has ended, or takes no more, says so and gets nothing', async () => {
  await open('XD3002');
  await submit();
  await press('我知道了');
  await pass(300);
  expect(shown()).toEqual([['inquiry/quotationResult', { inquiryId: 'XD3002', fromScreen: 'AddQualities' }]]);

  await open('XD3004');
  await submit();
  await press('发布新询价');
  await pass(300);
  expect(told('navigate').at(-1)).toMatchObject({ name: 'mainPage/Tabs', params: { tabIndex: 0 } });
  expect(appended()).toEqual([]);
});

// Each row has the part of the address that fails, its answer, and the toasts expected before the
// one for success. The last row expects none from the page.
test.each([
  ['is_allow', { status: 200, body: { errorCode: 9 } }, ['追加询价单品质失败']],
  ['append/qualities', { status: 200, body: { errorCode: 9 } }, ['追加询价单品质失败']],
  ['inquiries/status', noNetwork, ['网络不可用，请检查网络设置']],
  // The host says that the session has ended.
  ['inquiries/', { status: 200, body: { errorCode: 655, message: '登录已失效' } }, []],
])('when %s fails, the user learns it and can try again', async (path, answer, said) => {
  await open('XD3003');
  testPlatform.intercept(({ url }) => (url.includes(path) ? answer : undefined));
  await submit();
  testPlatform.intercept(() => undefined);
  await submit();
  expect(toasts()).toEqual([...said, '追加询价单品质成功']);
  expect(testHost.getState().isLoading).toBe(false);
});
