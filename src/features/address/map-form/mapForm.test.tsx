/*
 * Drives the whole map form against a simulated platform: the tests type into fields, announce a
 * picked place as an event and press save. They then look at what reached the platform, which
 * events were heard, what the host was told and what the store holds. Most of them use the shared
 * helpers below, and some make the platform fail, lose an answer or hold one back to reach the
 * paths between sending and telling.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import type { RouteParams } from '#/core/navigation/routeUri';
import { AppStore } from '#/store/AppStore';
import { updateLocation } from '#/store/mallHome';
import { findPlaces } from '#preview/platform/address/places';
import { holdBack } from '#preview/testing/holdBack';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { sampleAddress } from '#preview/testing/sampleAddress';
import { testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press, pressInTurn } from '#preview/testing/user';
import { LocateAndUpdateAddressScreen } from './LocateAndUpdateAddressScreen';

playTime();

/**
 * Collects pairs of name and payload in the order in which they were emitted, so a test can check
 * the sequence as well.
 */
const heard = listenTo(
  DeviceEventName.AREA_ADDRESS_LIMIT,
  DeviceEventName.SET_SELECTED_ADDRESS,
  DeviceEventName.SET_REFRESH_ADDRESS,
);

const former = sampleAddress('/address/post_addresses');
const open = (params: RouteParams = {}) => renderScreen(LocateAndUpdateAddressScreen, 'LocateAndUpdateAddress', params);
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const pickOnMap = async (name: string) => {
  const [place] = findPlaces({}, name);
  // Fails with the name that was sought, rather than later with a form that has no place.
  if (!place) throw new Error(`No place ${name}`);
  // Stands in for the map page: the form learns of a pick through this event alone. The wait
  // afterwards lets the lookup of the areas finish.
  await act(async () => emitDeviceEvent('updateAddressData', { address: place }));
  await pass();
};
const save = async () => {
  await pass(700);
  await press('保存');
};
/**
 * Leaves out reads such as the address list, so an empty result means that nothing was written.
 */
const sent = () => testPlatform.received('/address').filter(({ method }) => method === 'POST' || method === 'PUT');

// Also covers the cleaning of texts: blanks and the emoji leave the name, "138-0013a8000" becomes
// 13800138000, and "2 楼" loses its blank.
test('a new address is saved with the texts, the areas and the position of one place', async () => {
  await open();
  type('收货人', ' 王 师傅😀 ');
  type('手机号码', '138-0013a8000');
  type('门牌号', '2 楼');
  await pickOnMap('天河汽配城');
  await save();
  expect(sent().map(({ body }) => body)).toEqual([
    {
      provinceGeoId: 'CN-44',
      cityGeoId: '4401',
      countyGeoId: '440102',
      villageGeoId: '44010202',
      isAccurate: true,
      receiverName: '王师傅',
      cellphone: '13800138000',
      contactTel: '',
      address: '广汕一路318号天河汽配城A&B座',
      houseNumber: '2楼',
      isDefault: false,
      source: 'APP',
      longitude: 113.3702,
      latitude: 23.1931,
    },
  ]);
  expect([toasts(), told('pop').length]).toEqual([['保存成功'], 1]);
  expect(heard).toEqual([['SET_REFRESH_ADDRESS', undefined]]);
});

// Follows `isElsewhere`: only a place that was known exactly and lies at another position empties
// the house number. The last case picks the same other place as the first, but from an inexact
// one, and keeps "3号仓".
test.each([
  ['goes with another place', {}, '石井钣喷中心', ''],
  ['stays when the place is picked once more', {}, '顺达汽车维修', '3号仓'],
  ['stays when the place was not known exactly', { isAccurate: false }, '石井钣喷中心', '3号仓'],
])('a house number %s', async (_name, known, picked, houseNumber) => {
  await open({ addressDetail: { ...former, ...known } });
  await pickOnMap(picked);
  await save();
  expect(sent().map(({ body }) => body)).toMatchObject([{ houseNumber }]);
});

// Each case adds one field to the one before or spoils it, which fixes the order of the checks:
// name, phone number, place.
test.each([
  [{}, '请输入姓名'],
  [{ 收货人: '王' }, '请输入手机号'],
  [{ 收货人: '王', 手机号码: '2380013800' }, '亲，请填写真实的“手机号码”~'],
  [{ 收货人: '王', 手机号码: '13800138000' }, '请输入详细地址'],
])('an address of which only %j is typed is not saved', async (typed, said) => {
  await open();
  for (const [label, text] of Object.entries(typed)) type(label, text);
  await save();
  expect(toasts()).toEqual([said]);
  expect(sent()).toEqual([]);
});

test('a place without its town is saved once a town of its own county is chosen', async () => {
  await open({ addressDetail: former });
  await pickOnMap('人和镇新建物流园');
  await save();
  expect(toasts()).toEqual(['请点击选择地址街道信息']);

  // The town chosen here lies in another county than the place, so `withTown` returns the place as
  // it was and the hint must remain.
  await pressInTurn('前往', '白云区', '天河区', '棠下街道');
  expect(screen.getByText('请点击选择地址街道信息')).toBeTruthy();

  await pass(600);
  await pressInTurn('前往', '天河区', '白云区', '人和镇');
  expect(screen.queryByText('前往')).toBeNull();
  await save();
  expect(sent().map(({ body }) => body)).toMatchObject([{ countyGeoId: '440101', villageGeoId: '44010104' }]);
});

