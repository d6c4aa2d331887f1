import { act, fireEvent, screen } from '@testing-library/react-native';
import { followBackKey } from '#/core/host/BackPressManager';
import type { RouteParams } from '#/core/navigation/routeUri';
import { sampleUser } from '#preview/host/sampleUser';
import { sampleCodes } from '#preview/platform/company/company';
import { codeFor } from '#preview/platform/company/verifyCodes';
import { holdBack } from '#preview/testing/holdBack';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { AuthenticationScreen } from './AuthenticationScreen';
import { BindPhoneNumScreen } from './BindPhoneNumScreen';

playTime();

const heard = listenTo('UPDATE_PHONEFORCREATE');

const own = '13800138000';
const fresh = '13700137000';
const passwordPage = 'user/setupPaymentPassword';
const opened = () => told('navigate').map(({ name, params }) => [name, params]);
const events = () => told('event').map(({ name }) => name);
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const shown = (label: string) => screen.getByLabelText(label).props.value;

const openCheck = async (params?: RouteParams) => {
  await renderScreen(AuthenticationScreen, 'Authentication', params);
  await pass();
};
const openBinding = async (params?: RouteParams) => {
  await renderScreen(BindPhoneNumScreen, 'BindPhoneNum', params);
  await pass();
};
const enter = async (phone: string) => {
  type('手机号', phone);
  await press('获取验证码');
  type('验证码', codeFor(phone));
};

const cashier = { intention: 'UPDATE', fromScreen: 'SubmitOrderResult' };

test.each([
  ['a first password', {}, 'PAYMENT_PASSWORD_CREATE', [passwordPage, { intention: 'SETUP', fromScreen: '' }]],
  ['a forgotten password', cashier, 'PAYMENT_PASSWORD_UPDATE', [passwordPage, cashier]],
  [
    'another phone',
    { ...cashier, isChangePhoneNum: true },
    'CHANGE_CELLPHONE',
    ['BindPhoneNum', { fromScreen: cashier.fromScreen }],
  ],
])('the way to %s leads over a code to the phone of the account', async (_name, params, channel, next) => {
  await openCheck(params);
  expect(shown('手机号')).toBe('138 0013 8000');
  // Without a code of this purpose none is right.
  type('验证码', codeFor(own));
  await press('下一步');
  expect([toasts(), opened()]).toEqual([['验证码错误'], []]);
  expect(testPlatform.received('identify_Verification')[0]?.url).toContain('channelId=CHANGE_CELLPHONE');

  await press('获取验证码');
  expect(testPlatform.received('verify_code')[0]?.url).toBe(
    `/public/verify_code?channelId=${channel}&cellphone=${own}`,
  );
  await pass(1000);
  await press('下一步');
  expect(opened()).toEqual([next]);
});

test.each([
  [cashier, { ...cashier, isSettingPassword: true }],
  [
    { fromScreen: 'Mine', isChangePhoneNum: true },
    { fromScreen: 'Mine', isSettingPassword: false },
  ],
])('an account without a phone gets one first (%j)', async (params, binding) => {
  testHost.change({ user: { ...sampleUser, cellphone: '' } });
  await openCheck(params);
  await press('获取验证码');
  await pass(1000);
  testHost.change({ user: sampleUser });
  expect(opened()).toMatchObject([['BindPhoneNum', binding]]);
});

test('a code is sent once at a time, and again a minute after the last one', async () => {
  await openCheck();
  testPlatform.intercept(() => noNetwork);
  await press('获取验证码');
  expect(toasts()).toEqual(['获取验证码失败，请重试']);

  await pass(1000);
  const release = holdBack('verify_code');
  await press('获取验证码');
  await pass(1000);
  await press('获取验证码');
  release();
  await pass();
  expect(testPlatform.received('verify_code')).toHaveLength(2);
  expect(screen.getByText('重新发送(60)')).toBeTruthy();
  await pass(60_000);
  await press('重新发送(0)');
  await pass(1000);
  expect(testPlatform.received('verify_code')).toHaveLength(2);
  await press('获取验证码');
  expect(screen.getByText('重新发送(60)')).toBeTruthy();
});

test('a phone is bound once, and then its password is set', async () => {
  await openBinding({ ...cashier, isSettingPassword: true });
  await enter(fresh);
  const release = holdBack('company_by_tel');
  await press('下一步');
  await pass(1000);
  await press('下一步');
  release();
  await pass();
  expect(testPlatform.received('update_cellphone')).toHaveLength(1);
  expect(opened()).toEqual([[passwordPage, cashier]]);
  expect([events(), heard]).toEqual([['updateUserInfo'], [['UPDATE_PHONEFORCREATE', { phone: fresh }]]]);
  expect(testHost.getState().user.cellphone).toBe(fresh);
});

test('a number that could not be checked is checked by the next press', async () => {
  await openBinding();
  await enter(sampleCodes.takenCellphone);
  testPlatform.intercept(() => noNetwork);
  await press('完成');
  await pass(1000);
  const tried = testPlatform.received('update_cellphone').length;
  testPlatform.intercept(() => undefined);
  await press('完成');
  await pass(1000);
  expect(testPlatform.received('update_cellphone')).toHaveLength(tried);
});

test('a number whose binding got no answer is not taken for that of another account', async () => {
  await openBinding();
  await enter(fresh);
  testPlatform.loseAnswer('PUT /users/update_cellphone');
  await press('完成');
  await pass(1000);
  await press('完成');
  expect(toasts()).toEqual(['验证码已发送', '绑定失败，请重试', '绑定成功']);
});

test.each([
  ['said in passing', {}, 1],
  ['kept in sight where there is no way around it', { isHideBack: true }, 0],
])('that a number belongs to another account is %s', async (_name, params, inPassing) => {
  await openBinding(params);
  await enter(sampleCodes.takenCellphone);
  await press('完成');
  const isTaken = /^该手机号已绑定其他账号/;
  expect(toasts().filter((text) => isTaken.test(String(text)))).toHaveLength(inPassing);
  expect(screen.queryAllByText(isTaken)).toHaveLength(1 - inPassing);
  expect(testPlatform.received('update_cellphone')).toEqual([]);
});

test('what is no mobile number is neither sent a code nor bound', async () => {
  await openBinding();
  await enter('23800138000');
  await press('完成');
  expect(toasts()).toEqual(['请输入正确的手机号格式', '请输入正确的手机号格式']);
  expect(testPlatform.received()).toEqual([]);
});

test('who has to bind a phone can only sign out', async () => {
  followBackKey();
  const host = testHost.modules.DeviceEventManager as { invokeDefaultBackPressHandler: () => void };
  const back = jest.spyOn(host, 'invokeDefaultBackPressHandler');
  const pressBack = () => act(() => testHost.emit('velkHardwareBackPress', { moduleName: 'BindPhoneNum' }));
  await openBinding();
  pressBack();
  expect(back).toHaveBeenCalledTimes(1);
  screen.unmount();

  await openBinding({ isHideBack: true });
  expect(screen.queryByLabelText('返回')).toBeNull();
  pressBack();
  expect(back).toHaveBeenCalledTimes(1);
  await press('退出登录');
  expect([events(), told('logout')]).toEqual([['dismissPolicyAlert'], []]);
  await pass(300);
  expect(told('logout')).toHaveLength(1);
});
