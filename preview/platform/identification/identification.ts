/*
 * Answers what the app asks of the parts catalogue: the car models of a VIN, the brands, the parts
 * behind a part number, the names like a typed text, and the part numbers of a named part in a
 * car. The answers are worked out from the sample cars and sample parts at each request. Number
 * searches compare plain forms, without blanks, hyphens or case, while a decode goes from the VIN
 * to a brand and from there to that brand's numbers.
 */
import { formatCurrency } from '#/core/format/numbers';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { EpcBrandInfo, OeSearchResult } from '#/features/identification/epcService';
import type { PartDecode, StandardName } from '#/features/identification/standardNameService';
import { ok, type Routes, refused } from '../routing';
import type { Sent } from '../Sent';
import { brandLogo, carModelsOf, sampleBrands, sampleVins } from './sampleCars';
import { partNumbersOf, plainNumber, type SamplePart, sampleParts, specialPartNumbers } from './sampleParts';

const brandList: EpcBrandInfo[] = Object.entries(sampleBrands).map(([brandId, { name }]) => ({
  brandId,
  brandName: name,
  brandLogoUrl: brandLogo(brandId),
}));

/**
 * The first two digits of the group make the category: "04465" gives "C04".
 */
const categoryOf = ({ group }: SamplePart) => `C${group.slice(0, 2)}`;

/**
 * Each further type costs a tenth of the base price more: at 486 the first type shows 486 and the
 * second 534.6. A brand without types gets one row for all cars. The last row has no name, so
 * readers must cope with null there.
 */
const vehicleTypes = (brandId: string, priceOf4s: number) => [
  ...(sampleBrands[brandId]?.types ?? ['全系车型']).map((epcModelName, index) => ({
    epcModelName,
    price4s: formatCurrency(priceOf4s * (1 + index / 10)),
    info: index ? '需核对车架号' : '',
    pictureId: `EPC${index + 1}`,
  })),
  { epcModelName: null, price4s: '', info: null },
];

const found = (oeCode: string, known: SamplePart & { remark?: string }, brandId: string): Sent<OeSearchResult> => ({
  oeCode,
  oeName: known.remark,
  stdName: known.name,
  stdNameObj: { stdNameCode: `S${known.group}`, categoryCode: categoryOf(known) },
  cartTypes: vehicleTypes(brandId, known.priceOf4s),
});

/**
 * Taken by position: the first and the third sample part. Reordering that list changes what the
 * special numbers stand for.
 */
const [brakePads, , brakeDisc] = sampleParts as [SamplePart, SamplePart, SamplePart];
const { ampersand, noVehicleTypes, twoEntries } = specialPartNumbers;

/**
 * Gives an empty list for an unknown number, so it simply drops out of the answer, and two entries
 * for the number that stands for two parts. The special numbers are found whatever the brand is.
 */
const searchNumber = (brandId: string, asked: string) => {
  const special = [
    found(ampersand, brakePads, brandId),
    { ...found(noVehicleTypes, brakeDisc, brandId), cartTypes: [] },
    found(twoEntries, brakePads, brandId),
    found(twoEntries, { ...brakeDisc, remark: '2016年后换代零件 & 需同时更换两侧' }, brandId),
  ];
  const numbers = partNumbersOf(brandId).map(({ oeCode, ...known }) => found(oeCode, known, brandId));
  return [...special, ...numbers].filter(({ oeCode }) => plainNumber(oeCode) === plainNumber(asked));
};

/** Whether all characters of the text stand in the name, in their order: "前大灯" finds "左前大灯总成". */
const isMeant = (name: string, text: string) => {
  // Each search starts behind the last hit, so a letter typed twice must also stand twice in the
  // name. For "前大灯" in "左前大灯总成" the hits are 1, 2 and 3.
  let at = -1;
  return [...text].every((letter) => {
    at = name.indexOf(letter, at + 1);
    return at >= 0;
  });
};

/**
 * An empty text must be turned away first, since `every` holds for no letters and would match all
 * names.
 */
const namesLike = (text = '') => sampleParts.filter(({ name }) => text && isMeant(name, text)).slice(0, 10);

/**
 * The first car model decides the brand, and a VIN without a model decodes to nothing. An exact
 * name brings all its numbers, three for "前刹车片".
 */
const decode = (vin = '', name = ''): PartDecode[] => {
  const brandId = carModelsOf(vin)[0]?.carBrandCode;
  if (!brandId) return [];
  const numbers = partNumbersOf(brandId);
  const exact = numbers.filter((known) => known.name === name);
  // A name that is merely similar brings its first number alone: "刹车" gives four parts with one
  // number apiece.
  const like = namesLike(name).flatMap((meant) => numbers.find((known) => known.name === meant.name) ?? []);
  return (exact.length ? exact : like).map((known) => ({
    fastOeDetail: {
      stdName: known.name,
      oeCodeTrim: known.oeCode.replace(/\s/g, ''),
      price4s: known.priceOf4s,
      remark: known.remark,
      stdNameObj: { categoryCode: categoryOf(known) },
    },
  }));
};

/** The parts catalogue. It keeps no state. */
export const identificationRoutes: Routes = {
  'GET /inquiries/car_models': ({ query: { vin } }) =>
    vin === sampleVins.refused ? refused(ErrorCode.UNSUPPORTED_BRAND, '暂不支持该品牌') : ok(carModelsOf(vin)),
  'GET /maindata/brand_info': () => ok({ brandList }),
  'GET /maindata/oe_search': ({ query: { brandId = '', oeCode = '' } }) =>
    ok(oeCode.split(',').flatMap((asked) => searchNumber(brandId, asked))),
  'GET /maindata/standard_names': ({ query: { keyWord } }) =>
    ok({ partNameInfos: namesLike(keyWord).map(({ name }): StandardName => ({ standard: name })) }),
  'GET /maindata/fast_oe/v2': ({ query: { vin, standardName } }) => ok(decode(vin, standardName)),
};
