import { getContractSettleItemIds, parseMessageToContractData, signTypeOf } from './contract';

test('a contract lists its parts by store, each store and brand once', () => {
  const item = (storeName: string, brandName: string, ...settleItemIds: string[]) => ({
    storeName,
    brandName,
    settleItemIds,
  });
  const need = [item('A', 'X', '1', '2'), item('B', ''), item('A', 'Y', '2'), item('B', 'X')];
  const message = { vars: [], exAttrs: { allNeed: true, need } };
  expect(parseMessageToContractData(message)).toEqual({
    contractName: '',
    contractUrl: '',
    isAllNeedSign: true,
    stores: [
      { storeName: 'A', contractItems: [need[0], need[2]] },
      { storeName: 'B', contractItems: [need[1], need[3]] },
    ],
    brands: ['X', 'Y'],
  });
  expect(getContractSettleItemIds(message)).toEqual(['1', '2', '2']);
  expect(parseMessageToContractData({ vars: [] })).toMatchObject({ stores: [], brands: [] });
  expect(['INQUIRY', 'INQUIRY_CART', 'ACTIVITY', ''].map(signTypeOf)).toEqual(['INQUIRY', 'INQUIRY', 'MALL', 'MALL']);
});
