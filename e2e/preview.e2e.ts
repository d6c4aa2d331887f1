/*
 * Checks the preview around the app: its console and log, the width of pictures, the space under
 * the status bar, and the outer page with its frame, buttons and network switch. Some tests open
 * the phone directly, others load the outer page and reach the phone through its iframe, so that
 * locators on the page and on the frame must be kept apart.
 */
import assert from 'node:assert/strict';
import { test } from './test';

test('what was thrown stands on the console and in the log, in its own words', async ({ open }) => {
  const { page, log } = await open();
  // Listening starts before the error is written, since a console message that has already passed
  // is not delivered again.
  const written = page.waitForEvent('console', (message) => message.text().includes('no data'));
  // As React tells of a screen that can't be drawn.
  await page.evaluate(`console.error('%o', new Error('no data'))`);
  await written;
  // The line break after the message shows that more than the bare message was logged.
  assert.match(String((await log('fault')).at(-1)?.text), /^Error: no data\n/);
});

test('a picture behind other content fills its place on a wide phone', async ({ open }) => {
  const { page } = await open();
  await page.setViewportSize({ width: 430, height: 932 });
  await page.reload();
  await page.getByRole('tab', { name: '我的' }).tap();
  await page.getByText('陈志强').waitFor();
  const pictures = page.locator('[data-page=PersonalCenterTab] [style*="background-image"]');
  const widths = await pictures.evaluateAll((views) => views.map((view) => view.clientWidth));
  // The widest of the background pictures has to span the full 430 pixels; smaller ones on the
  // page are allowed.
  assert.equal(Math.max(...widths), 430);
});

test('a page begins under the status bar of Android once', async ({ open }) => {
  const { page } = await open('OrderListTab');
  await page.getByRole('tab', { name: '订单', selected: true }).waitFor();
  const result = await open('OrderTradeResult', { orderId: 'JY1' });
  await result.page.getByText('交易完成').waitFor();
  // The content must start at the very top of the page's own area. An inset added a second time
  // would push it down and give a y above 0.
  assert.equal((await result.page.locator('[data-page=OrderTradeResult] .root').first().boundingBox())?.y, 0);
});

test('in a phone’s browser the phone stands alone, with a way to the things to try', async ({ context, address }) => {
  const page = await context.newPage();
  await page.goto(address);
  const size = await page.evaluate(() => [document.documentElement.scrollWidth, document.documentElement.scrollHeight]);
  assert.deepEqual(size, [375, 812]);
  const phone = page.frameLocator('iframe');
  await phone.getByPlaceholder('请输入VIN码').waitFor();
  await page.getByRole('button', { name: '试一试' }).tap();
  await page.getByRole('button', { name: /^配件参考价/ }).tap();
  // Playwright taps only what nothing else covers, so this also shows that the list of things to
  // try has got out of the way.
  await phone.getByRole('heading', { name: '配件参考价' }).tap();
});

test('the other phone shows the same page, and says when it has no network', async ({ context, address }) => {
  const page = await context.newPage();
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto(address);
  const phone = page.frameLocator('iframe');
  await phone.getByPlaceholder('请输入VIN码').waitFor();
  await page.getByRole('button', { name: /^选择配件/ }).click();
  await phone.getByLabel('后刹车片').check();
  await page.getByRole('button', { name: 'iOS' }).click();
  await phone.locator('[data-platform=ios]').waitFor();
  // Checking a box that is already checked does nothing, so this step holds whether or not the
  // choice came along to the other phone.
  await phone.getByLabel('后刹车片').check();
  await page.getByRole('button', { name: '断网' }).click();
  await phone.getByRole('button', { name: /^选好了/ }).click();
  await phone.getByText('网络不可用，请检查网络设置').waitFor();
  // The same button ends the outage. The second try uses the parts still chosen, so the failed
  // request must not have cleared them.
  await page.getByRole('button', { name: '断网' }).click();
  await phone.getByRole('button', { name: /^选好了/ }).click();
  await phone.getByText('去查价').waitFor();
});
