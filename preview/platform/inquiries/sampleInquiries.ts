import { cloneDeep } from 'es-toolkit/object/cloneDeep';
import type { NeededPart } from '#/features/identification/NeededPart';
import { brandLogo, carModelsOf, sampleBrands, sampleVins, writePartNumber } from '../identification/sampleCars';
import { findPart, sampleParts, specialParts } from '../identification/sampleParts';
import { at, repairedCars } from '../repairs';
import { createInquiryRecords, type PriceInquiry } from './inquiryRecords';

/** Inquiries for reference prices that every session starts with. */
export const samplePriceInquiries = {
  /** Asked in two days, with parts of every kind. */
  twoDays: 'XJ1001',
  /** Its prices no longer hold. */
  stale: 'XJ1002',
  /** Without VIN and car model. */
  fromPartNumbers: 'XJ1003',
  /** As many parts as an inquiry may have. */
  full: 'XJ1004',
  /** 100 parts with 6 qualities each. */
  large: 'XJ1005',
  /** What the purchase inquiries below were published from. */
  quoted: 'XJ1006',
  expired: 'XJ1007',
  ordered: 'XJ1008',
  manyQuotes: 'XJ1009',
  fewQuotes: 'XJ1010',
  changing: 'XJ1011',
};

/** Purchase inquiries that every session starts with. */
export const samplePurchaseInquiries = {
  quoted: 'CG2001',
  expired: 'CG2002',
  /** Some of its parts are ordered. */
  ordered: 'CG2003',
  /** 80 parts with 12 quotes each, and 80 parts with one. */
  manyQuotes: 'CG2004',
  fewQuotes: 'CG2005',
  /** Its quotes are other ones at each look. */
  changing: 'CG2006',
};

const DAY = 86_400_000;
/** With them the list of purchase inquiries has several pages. */
const EARLIER = 120;

const carOf = (vin: string) => {
  const { carBrandCode, carBrandName, saleModelCode, saleModelName } = carModelsOf(vin)[0] ?? {};
  return {
    vin,
    carBrandId: carBrandCode ?? '',
    carBrandName: carBrandName ?? '',
    carModelId: saleModelCode ?? '',
    carModelName: saleModelName ?? '',
  };
};

const needed = (name: string, carBrandId: string): NeededPart => {
  const known = findPart({ partsName: name });
  return { partsName: name, ...(known && { oeCode: writePartNumber(carBrandId, known.group) }) };
};

/** Many parts of few kinds, told apart by a number. */
const many = (count: number, names: string[], carBrandId: string) =>
  Array.from({ length: count }, (_, index) => {
    const name = names[index % names.length] ?? '';
    return { ...needed(name, carBrandId), partsName: `${name}（${index + 1}）` };
  });

