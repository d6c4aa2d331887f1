import type { ZuEventName } from '#/core/events/ZuEventName';
import { asSent, flag, listOf, number, or, type Read, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import { addressAreas, postalAddress } from './PostalAddress';

type AreaIds = Record<'provinceGeoId' | 'cityGeoId' | 'countyGeoId' | 'villageGeoId', string>;
type AreaNames = Record<'provinceGeoName' | 'cityGeoName' | 'countyGeoName' | 'villageGeoName', string>;
type Receiver = Record<'receiverName' | 'cellphone' | 'contactTel' | 'address', string>;

/** An address whose areas were chosen from lists; an area that was not chosen is the empty text. */
export type TypedAddress = AreaIds & AreaNames & Receiver;

/** An address whose place was chosen on the map. */
export type MapAddress = AreaIds &
  Receiver & {
    houseNumber: string;
    isAccurate: boolean;
    isDefault: boolean;
    source: 'APP';
    longitude: number;
    latitude: number;
  };

const areaFields = { geoId: text, geoName: text, letter: text };
const area = record(areaFields, 'geoId', 'geoName');

/** An area of any level: province, city, county or town. */
const areaInfoItem = record(
  {
    ...areaFields,
    /** The province of a popular city. One without it is a province itself. */
    parentGeoInfo: area,
  },
  'geoId',
  'geoName',
);
export type AreaInfoItem = Read<typeof areaInfoItem>;

/** A city as the map knows it, with a position. */
const cityItem = record(
  { amapCityGeoId: text, amapCityGeoName: text, longitude: number, latitude: number },
  'amapCityGeoId',
  'amapCityGeoName',
);
export type CityItem = Read<typeof cityItem>;

const cityGroup = record({ start: text, data: or(listOf(cityItem), []) }, 'start');
export type CityGroup = Read<typeof cityGroup>;

const addressSuggestion = record({ name: text, address: text, location: text }, 'name');
export type AddressSuggestion = Read<typeof addressSuggestion>;

/** A place near a position. Without its own position it could not be delivered to. */
const nearbyAddress = record(
  {
    name: or(text, ''),
    latitude: number,
    longitude: number,
    address: text,
    provinceGeoName: text,
    cityGeoId: text,
    cityGeoName: text,
    countyGeoName: text,
    avenueGeoId: text,
    avenueGeoName: text,
    doorCard: text,
  },
  'latitude',
  'longitude',
);
export type NearbyAddress = Read<typeof nearbyAddress>;

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    [ZuEventName.UPDATE_CURRENT_CITY]: { city: CityItem };
    [ZuEventName.UPDATE_ADDRESS_DATA]: { address: NearbyAddress };
  }
}

export type NearbySearch = {
  latitude: number;
  longitude: number;
  cityGeoId?: string | undefined;
  keyword?: string;
};

/** The platform's own areas of a position. */
const platformAddress = record(addressAreas);
export type PlatformAddress = Read<typeof platformAddress>;

/** What became of a saved address: a changed one may have got a new id. */
const savedAddress = record({ addressId: text, message: text });
const orNothing = (data: unknown) => (data ? (savedAddress(data) ?? {}) : null);

const success = record({ success: flag });
const isWebPage = (answer: unknown) => typeof answer === 'string' && /^\s*</.test(answer);
/**
 * Assumed: a change that is answered with anything but a no has been made, also with nothing at all. A page of the web comes
 * from a gateway, which has asked nobody.
 */
const settled: typeof success = (answer) => (isWebPage(answer) ? undefined : (success(answer) ?? {}));

const addresses = answerOf(listOf(postalAddress));
const areas = answerOf(listOf(areaInfoItem));

export const getVelkAddressList = () => Http.get<ApiResponse>('/address/post_addresses').then(addresses);
export const getDefaultAddress = () => Http.get<ApiResponse>('/address/address').then(answerOf(postalAddress));
export const getAddressList = () => Http.get<ApiResponse>('/address/list').then(addresses);
export const createAddress = (address: TypedAddress | MapAddress) =>
  Http.post<ApiResponse>('/address', address).then(answerOf(orNothing));
export const updateAddress = (id: string, address: TypedAddress | MapAddress) =>
  Http.put<ApiResponse>(url`/address/${id}`, address).then(answerOf(orNothing));
export const deleteAddressListById = (id: string) =>
  Http.delete<ApiResponse>(url`/address/${id}`).then(answerOf(asSent));
export const setDefaultAddressId = (id: string) =>
  Http.put(REPLACE_URL_V1 + url`/mobile/addresses/${id}/default`, { default: true }).then(bareAnswerOf(settled));

export const getHotCities = () => Http.get<ApiResponse>('/address/popular_cities').then(areas);
/** The areas one level below; those of "CHN" are the provinces. */
export const getSubDistricts = (geoId = 'CHN') =>
  Http.get<ApiResponse>(url`/address/sub_districts?geoId=${geoId}`).then(areas);
export const getSubGeosExists = (geoId: string) =>
  Http.get<ApiResponse>(url`/address/geos/sub/exist?parentgeoid=${geoId}`).then(answerOf(flag));
export const getDetailedAddress = (search: { keywords: string; city: string; limit: number }) =>
  Http.post<ApiResponse>('/address/fuzzy_search', search).then(answerOf(listOf(addressSuggestion)));
export const getNearbyAddress = (search: NearbySearch) =>
  Http.post<ApiResponse>('/address/nearby/all', search).then(
    answerOf(record({ nearbyAddress: or(listOf(nearbyAddress), []) })),
  );
export const getPlatformAddress = (longitude: number, latitude: number) =>
  Http.get<ApiResponse>(url`/address/platform_address?longitude=${longitude}&latitude=${latitude}`).then(
    answerOf(platformAddress),
  );
export const getCityList = () => Http.get<ApiResponse>('/address/cities/all').then(answerOf(listOf(cityGroup)));
export const getHotCityList = () => Http.get<ApiResponse>('/address/cities/hots').then(answerOf(listOf(cityItem)));
export const isPilotAddressUser = () => Http.get<ApiResponse<{ isAddressPilot?: boolean }>>('/address/pilot');
