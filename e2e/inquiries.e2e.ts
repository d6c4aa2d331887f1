/*
 * Tests the inquiry list and two ways on from it: asking again for a returned inquiry, and sending
 * a supplement with pictures. The supplement is checked by the request that leaves the page, with
 * one upload made to fail on the way. The last test scrolls through the whole list to show that
 * its rows are not all kept in the document.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { SubmittedSupplement } from '#/features/inquiries/supplementRecords';
import { test } from './test';

const INQUIRY_TAB = 1;
/**
 * As a constant tuple it can be spread into the arguments of open, while the first test takes it
 * apart to add the platform.
 */
const tabs = ['mainPage/Tabs2', { tabIndex: INQUIRY_TAB }, { kind: 'native' }] as const;

for (const platform of ['android', 'ios'] as const) {
  test(`a returned inquiry is found by the filter and asked for again, on ${platform}`, async ({ open }) => {
    const { page, back } = await open(tabs[0], tabs[1], { ...tabs[2], platform });
    await page.getByText('筛选').tap();
    // The state and the name stand in the rows of the list as well, so they are looked for in the
    // drawer.
    const drawer = page.getByTestId('modal');
    await drawer.getByText('已退回').tap();
    await drawer.getByText('李美玲').tap();
    await drawer.getByText('确定').tap();
    // The filter has taken effect once the other inquiry is gone; before that, the rows may still
    // move under the tap.
    await page.getByText('(XD3001)').waitFor({ state: 'detached' });
    await page.getByText('李美玲(XD3002)').tap();
    await page.getByText(/^原因：上传的图片与车型不符/).waitFor();
    await page.getByText('重新询价', { exact: true }).tap();

    const form = page.locator('[data-page="inquiry/replacement/require"]');
    await form.getByText('发动机舱盖左侧铰链螺栓防尘帽（原车颜色） × 12').waitFor();
    assert.equal(await form.getByRole('listitem').count(), 3, 'a part that a supplier added is not asked for');
    await form.getByRole('button', { name: '发布询价' }).tap();
    // The list begins anew, and is still narrowed.
    await page.locator('[data-page=ZuInquiryDetail]').waitFor({ state: 'detached' });
    await back();
    await page.getByText('李美玲(XD3002)').waitFor();
  });
}

test('a supplement arrives with the picture whose upload failed at first', async ({ context, open }) => {
  let refusals = 1;
  // Set on the context before the page opens, so that no upload can slip past it.
  await context.route('**/platform/pictures', async (route) => {
    refusals -= 1;
    // Counts down from 1: the first upload brings it to 0 and is refused, the next ones make it
    // negative and pass. Two pictures and one retry make three requests.
    if (refusals === 0) await route.fulfill({ status: 403, body: '<Error>AccessDenied</Error>' });
    else await route.continue();
  });
  const { page } = await open('InquirySupplementInfo', { inquiryId: 'XD3001' });
  const sent: SubmittedSupplement[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/inquiries/resources_supplement')) sent.push(request.postDataJSON());
  });
  // The second part, counted from 0; its records are the ones with XD3001-2 at the end.
  await page.getByText('上传旧件图').nth(1).tap();
  const album = page.getByRole('dialog');
  for (const position of [0, 1]) await album.getByRole('button', { name: /^IMG_/ }).nth(position).tap();
  await album.getByText('确定（2）').tap();
  await page.getByText('点击重试').waitFor();
  await page.getByLabel('配件2的备注').fill('前轮，带报警线');

  // With a picture still missing, this press must bring the hint and send nothing; the check for a
  // single request below relies on that.
  await page.getByText('提交', { exact: true }).tap();
  await page.getByText('有图片还未上传成功，请等待、重试或删除后再提交').waitFor();
  await page.getByText('点击重试').tap();
  // Another part has one already.
  await page.getByText('旧件图', { exact: true }).nth(2).waitFor();
  // A button takes no second press so soon.
  await sleep(600);
  await page.getByText('提交', { exact: true }).tap();
  await page.getByText('立即提交').tap();
  await page.locator('[data-page=InquirySupplementInfo]').waitFor({ state: 'detached' });

  const [supplement, ...others] = sent;
  assert.deepEqual(others, []);
  // The address of an upload differs from run to run, so one of the expected form is replaced by a
  // fixed word. A record without an address, or with an odd one, keeps its value and fails the
  // comparison.
  assert.deepEqual(
    supplement?.resourcesSupplementList.map(({ sourceId, resourceName, resourceValue = '' }) => [
      sourceId,
      resourceName,
      resourceValue.replace(/^http.*\/pictures\/inquiry\/.*\.jpg$/, 'uploaded'),
    ]),
    [
      ['XD3001-2', 'OLD_PART_PICTURE', 'uploaded'],
      ['XD3001-2', 'OLD_PART_PICTURE', 'uploaded'],
      ['XD3001-2', 'PART_NUM_DESCRIPTION', '前轮，带报警线'],
    ],
  );
});

test('of 500 inquiries only those near the window are drawn', async ({ open }) => {
  const { page } = await open(...tabs);
  const rows = page.locator('[data-page=InquiryListTab]').getByText(/\(XD\d+\)$/);
  await rows.first().waitFor();
  // The wheel acts on what lies under the pointer, so it has to be above the list first.
  await page.mouse.move(180, 400);
  while (!(await page.getByText('没有更多了~').isVisible())) {
    // A list that is at its end before it has drawn its rows notices only when it is moved again, as by a finger.
    await page.mouse.wheel(0, -100);
    // Goes on until the closing line is visible, which means that every page of the list has been
    // loaded.
    await page.mouse.wheel(0, 3000);
  }
  // Counted at the very end, when all rows would be in the document if none were dropped. The
  // lower bound rules out a list that draws nothing.
  const drawn = await rows.count();
  assert.ok(drawn > 0 && drawn < 80, `${drawn}`);
});