// An error and a success without data must end alike: the place stays unlocated, and the area ids
// of the former address are not sent with the new street.
test.each([
  ['could not be learnt', 9],
  ['the platform has none for', 0],
])('a place whose areas %s is not saved with those of another one', async (_why, errorCode) => {
  await open({ addressDetail: former });
  const body = { errorCode, data: null, message: '定位服务繁忙' };
  testPlatform.intercept(({ url }) => (url.includes('platform_address') ? { status: 200, body } : undefined));
  await pickOnMap('大沥汽配市场');
  await save();
  expect(toasts()).toEqual(['定位服务繁忙', '保存失败，请重新选择地址']);
  expect(sent()).toEqual([]);
  // The platform answers again, and the second save locates the place by itself, without another
  // pick.
  testPlatform.intercept(() => undefined);
  await save();
  expect(sent().map(({ body }) => body)).toMatchObject([{ cityGeoId: '4403', address: '广佛路99号大沥汽配市场' }]);
});

test('the settlement gets the changed address under its new id, even when the list does not load', async () => {
  await open({ addressDetail: { ...former, isDefaultAddress: undefined }, isFromOrderSettle: true });
  testPlatform.intercept(({ url }) => (url.includes('post_addresses') ? { status: 500, body: '' } : undefined));
  type('手机号码', '13900139000');
  await save();
  // With the list failing there is no full address to find, so the settlement gets the bare id.
  const address = { id: 'A2001' };
  expect(heard).toEqual([['AREA_ADDRESS_LIMIT', { address, isUpdate: true }]]);
  expect(AppStore.getState().user.selectedAddressId).toBe('A2001');
});

test('a change whose answer was lost is not made twice', async () => {
  await open({ addressDetail: former, isSelectedAddress: true });
  testPlatform.loseAnswer('PUT /address');
  type('手机号码', '13900139000');
  await save();
  await save();
  // The first save reached the platform though its answer did not come back. The second finds the
  // changed address in the list and takes it as done, so no other request goes out.
  expect(sent()).toHaveLength(1);
  expect(sent()[0]?.body).toMatchObject({ isDefault: true });
  const actualAddress = '广东省广州市白云区太和镇大源北路 88 号3号仓';
  expect(heard).toMatchObject([
    // The list must not offer the former id to who leaves without saving again.
    ['SET_REFRESH_ADDRESS', undefined],
    ['SET_SELECTED_ADDRESS', { addressId: 'A2001', contactNumber: '13900139000', actualAddress }],
    ['SET_REFRESH_ADDRESS', undefined],
  ]);
});

test('a page of the host learns of the address as it is, though only a number was corrected', async () => {
  // The mall delivers to another address than the one being changed, so its location must still be
  // A9 at the end.
  AppStore.dispatch(updateLocation({ addressId: 'A9', address: '天安门广场', cityGeoId: '1351' }));
  for (const isFrom of ['inquiry', 'mall']) {
    await open({ addressDetail: former, action: 'complete', isFrom });
    type('手机号码', '13900139000');
    await save();
    screen.unmount();
    // Gives the second round a fresh platform. What the host was told outlasts this, as the events
    // of both rounds are expected below.
    testPlatform.reset();
  }
  // The inquiry page gets the place as one text, without the house number "3号仓"; the mall gets ids
  // and names one by one.
  expect(told('event')).toMatchObject([
    {
      name: 'updateInquiryAddress',
      payload: {
        addressId: 'A2001',
        contactNumber: '13900139000',
        actualAddress: '广东省广州市白云区太和镇大源北路 88 号',
      },
    },
    {
      name: 'updateAddress',
      payload: { addressId: 'A2001', cityGeoId: '4401', villageGeoName: '太和镇', address: '大源北路 88 号' },
    },
  ]);
  expect(AppStore.getState().mallHome.location?.addressId).toBe('A9');
});

test('where the mall delivers moves with its address, and keeps nothing of the former place', async () => {
  AppStore.dispatch(updateLocation({ ...former, addressId: former.id }));
  await open({ addressDetail: former });
  await pickOnMap('大沥汽配市场');
  await save();
  const { location } = AppStore.getState().mallHome;
  // The location keeps the street alone, with its blanks, whereas the saved address also holds the
  // name of the picked place.
  expect(location).toMatchObject({ addressId: 'A2001', cityGeoId: '4403', address: '广佛路 99 号' });
  expect(location).not.toHaveProperty('actualAddress');
});

test('what was typed is not left without a question', async () => {
  await open();
  type('门牌号', '4栋204室');
  fireEvent.press(screen.getByLabelText('返回'));
  expect(told('pop')).toEqual([]);
  await press('确认');
  await pass(300);
  expect(told('pop')).toHaveLength(1);
});

test('while an address is being saved, going back asks nothing', async () => {
  await open({ addressDetail: former });
  type('手机号码', '13900139000');
  const release = holdBack('PUT /address');
  await save();
  fireEvent.press(screen.getByLabelText('返回'));
  // The request is still held back here, so the typed number counts as a change, and only the
  // running save keeps the question away.
  expect(screen.queryByText('取消')).toBeNull();
  release();
  await pass();
  // Going back was pressed and the save has ended too, yet the page may be left only once.
  expect(told('pop')).toHaveLength(1);
});
