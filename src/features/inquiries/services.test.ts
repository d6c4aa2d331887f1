import { addInquiryPriceParts, getCarModel, getMatchVehicleType } from '#/features/identification/epcService';
import { getPartDetailV2, getStandardNames } from '#/features/identification/standardNameService';
import { getProductSets } from '#/uncalled/inquiries/masterDataService';
import { ok } from '#preview/platform/routing';
import { testPlatform } from '#preview/testing/seams';
import { getBombPic } from './masterDataService';
import { getInquiryPriceDetail, getQuotesPriceDetail } from './purchaseInquiryService';

const awkward = '5Q0 6/15&A#1+2?';
const written = encodeURIComponent(awkward);
const added = { parts: [], companyAreaId: '', companyTeamId: '' };

test.each<[string, () => Promise<unknown>, string]>([
  ['a VIN', () => getCarModel(awkward), `/inquiries/car_models?vin=${written}`],
  [
    'part numbers',
    () => getMatchVehicleType(awkward, [awkward, 'B2']),
    `/maindata/oe_search?brandId=${written}&oeCode=${written},B2`,
  ],
  [
    'the numbers of an exploded view',
    () => getBombPic(awkward, ['A1', awkward]),
    `/maindata/bomb_pic?vin=${written}&partsNum=A1,${written}`,
  ],
  [
    'a typed name',
    () => getStandardNames(awkward, awkward),
    `/maindata/standard_names?vin=${written}&keyWord=${written}`,
  ],
  [
    'a part name',
    () => getPartDetailV2({ vin: awkward, standardName: awkward }),
    `/maindata/fast_oe/v2?standardName=${written}&vin=${written}`,
  ],
  ['a kit', () => getProductSets(awkward, awkward), `/mobile/maindata/product_set/${written}?vin=${written}`],
  ['an inquiry', () => getInquiryPriceDetail(awkward), `/inquiry_price/${written}`],
  ['an inquiry with more parts', () => addInquiryPriceParts(awkward, added), `/inquiry_price/add/${written}`],
  ['a purchase inquiry', () => getQuotesPriceDetail(awkward), `/quote/${written}`],
])('%s reaches the platform as it is', async (_name, request, path) => {
  testPlatform.intercept(() => ({ status: 200, body: ok(null) }));
  await request();
  expect(testPlatform.received()[0]?.url).toBe(path);
});
