/*
 * Makes up a fixed list of garages and answers the searches for them, page by page. One search
 * shows the garages as they are; the other adds how each stands to a case and leaves out the first
 * one when the brand has no first recommendation. The survey routes use the same recommendation,
 * so form and list agree.
 */
import type { GarageInfo } from '#/features/accident/survey/garages/garageService';
import { sampleBrands } from '../identification/sampleCars';
import { ok, type Routes } from '../routing';
import type { Sent } from '../Sent';

const names = [
  '广州市白云区顺达汽车维修服务有限公司',
  '太和镇老陈汽修',
  '粤通钣喷中心（大源北路店，原石湖路二手车市场内）',
  '南方汽车服务',
  '车匠世家',
  '佳和汽车养护',
  '鑫源汽修厂',
];

const places = [
  { countyGeoName: '白云区', addressDetail: '太和镇大源北路 88 号' },
  { countyGeoName: '天河区', addressDetail: '珠吉街道吉山新路街 36 号之二，金燕物流园西门进去右手边第三间' },
  { countyGeoName: '番禺区', addressDetail: null },
];

const COUNT = 47;
const PAGE_SIZE = 20;

/**
 * Gives each garage about a third of the brands: index 0 gets positions 0, 3, 6 and so on, index 1
 * gets 2, 5 and so on.
 */
const brandsOf = (index: number) =>
  Object.values(sampleBrands)
    .filter((_, place) => (place + index) % 3 === 0)
    .map(({ name }) => ({ brandName: name }));

/**
 * Varies by index so that null levels, null brand lists and distances as text or number all occur.
 * Index 7 reuses the first name with （2店） added.
 */
const garages = Array.from({ length: COUNT }, (_, index): Sent<GarageInfo> => {
  const round = Math.floor(index / names.length);
  return {
    garageId: `G${3001 + index}`,
    garageName: `${names[index % names.length]}${round ? `（${round + 1}店）` : ''}`,
    garageLevel: index % 5 === 3 ? null : (['A', 'B', 'C'][index % 3] ?? null),
    distance: index % 2 ? String(1.2 + index) : 0.6 + index,
    address: { provinceGeoName: '广东省', cityGeoName: '广州市', ...places[index % places.length] } as never,
    brandList: index % 6 === 4 ? null : brandsOf(index),
  };
});

/** Garages of a case, which know how they stand to their repair target. */
const forCase = (garage: Sent<GarageInfo>, index: number): Sent<GarageInfo> => ({
  ...garage,
  recommended: index % 4 !== 2,
  firstRecommended: index === 0,
  unRecommendReason: index % 4 === 2 ? '该维修厂本月返修率偏高，且客户投诉未处理完毕' : '',
  repairRate: index % 3 ? String(87.6 - index) : 120,
  diffAmount: index % 3 ? 12_800 : null,
});

/** The garage that the platform recommends first for a brand; some have none. */
export const recommendedFor = (brandCode: unknown) =>
  garages.slice(brandCode === 'BENZ' ? 1 : 0, 1).map((garage) => forCase(garage, 0))[0];

type Search = { garageName?: unknown; pageNum?: unknown; pageSize?: unknown };

const pageOf = (rows: Sent<GarageInfo>[], { garageName, pageNum, pageSize }: Search) => {
  // A missing name becomes an empty text, which every name contains.
  const found = rows.filter((garage) => garage.garageName?.includes(String(garageName ?? '')));
  // The 47 garages make 3 pages of 20, the last with 7.
  const [number, size] = [Number(pageNum ?? 1), Number(pageSize ?? PAGE_SIZE)];
  return ok({
    list: found.slice((number - 1) * size, number * size),
    pageNum: number,
    pages: Math.ceil(found.length / size),
    total: found.length,
  });
};

/** The repair garages that an insurer works with. */
export const garageRoutes: Routes = {
  'POST /garage/find_list': ({ body }) => pageOf(garages, body),
  'POST /garage/select_list': ({ body }) => {
    const [brand] = Array.isArray(body.brands) ? body.brands : [];
    const first = recommendedFor(brand);
    // `forCase` runs before the cut, so dropping index 0 removes the one garage marked as first;
    // BENZ thus gets 46 garages.
    return pageOf(garages.map(forCase).slice(first ? 0 : 1), body);
  },
};
