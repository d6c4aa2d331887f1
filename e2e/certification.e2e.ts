/*
 * Certifies a garage from photos to the review that is pending, and checks that one already
 * certified gets its result directly. The long test leaves after the photos and enters again, so
 * what was uploaded must outlast the pages that took it. Locators match uncovered pages only, as
 * several pages are stacked on the way.
 */
import { tap } from './tap';
import { test } from './test';

test('a garage certifies itself from four photos, with a break after the first step', async ({ open }) => {
  const { page, back } = await open('QualificationList', {}, { user: 'founder' });
  const on = (name: string) => page.locator(`[data-page=${name}][data-covered=false]`);
  const toPhotos = () => tap(on('QualificationList').getByText('去认证'));

  await toPhotos();
  for (const photo of [1, 2, 3, 4]) {
    // A filled place is labelled 查看照片 instead, so the first 添加照片 is the next empty one.
    await on('Qualification').getByLabel('添加照片').first().tap();
    await tap(page.getByText('相册', { exact: true }));
    await page
      .getByRole('dialog')
      .getByRole('button', { name: `IMG_200${photo}.jpg` })
      .tap();
    await page.getByText('确定（1）').tap();
    // The next photo is begun, and the form left, only after this upload has ended.
    await on('Qualification').getByText('上传中').waitFor({ state: 'detached' });
  }
  await tap(on('Qualification').getByText('下一步'));
  await on('QualificationCommit').getByText('公司全称').waitFor();
  await back();
  await back();

  await toPhotos();
  // nth counts from 0: the fourth photo has to be back before going on, with nothing uploaded a
  // second time.
  await on('Qualification').getByLabel('查看照片').nth(3).waitFor();
  await tap(on('Qualification').getByText('下一步'));
  const form = on('QualificationCommit');
  await form.getByLabel('法人代表').fill('黄小燕');
  await form.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await tap(form.getByText('提交审核').last());
  await tap(on('ApplySuccess').getByText('我知道了'));
  await tap(on('QualificationList').getByText('资料审核中'));
  await on('QualificationDetail').getByText('待审核').waitFor();
});

test('a garage that is certified is told so at once', async ({ open }) => {
  const { page } = await open('QualificationList');
  await page.getByText('已认证').first().tap();
  await page.getByText('审核通过').waitFor();
});
