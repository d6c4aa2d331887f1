import assert from 'node:assert/strict';
import { test } from './test';

test('what was thrown stands on the console and in the log, in its own words', async ({ open }) => {
  const { page, log } = await open();
  const written = page.waitForEvent('console', (message) => message.text().includes('no data'));
  // As React tells of a screen that can't be drawn.
  await page.evaluate(`console.error('%o', new Error('no data'))`);
  await written;
  assert.match(String((await log('fault')).at(-1)?.text), /^Error: no data\n/);
});
