/*
 * Follows the ways to a car's parts: a VIN typed on the app's keyboard, a choice between two cars,
 * and pasted part numbers, up to the page where the parts are confirmed. The later tests open that
 * page directly with prepared parts, to check renaming and the choice for a part that was not
 * recognised. Waiting for a part's number on the page shows that it has been looked up.
 */
import assert from 'node:assert/strict';
import { sampleVins } from '../preview/platform/identification/sampleCars';
import { type Phone, test } from './test';

/** Types on the app's own keyboard, as fast as a practised thumb. */
const typeVin = async ({ page }: Phone, vin: string) => {
  await page.getByLabel('VIN码', { exact: true }).tap();
  // Looked for inside the keyboard, since the same single character may stand elsewhere on the
  // page. Nothing waits for the field between keys, so the app has to keep up.
  for (const key of vin) await page.locator('.keyboard').getByText(key, { exact: true }).tap();
};

for (const platform of ['android', 'ios'] as const) {
  test(`a typed VIN leads to the parts of the car on ${platform}`, async ({ open }) => {
    const phone = await open(undefined, {}, { platform });
    const { page } = phone;
    await typeVin(phone, sampleVins.oneModel);
    await page.getByText('请选择配件').waitFor();
    assert.equal(await phone.shown(), 'jyinquiry/circle');

    await page.getByText('前刹车盘').tap();
    // The number in brackets counts the chosen parts, so this also waits until the tap on the part
    // has been taken in.
    await page.getByText('选好了(1)').tap();
    await page.getByText('去查价').waitFor();

    // Back at the tab the VIN is among the recent ones, and the field is free for the next car.
    await phone.back();
    // Covered pages stay in the document with their bars, so the last one is that of the page in
    // front.
    await page.locator('.navigation-bar').getByLabel('返回').last().tap();
    await page.getByText('最近用过(1个)').waitFor();
    assert.equal(await page.getByLabel('VIN码', { exact: true }).inputValue(), '');
  });
}

test('the user says which of two cars a VIN means', async ({ open }) => {
  const phone = await open();
  await typeVin(phone, sampleVins.twoBrands);
  await phone.page.getByText('请选择品牌').waitFor();
  await phone.page.getByText('雷克萨斯', { exact: true }).tap();
  await phone.page.getByText('请选择配件').waitFor();
  assert.equal(await phone.page.getByText('GX 2015款 400 尊贵版').count(), 1);
});

test('the price checks are one tab away', async ({ open }) => {
  const { page } = await open();
  await page.getByRole('tab', { name: '记录' }).tap();
  await page.getByText('历史记录', { exact: true }).waitFor();
});

test('pasted part numbers lead to the parts to confirm', async ({ open }) => {
  const phone = await open();
  const { page } = phone;
  await page.getByText('零件号', { exact: true }).tap();
  await page.getByText('丰田', { exact: true }).tap();
  // Three numbers, parted once by a line break and once by a full-width comma. The first two are
  // known and the third is not, hence the single hint that is expected below.
  await page.getByLabel('零件号', { exact: true }).fill('04465-02200\n90915-02200，X99999999');
  await page.getByText('确定', { exact: true }).tap();
  await page.getByText('去查价').waitFor();
  assert.equal(await phone.shown(), 'ConfirmParts');
  const unknown = page.getByText('无法识别配件，请点击修改零件号');
  assert.equal(await unknown.count(), 1);
  // A second tap leaves the field as it is.
  await unknown.tap();
  // The page below has a field with the same label, so the search is limited to this page.
  const typed = page.locator('[data-page=ConfirmParts]').getByLabel('零件号', { exact: true });
  await typed.fill('90915-02200');
  await unknown.tap();
  assert.equal(await typed.inputValue(), '90915-02200');
});

test('while a part gets another name, those below it move before the keyboard goes, and not after', async ({
  open,
}) => {
  const parts = ['水箱', '前刹车片'].map((partsName) => ({ partsName, isStandard: true }));
  const { page } = await open('ConfirmParts', { vin: sampleVins.oneModel, carBrandId: 'VW', parts });
  // The delete button of the lower part stands for the place of its row.
  const placeBelow = async () => (await page.getByLabel('删除前刹车片').boundingBox())?.y;
  await page.getByText('水箱', { exact: true }).tap();
  await page.getByLabel('配件名').fill('水泵');
  // Taken while the name is still being edited. It must be the same to the pixel after Enter, or
  // the list would jump under the finger as the keyboard goes.
  const place = await placeBelow();
  await page.getByLabel('配件名').press('Enter');
  // The number of the renamed part has to be there before measuring again, as its arrival could
  // move the rows too.
  await page.getByText('5QD161100B').waitFor();
  assert.equal(await placeBelow(), place);
});

test('a part that was not recognised gets a name of the catalogue', async ({ open }) => {
  // Nine recognised parts stand above the one in question, which puts it far down the page.
  const parts = [...Array(9).fill({ partsName: '水箱' }), { partsName: '前大灯' }];
  const phone = await open('ConfirmParts', { vin: sampleVins.oneModel, carBrandId: 'VW', parts });
  const { page } = phone;
  const choice = page.getByText('左前大灯总成', { exact: true });
  const unknown = page.getByText('无法识别配件，请重新选择');

  // nth counts from 0, so this waits for the ninth number, after which nothing above the tapped
  // hint is still to be filled in.
  await page.getByText('5QD164400B').nth(8).waitFor();
  await unknown.tap();
  await choice.waitFor();
  // Going back has to close the choice and nothing else: the page stays, and the hint can be
  // tapped again.
  await phone.back();
  await choice.waitFor({ state: 'detached' });
  assert.equal(await phone.shown(), 'ConfirmParts');

  await unknown.tap();
  await choice.tap();
  await page.getByText('5QD811170B').waitFor();
});
