/*
 * Answers the requests for addresses, areas and places from an address book and the tables of
 * areas and places. A body sent to create an address goes through saved, which derives the names,
 * the whole text and the completeness from the ids. An edit goes through merged first, so that
 * fields the form left out survive. The book supplies the ids and keeps the addresses between
 * requests, while the area and place lookups only read their tables.
 */
import { filterSpace } from '#/core/format/texts';
import type { AddressSuggestion, CityGroup } from '#/services/addressService';
import { ok, type Routes, refused } from '../routing';
import { type AddressBook, createAddressBook, type SentAddress } from './addressBook';
import { areasBelow, cities, findArea, nameOfArea } from './areas';
import { areasAt, findPlaces } from './places';

type Body = Record<string, unknown>;

/**
 * Null and undefined become '', but 0 becomes '0', so a number that was sent is never lost.
 */
const text = (value: unknown) => (value == null ? '' : String(value));

/**
 * Compared with the full city name; the answers follow the order of cities, not the order here.
 */
const popularCities = ['北京城区', '上海城区', '广州市', '深圳市', '杭州市', '成都市'];
const isPopular = ({ amapCityGeoName }: { amapCityGeoName: string }) => popularCities.includes(amapCityGeoName);

/** What some forms don't ask for stays as it was, the position only while the address is the same. */
const merged = (before: SentAddress, body: Body): Body => {
  // The ids must be strictly equal, while both streets pass filterSpace first, so '大源北路88号' still
  // matches '大源北路 88 号'.
  const isSamePlace =
    before.countyGeoId === body.countyGeoId &&
    before.villageGeoId === body.villageGeoId &&
    filterSpace(before.address) === filterSpace(text(body.address));
  // The body is spread last, so whatever it sends wins over the old value. After a move the old
  // position isn't filled in, and saved then turns the missing values into '' and isAccurate into
  // false.
  const { houseNumber, longitude, latitude, isAccurate } = before;
  return { houseNumber, ...(isSamePlace && { longitude, latitude, isAccurate }), ...body };
};

/** An address as the platform keeps it: names belong to ids, and the whole is one text. */
const saved = (id: string, body: Body): SentAddress => {
  const ids = {
    provinceGeoId: text(body.provinceGeoId),
    cityGeoId: text(body.cityGeoId),
    countyGeoId: text(body.countyGeoId),
    villageGeoId: text(body.villageGeoId),
  };
  // Names always come from the ids, so names in the body are ignored and an unknown id gives ''.
  // The order from province to village matters, because Object.values joins them in it: '广东省' +
  // '广州市' + '白云区' + '太和镇' + the street + the house number.
  const names = {
    provinceGeoName: nameOfArea(ids.provinceGeoId),
    cityGeoName: nameOfArea(ids.cityGeoId),
    countyGeoName: nameOfArea(ids.countyGeoId),
    villageGeoName: nameOfArea(ids.villageGeoId),
  };
  const [address, houseNumber] = [text(body.address), text(body.houseNumber)];
  // Complete means a village is set, or a county with no areas below it that could be chosen;
  // without either it is incomplete. A sent isAccurate counts even when false, and only a missing
  // one is judged by whether there is a longitude. The default flag starts false here, so a
  // default address has to be marked afterwards.
  return {
    id,
    receiverName: text(body.receiverName),
    contactNumber: text(body.cellphone),
    contactTel: text(body.contactTel),
    ...ids,
    ...names,
    address,
    houseNumber,
    actualAddress: [...Object.values(names), address, houseNumber].join(''),
    isDefaultAddress: false,
    isComplete: Boolean(ids.villageGeoId) || (Boolean(ids.countyGeoId) && areasBelow(ids.countyGeoId).length === 0),
    isAccurate: Boolean(body.isAccurate ?? body.longitude),
    longitude: text(body.longitude),
    latitude: text(body.latitude),
  };
};

/**
 * Each id is looked up by the whole path of names down to it. The checks on names[1] to names[3]
 * are needed because slice just returns fewer names at the end: without them, three names would
 * give the county's id as the village's too.
 */
const areaIds = (...names: string[]) => ({
  provinceGeoId: findArea(...names.slice(0, 1))?.geoId,
  cityGeoId: names[1] && findArea(...names.slice(0, 2))?.geoId,
  countyGeoId: names[2] && findArea(...names.slice(0, 3))?.geoId,
  villageGeoId: names[3] && findArea(...names.slice(0, 4))?.geoId,
});

/**
 * Builds new rows on each call, so two books share none. What saved fixes or derives is overridden
 * after the call: the default flag of A1001, and the nulls of A1004, which stays incomplete
 * because its completeness was worked out without a county.
 */
