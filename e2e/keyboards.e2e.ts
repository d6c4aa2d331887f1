/*
 * Drives the app's own on-screen keyboards by touch, once as Android and once as iOS. The VIN test
 * measures where the keys lie beforehand and then taps bare coordinates, so that the pace is set
 * by the clock and not by looking up elements. The plate test goes through the keys by name and
 * follows one plate from typing to the payload of the last logged event.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import { test } from './test';

const keyboard = (page: Page) => page.getByRole('toolbar', { name: '键盘' });
const key = (page: Page, name: string) => keyboard(page).getByRole('button', { name, exact: true });

const middleOf = async (target: Locator) => {
  // Not before the keyboard has slid in.
  await target.tap({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  return [x + width / 2, y + height / 2] as const;
};

for (const platform of ['android', 'ios'] as const) {
  test(`a VIN typed at 20 keys a second arrives whole on ${platform}`, async ({ open }) => {
    const vin = 'LSVAB2183E2104526';
    const { page } = await open(undefined, {}, { platform });
    // The keyboard is there as soon as the field asks for it, which is a moment after the page has opened.
    await sleep(400);
    await page.getByPlaceholder('请输入VIN码').tap();
    const places = new Map<string, readonly [number, number]>();
    // The Set measures a repeated character once; 2 stands three times in this VIN but needs one
    // place.
    for (const name of new Set(vin)) places.set(name, await middleOf(key(page, name)));

    const asked = page.waitForRequest((request) => request.url().includes('/car_models'));
    const begun = Date.now();
    for (const [index, name] of [...vin].entries()) {
      // Each key is due at a time counted from the start, the last at 16 × 50 = 800 ms, so the
      // time a tap takes doesn't add up over the 17 keys.
      await sleep(begun + index * 50 - Date.now());
      await page.touchscreen.tap(...(places.get(name) ?? [0, 0]));
    }
    assert.equal(new URL((await asked).url()).searchParams.get('vin'), vin);
  });

  test(`a plate is typed, corrected, refused and handed over on ${platform}`, async ({ open }) => {
    const phone = await open('PlateInput', {}, { platform });
    const { page } = phone;
    const cell = (place: number) => page.getByLabel(new RegExp(`^车牌第${place}位`));
    const type = async (keys: string) => {
      for (const name of keys) await key(page, name).tap();
    };
    await type('京A12345');
    await cell(3).tap();
    // Takes the 1 out of 京A12345. Six characters are left, so 确定 is refused until the 8 fills the
    // third place again.
    await key(page, '删除').tap();
    await page.getByText('确定').tap();
    const refusal = page.getByText('请输入至少7位车牌号');
    await refusal.waitFor();
    await cell(3).tap();
    await type('8');
    await key(page, '完成').tap();
    await keyboard(page).waitFor({ state: 'detached' });
    await refusal.waitFor({ state: 'detached' });
    await page.getByText('确定').tap();
    await page
      .getByLabel(/^车牌第/)
      .first()
      .waitFor({ state: 'detached' });
    assert.deepEqual((await phone.log('event')).at(-1)?.payload, { carNoText: '京A82345' });
  });
}
