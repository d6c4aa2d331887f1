import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { AddOrEditAddressScreen } from '#/features/address/area-form/AddOrEditAddressScreen';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { sampleAddress } from '#preview/testing/sampleAddress';
import { testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press, pressInTurn } from '#preview/testing/user';
import { JyAddressListScreen } from './JyAddressListScreen';

playTime();

const heard = listenTo(DeviceEventName.SELECTED_ITEM_ADDRESS);

const former = sampleAddress('/address/list');

const openList = async () => {
  await renderScreen(JyAddressListScreen, 'JyAddressList', { address: { id: 'A1001' } });
  await pass();
};
const openForm = async (params = {}) => {
  await renderScreen(AddOrEditAddressScreen, 'AddOrEditAddress', params);
  await pass();
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const save = async () => {
  await pass(600);
  await press('保存');
};

test('the order gets the address that is pressed, unless nothing can be delivered there', async () => {
  await openList();
  await press('周敏');
  expect([toasts(), heard]).toEqual([['请完善收货地址'], []]);
  await press('黄伟');
  expect(heard).toMatchObject([['SELECTED_ITEM_ADDRESS', { itemAddress: { id: 'A1003', cellphone: '13500006688' } }]]);
  expect(told('pop')).toHaveLength(1);
});

test('a changed address replaces the order’s, and when it is deleted the order has none', async () => {
  await openList();
  await openForm({ addressItem: former });
  type('手机号码', '13900139000');
  await save();
  expect(toasts()).toEqual(['更新地址成功']);
  const [{ body } = {}] = testPlatform.received('PUT /address/A1001');
  const { countyGeoId, villageGeoId, villageGeoName, contactTel } = former;
  const kept = { countyGeoId, villageGeoId, villageGeoName, contactTel };
  expect(body).toMatchObject({ ...kept, cellphone: '13900139000', address: '大源北路88号' });
  expect(heard).toMatchObject([['SELECTED_ITEM_ADDRESS', { itemAddress: { id: 'A2001', cellphone: '13900139000' } }]]);
  screen.unmount();

  await renderScreen(JyAddressListScreen, 'JyAddressList', { address: { id: 'A2001' } });
  await pass();
  await press('删除');
  expect(heard).toHaveLength(1);
  fireEvent.press(screen.getAllByText('删除')[0] as never);
  await pass();
  expect(heard.at(-1)).toEqual(['SELECTED_ITEM_ADDRESS', {}]);
});

test.each([
  ['deleted', 'DELETE', () => press('删除')],
  [
    'changed',
    'PUT',
    async () => {
      await openForm({ addressItem: former });
      type('手机号码', '13900139000');
      await save();
    },
  ],
])('the order does not keep an address that was %s though the answer was lost', async (_name, method, act) => {
  testPlatform.intercept(({ url }) =>
    url.endsWith('/list') ? { status: 200, body: { errorCode: 0, data: [former] } } : undefined,
  );
  await openList();
  testPlatform.intercept(() => undefined);
  testPlatform.loseAnswer(`${method} /address`);
  await act();
  expect(heard).toEqual([['SELECTED_ITEM_ADDRESS', {}]]);
});

test('an address that was saved with an empty success is not saved twice', async () => {
  await openForm({ addressItem: former });
  type('手机号码', '13900139000');
  const saved = { ...former, id: 'A2001', cellphone: '13900139000', address: '大源北路88号' };
  testPlatform.intercept(({ method }) => ({
    status: 200,
    body: { errorCode: 0, data: method === 'PUT' ? null : [saved] },
  }));
  await save();
  await save();
  expect(testPlatform.received('PUT /address')).toHaveLength(1);
  expect(toasts()).toEqual(['没有收到平台答复，请再点一次，不会重复提交', '更新地址成功']);
});

test.each([
  [{ 固定电话: '02' }, '亲，请填写真实的“固定号码”~'],
  [{}, '请选择所在地区'],
])('an address with %j is not saved', async (typed, said) => {
  await openForm();
  for (const [label, text] of Object.entries({ 收货人: '王', 手机号码: '13800138000', ...typed })) type(label, text);
  await save();
  expect([toasts(), testPlatform.received('POST /address')]).toEqual([[said], []]);
});

test('an area that was chosen halfway is there when its sheet opens again', async () => {
  await openForm();
  await press('省市区县、乡镇等');
  await pass(1000);
  await press('广州');
  await pass(1000);
  fireEvent.press(screen.getByLabelText('关闭'));
  await pass(1000);
  await press('省市区县、乡镇等');
  await pass(1000);
  expect(screen.getByText('白云区')).toBeTruthy();
});

test('a chosen area and a detail address from its page make an address, and leaving unsaved asks', async () => {
  await openForm();
  await press('省市区县、乡镇等');
  await pressInTurn('广州', '越秀区');
  fireEvent.press(screen.getByLabelText('返回'));
  await press('取消');
  expect(told('pop')).toEqual([]);
  type('收货人', '王');
  type('手机号码', '13800138000');
  await act(async () => emitDeviceEvent('UPDATE_DETAIL_ADDRESS', { detailedAddress: '永福路 45 号😀' }));
  await save();
  expect(testPlatform.received('POST /address').map(({ body }) => body)).toMatchObject([
    { countyGeoName: '越秀区', villageGeoId: '', villageGeoName: '', address: '永福路45号' },
  ]);
});

test('an address that was deleted elsewhere leaves the list, and the order, with the press that can’t delete it', async () => {
  await openList();
  await testPlatform.adapter({ method: 'delete', url: '/address/A1001' } as never);
  fireEvent.press(screen.getAllByText('删除')[0] as never);
  await pass();
  expect([toasts(), heard]).toEqual([['地址不存在'], [['SELECTED_ITEM_ADDRESS', {}]]]);
  expect(screen.queryByText('陈志强')).toBeNull();
});
