/*
 * Leads a car's parts to reference prices and on to a purchase inquiry, correcting part names on
 * the way, and compares the bodies of the two POST requests with what was entered. A second test
 * measures how many texts change when one quality among many is chosen. The recorders must be in
 * place before the taps that send the requests.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { changedTexts } from './changedTexts';
import { test } from './test';

const car = {
  vinCode: 'LSVAB2183E2104526',
  name: '朗逸 2014款 1.6L 自动舒适版',
  vinCarModel: { carBrandCode: 'VW', carBrandName: '大众', saleModelCode: 'SVW7167' },
};

/** What the platform receives at a path, in order. */
const receivedBy = (page: Page, path: string) => {
  // Filled as requests go out, so a test can hold on to the array and compare it later. Requests
  // with other methods at the same path are left out.
  const bodies: unknown[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(path)) bodies.push(request.postDataJSON());
  });
  return bodies;
};

for (const platform of ['android', 'ios'] as const) {
  test(`corrected part names lead to prices, and chosen qualities to suppliers on ${platform}`, async ({ open }) => {
    const phone = await open('jyinquiry/circle', car, { platform, kind: 'native' });
    const { page } = phone;
    const inquiries = receivedBy(page, '/inquiry_price');
    const purchases = receivedBy(page, '/inquiries');
    for (const part of ['前刹车片', '前刹车盘', '机油滤清器']) await page.getByLabel(part).check();
    await page.getByText('选好了(3)').tap();

    const parts = page.locator('[data-page=ConfirmParts]');
    const name = page.getByLabel('配件名', { exact: true });
    await parts.getByText('前刹车片', { exact: true }).tap();
    // The first correction is typed in full and confirmed with Enter, the second is typed in part
    // and picked from the names offered. Both ways have to end in a part with its code.
    await name.fill('后刹车片');
    await name.press('Enter');
    await page.getByText('5QD044466B').waitFor();
    await parts.getByText('前刹车盘', { exact: true }).first().tap();
    await name.fill('左大灯');
    await parts.getByText('左前大灯总成', { exact: true }).tap();
    // The picked name stands for two parts of this car.
    await page.getByText('5QD811170C').waitFor();
    await parts.getByText('去查价').tap();

    await page.getByText('配件参考价').waitFor();
    // One request with four parts comes from three choices, since 左前大灯总成 is sent once for each of
    // its two codes. The part that was not corrected keeps its name.
    assert.deepEqual(
      (inquiries as { parts: { partsName: string; oeCode: string }[] }[]).map(({ parts }) =>
        parts.map(({ partsName, oeCode }) => `${partsName} ${oeCode}`),
      ),
      [['后刹车片 5QD044466B', '左前大灯总成 5QD811170C', '左前大灯总成 5QD811170B', '机油滤清器 5QD909915B']],
    );

    const qualities = page.getByRole('checkbox');
    await qualities.nth(0).tap();
    await qualities.nth(1).tap();
    await page.locator('[data-page=InquiryDetail]').getByText('采购询价', { exact: true }).tap();
    await page.getByText('确定', { exact: true }).tap();
    await page.locator('[data-page=QuotesDetail]').waitFor();
    // The id is taken from the first logged navigation, because the request must name the same
    // inquiry that the app moved to.
    const [{ inquiryId } = {}] = (await phone.log('navigate')).map(({ params }) => params as { inquiryId?: string });
    // The whole list is compared, so a second request would fail here as well. Both chosen
    // qualities belong to the first part and are sent together under index 0.
    assert.deepEqual(purchases, [
      {
        inquiryId,
        parts: [{ skuIndex: 0, intentionQualityIds: ['ORIGINAL', 'ORIGINAL_BARE'], inquiriedQualityIds: [] }],
      },
    ]);
  });
}

test('a choice among 600 qualities redraws its own card and the sum alone', async ({ open }) => {
  const { page } = await open('InquiryDetail', { inquiryId: 'XJ1005' });
  const qualities = page.getByRole('checkbox');
  await qualities.first().tap();
  // The first choice brings up the line that starts with 已选. Waiting for it keeps its appearance
  // out of the texts counted for the second choice.
  await page.getByText(/^已选/).waitFor();
  const texts = await changedTexts(page, async () => {
    await qualities.nth(8).tap();
    await page.getByText('2/100种配件').waitFor();
  });
  assert.ok(texts.length < 10, texts.join('\n'));
});
