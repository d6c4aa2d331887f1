import type { ApiResponse } from '#/core/http/ApiResponse';
import { nobodyKnows } from '#/core/http/refusals';
import type { MapAddress } from '#/services/addressService';
import { ok, refused } from '#preview/platform/routing';
import { testPlatform, timeOut } from '#preview/testing/seams';
import { createSaver } from './createSaver';

const address: MapAddress = {
  provinceGeoId: 'CN-44',
  cityGeoId: '4401',
  countyGeoId: '440103',
  villageGeoId: '',
  receiverName: '何志远',
  cellphone: '13700137000',
  contactTel: '',
  address: '永福路45号',
  houseNumber: '',
  isAccurate: true,
  isDefault: false,
  source: 'APP',
  longitude: 113.2915,
  latitude: 23.1497,
};
const sent = () => testPlatform.received('/address').flatMap(({ method, url }) => (method === 'GET' ? [] : [url]));

test.each([
  ['new', undefined, '/address'],
  ['changed', 'A1001', '/address/A1001'],
])('what is corrected after a lost answer goes over the %s address', async (_name, id, url) => {
  const save = createSaver();
  testPlatform.loseAnswer(url);
  await expect(save({ id, address })).rejects.toMatchObject({ code: timeOut.code });
  const answer = await save({ id, address: { ...address, houseNumber: '2楼' } });
  expect(answer).toMatchObject({ errorCode: 0, data: { addressId: 'A2002' } });
  expect(sent()).toEqual([url, '/address/A2001']);
});

const press = (save: ReturnType<typeof createSaver>) => save({ address }).catch((failure) => failure);
const answerList = (body: ApiResponse) =>
  testPlatform.intercept(({ url }) => (url === '/address/list' ? { status: 200, body } : undefined));

test('the first address is sent again when it has not arrived, though there is no list yet', async () => {
  const save = createSaver();
  testPlatform.intercept(() => timeOut);
  await press(save);
  answerList(ok(null));
  expect(await press(save)).toMatchObject({ errorCode: 0 });
  expect(sent()).toEqual(['/address', '/address']);
});

test('a list that is refused keeps nobody from saving: who is told that nobody can know presses again', async () => {
  const save = createSaver();
  testPlatform.intercept(() => timeOut);
  await press(save);
  answerList(refused(655, '登录已失效'));
  for (const _press of [1, 2]) expect(await press(save)).toMatchObject({ code: 655 });
  answerList(refused(700, '无权限'));
  expect([await press(save), sent().length]).toEqual([nobodyKnows, 1]);
  expect([await press(save), sent().length]).toEqual([expect.objectContaining({ errorCode: 0 }), 2]);
});

test('an address of which only the position was changed is not taken for saved', async () => {
  await createSaver()({ address });
  const save = createSaver();
  const moved = { id: 'A2001', address: { ...address, latitude: 23.1517 } };
  testPlatform.intercept(({ method }) => (method === 'PUT' ? timeOut : undefined));
  await expect(save(moved)).rejects.toMatchObject({ code: timeOut.code });
  testPlatform.intercept(() => undefined);
  await save(moved);
  expect(sent()).toEqual(['/address', '/address/A2001', '/address/A2001']);
});
