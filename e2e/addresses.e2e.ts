/*
 * Takes the address pages and the city list through a user's gestures: adding by map and search,
 * editing, choosing a default, swiping a row away and sliding along the letters. Drags are made
 * with the raw mouse at points reckoned from a measured box, so the element has to be at rest
 * before it is measured. Each change is confirmed by a wait for its result before the next step
 * builds on it.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import { GUARD, restingBox } from './tap';
import { test } from './test';

test('an address is added by the map, changed, made the default, and another one deleted', async ({ open }) => {
  const { page } = await open('AddressList', { fromScreen: 'Settings' });
  await page.getByText('添加新地址').tap();
  const form = page.locator('[data-page=LocateAndUpdateAddress]');
  await form.getByLabel('收货人').fill('何志远');
  await form.getByLabel('手机号码').fill('13700137000');
  await sleep(GUARD);
  await form.getByText('请选择详细地址').tap();

  const picker = page.locator('[data-page=AddressDetail]');
  await page.getByRole('button', { name: /^广州市/ }).tap();
  await picker.getByText(/^\(当前\)/).waitFor();
  // Streets that are pulled down bring what lies north of them under the pin.
  const search = page.waitForRequest(/nearby\/all$/);
  // It can be pulled once its streets are there.
  const map = await restingBox(picker.getByTestId('map').locator('svg'));
  // The pointer goes from 60 to 260 pixels below the top of the map, a pull of 200 downwards.
  await page.mouse.move(map.x + 180, map.y + 60);
  await page.mouse.down();
  await page.mouse.move(map.x + 180, map.y + 260, { steps: 4 });
  await page.mouse.up();
  // The wait for the request was set up before the drag, since one sent earlier would be missed.
  // The body must hold a latitude within a band of 0.002 degrees, so a map that did not move the
  // search, or moved it too far, fails here.
  const { latitude } = (await search).postDataJSON();
  assert.ok(latitude > 23.132 && latitude < 23.134, latitude);
  await picker.getByPlaceholder('请输入您的地址').fill('永福');
  // The map goes once there is text to search for, and the suggestion is tapped after that.
  await picker.getByTestId('map').waitFor({ state: 'detached' });
  await picker.getByText('永福国际汽车用品中心').tap();
  await form.getByText(/永福路 45 号 永福国际汽车用品中心$/).waitFor();
  await form.getByText('保存', { exact: true }).tap();
  await form.waitFor({ state: 'detached' });

  const list = page.locator('[data-page=AddressList]');
  // Climbs three elements from the name to its row, so that 编辑 or 删除 is looked for in that row
  // alone. Another depth of nesting in the row breaks this.
  const rowOf = (name: string) => list.getByText(name, { exact: true }).locator('xpath=../../..');
  await rowOf('何志远').getByText('编辑').tap();
  await form.getByLabel('门牌号').fill('2 楼');
  await form.getByText('保存', { exact: true }).tap();
  await form.waitFor({ state: 'detached' });
  // The space typed in the house number is gone in the list: "2 楼" is shown as "2楼", right behind
  // the name of the building.
  await list.getByText(/永福国际汽车用品中心2楼$/).waitFor();
  await rowOf('何志远').getByText('设为默认').tap();
  await rowOf('何志远').getByText('默认地址').waitFor();
  await rowOf('周敏').getByText('删除').tap();
  await page.getByText('确定', { exact: true }).tap();
  await list.getByText('周敏').waitFor({ state: 'detached' });
});

test('an order paid by credit takes an address, and a swipe deletes one', async ({ open }) => {
  const { page, shown } = await open('JyAddressList');
  const row = page.getByText('黄伟', { exact: true });
  const box = await restingBox(row);
  await page.mouse.move(box.x + 200, box.y + 5);
  await page.mouse.down();
  // A pull of 140 pixels to the left, in 10 steps so that the row sees a movement and not one
  // jump.
  await page.mouse.move(box.x + 60, box.y + 5, { steps: 10 });
  await page.mouse.up();
  await sleep(300);
  // nth counts from 0, so this is the third 删除 on the page. The wait below proves that it belonged
  // to the swiped row.
  await page.getByText('删除', { exact: true }).nth(2).tap();
  await row.waitFor({ state: 'detached' });
  await sleep(GUARD);
  await page.getByText('陈志强', { exact: true }).tap();
  await page.locator('[data-page=JyAddressList]').waitFor({ state: 'detached' });
  assert.notEqual(await shown(), 'JyAddressList');
});

test('300 cities open at once, and the letters follow a finger', async ({ open }) => {
  const { page } = await open('SelectCity');
  const letters = page.getByTestId('letters');
  await page.getByText('鞍山市').waitFor();
  const box = await restingBox(letters);
  // Letters are taken as 20 pixels high, and 10 more aims at the middle: letter 3 lies 70 pixels
  // below the top of the column.
  const at = (letter: number) => box.y + letter * 20 + 10;
  await page.mouse.move(box.x + box.width / 2, at(0));
  await page.mouse.down();
  const list = page.locator('[data-page=SelectCity]');
  // The button stays down from one letter to the next, and the order 1, 6, 3 tries the way down as
  // well as the way back up.
  for (const [index, city] of [
    [1, '北京城区'],
    [6, '哈尔滨市'],
    [3, '大连市'],
  ] as const) {
    await page.mouse.move(box.x + box.width / 2, at(index), { steps: 3 });
    await list.getByText(city, { exact: true }).last().waitFor();
  }
  await page.mouse.up();
});
