import { filterSpace } from '#/core/format/texts';
import type { NearbyAddress, PlatformAddress } from '#/services/addressService';
import type { CompanyInfo, CustomerManager } from '#/services/companyService';

/** A garage that is new to the platform, as its founder describes it. */
export type NewGarage = {
  companyName: string;
  place?: NearbyAddress;
  houseNumber: string;
  manager?: CustomerManager;
};

/** The place as one text, from the province to the door. */
export const placeText = (place: Partial<NearbyAddress> = {}) =>
  [place.provinceGeoName, place.cityGeoName, place.countyGeoName, place.avenueGeoName, place.address, place.name].join(
    '',
  );

export const isComplete = ({ companyName, place }: NewGarage) =>
  filterSpace(companyName) !== '' && placeText(place) !== '';

/** What is saved of it. In a city without counties the streets stand in their place. */
export const toCompanyInfo = (
  { companyName, place, houseNumber, manager }: NewGarage,
  areas: PlatformAddress,
): CompanyInfo => {
  const { avenueGeoName = '', countyGeoName = '' } = place ?? {};
  return {
    companyName: filterSpace(companyName),
    address: filterSpace([avenueGeoName, place?.address, place?.name, houseNumber].join('')),
    customerManager: manager?.customerManagerName ?? '',
    customerManagerId: manager?.customerManagerId ?? '',
    isCustomerManagerValidated: manager !== undefined,
    provinceId: areas.provinceGeoId ?? '',
    provinceName: place?.provinceGeoName ?? '',
    cityId: areas.cityGeoId ?? '',
    cityName: place?.cityGeoName ?? '',
    countyId: areas.countyGeoId ?? '',
    countyName: countyGeoName || avenueGeoName,
    villageGeoId: areas.villageGeoId ?? '',
    villageGeoName: countyGeoName ? avenueGeoName : '',
    longitude: String(place?.longitude ?? 0),
    latitude: String(place?.latitude ?? 0),
    houseNumber,
  };
};
