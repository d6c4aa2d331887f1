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

test('of 1,000 orders only those near the window are drawn', async ({ open }) => {
  const { page } = await open(...tab);
  const rows = page.locator('[data-page=OrderListTab]').getByText(/^单号：/);
  await rows.first().waitFor();
  await page.mouse.move(180, 400);
  while (!(await page.getByText('没有更多了~').isVisible())) {
    await scrollOn(page);
  }
  const drawn = await rows.count();
  assert.ok(drawn > 0 && drawn < 80, `${drawn}`);
});
