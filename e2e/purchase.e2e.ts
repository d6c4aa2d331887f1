/*
 * Takes three quotes through the purchase page to their settlement and changes quantity, warehouse
 * and offer on the way. What counts in the end is the body of the request to /buy, which must
 * carry the changes made on screen.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { ToSettleRequest } from '#/features/order-services/settle/settleService';
import { GUARD, tap } from './tap';
import { test } from './test';

for (const platform of ['android', 'ios'] as const) {
  test(`from the quotes to their settlement on ${platform}`, async ({ open }) => {
    const { page, shown } = await open(
      'inquiry/quotationResult',
      { inquiryId: 'XD2001' },
      { platform, kind: 'native' },
    );
    const quotes = page.locator('[data-page="inquiry/quotationResult"] li');
    for (const need of ['左前大灯总成', '前刹车片', '前保险杠'])
      await quotes.filter({ hasText: need }).getByRole('checkbox').first().check();
    await page.getByRole('button', { name: '去采购(3)' }).tap();

    const purchase = page.locator('[data-page=PurchaseConfirm]');
    const quantity = purchase.getByLabel('inquiry_purchaseQuantity_input_0').first();
    await quantity.waitFor();
    // More than the warehouse has.
    await quantity.fill('8');
    // The quantity is still being edited when settlement is tapped. The page must cut the 8 down
    // to the 3 in stock and stay where it is instead of settling.
    await tap(purchase.getByLabel('inquiry_purchaseSettlement_btn'));
    await page.getByText('库存不足，最多可购3件').waitFor();
    assert.equal(await quantity.inputValue(), '3');
    assert.equal(await shown(), 'PurchaseConfirm');

    // The other warehouse can deliver 8 of the part, so the same quantity is now accepted: 8 + 5 +
    // 3 makes the 16 pieces waited for.
    await tap(purchase.getByLabel('inquiry_purchaseWarehouse_text_0').first());
    await tap(page.getByTestId('modal').getByText('佛山南海仓'));
    await quantity.fill('8');
    await quantity.press('Enter');
    await purchase.getByText('已选16件').waitFor();
    await sleep(GUARD);
    await tap(purchase.getByText('修改').first());
    await tap(page.getByTestId('modal').getByText('不使用活动优惠'));
    await purchase.getByText('不使用优惠').waitFor();

    // Waiting begins before the tap, or a quick request could be gone before anyone listens.
    const request = page.waitForRequest(/\/buy$/);
    await tap(purchase.getByLabel('inquiry_purchaseSettlement_btn'));
    const sent = (await request).postDataJSON() as ToSettleRequest;
    // Only the first item carries F1, as its warehouse alone was changed; the others stay with F0.
    assert.deepEqual(
      sent.toSettleItems.map((item) => [item.productId, item.quantity, item.facilityId].join(' ')),
      ['XD2001-Q00 8 F1', 'XD2001-Q10 5 F0', 'XD2001-Q20 3 F0'],
    );
    // The offer declined above must be missing here, which leaves one activity.
    assert.deepEqual(
      sent.storeActivity.storeActivities.map(({ activityId }) => activityId),
      ['PM201'],
    );
    await page.locator('[data-page=NewInquiryOrderConfirm]').getByText('共8件商品').waitFor();
    assert.equal(await shown(), 'NewInquiryOrderConfirm');
  });
}
