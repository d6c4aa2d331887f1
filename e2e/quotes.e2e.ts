/*
 * Checks the page where quotes are chosen. One part follows a choice through a refresh and
 * compares the sheet on screen with what is stored for the order page; the rest watches the layout
 * above a keyboard and how much is drawn for large inquiries. Drawing is measured in changed texts
 * and numbers of elements rather than in time.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { QuoteHandOver, QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { changedTexts } from './changedTexts';
import { test } from './test';

/** The chosen quotes as the sheet shows them: part, price and quantity. */
const readSheet = async (page: Page) => {
  await page.getByLabel('已选配件').tap();
  const quantities = page.getByLabel('数量');
  await quantities.first().waitFor();
  const sheet = await page.getByTestId('modal').innerText();
  // The whole and the decimal part may be separate pieces of text, so white space is allowed
  // between them: ¥961 and .00 become 961.00. Commas are kept.
  const prices = [...sheet.matchAll(/¥\s*([\d,]+)\s*(\.\d\d)/g)].map(([, whole, cents]) => `${whole}${cents}`);
  // The last price in the sheet is the total. It has to be taken off first, so that each price
  // left has a quantity at the same position.
  const total = prices.pop();
  return {
    total,
    quotes: await Promise.all(
      prices.map(async (price, position) => `${price} × ${await quantities.nth(position).inputValue()}`),
    ),
  };
};

/**
 * Writes a stored quote the way readSheet writes a shown one. toFixed puts in no thousands comma,
 * so the two forms agree for prices below 1,000.
 */
const written = ({ quotePrice, quantity }: QuotePriceItem) => `${quotePrice.toFixed(2)} × ${quantity}`;

for (const platform of ['android', 'ios'] as const) {
  test(`what is ordered is what was on the screen, also after a refresh, on ${platform}`, async ({ open }) => {
    const phone = await open('QuotesDetail', { intentionInquiryId: 'CG2006' }, { platform });
    const { page } = phone;
    const quotes = page.getByRole('checkbox');
    // One of each part; by the next look the first costs more, the second is withdrawn and the third sold out.
    for (const position of [0, 3, 6, 9]) await quotes.nth(position).tap();
    await page.getByText('已选4/4种配件').waitFor();

    await page.getByLabel('已选配件').tap();
    // Raises the first quantity to 2 while the last becomes 12. Both must survive the refresh,
    // which drops the second and third choice.
    await page.getByLabel('增加').first().tap();
    await page.getByLabel('数量').last().fill('12');
    await page.getByLabel('关闭').tap();
    await page.getByText('刷新报价').tap();
    await page.getByText('右倒车镜总成：所选报价已失效，请重新选择').waitFor();
    await page.getByText('点火线圈：所选报价已无货，请重新选择').waitFor();

    const shown = await readSheet(page);
    await page.getByTestId('modal').getByText('下单').tap();
    await page.locator('[data-page=ConfirmOrder]').waitFor();
    const stored = await page.evaluate(() => localStorage.getItem('QV_CACHE_JY_INQUIRY_QUOTE_DETAIL'));
    const { inquiryDetail, selectedQuotes } = JSON.parse(stored ?? '') as QuoteHandOver;
    // The total covers just the two that are left: 961 × 2 + 705 × 12 = 1,922 + 8,460 = 10,382.
    assert.deepEqual(shown, { total: '10,382.00', quotes: ['961.00 × 2', '705.00 × 12'] });
    assert.deepEqual(selectedQuotes.map(written), shown.quotes);
    const ids = selectedQuotes.map(({ quotationProductId }) => quotationProductId);
    const inInquiry = inquiryDetail.parts
      .flatMap(({ qualityPrices }) => qualityPrices)
      .flatMap(({ quotePrices }) => quotePrices ?? [])
      .filter(({ quotationProductId }) => ids.includes(quotationProductId));
    // The hand-over holds each chosen quote twice, within the inquiry and in the selection. Both
    // copies must agree in every field and in order, or the next page could show one price and
    // order at another.
    assert.deepEqual(inInquiry, selectedQuotes);
  });
}

test('with the keyboard up, the quantity being typed and the way out stay in sight', async ({ open }) => {
  const { page } = await open('QuotesDetail', { intentionInquiryId: 'CG2005' });
  await page.getByRole('checkbox').first().waitFor();
  for (let position = 0; position < 9; position += 1) await page.getByRole('checkbox').nth(position).tap();
  await page.getByLabel('已选配件').tap();
  const quantity = page.getByLabel('数量').nth(7);
  await quantity.fill('12');
  // What a keyboard leaves of the window.
  await page.setViewportSize({ width: 375, height: 476 });
  await sleep(500);
  const parts = [page.getByLabel('关闭'), quantity, page.getByText('合计：').last()];
  const tops = await Promise.all(parts.map(async (part) => (await part.boundingBox())?.y ?? -1));
  // From top to bottom the close button, the quantity and the total must follow each other, the
  // first below 0. A part without a box counts as -1 and fails.
  assert.ok(
    tops.every((top, position) => top > (tops[position - 1] ?? 0)),
    tops.join(),
  );
});

test('a choice among 960 quotes redraws its own card and the total alone', async ({ open }) => {
  const { page } = await open('QuotesDetail', { intentionInquiryId: 'CG2004' });
  const quotes = page.getByRole('checkbox');
  await quotes.first().tap();
  // The first choice is made and shown before the measuring starts, so its own changes are not
  // counted with those of the second.
  await page.getByText('已选1/80种配件').waitFor();
  const texts = await changedTexts(page, async () => {
    await quotes.nth(1).tap();
    await page.getByText('合计：¥411.65').waitFor();
  });
  assert.ok(texts.length < 10, texts.join('\n'));
});

test('80 parts with 12 quotes each draw less than twice as much as 80 with one', async ({ open }) => {
  // How much is drawn decides how long the page takes to open, whatever else this machine is doing.
  const drawnElements = async (intentionInquiryId: string) => {
    const { page } = await open('QuotesDetail', { intentionInquiryId });
    await page.getByRole('checkbox').first().waitFor();
    const drawn = page.locator('[data-page=QuotesDetail] *');
    let count = 0;
    // Drawing goes on in steps, so the count is final only when it is the same again after a
    // second.
    while (count !== (await drawn.count())) {
      count = await drawn.count();
      await sleep(1000);
    }
    return count;
  };
  // The array awaits its entries from left to right, so the second page is not opened until the
  // first has been counted.
  const [many, few] = [await drawnElements('CG2004'), await drawnElements('CG2005')];
  assert.ok(many < 2 * few, `${many} and ${few}`);
});
