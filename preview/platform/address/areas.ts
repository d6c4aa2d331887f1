/*
 * Builds the tree of provinces, cities, counties and towns once, when the module loads, and
 * answers lookups by id or by path of names. Each level makes its areas and hands them to
 * addChildren, which fills both maps. Ids come from positions in the tables, so a row inserted in
 * the middle shifts the ids after it.
 */
import type { AreaInfoItem, CityItem } from '#/services/addressService';
import { areaTable } from './areaTable';
import { moreCities } from './moreCities';

type City = CityItem & { latitude: number; longitude: number; province: AreaInfoItem };

/**
 * Lines up index by index with firstOfLetter; I, U and V are absent because no pinyin syllable
 * starts with them.
 */
const letters = 'ABCDEFGHJKLMNOPQRSTWXYZ';
/** The first character of each letter, as a dictionary orders them. */
const firstOfLetter = [...'阿八嚓哒妸发旮哈讥咔垃痳拏噢妑七呥扨它穵夕丫帀'];
/**
 * Characters with two readings, where place names use the other one: 厦门 belongs under X and 长沙
 * under C.
 */
const otherwiseRead: Record<string, string> = { 厦: 'X', 长: 'C' };

/**
 * Takes the last boundary character that doesn't sort after the name: 广州市 lies between 旮 and 哈,
 * which gives G. A name before 阿 gives index -1 and so ''.
 */
const letterOf = (name: string) =>
  otherwiseRead[name.charAt(0)] ??
  letters.charAt(firstOfLetter.findLastIndex((first) => first.localeCompare(name, 'zh-Hans-CN') <= 0));

const area = (geoId: string, geoName: string): AreaInfoItem => ({ geoId, geoName, letter: letterOf(geoName) });
const byLetter = (one: AreaInfoItem, other: AreaInfoItem) => (one.letter ?? '').localeCompare(other.letter ?? '');
const twoDigits = (index: number) => String(index + 1).padStart(2, '0');

const children = new Map<string, AreaInfoItem[]>();
const areas = new Map<string, AreaInfoItem>();
export const cities: City[] = [];

/**
 * Sorts a copy after the ids were given, so ids follow the table and only the lists follow the
 * letters.
 */
const addChildren = (parent: string, added: AreaInfoItem[]) => {
  for (const one of added) areas.set(one.geoId, one);
  if (added.length > 0) children.set(parent, [...added].sort(byLetter));
};

const addCity = (city: AreaInfoItem, districts: string) => {
  // Splits at spaces outside parentheses only: '白云区(太和镇 同和街道) 越秀区' gives two districts, the first
  // with two towns.
  const rows = districts.split(/ (?![^(]*\))/).map((district, index) => {
    const [name = '', towns = ''] = district.split(/[()]/);
    const county = area(`${city.geoId}${twoDigits(index)}`, name);
    // Splitting '' gives [''], which the filter drops, so a district without towns has no
    // children.
    const names = towns.split(' ').filter(Boolean);
    addChildren(
      county.geoId,
      names.map((town, position) => area(`${county.geoId}${twoDigits(position)}`, town)),
    );
    return county;
  });
  addChildren(city.geoId, rows);
};

const addProvince = (province: AreaInfoItem, code: string, rows: Record<string, string>) => {
  const added = Object.entries(rows).map(([row, districts], index) => {
    const [name = '', latitude, longitude] = row.split(' ');
    // City ids start with the bare code, not the province's id: '44' and index 0 give '4401',
    // below 'CN-44'.
    const city = area(`${code}${twoDigits(index)}`, name);
    addCity(city, districts);
    cities.push({
      amapCityGeoId: city.geoId,
      amapCityGeoName: name,
      latitude: Number(latitude),
      longitude: Number(longitude),
      province,
    });
    return city;
  });
  addChildren(province.geoId, added);
};

const UNKNOWN_DISTRICTS = '市辖区 开发区';
const citiesWithoutDistricts = (code: string) =>
  Object.fromEntries((moreCities[code]?.split(',') ?? []).map((city): [string, string] => [city, UNKNOWN_DISTRICTS]));

const provinces = Object.entries(areaTable).map(([row, rows]) => {
  const [code = '', name = ''] = row.split(' ');
  const province = area(`CN-${code}`, name);
  // The further cities come last, so adding some leaves the ids of the table's own rows alone.
  addProvince(province, code, { ...rows, ...citiesWithoutDistricts(code) });
  return province;
});
addChildren('CHN', provinces);

export const areasBelow = (geoId: string) => children.get(geoId) ?? [];

/** An area's id and name by the names on the way to it: findArea('广东省', '广州市'). */
export const findArea = (...names: string[]) => {
  let found: AreaInfoItem | undefined;
  for (const name of names) found = areasBelow(found?.geoId ?? 'CHN').find(({ geoName }) => geoName === name);
  return found;
};

export const nameOfArea = (geoId: unknown) => areas.get(String(geoId))?.geoName ?? '';
