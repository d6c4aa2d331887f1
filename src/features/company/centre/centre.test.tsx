import { fireEvent, screen } from '@testing-library/react-native';
import { NativeStorage } from '#/core/host/storage';
import { sampleUser } from '#preview/host/sampleUser';
import { ok, refused } from '#preview/platform/routing';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { AccountCancellationScreen } from './cancellation/AccountCancellationScreen';
import { reasonText } from './cancellation/reason';
import { InvitationCodeScreen } from './invitation-code/InvitationCodeScreen';
import { MineTabScreen } from './tabs/MineTabScreen';
import { PersonalCenterTabScreen } from './tabs/PersonalCenterTabScreen';

playTime();

afterEach(() => testHost.change({ user: sampleUser }));

describe.each([
  ['PersonalCenterTab', PersonalCenterTabScreen, { roleId: 'COMPANY_STAFF' }],
  ['MineTab', MineTabScreen, { position: 'CHILD_ACCOUNT' }],
] as const)('%s', (name, Page, employee) => {
  test.each([
    ['who leads the garage', sampleUser, 1],
    ['an employee', { ...sampleUser, ...employee }, 0],
    ['nobody', {}, 0],
  ])('shows the staff to %s', async (_name, user, links) => {
    testHost.change({ user });
    await renderScreen(Page, name);
    await pass();
    expect(screen.queryAllByText('员工管理')).toHaveLength(links);
    expect(screen.getByText('v2.6.10')).toBeTruthy();
  });

  test('signs out after a question', async () => {
    await renderScreen(Page, name);
    await press('退出登录');
    await pass(500);
    await press('取消');
    expect(told('logout')).toEqual([]);
    await pass(700);
    await press('退出登录');
    await pass(500);
    await press('确定');
    expect(told('logout')).toHaveLength(1);
  });
});

test.each([
  ['4008206688', '拨打电话400 8206 688联系客服'],
  ['400-820-6688', '拨打电话400-820-6688联系客服'],
])('an account of the older kind is cancelled by a call to %s', async (number, offer) => {
  await NativeStorage.setItem('contactNumberKey', number);
  await renderScreen(PersonalCenterTabScreen, 'PersonalCenterTab');
  await press('注销账号');
  await pass(500);
  await press('确定');
  await pass(500);
  expect(screen.getByText(offer)).toBeTruthy();
});

describe('the invitation code', () => {
  const BUSY = '系统繁忙，请稍后再试';
  const codes = (current: unknown, created: unknown = ok({ invitationCode: 'NEW123' })) =>
    testPlatform.intercept(({ method, url }) =>
      url === '/users/invitation_code' ? { status: 200, body: method === 'GET' ? current : created } : undefined,
    );
  const open = async () => {
    await renderScreen(InvitationCodeScreen, 'InvitationCode');
    await pass();
  };
  const renew = async () => {
    await press('重新获取');
    await pass(500);
  };

  test('is renewed only when it has been used', async () => {
    codes(ok({ invitationCode: 'OLD123' }));
    await open();
    await renew();
    expect([toasts(), screen.queryAllByText('OLD123').length]).toEqual([['该邀请码暂未被使用'], 1]);
    codes(ok({ invitationCode: '' }));
    await pass(700);
    await renew();
    expect([toasts().at(-1), screen.queryAllByText('NEW123').length]).toEqual(['更新成功', 1]);
    await press('复制邀请码');
    expect(told('clipboard')).toMatchObject([{ text: 'NEW123' }]);
  });

  test.each([
    ['refused', refused(700, '无权限'), undefined, [BUSY]],
    ['refused with an empty record', { errorCode: 700, data: {} }, undefined, [BUSY]],
    ['given, but a new one is refused', ok({}), refused(700, '无权限'), [BUSY]],
    ['refused as the session has ended', refused(655, '请重新登录'), undefined, []],
    ['given, but the session ends before a new one', ok({}), refused(655, '请重新登录'), []],
  ])('that is %s stays as it is', async (_name, current, created, said) => {
    codes(ok({ invitationCode: 'OLD123' }));
    await open();
    codes(current, created);
    await renew();
    expect([toasts(), screen.queryAllByText('OLD123').length]).toEqual([said, 1]);
  });
});

describe('the cancellation of an account', () => {
  const open = async () => {
    await renderScreen(AccountCancellationScreen, 'AccountCancellation');
    await pass();
  };
  const file = async () => {
    await press('同意并注销');
    await pass(500);
    await press('确认注销');
    await pass(500);
  };

  test.each([
    [{ words: '' }, undefined],
    [{ chosen: '更换手机号', words: '太贵' }, '更换手机号'],
    [{ chosen: '其他', words: '' }, undefined],
    [{ chosen: '其他', words: '太贵' }, '其他（太贵）'],
  ])('for %j gives the reason %s', (reason, text) => {
    expect(reasonText(reason)).toBe(text);
  });

  test('is filed once, and stays so when only its note could not be kept', async () => {
    await open();
    await press('其他');
    await press('下一步');
    fireEvent.changeText(screen.getByLabelText('注销原因'), '太贵😀');
    await pass(700);
    await press('下一步');
    testPlatform.intercept(({ url }) => (url === '/perferences' ? noNetwork : undefined));
    await file();
    expect([toasts(), screen.queryAllByText('已提交注销申请').length]).toEqual([[], 1]);
    expect(testPlatform.received('POST /users/disable')).toMatchObject([{ body: { reason: '其他（太贵）' } }]);
    expect(testPlatform.received('POST /perferences')).toHaveLength(2);
  });

  test('is remembered', async () => {
    testPlatform.intercept(({ url }) =>
      url.startsWith('/perferences') ? { status: 200, body: ok({ perferences: [{ value: 'true' }] }) } : undefined,
    );
    await open();
    expect([screen.queryAllByText('我知道了').length, testPlatform.received('disable/reasons')]).toEqual([1, []]);
  });

  test.each([
    ['is refused', refused(700, '有未完成的订单'), ['注销失败，请重试']],
    ['finds that the session has ended', refused(655, '请重新登录'), []],
  ])('can be filed again when that %s', async (_name, body, said) => {
    await open();
    await press('更换手机号');
    await press('下一步');
    testPlatform.intercept(({ url }) => (url === '/users/disable' ? { status: 200, body } : undefined));
    await file();
    expect(toasts()).toEqual(said);
    testPlatform.intercept(() => undefined);
    await pass(700);
    await file();
    expect(screen.getByText('已提交注销申请')).toBeTruthy();
  });

  test('is filed in nobody’s name never', async () => {
    await open();
    await press('更换手机号');
    await press('下一步');
    testHost.change({ user: {} });
    await file();
    expect([toasts(), testPlatform.received('POST /users/disable')]).toEqual([['注销失败，请重试'], []]);
  });
});
