/*
 * Finds places near a position or by keyword, and tells which areas a position lies in. Both ways
 * sort by distance from the position sent, or from Guangzhou when none is known. Where no known
 * place is near, placesAround makes up one market for each district of the nearest city, so that
 * areas can be named far away too.
 */
import type { NearbyAddress, PlatformAddress } from '#/services/addressService';
import { areasBelow, cities, findArea } from './areas';

type Position = { latitude: number; longitude: number };
type Place = NearbyAddress & { areas: [province: string, city: string, county: string, town?: string] };

const GUANGZHOU: Position = { latitude: 23.129, longitude: 113.264 };

const place = (
  name: string,
  address: string,
  latitude: number,
  longitude: number,
  ...areas: Place['areas']
): Place => ({ name, address, latitude, longitude, areas });

/**
 * The area names must be spelled as in the area table, since the ids are found by these names
 * alone.
 */
const known: Place[] = [
  place('顺达汽车维修', '大源北路 88 号', 23.2291, 113.3388, '广东省', '广州市', '白云区', '太和镇'),
  place('永福国际汽车用品中心', '永福路 45 号', 23.1497, 113.2915, '广东省', '广州市', '越秀区'),
  place('天河汽配城 A&B 座', '广汕一路 318 号', 23.1931, 113.3702, '广东省', '广州市', '天河区', '棠下街道'),
  place('广源东路汽配广场', '广园东路 1881 号', 23.1528, 113.2983, '广东省', '广州市', '白云区', '同和街道'),
  place('石井钣喷中心', '石沙路 236 号', 23.2039, 113.2253, '广东省', '广州市', '白云区', '石井街道'),
  // The platform has towns for this district, but none for this place.
  place('人和镇新建物流园', '鹤龙七路（在建）', 23.3185, 113.2871, '广东省', '广州市', '白云区'),
  place('番禺车管所', '兴南大道 462 号', 23.0102, 113.3281, '广东省', '广州市', '番禺区', '大石街道'),
  place('西丽汽车城', '留仙大道 3333 号', 22.5811, 113.9546, '广东省', '深圳市', '南山区', '西丽街道'),
  place('大沥汽配市场', '广佛路 99 号', 23.1102, 113.0998, '广东省', '佛山市', '南海区', '大沥镇'),
  place('安亭汽车城', '墨玉南路 888 号', 31.2885, 121.1621, '上海市', '上海城区', '嘉定区', '安亭镇'),
  place('四季青汽配城', '机场路 287 号', 30.2898, 120.2053, '浙江省', '杭州市', '上城区'),
];

/**
 * Measured in degrees, not kilometres: good enough to rank places or compare with a limit in
 * degrees.
 */
const distance = (one: Position, other: Position) =>
  Math.hypot(one.latitude - other.latitude, one.longitude - other.longitude);
/**
 * Sorts a copy, so the shared lists known and cities keep their order.
 */
const nearestFirst = <Row extends Position>(rows: Row[], from: Position) =>
  [...rows].sort((one, other) => distance(one, from) - distance(other, from));

/** Far from the known places, every district of the nearest city has its market. */
const placesAround = (from: Position) => {
  // Half a degree is about 55 km from north to south.
  const near = known.filter((one) => distance(one, from) < 0.5);
  const [city] = nearestFirst(cities, from);
  if (near.length > 0 || !city) return near;
  // Each market lies 0.01 degrees further north and east than the one before, starting at the city
  // itself, so the distances differ: index 2 is at number 102, 0.02 degrees off. It takes the
  // first town of its district, or none if there are none.
  return areasBelow(city.amapCityGeoId).map(({ geoId, geoName }, index) =>
    place(
      `${geoName}汽配市场`,
      `汽车大道 ${100 + index} 号`,
      city.latitude + index / 100,
      city.longitude + index / 100,
      city.province.geoName,
      city.amapCityGeoName,
      geoName,
      areasBelow(geoId)[0]?.geoName,
    ),
  );
};

/**
 * Replaces the tuple of areas by separate names and ids. Without a town both avenue fields are
 * left out altogether, not set to undefined.
 */
const described = ({ areas: [province, city, county, town], ...rest }: Place): NearbyAddress => ({
  ...rest,
  provinceGeoName: province,
  cityGeoId: findArea(province, city)?.geoId,
  cityGeoName: city,
  countyGeoName: county,
  ...(town && { avenueGeoId: findArea(province, city, county, town)?.geoId, avenueGeoName: town }),
});

/**
 * The values may arrive as text from a query, as numbers from a body, or not at all.
 */
type Sent = Partial<Record<keyof Position, unknown>>;

/** -1 stands for a position that isn't known. */
const isKnown = ({ latitude }: Sent) => Number(latitude) > 0;
/**
 * Latitude alone decides whether the position counts; -1, 0, '' and a missing value all lead to
 * Guangzhou.
 */
const positionOf = (sent: Sent): Position =>
  isKnown(sent) ? { latitude: Number(sent.latitude), longitude: Number(sent.longitude) } : GUANGZHOU;

/** The places near a position, the one on the spot first; a keyword looks in all of them. */
export const findPlaces = (position: Sent, keyword = ''): NearbyAddress[] => {
  const from = positionOf(position);
  // A keyword is looked for in the names only, not in the addresses, and at any distance: '石井'
  // finds 石井钣喷中心 from everywhere.
  if (keyword)
    return nearestFirst(known, from)
      .filter((one) => one.name.includes(keyword))
      .map(described);
  if (!isKnown(position)) return [];
  // The nearest place takes over the exact position that was asked for, so the first row lies on
  // the spot; the others keep their own.
  return nearestFirst(placesAround(from), from).map((one, index) => described(index > 0 ? one : { ...one, ...from }));
};

/** The platform's areas at a position. The town is missing where the place has none. */
export const areasAt = (position: Sent): PlatformAddress => {
  const from = positionOf(position);
  // At the exact coordinates of a known place the distance is 0, so its own areas are the answer.
  const [nearest] = nearestFirst(placesAround(from), from);
  if (!nearest) return {};
  // A place without a town gives '' as villageGeoId, which leaves an address made from it
  // incomplete if its district has towns.
  const [province, city, county, town] = nearest.areas;
  return {
    provinceGeoId: findArea(province)?.geoId,
    provinceGeoName: province,
    cityGeoId: findArea(province, city)?.geoId,
    cityGeoName: city,
    countyGeoId: findArea(province, city, county)?.geoId,
    countyGeoName: county,
    villageGeoId: town ? findArea(province, city, county, town)?.geoId : '',
  };
};
