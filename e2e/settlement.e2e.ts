import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { SettleSubmitRequest } from '#/features/order-services/settle/settleRequests';
import { changedTexts } from './changedTexts';
import { GUARD, tap } from './tap';
import { test } from './test';

const settled = (page: Page) => page.waitForResponse(/\/buy\/settle$/);

for (const platform of ['android', 'ios'] as const) {
  test(`what is submitted is what was on the screen, on ${platform}`, async ({ open }) => {
    const { page, shown, swipeBack } = await open('NewInquiryOrderConfirm', { settleId: 'ST3001' }, { platform });
    const order = page.locator('[data-page=NewInquiryOrderConfirm]');

    await tap(order.getByText('陈志强'));
    await tap(page.locator('[data-page=AddressList]').getByText('李美玲 & 王师傅', { exact: true }));
    await order.getByText('李美玲 & 王师傅').waitFor();

    await tap(order.getByText('查看', { exact: true }).first());
    const answer = settled(page);
    await tap(page.getByTestId('modal').getByText('9.5折').first());
    await answer;
    await order.getByText('已优惠¥15.00元').waitFor({ state: 'detached' });
    await tap(order.getByRole('checkbox', { name: '开票' }).first());

    // The order can't be made yet: one warehouse has no logistics, and the page goes there.
    await tap(order.getByText('提交订单'));
    const warehouse = order.getByText('请选择物流');
    await tap(warehouse);
    const sheet = page.getByTestId('modal');
    for (const choice of ['德邦 & 专线联运', '汽运', '送货上门', '18:00 发车'])
      await tap(sheet.getByText(choice).last());
    await warehouse.waitFor({ state: 'detached' });

    const payable = await order.getByLabel('inquiry_orderConfirmAmountPayable_text').innerText();
    const submit = page.waitForRequest(/settle_submit$/);
    await tap(order.getByText('提交订单'));
    const sent = (await submit).postDataJSON() as SettleSubmitRequest;
    assert.deepEqual(
      {
        amount: Number(payable.replace(/[^\d.]/g, '')),
        address: 'A1002',
        coupons: ['SC2', 'SC4'],
        invoices: ['B', 'A', 'A', 'A'],
        logistics: 'DB ROAD DB-HOME',
      },
      {
        amount: sent.totalAmount,
        address: sent.postalAddressId,
        coupons: sent.storeCoupons?.map(({ couponId }) => couponId),
        invoices: sent.invoices.map(({ needInvoice }) => needInvoice),
        logistics: sent.logistics.queltoLogistics
          ?.filter(({ storeId }) => storeId === 'S103')
          .map((way) => [way.logisticsCompanyCode, way.transportationCode, way.logisticsLocationCode].join(' '))
          .join(),
      },
    );
    await page.locator('[data-page=SubmitOrderResult]').waitFor();
    assert.equal(await shown(), 'SubmitOrderResult');
    if (platform === 'ios') {
      await swipeBack();
      await page.getByText('订单已提交，请到订单列表查看').waitFor();
      assert.equal(await shown(), 'NewInquiryOrderConfirm');
    }
  });
}

/** Counts the elements that a page has drawn when the amount to pay is first seen. */
const countFirstDrawn = () => {
  const watch = new MutationObserver(() => {
    const page = document.querySelector('[data-page=NewInquiryOrderConfirm]');
    if (!page?.textContent?.includes('应付:')) return;
    watch.disconnect();
    Object.assign(window, { firstDrawn: page.querySelectorAll('*').length });
  });
  watch.observe(document, { subtree: true, childList: true });
};

test('twenty stores open like one, and a tick redraws its own store and the totals alone', async ({
  context,
  open,
}) => {
  await context.addInitScript(countFirstDrawn);
  const openOrder = async (settleId: string) => {
    const { page } = await open('NewInquiryOrderConfirm', { settleId });
    await page.getByText('现付再减').first().waitFor();
    return { page, drawn: await page.evaluate(() => (window as unknown as { firstDrawn: number }).firstDrawn) };
  };
  // How much is drawn decides how long the page takes to open, whatever else this machine is doing.
  const one = await openOrder('ST3002');
  const { page, drawn } = await openOrder('ST3003');
  assert.ok(drawn < 2 * one.drawn, `${drawn} and ${one.drawn}`);

  const before = await page.getByLabel('inquiry_orderConfirmAmountPayable_text').innerText();
  const texts = await changedTexts(page, async () => {
    await page.getByRole('checkbox', { name: '开票' }).first().tap();
    await page.getByText(before).waitFor({ state: 'detached' });
    await sleep(GUARD);
  });
  assert.ok(texts.length < 25, texts.join('\n'));
});
