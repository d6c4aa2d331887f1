/*
 * Follows chosen quotes from the enquiry through address and quantity to a credit order, and back
 * to the list where the enquiry is marked as ordered. The unit price read from the page gives the
 * total to expect, and the order's total must return unchanged in the detail. Android and iOS
 * differ in how the detail is left.
 */
import assert from 'node:assert/strict';
import { tap } from './tap';
import { test } from './test';

for (const platform of ['android', 'ios'] as const) {
  test(`chosen quotes become a credit order with the quantity typed last, on ${platform}`, async ({ open }) => {
    const { page, back, log } = await open('QuotesDetail', { intentionInquiryId: 'CG2001' }, { platform });
    const quotes = page.getByRole('checkbox');
    await tap(quotes.first());
    await tap(page.getByText('下单', { exact: true }).last());

    const order = page.locator('[data-page=ConfirmOrder]');
    await tap(order.getByText('请填写收货地址'));
    await tap(page.locator('[data-page=JyAddressList]').getByText('黄伟'));
    await order.getByText('135****6688').waitFor();
    // Takes the first amount on the order as the price of one piece. If none can be read, the
    // price is empty and counts as 0.
    const [, price = ''] =
      /¥([\d,.]+)/.exec(
        (await order
          .getByText(/^¥[\d,]+\.\d\d$/)
          .first()
          .textContent()) ?? '',
      ) ?? [];
    await order.getByLabel('数量').fill('3');
    // The total follows while it is typed.
    const amount = (3 * Number(price.replaceAll(',', ''))).toLocaleString('en-US', { minimumFractionDigits: 2 });
    // With ¥1,280.50 apiece the comma is dropped, 3 × 1280.5 makes 3841.5, and ¥3,841.50 is waited
    // for.
    await order.getByText(`¥${amount}`, { exact: true }).waitFor();
    await tap(order.getByText('下单', { exact: true }));

    const detail = page.locator('[data-page=OrderDetail]');
    await detail.getByText('x3', { exact: true }).waitFor();
    await detail.getByText('135****6688').waitFor();
    // The order page still lies beneath the detail, so both totals can be read now.
    const total = await order
      .getByText(/^¥[\d,]+\.\d\d$/)
      .last()
      .textContent();
    assert.equal(
      await detail
        .getByText(/^¥[\d,]+\.\d\d$/)
        .last()
        .textContent(),
      total,
    );

    if (platform === 'android') await back();
    else await tap(detail.getByLabel('返回'));
    const opened = await log('navigate');
    // The last navigation has to lead to the tabs, not back to the order just placed.
    assert.match(JSON.stringify(opened.at(-1)), /mainPage\/Tabs/);

    const tab = page.locator('[data-page=PurchaseTab]');
    await tap(tab.getByRole('tab', { name: '采购询价' }));
    await tab.getByRole('textbox').fill('2001');
    await tab.getByText('单号：CG2001').waitFor();
    await tab.getByText('已下单', { exact: true }).waitFor();
  });
}
