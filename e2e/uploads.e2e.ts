import assert from 'node:assert/strict';
import { test } from './test';

test('nine pictures upload side by side, and one that fails can be tried again', async ({ context, address }) => {
  const page = await context.newPage();
  page.setDefaultTimeout(8000);
  const posts: Record<string, string>[] = [];
  // By name: which picture goes out first is up to the browser, and the first tile is deleted below.
  const refused = new Set(['IMG_2003', 'IMG_2005']);
  await context.route('**/platform/pictures', async (route) => {
    const request = route.request();
    posts.push(request.headers());
    const [name = ''] = /IMG_\d+/.exec(request.postData() ?? '') ?? [];
    if (refused.delete(name)) await route.fulfill({ status: 403, body: '<Error>AccessDenied</Error>' });
    else await route.continue();
  });
  const policies: string[] = [];
  page.on('request', (request) => request.url().includes('/oss/config') && policies.push(request.url()));

  await page.goto(`${address}/kit.html#UploadPartPicComponent`);
  const pictures = page.getByTestId('pictures');
  await page.getByText('添加图片').tap();
  for (const picture of await page.getByRole('dialog').getByRole('button', { name: /^IMG_/ }).all())
    await picture.tap();
  await page.getByText('确定（9）').tap();

  await pictures.getByText('点击重试').nth(1).waitFor();
  await pictures.getByText('上传中').first().waitFor({ state: 'detached' });
  const before = policies.length;
  await pictures.getByLabel('删除图片').first().tap();
  await pictures.getByText('点击重试').first().tap();
  await pictures.getByText('点击重试').first().tap();
  await pictures.getByText('旧件图').nth(7).waitFor();
  assert.ok(policies.length > before, 'a refused policy is not used again');
  assert.ok(posts.every(({ authorization }) => authorization === undefined));

  const sizes = () =>
    pictures
      .locator('img[src*="/platform/pictures/inquiry/"]')
      .evaluateAll((images) => images.map((image) => (image as HTMLImageElement).naturalWidth));
  await page.waitForLoadState('networkidle');
  assert.deepEqual(await sizes(), Array(8).fill(400));
});
