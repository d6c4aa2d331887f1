/*
 * Deletes an address in one browser context and counts again after a reload, then counts in a
 * fresh context, which must still have them all.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { test } from './test';

const countAddresses = (page: Page) =>
  page.evaluate(async () => (await (await fetch('/platform/address/post_addresses')).json()).data.length as number);

test('each browser has a platform of its own, which outlives a reload', async ({ context, address, open }) => {
  const { page } = await open();
  const before = await countAddresses(page);
  await page.evaluate(() => fetch('/platform/address/A1002', { method: 'DELETE' }));
  await page.reload();
  assert.equal(await countAddresses(page), before - 1);

  const stranger = await context.browser()?.newContext();
  const other = await stranger?.newPage();
  await other?.goto(`${address}/phone.html`);
  // Without a second context there is no page to count on, and the undefined that results fails
  // the comparison.
  assert.equal(other && (await countAddresses(other)), before);
  await stranger?.close();
});