const sampleAddresses = (): SentAddress[] => [
  {
    ...saved('A1001', {
      ...areaIds('广东省', '广州市', '白云区', '太和镇'),
      receiverName: '陈志强',
      cellphone: '13800138000',
      contactTel: '020-87654321',
      address: '大源北路 88 号',
      houseNumber: '3 号仓',
      isAccurate: true,
      longitude: 113.3388,
      latitude: 23.2291,
    }),
    isDefaultAddress: true,
  },
  saved('A1002', {
    ...areaIds('广东省', '广州市', '天河区', '棠下街道'),
    receiverName: '李美玲 & 王师傅',
    cellphone: '13926012345',
    address: '广汕一路 318 号 A&B 座（白天请走后门，门卫处登记后送到钣喷车间）',
    isAccurate: true,
    longitude: 113.3702,
    latitude: 23.1931,
  }),
  // From the time before towns: the district has some, the address names none.
  saved('A1003', {
    ...areaIds('广东省', '佛山市', '南海区'),
    receiverName: '黄伟',
    cellphone: '13500006688',
    address: '广佛路 99 号',
    isAccurate: false,
  }),
  // Without a district: nothing can be delivered there until it is completed.
  {
    ...saved('A1004', { ...areaIds('广东省', '广州市'), receiverName: '周敏', cellphone: '18600002222' }),
    address: '永福路 45 号',
    houseNumber: null,
    countyGeoName: null,
    actualAddress: null,
  },
];

/** The plain list, which has another name for the mobile number. */
const listed = ({ contactNumber, actualAddress: _whole, isDefaultAddress: _flag, ...address }: SentAddress) => ({
  ...address,
  cellphone: contactNumber,
});

/**
 * Groups the cities by their letter for an index list. Inside a group they keep the order of
 * cities; the province is taken off each one.
 */
const cityGroups = (): CityGroup[] => {
  const groups = new Map<string, CityGroup>();
  for (const { province: _province, ...city } of cities) {
    // A row of cities has no letter, so it is read from the area found by province and city name;
    // without one the city goes under ''.
    const start = findArea(_province.geoName, city.amapCityGeoName)?.letter ?? '';
    const group = groups.get(start) ?? { start, data: [] };
    group.data.push(city);
    groups.set(start, group);
  }
  return [...groups.values()].sort((one, other) => one.start.localeCompare(other.start));
};

/**
 * With no position sent, matches are sorted by their distance from the default position in
 * findPlaces, and an empty keyword finds nothing. The location is written longitude first:
 * '113.3388,23.2291'.
 */
const suggestions = (keywords: string): AddressSuggestion[] =>
  findPlaces({}, keywords).map(({ name, address, longitude, latitude }) => ({
    name,
    address,
    location: `${longitude},${latitude}`,
  }));

const unknownAddress = () => refused(725, '地址不存在');

export const createSampleAddresses = () => createAddressBook(sampleAddresses());

/**
 * The routes share one book, so a change made by one shows in the next list of another. Without a
 * geoId, sub_districts starts at 'CHN' and so lists the provinces; the question whether an area
 * has others below it is answered false when no id is sent.
 */
export const addressRoutes = (book: AddressBook): Routes => ({
  'GET /address/post_addresses': () => ok(book.all()),
  'GET /address/address': () => ok(book.all().find(({ isDefaultAddress }) => isDefaultAddress)),
  'GET /address/list': () => ok(book.all().map(listed)),
  'POST /address': ({ body }) => ok({ addressId: book.add((id) => saved(id, body)).id }),
  'PUT /address/:id': ({ params, body }) => {
    const before = book.find(params.id);
    if (!before) return unknownAddress();
    // The book passes the id for the edited address to the callback, and the answer carries the id
    // of the result. Callers have to go on with that one, as it can differ from the one in the
    // path.
    const { id } = book.replace(before, (newId) => saved(newId, merged(before, body)));
    return ok({ addressId: id, message: '保存成功' });
  },
  'DELETE /address/:id': ({ params: { id = '' } }) => {
    // Checked before removing, so an unknown or missing id is refused and the book stays as it
    // was.
    if (!book.find(id)) return unknownAddress();
    book.remove(id);
    return ok(true);
  },
  'PUT /terminal-v1/mobile/addresses/:id/default': ({ params: { id = '' } }) => {
    if (!book.find(id)) return unknownAddress();
    book.makeDefault(id);
    return ok();
  },

  'GET /address/popular_cities': () =>
    ok(
      cities.filter(isPopular).map(({ province, amapCityGeoName }) => ({
        ...findArea(province.geoName, amapCityGeoName),
        parentGeoInfo: province,
      })),
    ),
  'GET /address/sub_districts': ({ query }) => ok(areasBelow(query.geoId ?? 'CHN')),
  'GET /address/geos/sub/exist': ({ query }) => ok(areasBelow(query.parentgeoid ?? '').length > 0),
  'POST /address/fuzzy_search': ({ body }) => ok(suggestions(text(body.keywords))),
  'POST /address/nearby/all': ({ body }) => ok({ nearbyAddress: findPlaces(body, text(body.keyword)) }),
  'GET /address/platform_address': ({ query }) => ok(areasAt(query)),
  'GET /address/cities/all': () => ok(cityGroups()),
  'GET /address/cities/hots': () => ok(cities.filter(isPopular)),
  'GET /address/pilot': () => ok({ isAddressPilot: true }),
});
