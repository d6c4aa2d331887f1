/*
 * Covers the pages that prove who the user is: resetting the payment password, moving the account
 * to another phone and binding a first one. The first two are opened above a page, and their end
 * is judged by that page being in front again. Results are read from the preview's user, log and
 * storage as well, since the host has to learn of them.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator } from 'playwright-core';
import type { RouteName } from '#/core/navigation/routeNames';
import { buildRouteUri, type RouteParams } from '#/core/navigation/routeUri';
import { GUARD } from './tap';
import { type Phone, test } from './test';

/** Opens a page above the others, as the host does. */
const openAbove = async ({ page }: Phone, name: RouteName, params: RouteParams) => {
  // The address is built here and handed over as a string, because a function that runs in the
  // browser cannot reach this module's imports.
  await page.evaluate((uri) => window.preview.open(uri), buildRouteUri(name, params));
  return page.locator(`[data-page=${name}]`);
};

const cellphone = ({ page }: Phone) => page.evaluate(() => window.preview.user.cellphone);

test('a payment password is reset after a code to the own phone, and is kept nowhere', async ({ open }) => {
  const phone = await open('InvoiceRule');
  const check = await openAbove(phone, 'Authentication', { intention: 'UPDATE', fromScreen: 'InvoiceRule' });
  await check.getByText('获取验证码').tap();
  // The countdown shows that the code was sent; it is filled in only then.
  await check.getByText(/^重新发送/).waitFor();
  await check.getByLabel('验证码', { exact: true }).fill('138000');
  await check.getByText('下一步').tap();

  const { page } = phone;
  await page.getByLabel('支付密码').fill('975318');
  await page.getByText('完成', { exact: true }).tap();
  // The page for the code lies under the one for the password, so the whole way must close, not
  // just its last page.
  await check.waitFor({ state: 'detached' });
  assert.equal(await phone.shown(), 'InvoiceRule');
  // Puts the log and both storages into one string, so the password would be found at whatever
  // depth it was kept.
  const kept = await page.evaluate(() =>
    JSON.stringify([window.preview.log, { ...localStorage }, { ...sessionStorage }]),
  );
  assert.ok(!kept.includes('975318'));
});

/** The field takes the focus by itself, a moment after its page has opened: until then, what is typed elsewhere may go there. */
const fillPhone = async (binding: Locator) => {
  const field = binding.getByLabel('手机号', { exact: true });
  // Matches the field only while it is itself the focused element, which turns the wait for an
  // element into a wait for the focus.
  await field.and(binding.locator(':focus')).waitFor();
  await field.fill('13700137000');
};

test('an account gets another phone, and the host learns of it', async ({ open }) => {
  const phone = await open('InvoiceRule');
  const check = await openAbove(phone, 'Authentication', { isChangePhoneNum: true, fromScreen: 'InvoiceRule' });
  await check.getByText('获取验证码').tap();
  await check.getByLabel('验证码', { exact: true }).fill('138000');
  await check.getByText(/^重新发送/).waitFor();
  await check.getByText('下一步').tap();

  const binding = phone.page.locator('[data-page=BindPhoneNum]');
  await fillPhone(binding);
  await binding.getByText('获取验证码').tap();
  await binding.getByText(/^重新发送/).waitFor();
  await binding.getByLabel('验证码', { exact: true }).fill('137000');
  await binding.getByText('完成', { exact: true }).tap();
  await check.waitFor({ state: 'detached' });
  assert.equal(await phone.shown(), 'InvoiceRule');
  // The new number must have reached the host's user, not just the form.
  assert.equal(await cellphone(phone), '13700137000');
});

// The platforms differ in what the host is told: Android gets an event of its own before the
// general update, iOS the update alone.
for (const [platform, isTold] of [
  ['android', true],
  ['ios', false],
] as const) {
  test(`who had to bind a phone on ${platform} has done so`, async ({ open }) => {
    const phone = await open('BindPhoneNum', { isHideBack: true }, { platform });
    const binding = phone.page.locator('[data-page=BindPhoneNum]');
    await fillPhone(binding);
    await binding.getByText('获取验证码').tap();
    await binding.getByText(/^重新发送/).waitFor();
    await binding.getByLabel('验证码', { exact: true }).fill('137000');
    await binding.getByText('完成', { exact: true }).tap();
    await phone.page.getByText('绑定成功').waitFor();
    // Events that come late or twice still get into the log before it is read.
    await sleep(GUARD);
    const events = (await phone.log('event')).map(({ name }) => name);
    // The comparison covers order and number: bindPhoneSuccess, then updateUserInfo on Android,
    // and a single updateUserInfo on iOS.
    assert.deepEqual(events, [...(isTold ? ['bindPhoneSuccess'] : []), 'updateUserInfo']);
  });
}
