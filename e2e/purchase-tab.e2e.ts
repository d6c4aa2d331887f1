import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { test } from './test';

const PURCHASE_TAB = 2;
/** Of the phone. */
const HEIGHT = 812;
const lists = [
  { title: '采购询价', path: '/intention_inquiry', count: 126 },
  { title: '订单', path: '/order/list', count: 130 },
];

/** Goes through a list from its first row to its last, and counts the rows. */
const countRows = async (page: Page, rows: Locator, end: Locator) => {
  const seen = new Set<string>();
  await page.mouse.move(180, 400);
  for (let isOver = false; !isOver; ) {
    const place = (await end.isVisible()) && (await end.boundingBox());
    isOver = Boolean(place && place.y < HEIGHT);
    const numbers = await rows.allInnerTexts();
    assert.equal(new Set(numbers).size, numbers.length, 'a row stands twice');
    for (const number of numbers) seen.add(number);
    // Only as far as rows are drawn, so that none is passed over; then on by a finger's breadth, which draws more.
    await rows.last().scrollIntoViewIfNeeded();
    await page.mouse.wheel(0, 60);
  }
  return seen.size;
};

test('both lists of the purchase tab are searched, loaded anew and read to their end', async ({ open }) => {
  const { page, shown, back } = await open('mainPage/Tabs', { tabIndex: PURCHASE_TAB }, { kind: 'native' });
  const tab = page.locator('[data-page=PurchaseTab]');
  const box = tab.getByRole('textbox');
  const rows = tab.getByText(/^单号：/);

  for (const { title, path, count } of lists) {
    await tab.getByRole('tab', { name: title }).tap();
    await rows.nth(5).waitFor();
    // The answer to the first of two searches comes last.
    await page.route(`**${path}?*=4526&*`, async (route) => {
      await page.waitForResponse((response) => response.url().includes('=1234&'));
      await route.continue();
    });
    const late = page.waitForResponse((response) => response.url().includes('=4526&'));
    await box.fill('4526');
    await box.fill('1234');
    await late;
    await tab.getByText('JTEBX9FJ3F5081234').first().waitFor();
    assert.equal(await tab.getByText('LSVAB2183E2104526').count(), 0, title);

    await box.fill('');
    await tab.getByText('LSVAB2183E2104526').first().waitFor();
    assert.equal(await countRows(page, rows, tab.getByText('～没有更多了～')), count, title);
  }

  await tab.getByRole('tab', { name: '采购询价' }).tap();
  await tab.getByText('单号：CG2003').tap();
  await page.locator('[data-page=QuotesDetail]').getByText('前轮轴承').first().waitFor();
  await back();
  assert.equal(await shown(), 'PurchaseTab');
});
