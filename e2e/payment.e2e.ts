/*
 * Follows money from the order to the cashier: one test goes from a VIN to a paid order with a
 * password, the others pay one order by each outside method. Checkout requests are recorded as the
 * page sends them, and the amounts shown on screen are compared with them in whole cents.
 * Recording has to begin before the first payment, since earlier requests can't be recovered.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { CheckoutRequest } from '#/features/payment/paymentService';
import { sampleVins } from '../preview/platform/identification/sampleCars';
import { tap } from './tap';
import { test } from './test';

/**
 * The array is returned at once and grows with each later checkout request, so read it only after
 * the payment has come to its end.
 */
const checkouts = (page: Page) => {
  const sent: CheckoutRequest[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/checkout_order')) sent.push(request.postDataJSON() as CheckoutRequest);
  });
  return sent;
};

const pageOf = (page: Page, name: string) => page.locator(`[data-page="${name}"]`);

/** Of the amount at the end of a text. */
const centsIn = (text: string) => Math.round(Number(text.replace(/^.*¥|,/gs, '')) * 100);

const typePassword = async (page: Page, password: string) => {
  await page.getByLabel('支付密码').fill(password);
  await page.getByRole('button', { name: '确定' }).tap();
};

for (const platform of ['android', 'ios'] as const) {
  test(`a car is found, its parts are asked for, bought and paid on ${platform}`, async ({ open }) => {
    const { page } = await open(undefined, {}, { platform });
    const sent = checkouts(page);
    await page.getByLabel('VIN码', { exact: true }).tap();
    for (const key of sampleVins.oneModel) await page.locator('.keyboard').getByText(key, { exact: true }).tap();
    const parts = pageOf(page, 'jyinquiry/circle');
    for (const part of ['前刹车片', '机油滤清器']) await parts.getByLabel(part).check();
    await parts.getByRole('button', { name: '发布询价' }).tap();

    const inquiries = pageOf(page, 'InquiryListTab');
    await tap(inquiries.getByText('前刹车片x1，机油滤清器x1').first());
    const quotes = pageOf(page, 'inquiry/quotationResult').locator('li');
    for (const need of ['前刹车片', '机油滤清器'])
      await quotes.filter({ hasText: need }).getByRole('checkbox').first().check();
    await page.getByRole('button', { name: '去采购(2)' }).tap();

    const purchase = pageOf(page, 'PurchaseConfirm');
    // The second part is sold by the box.
    const boxed = purchase.getByLabel(/^inquiry_purchaseQuantity_input/).nth(1);
    await boxed.fill('5');
    await boxed.press('Enter');
    await purchase.getByText('已选6件').waitFor();
    await tap(purchase.getByLabel('inquiry_purchaseSettlement_btn'));

    const settlement = pageOf(page, 'NewInquiryOrderConfirm');
    // Read before the order is submitted, as the figure that both checkouts and the order list
    // must repeat. A text ending in ¥1,234.50 becomes 123450; whole cents spare the comparison the
    // rounding errors of fractions.
    const amount = centsIn(await settlement.getByLabel('inquiry_orderConfirmAmountPayable_text').innerText());
    await tap(settlement.getByText('提交订单'));

    const cashier = pageOf(page, 'SubmitOrderResult');
    await tap(cashier.getByText(/^支付￥/));
    // The wrong password comes first. It must reach the platform too, and the retry must ask for
    // the same amount, hence the two entries expected below.
    await typePassword(page, '111111');
    await page.getByText('支付密码错误').waitFor();
    await tap(page.getByText('重试', { exact: true }));
    await typePassword(page, '123456');
    await page.getByText('支付成功').waitFor();
    assert.deepEqual(
      sent.map(({ payAmount, payPw }) => [Math.round(payAmount * 100), payPw]),
      [
        [amount, '111111'],
        [amount, '123456'],
      ],
    );

    await tap(page.getByRole('button', { name: '查看订单' }));
    const orders = pageOf(page, 'OrderListTab');
    await orders.getByText(/DD7001 \(待发货\)/).waitFor();
    const sums = await orders.getByText(/报损总金额/).allInnerTexts();
    // One purchase can be split into several orders. As many sums are taken from the top of the
    // list as the first checkout had order ids, so the new orders must stand first.
    const paid = sums.slice(0, sent[0]?.orderIds.length).reduce((sum, text) => sum + centsIn(text), 0);
    assert.equal(paid, amount);
  });
}

// Each row is a payment method, the phone it is tried on and the name of the button that answers
// in place of the payment app. The answers differ in whether and when a result comes back.
for (const [method, platform, answer] of [
  ['微信支付', 'android', '支付，直接返回，没有结果'],
  ['微信 App 支付', 'ios', '支付'],
  ['支付宝', 'android', '支付，返回后才有结果'],
  ['支付宝（连连）', 'ios', '支付，直接返回，没有结果'],
  ['支付宝小程序（网商银行）', 'android', '支付'],
] as const) {
  test(`an order is paid once by ${method}: ${answer}`, async ({ open }) => {
    const { page } = await open('NewInquiryOrderConfirm', { settleId: 'ST3002' }, { platform });
    const sent = checkouts(page);
    await tap(pageOf(page, 'NewInquiryOrderConfirm').getByText('提交订单'));
    const cashier = pageOf(page, 'SubmitOrderResult');
    await tap(cashier.getByText('展开').last());
    await tap(cashier.getByText(method, { exact: true }));
    await tap(cashier.getByText(/^支付￥/));
    // The button needs an exact name, because 支付 is also the beginning of the longer answers.
    await page.getByRole('dialog').getByRole('button', { name: answer, exact: true }).tap();
    // Where nothing was heard of the payment, the user is asked.
    if (answer.endsWith('没有结果')) await tap(page.getByText('已支付', { exact: true }));
    await page.getByText('支付成功').waitFor();
    // Counts the result pages as well as the requests: a result that arrives late or is confirmed
    // by hand must not open a second page or send a second checkout.
    assert.equal(await pageOf(page, 'OrderPayResult').count(), 1);
    assert.equal(sent.length, 1);
  });
}
