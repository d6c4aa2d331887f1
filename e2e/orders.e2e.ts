import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { test } from './test';

const ORDER_TAB = 2;
const tab = ['mainPage/Tabs2', { tabIndex: ORDER_TAB }, { kind: 'native' }] as const;

/** A list that is at its end before it has drawn its rows notices only when it is moved again, as by a finger. */
const scrollOn = async (page: Page) => {
  await page.mouse.wheel(0, -100);
  await page.mouse.wheel(0, 6000);
};

test('the order list never mixes the rows of two queries, whichever answer comes first', async ({ context, open }) => {
  const held: (() => void)[] = [];
  const asked: Record<string, unknown>[] = [];
  await context.route('**/orders/list', async (route) => {
    const body = route.request().postDataJSON();
    asked.push(body);
    // The next page comes only when something else was asked for.
    if (body.pageNumber === 2 && !body.statusId) await new Promise<void>((resolve) => held.push(resolve));
    await route.continue();
  });
  const { page } = await open(...tab);
  const list = page.locator('[data-page=OrderListTab]');
  const rows = list.getByText(/^单号：/);
  const states = async () => new Set((await rows.allTextContents()).map((row) => /\((.*)\)/.exec(row)?.[1]));
  await rows.first().waitFor();
  await page.mouse.move(180, 400);
  while (held.length === 0) await scrollOn(page);

  await list.getByText('筛选').tap();
  const drawer = page.getByTestId('modal');
  await drawer.getByText('已取消').tap();
  await drawer.getByText('确定').tap();
  await drawer.waitFor({ state: 'detached' });
  for (const release of held) release();
  await list.getByText('(待支付)').first().waitFor({ state: 'detached' });
  while (!asked.some(({ pageNumber, statusId }) => pageNumber === 2 && statusId)) await scrollOn(page);
  assert.deepEqual(await states(), new Set(['已取消']));

  // Too short to be searched for: the rows on show go on as they are.
  const box = page.getByPlaceholder('输入 VIN码后4位/单号后4位搜索');
  await box.fill('018');
  await list.getByText('最少4位').waitFor();
  while (!asked.some(({ pageNumber }) => pageNumber === 3)) await scrollOn(page);
  assert.deepEqual(await states(), new Set(['已取消']));

  await box.fill('0047');
  await list.getByText('JY2406180047').waitFor();
  assert.equal(await rows.count(), 1);
});

test('of 1,000 orders only those near the window are drawn', async ({ open }) => {
  const { page } = await open(...tab);
  const rows = page.locator('[data-page=OrderListTab]').getByText(/^单号：/);
  await rows.first().waitFor();
  await page.mouse.move(180, 400);
  // The two hundredth.
  while (!(await page.getByText(/JY2406179848/).isVisible())) await scrollOn(page);
  const drawn = await rows.count();
  assert.ok(drawn > 0 && drawn < 80, `${drawn}`);
});
