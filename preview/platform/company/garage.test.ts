/*
 * Checks through the app's services that a place found on the map can be saved and edited as an
 * address, and that orders are paged and filtered. The addresses start from addressAt, which looks
 * up a place by keyword and then asks for the areas at its position.
 */
import { getJyOrderList } from '#/features/orders/ordersService';
import {
  createAddress,
  getNearbyAddress,
  getPlatformAddress,
  getSubGeosExists,
  getVelkAddressList,
  type MapAddress,
  updateAddress,
} from '#/services/addressService';

const receiver = {
  receiverName: '王 & 李',
  cellphone: '13926012345',
  contactTel: '',
  houseNumber: '',
  address: '鹤龙七路',
};
const addressAt = async (keyword: string): Promise<MapAddress> => {
  // The position -1 counts as unknown, so only the keyword chooses the place and the first match
  // is taken.
  const found = await getNearbyAddress({ latitude: -1, longitude: -1, keyword });
  const { longitude = 0, latitude = 0 } = found.data?.nearbyAddress?.[0] ?? {};
  const { data } = await getPlatformAddress(longitude, latitude);
  const { provinceGeoId, cityGeoId, countyGeoId, villageGeoId } = data ?? {};
  return {
    ...receiver,
    provinceGeoId: provinceGeoId ?? '',
    cityGeoId: cityGeoId ?? '',
    countyGeoId: countyGeoId ?? '',
    villageGeoId: villageGeoId ?? '',
    isAccurate: true,
    isDefault: false,
    source: 'APP',
    longitude,
    latitude,
  };
};

test('a place on the map becomes an address, which is incomplete as long as its district has towns and it has none', async () => {
  // This place lies in 白云区 but names no town, although the district has some.
  const incomplete = await addressAt('人和镇');
  expect(incomplete.villageGeoId).toBe('');
  expect((await getSubGeosExists(incomplete.countyGeoId)).data).toBe(true);
  await createAddress(incomplete);
  // A new address is expected at the end of the list.
  const created = (await getVelkAddressList()).data?.at(-1);
  expect(created).toMatchObject({ receiverName: '王 & 李', countyGeoName: '白云区', isComplete: false });

  const { data } = await updateAddress(created?.id ?? '', await addressAt('石井'));
  const changed = (await getVelkAddressList()).data?.at(-1);
  // The id is compared with the one the edit returned, not with the one that was edited.
  expect(changed).toMatchObject({ id: data?.addressId, villageGeoName: '石井街道', isComplete: true });
});

test('orders come in pages, narrowed by what was asked for', async () => {
  const page = async (request: object) => (await getJyOrderList({ pageNumber: 1, pageSize: 20, ...request })).data;
  const first = await page({});
  const last = await page({ pageNumber: 51 });
  // Page 51 lies past the 50 full pages and comes back empty instead of failing.
  expect([first?.data?.length, first?.total_page, last?.data?.length]).toEqual([20, 50, 0]);
  const sent = await page({ statusId: 'ORDER_SENT', searchContext: '4526' });
  // Without this check an empty page would pass, as the loop below would have nothing to compare.
  expect(sent?.data?.length).toBeGreaterThan(0);
  for (const order of sent?.data ?? []) expect(order).toMatchObject({ statusId: 'ORDER_SENT', carBrandId: 'VW' });
});
