import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { sampleSettles } from '../preview/platform/order-services/settle/orderedStores';
import { payable } from '../preview/samplePages';
import { tap } from './tap';
import { test } from './test';

/** What stands on each line of a text. */
const linesOf = (text: Locator) =>
  text.evaluate((element) => {
    const lines: { bottom: number; text: string }[] = [];
    const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      for (const [index, character] of [...(node.textContent ?? '')].entries()) {
        const range = document.createRange();
        range.setStart(node, index);
        range.setEnd(node, index + 1);
        const { bottom, width } = range.getBoundingClientRect();
        const line = lines.at(-1);
        if (width === 0) continue;
        if (line && Math.abs(line.bottom - bottom) < 4) line.text += character;
        else lines.push({ bottom, text: character });
      }
    }
    return lines.map((line) => line.text);
  });

test('what is said before money goes is whole, and leaves no character alone on a line', async ({ open }) => {
  const purchase = await open('inquiry/quotationResult', { inquiryId: 'XD2001' }, { kind: 'native' });
  await purchase.page.getByRole('checkbox').first().check();
  await purchase.page.getByRole('button', { name: '去采购(1)' }).tap();
  const invoice = await linesOf(purchase.page.getByText(/^本店累计满/));
  assert.match(invoice.at(-1) ?? '', /¥.[\d.]+元$/);

  const quotes = await open('QuotesDetail', { intentionInquiryId: 'CG2001' });
  // It comes from the warehouse with the longest name.
  await tap(quotes.page.getByRole('checkbox').nth(11));
  await quotes.page.getByLabel('已选配件').tap();
  const quality = quotes.page.getByTestId('modal').getByText('原厂件', { exact: true });
  assert.ok(await quality.evaluate(({ scrollWidth, clientWidth }) => scrollWidth <= clientWidth));

  const order = await open('NewInquiryOrderConfirm', { settleId: sampleSettles.threeStores });
  await tap(order.page.getByText('展开详情').first());
  assert.equal((await linesOf(order.page.getByText(/^机油滤/))).at(-1), '清器');

  const cashier = await open('SubmitOrderResult', payable('DD9001', 'DD9004'));
  await tap(cashier.page.getByText(/^支付￥/));
  const closed = '以下订单已超时，已被系统关闭';
  assert.deepEqual(await linesOf(cashier.page.getByText(closed)), [closed]);
});
