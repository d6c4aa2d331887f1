/*
 * Edits a saved address through the address service and reads the plain list back: the position
 * survives while the place stays the same, and is '' once the county differs.
 */
import { getAddressList, updateAddress } from '#/services/addressService';
import { sampleAddress } from '#preview/testing/sampleAddress';

const areas = { provinceGeoId: 'CN-44', cityGeoId: '4401', countyGeoId: '440101', villageGeoId: '44010101' };

test.each([
  ['stays with a corrected number', {}, '113.3388'],
  ['goes with the county', { countyGeoId: '440103' }, ''],
])('the position of an address %s', async (_name, changed, longitude) => {
  const { id, receiverName = '', contactTel = '' } = sampleAddress('/address/list');
  const names = { provinceGeoName: '', cityGeoName: '', countyGeoName: '', villageGeoName: '' };
  // The street lacks the spaces of '大源北路 88 号' in the sample data, so the first case holds only if
  // spacing doesn't count as a move.
  const receiver = { receiverName, contactTel, cellphone: '13900139000', address: '大源北路88号' };
  await updateAddress(id, { ...areas, ...names, ...receiver, ...changed });
  const { data } = await getAddressList();
  expect(data?.[0]).toMatchObject({ id: 'A2001', longitude });
});
