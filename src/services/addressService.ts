import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import type { PostalAddress } from './PostalAddress';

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
    isDefault: false;
    source: 'APP';
    longitude: number | string;
    latitude: number | string;
  };

/** A row of the plain address list. */
export type ListedAddress = { id: string } & Sparse<AreaNames & Receiver>;

/** An area of any level: province, city, county or town. */
export type AreaInfoItem = {
  geoId: string;
  geoName: string;
  letter?: string | null;
  /** The province of a popular city. One without it is a province itself. */
  parentGeoInfo?: AreaInfoItem | null;
};

/** A city as the map knows it, with a position. */
export type CityItem = {
  amapCityGeoId: string;
  amapCityGeoName: string;
  longitude?: number | string | null;
  latitude?: number | string | null;
};
export type CityGroup = { start: string; data: CityItem[] };

export type AddressSuggestion = { name: string; address?: string | null; location?: string | null };

/** A place near a position. */
export type NearbyAddress = { name: string; latitude: number; longitude: number } & Sparse<
  Record<
    | 'address'
    | 'provinceGeoName'
    | 'cityGeoId'
    | 'cityGeoName'
    | 'countyGeoName'
    | 'avenueGeoId'
    | 'avenueGeoName'
    | 'doorCard',
    string
  >
>;

type NearbySearch = {
  latitude: number | string;
  longitude: number | string;
  cityGeoId?: string | undefined;
  keyword?: string;
};

/** The platform's own areas of a position. */
export type PlatformAddress = Sparse<AreaIds & Omit<AreaNames, 'villageGeoName'>>;

export const getVelkAddressList = () => Http.get<ApiResponse<PostalAddress[]>>('/address/post_addresses');
export const getDefaultAddress = () => Http.get<ApiResponse<PostalAddress>>('/address/address');
export const getAddressList = () => Http.get<ApiResponse<ListedAddress[]>>('/address/list');
export const createAddress = (address: TypedAddress | MapAddress) => Http.post<ApiResponse>('/address', address);
export const updateAddress = (id: string, address: TypedAddress | MapAddress) =>
  Http.put<ApiResponse<{ addressId?: string; message?: string | null }>>(url`/address/${id}`, address);
export const deleteAddressListById = (id: string) => Http.delete<ApiResponse>(url`/address/${id}`);
export const setDefaultAddressId = (id: string) =>
  Http.put<Partial<ApiResponse> & { success?: boolean }>(REPLACE_URL_V1 + url`/mobile/addresses/${id}/default`, {
    default: true,
  });

export const getHotCities = () => Http.get<ApiResponse<AreaInfoItem[]>>('/address/popular_cities');
/** The areas one level below; those of "CHN" are the provinces. */
export const getSubDistricts = (geoId = 'CHN') =>
  Http.get<ApiResponse<AreaInfoItem[]>>(url`/address/sub_districts?geoId=${geoId}`);
export const getSubGeosExists = (geoId: string) =>
  Http.get<ApiResponse<boolean>>(url`/address/geos/sub/exist?parentgeoid=${geoId}`);
export const getDetailedAddress = (search: { keywords: string; city: string; limit: number }) =>
  Http.post<ApiResponse<AddressSuggestion[]>>('/address/fuzzy_search', search);
export const getNearbyAddress = (search: NearbySearch) =>
  Http.post<ApiResponse<{ nearbyAddress?: NearbyAddress[] | null }>>('/address/nearby/all', search);
export const getPlatformAddress = (longitude: number | string, latitude: number | string) =>
  Http.get<ApiResponse<PlatformAddress>>(url`/address/platform_address?longitude=${longitude}&latitude=${latitude}`);
export const getCityList = () => Http.get<ApiResponse<CityGroup[]>>('/address/cities/all');
export const getHotCityList = () => Http.get<ApiResponse<CityItem[]>>('/address/cities/hots');
export const isPilotAddressUser = () => Http.get<ApiResponse<{ isAddressPilot?: boolean }>>('/address/pilot');
