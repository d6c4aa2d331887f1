import { testPlatform } from '#preview/testing/seams';
import { createPartsSender } from './sendParts';

const company = { companyAreaId: '', companyTeamId: '' };
const vin = 'LSVAB2183E2104526';

test.each([
  ['a new inquiry', undefined, 'POST /inquiry_price', ['水箱']],
  ['an inquiry that was there', 'XJ1001' as const, 'PUT /inquiry_price/add', ['水箱', '水泵']],
])('%s gets each part once, whichever answers are lost', async (_name, inquiryId, first, names) => {
  const target = { inquiryId: inquiryId as never, vin };
  const { send } = createPartsSender(target);
  const press = (partsNames: string[]) =>
    send({ ...target, ...company, parts: partsNames.map((partsName) => ({ partsName })) }).catch(() => undefined);
  testPlatform.loseAnswer(first);
  await press(names);
  const later = ['水箱', '节温器'];
  testPlatform.loseAnswer('PUT /inquiry_price/add');
  await press(later);
  expect(await press(later)).toMatchObject({ errorCode: 0 });
  const sent = ['POST', 'PUT'].flatMap((method) => testPlatform.received(`${method} /inquiry_price`));
  const parts = sent.map(({ body }) => (body as { parts: { partsName: string }[] }).parts);
  expect(parts.map((list) => list.map(({ partsName }) => partsName))).toEqual([names, ['节温器']]);
});
