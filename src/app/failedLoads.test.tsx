/*
 * Opens the pages while their requests fail, and checks what they then say. Every route is tried
 * without network and with a session that has ended; a chosen few must also withhold what they
 * could not load, and recover when asked again.
 */
import { screen } from '@testing-library/react-native';
import type { RouteName } from '#/core/navigation/routeNames';
import { sampleUser } from '#preview/host/sampleUser';
import { refused } from '#preview/platform/routing';
import { faults, locate, openSample, textsLike } from '#preview/testing/openSample';
import { noNetwork, testHost, testPlatform, toasts } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { getNavigationRouterNames } from './navigators';

playTime();

// Any failure that nobody handles fails its test.
test.each(getNavigationRouterNames())('%s stands without network', async (name) => {
  testPlatform.intercept(() => noNetwork);
  await openSample(name);
  // The clock stands still in tests, so whatever waits on a timer within 20 seconds is run here,
  // before the loading sign is checked.
  await pass(20_000);
  expect(testHost.getState().isLoading).toBe(false);
  expect(textsLike(faults)).toEqual([]);
});

// The first answer fails in axios by its status. The second arrives as a success with 200, and
// only the code in its body tells.
describe.each([
  ['by its status', { status: 401, body: {} }],
  ['by its code', { status: 200, body: refused(655, '登录已失效') }],
])('the end of the session, told %s,', (_name, answer) => {
  test.each(getNavigationRouterNames())('is left to the host by %s', async (name) => {
    testPlatform.intercept(() => answer);
    await openSample(name);
    // One page greets its user.
    expect(toasts().filter((text) => text !== sampleUser.displayName)).toEqual([]);
  });
});

describe.each([
  ['without network', noNetwork],
  ['refused', { status: 200, body: refused(500, '系统维护中') }],
])('what was asked for %s', (_name, failure) => {
  // The patterns are what a page would say of an empty or default record, as that there are no
  // orders, when in truth nothing was loaded.
  test.each<[RouteName, untrue: RegExp]>([
    ['WorkOrderTab', /您还没有工单记录/],
    ['SearchMaintenanceShopTab', /没有数据/],
    ['SelectGarage', /没有数据/],
    ['QualificationList', /去认证|未认证/],
    ['QualificationDetail', /待审核/],
    ['AccidentListTab', /待跟进 \d/],
    ['AccidentDetail', /单方事故/],
    ['ReportDetail', /手机号为空|到达现场/],
    ['InvitationCode', /复制邀请码/],
  ])('is not told as a fact by %s, which asks again', async (name, untrue) => {
    testPlatform.intercept(() => failure);
    // A sample without a text of its own falls back to the route name, which fails the last check
    // unless the page shows it.
    const seen = (await openSample(name)) ?? name;
    expect(textsLike(untrue)).toEqual([]);
    testPlatform.intercept(() => undefined);
    locate();
    await press('点击刷新');
    await pass(1000);
    expect(screen.getAllByText(seen).length).toBeGreaterThan(0);
    // One button left would mean that a part of the page was not asked for again.
    expect(screen.queryAllByText('点击刷新')).toHaveLength(0);
  });
});
