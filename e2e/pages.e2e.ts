/*
 * Checks that pages can be reached by their routes, that a covered page keeps its state, and that
 * a page can be chosen before the phone has loaded. Pages are opened through the preview's own
 * open function or the buttons beside the phone, and the tests then look at which page is
 * uncovered.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import { ExtraRouteNames, RouteNames } from '#/core/navigation/routeNames';
import { test } from './test';

const routeNames = Object.keys({ ...RouteNames, ...ExtraRouteNames });

for (const platform of ['android', 'ios'] as const) {
  test(`every page opens by its route on ${platform}`, async ({ open }) => {
    const phone = await open(undefined, {}, { platform });
    for (const name of routeNames) {
      // The query is an empty JSON object, {} when decoded, so each page has to open without
      // parameters. All of them are opened in the same phone, on top of what came before.
      await phone.page.evaluate((uri) => window.preview.open(uri), `zededezo://route/rn/${name}?query=%7B%7D`);
      await phone.page.locator(`.page[data-covered=false][data-page=${name}] .root > *`).last().waitFor();
      assert.equal(await phone.shown(), name);
      // The error text is counted in the whole document, so the name is passed along to tell at
      // which route it turned up.
      assert.equal(await phone.page.getByText('页面出错了').count(), 0, name);
    }
    const titles = (await phone.log('title')).map(({ title }) => title);
    assert.ok(titles.includes('资质认证') && titles.includes('入驻协议'));
  });
}

test('a page that was covered comes back as it was, typed into and scrolled', async ({ open }) => {
  const { page, shown, back } = await open('AddPartNumQuery', { brandInfo: { brandId: 'VW', brandName: '大众' } });
  const typed = page.getByRole('textbox');
  await typed.fill(Array.from({ length: 40 }, (_, index) => `5QD1644${index + 10}`).join('\n'));
  const readField = () => typed.evaluate((field: HTMLTextAreaElement) => [field.value, field.scrollTop]);
  await typed.evaluate((field) => field.scrollTo(0, 120));
  const before = await readField();
  // Makes sure the field did scroll. Were the 40 lines too short for that, the comparison at the
  // end would hold 0 against 0 and prove nothing.
  assert.equal(before[1], 120);

  await page.evaluate(() => window.preview.open('zededezo://route/rn/Browser?query=%7B%7D'));
  await page.locator('.page[data-covered=false][data-page=Browser]').waitFor();
  await back();
  assert.equal(await shown(), 'AddPartNumQuery');
  assert.deepEqual(await readField(), before);
});

test('a page picked beside the phone opens as soon as the phone is there', async ({ context, address }) => {
  const page = await context.newPage();
  await page.setViewportSize({ width: 1280, height: 800 });
  let isPicked = false;
  await context.route('**/phone.html*', async (route) => {
    while (!isPicked) await sleep(20);
    await route.continue();
  });
  // The phone's document is held back below, and a frame that is still loading delays the load
  // event, so goto must not wait for it.
  await page.goto(address, { waitUntil: 'commit' });
  for (const [platform, title] of [
    ['Android', '配件参考价'],
    ['iOS', '采购询价'],
  ] as const) {
    // Closes the gate again before the platform is switched, so that a phone.html asked for from
    // here on waits until the page has been picked.
    isPicked = false;
    await page.getByRole('button', { name: platform }).click();
    await page.getByRole('button', { name: new RegExp(`^${title}`) }).click();
    isPicked = true;
    await page.frameLocator('iframe').getByRole('heading', { name: title }).waitFor();
  }
});
