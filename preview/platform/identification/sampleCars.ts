/*
 * Holds the sample brands and cars, and writes part numbers in the manner of a brand. A VIN leads
 * to car models, a model carries a brand id, and that id picks the writing, the logo and the
 * vehicle types. Brand ids therefore have to agree between the brands and the models; an id
 * without a brand still works, but with fallbacks. The tables are shared by all sessions and are
 * handed out as copies.
 */
import type { VinCarModel } from '#/features/identification/epcService';
import type { Sent } from '../Sent';

/** How a brand writes its part numbers, from the group that the part belongs to and a number of its kind. */
const writings = {
  hyphen: (group: string, kind: number) => `${group}-022${kind}0`,
  // The third digit of the group stands in both blocks: "04465" with kind 1 becomes "5QD 044 465
  // C". Kinds run from 0 to 2, as there are three letters to pick from, so a part can have three
  // numbers at most.
  blanks: (group: string, kind: number) => `5QD ${group.slice(0, 3)} ${group.slice(2)} ${'BCD'[kind]}`,
  plain: (group: string, kind: number) => `JN${group}00X${'ABC'[kind]}`,
};

/**
 * Without `types` the catalogue shows one row that covers all cars of the brand.
 */
type Brand = { name: string; colour: string; writing: keyof typeof writings; types?: string[] };

/** By their ids, in the order of the catalogue. */
export const sampleBrands: Record<string, Brand> = {
  VW: { name: '大众', colour: '#1f4e8c', writing: 'blanks', types: ['朗逸 1.6L 2013-2017', '速腾 1.4T 2012-2018'] },
  TOYOTA: {
    name: '丰田',
    colour: '#c8102e',
    writing: 'hyphen',
    types: ['凯美瑞 2.5L 2015-2017', 'RAV4 2.0L 2013-2016'],
  },
  BYD: { name: '比亚迪', colour: '#b3202a', writing: 'plain', types: ['秦 DM 2018-2020', '宋 Pro 2019-2021'] },
  HONDA: { name: '本田', colour: '#a01d26', writing: 'hyphen' },
  NISSAN: { name: '日产', colour: '#5b6770', writing: 'plain' },
  GEELY: { name: '吉利', colour: '#17479e', writing: 'plain' },
  CHANGAN: { name: '长安', colour: '#0b5ea8', writing: 'plain' },
  CHERY: { name: '奇瑞', colour: '#7a1f2b', writing: 'plain' },
  HAVAL: { name: '哈弗', colour: '#a6192e', writing: 'plain' },
  WULING: { name: '五菱', colour: '#d2232a', writing: 'plain' },
  BENZ: { name: '奔驰', colour: '#3d4650', writing: 'blanks' },
  BMW: { name: '宝马', colour: '#1c69d4', writing: 'blanks' },
  AUDI: { name: '奥迪', colour: '#33383d', writing: 'blanks' },
  BUICK: { name: '别克', colour: '#8a5a2b', writing: 'plain' },
  FORD: { name: '福特', colour: '#123a7a', writing: 'hyphen' },
  HYUNDAI: { name: '现代', colour: '#0a3a78', writing: 'hyphen' },
  LEXUS: { name: '雷克萨斯', colour: '#4a4a4a', writing: 'hyphen' },
};

export const brandLogo = (brandId: number | string) => `/platform/pictures/brand_logo/${brandId}.png`;

/**
 * A brand that isn't listed, such as SMART, writes its numbers the plain way: group "04465"
 * becomes "JN0446500XA".
 */
export const writePartNumber = (brandId: string, group: string, kind = 0) =>
  writings[sampleBrands[brandId]?.writing ?? 'plain'](group, kind);

/** The VINs that the platform knows, by what comes of them. Any other VIN has no car model. */
export const sampleVins = {
  oneModel: 'LSVAB2183E2104526',
  twoBrands: 'JTEBX9FJ3F5081234',
  twoModelsOfOneBrand: 'LGXC16DF4J0012345',
  /** Two brands, of which the app supports the first only. */
  unsupportedBrand: 'LE4WG4CB8KL501276',
  /** Shorter than 17 characters, and its car model has no sale model. */
  short: 'GRX1326012345',
  none: 'LZZ5ELNB9CD700001',
  /** Refused with a message. */
  refused: 'WAUZZZ4G0DN000701',
};

type SentCar = Sent<VinCarModel>;

/**
 * Fills in a supported, home-made car. `more` is spread last and so wins over the defaults, which
 * is how an imported car, an unsupported brand or a missing name comes about. The series is the
 * first word of the name: "朗逸 2014款 1.6L 自动舒适版" gives "朗逸".
 */
const model = (brandId: string, code: string, name: string, more: SentCar = {}): SentCar => ({
  carBrandCode: brandId,
  carBrandName: sampleBrands[brandId]?.name,
  brandLogo: brandLogo(brandId),
  isSupport: true,
  saleModelCode: code,
  saleModelName: name,
  model: code,
  locationId: 'CN',
  locationName: '国产',
  seriesId: `${brandId}-${code}`,
  seriesZh: name.split(' ')[0],
  seriesEn: null,
  ...more,
});

/**
 * Keys must be in capitals, because the lookup turns the VIN into capitals. The order within a
 * list matters too: decoding parts takes the brand of the first model, so the VIN with two brands
 * decodes as TOYOTA.
 */
const carModels: Record<string, SentCar[]> = {
  [sampleVins.oneModel]: [model('VW', 'SVW7167', '朗逸 2014款 1.6L 自动舒适版')],
  [sampleVins.twoBrands]: [
    model('TOYOTA', 'GRJ150L', '普拉多 2015款 4.0L 自动TX-L', { locationId: 'JP', locationName: '进口' }),
    model('LEXUS', 'GRJ150L-GK', 'GX 2015款 400 尊贵版', { locationId: 'JP', locationName: '进口' }),
  ],
  [sampleVins.twoModelsOfOneBrand]: [
    model('BYD', 'BYD7150WT5', '秦 2018款 DM 1.5T 智联尊尚型'),
    model('BYD', 'BYD7002BEV', '秦 2018款 EV450 智联尊享型'),
  ],
  [sampleVins.unsupportedBrand]: [
    model('BENZ', 'BJ7204', '奔驰C级 2019款 C 260 L 运动版 & 夜色套件'),
    model('SMART', 'BJ6440', '精灵#1 2022款 Premium版', { carBrandName: '精灵', isSupport: false }),
  ],
  [sampleVins.short]: [model('TOYOTA', 'GRX132L-AETGKC', '锐志', { saleModelName: null, seriesZh: null })],
  [sampleVins.none]: [],
};

/**
 * Adds the VIN to a copy, which leaves the shared records as they are. An absent or unknown VIN
 * gives an empty list.
 */
export const carModelsOf = (vin = ''): SentCar[] =>
  (carModels[vin.toUpperCase()] ?? []).map((known) => ({ ...known, vinCode: vin.toUpperCase() }));
