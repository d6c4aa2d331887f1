import { JsonStorage } from '#/core/host/storage';
import { noNetwork, testHost, testPlatform, testStorage } from '#preview/testing/seams';
import { uploadImage, uploadSupplementImage } from './pictureUpload';
import { getOssConfig } from './uploadPolicy';

const KEY = '@velkecapp:ossConfig.inquiry';
const picture = (name: string) => ({ uri: `file:///album/${name}` });
const policyRequests = () => testPlatform.received('GET /oss/config').length;
const forms = () => testPlatform.received('POST /pictures').map(({ body }) => body as Record<string, unknown>);
const refusePictures = (answer: Error | { status: number; body: unknown }) =>
  testPlatform.intercept(({ method }) => (method === 'POST' ? answer : undefined));

test('a picture goes to the store with the signed policy and without the credentials', async () => {
  const address = await uploadSupplementImage('inquiry', picture('a.b.jpg'));
  const [form] = forms();
  const { key, file, ...signed } = form as { key: string; file: File };
  expect(key).toMatch(/^inquiry\/a\.b-\w+\.jpg$/);
  expect(address).toBe(`https://platform.test/pictures/${key}`);
  expect([file.type, `inquiry/${file.name}`]).toEqual(['image/jpg', key]);
  expect(signed).toEqual({
    policy: 'preview-policy',
    OSSAccessKeyId: 'preview',
    success_action_status: '200',
    signature: 'preview-signature',
  });
  expect(testPlatform.received('POST')[0]?.headers.Authorization).toBeUndefined();
});

test.each([
  ['inquiry', false, /^inquiry\/a-\w+\.jpg$/],
  ['certification', false, /^certification\/a-\w+\.jpg$/],
  ['case', false, /^https:\/\/platform\.test\/pictures\/case\/a-\w+\.jpg$/],
  ['inquiry', true, /^https:.+\.jpg\?x-oss-process=style\/shuiyin$/],
])('a picture for %s (watermark: %s) is known by what the platform expects', async (type, hasWatermark, result) => {
  expect(await uploadImage(type, picture('a.jpg'), hasWatermark)).toMatch(result);
});

test('pictures of one name keep apart, and odd names stay readable as addresses', async () => {
  const images = ['1/照片 #1%20.jpg', '2/照片 #1%20.jpg'].map((name) => picture(name).uri);
  const [first = '', second] = await uploadImage('inquiry', { isMoreImages: true, images });
  expect(first).not.toBe(second);
  expect(new URL(first, 'https://x').pathname).toBe(`/${first}`);
});

test('a policy is asked for once in half an hour', async () => {
  jest.useFakeTimers({ now: 1_000_000 });
  await getOssConfig('inquiry');
  jest.setSystemTime(1_000_000 + 1_799_999);
  await getOssConfig('inquiry');
  expect(policyRequests()).toBe(1);
  jest.setSystemTime(1_000_000 + 1_800_000);
  await getOssConfig('inquiry');
  expect(policyRequests()).toBe(2);
  jest.useRealTimers();
});

test.each([
  ['another user', async () => testHost.change({ user: { userLoginId: 'someone else' } })],
  ['another environment', async () => JsonStorage.mergeItem(KEY, { env: 'other' })],
  ['an unreadable entry', async () => JsonStorage.setItem(KEY, '{"expiredAt"')],
])('the stored policy does not serve %s', async (_name, change) => {
  const { user } = testHost.getState();
  await getOssConfig('inquiry');
  await change();
  await getOssConfig('inquiry');
  expect(policyRequests()).toBe(2);
  testHost.change({ user });
});

test('after the store has refused a policy the next try takes a fresh one', async () => {
  refusePictures({ status: 403, body: '<Error>AccessDenied</Error>' });
  await expect(uploadSupplementImage('inquiry', picture('a.jpg'))).rejects.toBeTruthy();
  refusePictures(noNetwork);
  await expect(uploadSupplementImage('inquiry', picture('a.jpg'))).rejects.toBeTruthy();
  expect(policyRequests()).toBe(2);
  testPlatform.intercept(() => undefined);
  await uploadSupplementImage('inquiry', picture('a.jpg'));
  expect(policyRequests()).toBe(2);
});

test('an answer without a policy fails the upload and is not kept', async () => {
  testPlatform.intercept(() => ({ status: 200, body: { errorCode: 700, data: null, message: '不行' } }));
  await expect(uploadImage('inquiry', picture('a.jpg'))).rejects.toThrow();
  expect(testStorage.getItem(KEY)).toBeNull();
});
