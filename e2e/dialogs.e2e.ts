/*
 * Opens dialogs, sheets and popovers from the component catalogue and leaves them by every way
 * listed for them, then repeats the harder cases with the keyboard alone. A table pairs a
 * component with a text that proves it is open and with its ways out, which are functions on the
 * page. After a way out the test waits until no dialog is left, because a window that is still
 * closing would meet the next step.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { type Tools, test } from './test';

type WayOut = (page: Page) => Promise<void>;

const shade: WayOut = async (page) => {
  // A second tap that follows sooner is meant for what opened the dialog.
  await sleep(400);
  // Pressed in the corner, as the dialog itself may lie over the middle. The last shade is that of
  // the dialog opened last.
  await page
    .getByTestId('shade')
    .last()
    .tap({ position: { x: 5, y: 5 } });
};
const back: WayOut = (page) => page.evaluate(() => window.preview.back());
const press =
  (name: string): WayOut =>
  (page) =>
    page.getByRole('button', { name, exact: true }).last().tap();

/** The component, by its first state in the catalogue; what it says while it is open; all ways out of it. */
const dialogs: [component: string, text: string, ...waysOut: WayOut[]][] = [
  ['ZuAlert', '询价单已失效', press('确定'), shade, back],
  ['ZuConfirm', '确定删除该地址吗？', press('取消'), shade, back],
  ['useConfirm', '是否确定退出您的账号？', press('取消'), back],
  ['ZuPromptModal', '拒绝原因', press('取消'), shade],
  ['ZuModal', '物流公司 1', shade, back],
  ['ExplainActionSheet', '优惠明细', press('关闭'), shade, back],
  ['ZuPopover', '原编号：8W0 807 065', shade, back],
  ['ZuCutoffTime', '超过截单时间', shade, back],
  ['PartNumber', '8K0807065A', shade, back],
  ['RightDrawer', '询价时间', press('确定'), shade, back],
  ['SearchModal', '客户经理: ', (page) => page.getByText('客户经理: ').tap(), back],
];

/**
 * Goes to the catalogue on a page of its own instead of opening a route of the app. The limit of 8
 * seconds makes a dialog that does not open or close fail at its own step.
 */
const openCatalogue = async ({ context, address }: Tools, platform: string) => {
  const page = await context.newPage();
  page.setDefaultTimeout(8000);
  await page.goto(`${address}/kit.html?platform=${platform}`);
  return page;
};
const openers = (page: Page, component: string) => page.locator(`[id="${component}"]`).getByRole('button');
/** The window goes after its content, and holds the focus until then. */
const allClosed = (page: Page) => page.getByRole('dialog').first().waitFor({ state: 'detached' });

for (const platform of ['android', 'ios']) {
  test(`dialogs, sheets and popovers close by each of their ways on ${platform}`, async (tools) => {
    const page = await openCatalogue(tools, platform);
    // One way at a time for all: a button does not count a second press that comes at once.
    for (const way of [0, 1, 2]) {
      for (const [component, text, ...waysOut] of dialogs) {
        // Some components have two ways out: for useConfirm, way 2 is undefined and the row is
        // skipped in that round. The rounds 0 to 2 cover three ways; a fourth in the table would
        // need one more.
        const leave = waysOut[way];
        if (!leave) continue;
        await openers(page, component).first().tap();
        // Leaving is tried only when the dialog is really there, or its absence afterwards would
        // prove nothing.
        await page.getByText(text).last().waitFor();
        await leave(page);
        await allClosed(page);
      }
    }
  });

  test(`a dialog opens as another closes, and over another, by the keyboard on ${platform}`, async (tools) => {
    const page = await openCatalogue(tools, platform);
    // Tabs on until the button has the focus, so it also proves that the keyboard can reach it.
    // The search is kept to dialogs, because the catalogue behind them has buttons too.
    const enter = async (button: string) => {
      const wanted = page.getByRole('dialog').getByRole('button', { name: button, exact: true });
      await wanted.waitFor();
      while (!(await wanted.evaluate((element) => element === document.activeElement)))
        await page.keyboard.press('Tab');
      await page.keyboard.press('Enter');
    };
    // The confirmation opened by this last button brings up an alert when it is accepted, so 确定 is
    // entered twice.
    await openers(page, 'ZuConfirm').last().press('Enter');
    await enter('确定');
    await page.getByText('询价单已撤销').waitFor();
    await enter('确定');
    await allClosed(page);

    await openers(page, 'ZuModal').nth(1).press('Enter');
    await enter('确定');
    await page.getByText('车辆已经到店了吗？').waitFor();
    // Two dialogs are open now. The first Escape must leave the lower one with its single shade,
    // and the second closes that too.
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').getByText('车辆到店').waitFor();
    assert.equal(await page.getByTestId('shade').count(), 1, 'only the upper one closes');
    await page.keyboard.press('Escape');
    await allClosed(page);
  });
}