/** The inquiries of a session that has just begun. */
export const createSampleInquiries = () => {
  const records = createInquiryRecords();
  const { create, addParts, publish, look } = records;
  const now = Date.now();
  const price = (id: string, vin: string, names: string[], daysAgo: number) => {
    const car = carOf(vin);
    return create({ ...car, parts: names.map((name) => needed(name, car.carBrandId)) }, id, now - daysAgo * DAY);
  };
  /** Asks for the first qualities of all parts; the quotes are there at the next look. */
  const buy = (inquiry: PriceInquiry, qualityCount = 3) => {
    const parts = inquiry.parts.map(({ qualityPrices }, skuIndex) => ({
      skuIndex,
      intentionQualityIds: qualityPrices.slice(0, qualityCount).map(({ qualityId }) => qualityId),
      inquiriedQualityIds: [],
      ...(qualityPrices.length === 0 && { isScarce: true as const }),
    }));
    const purchase = publish(inquiry, { parts });
    purchase.askedTime = inquiry.updateTime;
    look(purchase.intentionInquiryId);
    return purchase.intentionInquiryId;
  };

  const { VW = { name: '' } } = sampleBrands;
  const { scarce, scarceAtFirst, pending, priceMissing, outOfStock, resolvedToSeveral, twelveQuotes } = specialParts;
  const { priceRises, withdrawn, sellsOut } = specialParts;

  const twoDays = price(samplePriceInquiries.twoDays, sampleVins.oneModel, ['左前大灯总成', '前保险杠', pending], 1);
  const today = [twelveQuotes, scarceAtFirst, priceMissing, scarce].map((name) => needed(name, 'VW'));
  addParts(twoDays, [...today, { partsName: '发动机舱盖左侧铰链螺栓防尘帽（原车颜色）' }], now);
  price(samplePriceInquiries.stale, sampleVins.short, ['水箱', '冷凝器', '节温器'], 8);
  const filters = ['机油滤清器', '空气滤清器'].map((name) => needed(name, 'VW'));
  create({ carBrandId: 'VW', carBrandName: VW.name, parts: filters }, samplePriceInquiries.fromPartNumbers, now - DAY);

  const ofCar = (id: string, parts: NeededPart[], daysAgo: number) =>
    create({ ...carOf(sampleVins.oneModel), parts }, id, now - daysAgo * DAY);
  const names = sampleParts.map(({ name }) => name);
  ofCar(samplePriceInquiries.full, many(99, names, 'VW'), 40);
  const withSixQualities = ['空调滤清器', '火花塞', '前保险杠', '后保险杠', '左前下摆臂'];
  ofCar(samplePriceInquiries.large, many(100, withSixQualities, 'VW'), 400);

  const bought = [twelveQuotes, outOfStock, resolvedToSeveral, scarce];
  const quoted = price(samplePriceInquiries.quoted, sampleVins.twoModelsOfOneBrand, bought, 3);
  addParts(quoted, [needed('左前减震器', 'BYD'), needed('右前减震器', 'BYD')], now - DAY);
  buy(quoted);
  const expired = look(
    buy(price(samplePriceInquiries.expired, sampleVins.twoBrands, ['前挡风玻璃', scarce, '水泵'], 20)),
  );
  if (expired) Object.assign(expired, { intentionInquiryStatusId: 'EXPIRED', expiredStamp: now - 18 * DAY });
  const ordered = look(buy(price(samplePriceInquiries.ordered, sampleVins.short, ['前轮轴承', '后刹车片'], 2)));
  const [wheelBearing] = ordered?.parts ?? [];
  const [quote] = wheelBearing?.qualityPrices[0]?.quotePrices ?? [];
  if (ordered && wheelBearing && quote) {
    Object.assign(ordered, { intentionInquiryStatusId: 'ORDERED', skuOrderedNum: 1 });
    wheelBearing.isSkuOrdered = true;
    quote.isOrdered = true;
  }
  buy(ofCar(samplePriceInquiries.manyQuotes, many(80, [twelveQuotes], 'VW'), 60), 1);
  buy(ofCar(samplePriceInquiries.fewQuotes, many(80, ['后刹车片'], 'VW'), 61), 1);
  const changing = [priceRises, withdrawn, sellsOut, '左前下摆臂'];
  buy(price(samplePriceInquiries.changing, sampleVins.oneModel, changing, 5), 2);

  // What the garage asked for in the months before: the same parts, for whatever car came in.
  const models = [expired, ordered].filter((purchase) => purchase !== undefined);
  for (let index = 0; index < EARLIER; index += 1) {
    const { carModelInfo, vin, carBrandId } = at(repairedCars, index);
    const intentionInquiryId = `CG${1999 - index}`;
    records.purchases.set(intentionInquiryId, {
      ...cloneDeep(at(models, index)),
      intentionInquiryId,
      carModelName: carModelInfo,
      vin: vin ?? undefined,
      carBrandId: carBrandId ?? undefined,
      carBrandLogo: carBrandId ? brandLogo(carBrandId) : undefined,
      askedTime: now - (62 + index * 3) * DAY,
    });
  }
  return records;
};
