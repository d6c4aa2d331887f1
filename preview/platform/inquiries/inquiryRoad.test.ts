/*
 * Follows inquiries through the app's own request functions, with the simulated platform
 * answering. The first test is one long walk in which each step needs the ids and the state left
 * by the steps before. Looking at a purchase inquiry moves it on, so the number and order of those
 * calls are part of what is tested. The other two tests cover the repetition of an expired inquiry
 * and the writing of part numbers in a request.
 */
import {
  addInquiryPriceParts,
  createInquiryPrice,
  getCarModel,
  getInquiryPriceList,
  getMatchVehicleType,
} from '#/features/identification/epcService';
import { getPartDetailV2, getStandardNames } from '#/features/identification/standardNameService';
import {
  freshInquiryPriceList,
  getInquiryPriceDetail,
  getQuotesPriceDetail,
  publishInquiry,
} from '#/features/inquiries/purchaseInquiryService';
import type { QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { testPlatform } from '../../testing/seams';
import { sampleVins } from '../identification/sampleCars';
import { specialPartNumbers, specialParts } from '../identification/sampleParts';
import { samplePriceInquiries, samplePurchaseInquiries } from './sampleInquiries';

const vin = sampleVins.oneModel;
const companyIds = { companyAreaId: '', companyTeamId: '' };

/** What suppliers are asked for, and how far they are with it. */
const stateOf = ({ data }: { data?: QuotesPriceDetail | null }) => [
  data?.intentionInquiryStatusId,
  ...(data?.parts ?? []).map(({ partsName, qualityPrices }) => [
    partsName,
    ...qualityPrices.map(({ quoteStatus, quotePrices }) => `${quoteStatus} ${quotePrices?.length ?? 0}`),
  ]),
];

it('finds a car, decodes its parts, prices them and brings quotes for them', async () => {
  const car = (await getCarModel(vin)).data?.[0];
  const { data: names } = await getStandardNames(vin, '刹车');
  expect(names?.partNameInfos).toContainEqual({ standard: specialParts.threeDecodes });
  const { data: decodes } = await getPartDetailV2({ vin, standardName: specialParts.threeDecodes });
  // The car is a VW and the name fits exactly, so there is one decode for each of the three kinds.
  expect(decodes).toHaveLength(3);

  const brakePads = { partsName: decodes?.[0]?.fastOeDetail?.stdName, oeCode: decodes?.[0]?.fastOeDetail?.oeCodeTrim };
  const created = await createInquiryPrice({
    vin,
    carBrandId: car?.carBrandCode ?? '',
    ...companyIds,
    parts: [brakePads, { partsName: specialParts.scarceAtFirst }],
  });
  const inquiryId = created.data?.inquiryId ?? '';
  // Joins the inquiry as its third part, at position 2, which the publications below refer to.
  await addInquiryPriceParts(inquiryId, { ...companyIds, parts: [{ partsName: '水泵' }] });
  expect((await getInquiryPriceList()).data?.[0]).toMatchObject({ inquiryId, partsName: '前刹车片，尾门玻璃，水泵' });
  const priced = (await getInquiryPriceDetail(inquiryId)).data?.parts ?? [];
  // The second part has no reference price at first; the refresh below brings one.
  expect(priced.map(({ qualityPrices }) => qualityPrices.length > 0)).toEqual([true, false, true]);
  const refreshed = (await freshInquiryPriceList(inquiryId, companyIds)).data?.parts ?? [];
  expect(refreshed.map(({ qualityPrices }) => qualityPrices.length > 0)).toEqual([true, true, true]);

  // Names the water pump alone, so the other two parts must not turn up among the quotes.
  const published = await publishInquiry({
    inquiryId,
    parts: [{ skuIndex: 2, intentionQualityIds: ['ORIGINAL'], inquiriedQualityIds: [] }],
  });
  const intentionInquiryId = published.data?.intentionInquiryId ?? '';
  expect(stateOf(await getQuotesPriceDetail(intentionInquiryId))).toEqual(['UNQUOTE', ['水泵', 'UNQUOTE 0']]);
  // The same call as before with another result: this second look brings the quotes.
  expect(stateOf(await getQuotesPriceDetail(intentionInquiryId))).toEqual(['QUOTE', ['水泵', 'QUOTE 1']]);

  // Names the purchase inquiry and thus extends it. The water pump comes without newly chosen
  // qualities and is passed over.
  await publishInquiry({
    inquiryId,
    intentionInquiryId,
    parts: [
      { skuIndex: 0, intentionQualityIds: ['ORIGINAL'], inquiriedQualityIds: [] },
      { skuIndex: 2, intentionQualityIds: [], inquiriedQualityIds: ['ORIGINAL'] },
    ],
  });
  // The inquiry as a whole waits again, while the water pump keeps its quote. Parts stand in the
  // order in which they were asked for, so the brake pads come second although they lead the price
  // inquiry.
  const extended = ['UNQUOTE', ['水泵', 'QUOTE 1'], ['前刹车片', 'UNQUOTE 0']];
  expect(stateOf(await getQuotesPriceDetail(intentionInquiryId))).toEqual(extended);
  const detail = (await getInquiryPriceDetail(inquiryId)).data;
  expect(detail?.intentionInquiryId).toBe(intentionInquiryId);
  // The original quality comes first in each list; it was asked for at positions 0 and 2, but not
  // for the tailgate glass.
  expect(detail?.parts.map(({ qualityPrices }) => qualityPrices[0]?.hasInquiry)).toEqual([true, false, true]);
});

it('repeats an expired purchase inquiry by the positions in that inquiry', async () => {
  const { data: expired } = await getQuotesPriceDetail(samplePurchaseInquiries.expired);
  expect(expired?.intentionInquiryStatusId).toBe('EXPIRED');
  // These positions count the parts of the expired purchase inquiry, which may differ from those
  // of its price inquiry.
  const parts = expired?.parts.map(({ qualityPrices }, skuIndex) => ({
    skuIndex,
    intentionQualityIds: qualityPrices.map(({ qualityId }) => qualityId),
    inquiriedQualityIds: [],
  }));
  // Goes without a purchase inquiry's id, which is what makes it a repetition under a new id.
  const { data } = await publishInquiry({ inquiryId: samplePriceInquiries.expired, parts: parts ?? [] });
  expect(data?.intentionInquiryId).not.toBe(samplePurchaseInquiries.expired);
  const repeated = (await getQuotesPriceDetail(data?.intentionInquiryId ?? '')).data;
  expect(repeated?.parts.map(({ partsName }) => partsName)).toEqual(expired?.parts.map(({ partsName }) => partsName));
});

it('finds part numbers however they are written, each encoded by itself', async () => {
  const { ampersand, unknown, twoEntries } = specialPartNumbers;
  const { data } = await getMatchVehicleType('VW', [ampersand, unknown, '5qd-044 465b', twoEntries]);
  // Answers follow the order of the question. The unknown number leaves no gap, the one in small
  // letters comes back as the catalogue writes it, and the last one counts twice.
  expect(data?.map(({ oeCode }) => oeCode)).toEqual([ampersand, '5QD 044 465 B', twoEntries, twoEntries]);
  // An "&" left as it is would end the parameter, and a "#" would cut off the rest of the address.
  // The commas between the numbers stay bare, since the platform splits there.
  expect(testPlatform.received('oe_search')[0]?.url).toContain('oeCode=R%26B%20100-7%20%232,X99999999,');
});
