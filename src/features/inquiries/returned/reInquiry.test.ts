import { inquiryDetail } from '#/features/inquiries/inquiryDetailRecords';
import { getInquiryDataSource } from './getInquiryDataSource';
import { canAskAgain, knownPartNumbers, toInquiryDetails } from './reInquiry';

const sent = {
  vin: 'V',
  quantity: '007',
  unknown: { kept: [1] },
  inquiryQuoteStores: [1],
  needs: [
    {
      needId: 1,
      isSupplierAdd: false,
      oeResults: [{ partsNum: 'A1', outOfStocks: [], quoteResults: [], extra: 'x' }, { partsNum: null }],
    },
    { needId: 2 },
    { needId: 3, oeResults: [{ partsNum: '' }] },
    { needId: 4, isSupplierAdd: 'true', oeResults: [{ partsNum: 'S9' }] },
  ],
};

test('the next inquiry begins with the last one as it came, less what suppliers made of it', () => {
  const { needs, inquiryQuoteStores, ...others } = sent;
  expect(toInquiryDetails(sent)).toEqual({
    ...others,
    needs: [
      { needId: 1, isSupplierAdd: false, oeResults: [{ partsNum: 'A1', extra: 'x' }, { partsNum: null }] },
      { needId: 2 },
      { needId: 3, oeResults: [{ partsNum: '' }] },
    ],
  });
  const read = inquiryDetail(sent);
  expect(read && knownPartNumbers(read.detail)).toEqual(['A1', '']);
});

test.each([
  ['RETURNED', {}, true],
  ['ABATE', {}, true],
  ['IS_CLOSED', {}, false],
  ['QUOTE', {}, false],
  ['RETURNED', { isAccident: true }, false],
  ['RETURNED', { markedType: 'MODIFY_VIN', inquiryVinModifyRecord: { newInquiryId: 'X2' } }, false],
  ['RETURNED', { markedType: 'OTHER', inquiryVinModifyRecord: { newInquiryId: 'X2' } }, true],
])('an inquiry that is %s, with %j, can be asked for again: %s', (statusId, more, isPossible) => {
  const read = inquiryDetail({ statusId, needs: [], ...more });
  expect(read && canAskAgain(getInquiryDataSource(read.detail).inquiryHeader)).toBe(isPossible);
});
