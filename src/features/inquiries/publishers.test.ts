/*
 * Tests publishing against a simulated platform whose answers get lost or come back empty. Both
 * cases leave the caller with a rejection although the suppliers may have been asked, and the
 * tests pin down what the publisher remembers of that.
 */
import { samplePriceInquiries } from '#preview/platform/inquiries/sampleInquiries';
import { testPlatform } from '#preview/testing/seams';
import { createPublisher, createRepeater } from './publishers';

const inquiryId = samplePriceInquiries.twoDays;
const ask = (skuIndex: number, ...intentionQualityIds: string[]) => ({
  skuIndex,
  intentionQualityIds,
  inquiriedQualityIds: [],
});
const published = () => testPlatform.received('POST /inquiries').map(({ body }) => body);

test('a part that was asked for without a word stays so when another one is chosen in its place', async () => {
  const publish = createPublisher();
  testPlatform.loseAnswer('POST /inquiries');
  await expect(publish({ inquiryId, parts: [ask(0, 'ORIGINAL')] })).rejects.toBeTruthy();
  await publish({ inquiryId, parts: [ask(1, 'ORIGINAL')] });
  // Part 0 is sent along although it is no longer chosen: its quality has moved to the inquired
  // ones. Part 1 goes out just as it was chosen.
  expect(published()[1]).toMatchObject({
    parts: [{ skuIndex: 0, intentionQualityIds: [], inquiriedQualityIds: ['ORIGINAL'] }, ask(1, 'ORIGINAL')],
  });
});

test.each([
  ['published', createPublisher],
  ['asked again', createRepeater],
])('an inquiry that was %s with an empty success may be there: it is looked for first', async (_name, create) => {
  const publish = create();
  const body = { errorCode: 0, data: null, message: '操作成功' };
  // Only POST is answered this way, so reads of the inquiry are left alone.
  testPlatform.intercept(({ method }) => (method === 'POST' ? { status: 200, body } : undefined));
  await expect(publish({ inquiryId, parts: [ask(0, 'ORIGINAL')] })).rejects.toMatchObject({ refusal: '操作成功' });
  expect(publish.isUnsure()).toBe(true);
});
