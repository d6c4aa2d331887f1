import type { ChosenArea } from '#/features/address/area-picker/areaChoice';
import { toSaved } from '#/features/address/contact';
import { isSameLocation } from '#/features/address/position';
import type { NearbyAddress, PlatformAddress } from '#/services/addressService';
import type { PostalAddress } from '#/services/PostalAddress';

type AreaIds = Record<'provinceGeoId' | 'cityGeoId' | 'countyGeoId' | 'villageGeoId', string>;

/** Where an address is. Its texts, its area ids and its position always change together. */
export type Place = AreaIds & {
  /** Province, city, county and town. */
  areaNames: string[];
  /** The street, and in a second text the place that was picked there. */
  lines: string[];
  longitude: number;
  latitude: number;
  isAccurate: boolean;
  isComplete: boolean;
  /** The platform's own areas are known. */
  isLocated: boolean;
  /** The place itself names its town. */
  hasTown: boolean;
  /** The areas above the town that is still to be chosen; none when nothing is missing. */
  areaInfos: ChosenArea[];
};

/** One for all places: a new list would start the area picker anew. */
const nothingMissing: ChosenArea[] = [];

const orZero = (value?: string | number) => Number(value) || 0;

export const nowhere: Place = {
  provinceGeoId: '',
  cityGeoId: '',
  countyGeoId: '',
  villageGeoId: '',
  areaNames: [],
  lines: [],
  longitude: 0,
  latitude: 0,
  isAccurate: true,
  isComplete: true,
  isLocated: true,
  hasTown: true,
  areaInfos: nothingMissing,
};

export const placeOf = (address: PostalAddress): Place => ({
  ...nowhere,
  provinceGeoId: address.provinceGeoId ?? '',
  cityGeoId: address.cityGeoId ?? '',
  countyGeoId: address.countyGeoId ?? '',
  villageGeoId: address.villageGeoId ?? '',
  areaNames: [address.provinceGeoName, address.cityGeoName, address.countyGeoName, address.villageGeoName].map(
    (name = '') => name,
  ),
  lines: [address.address ?? ''],
  longitude: orZero(address.longitude),
  latitude: orZero(address.latitude),
  isAccurate: address.isAccurate ?? false,
  isComplete: address.isComplete ?? false,
});

/** A place that was picked on the map. Until it is located, the only id that is known is the map's own for its city. */
export const pickedPlace = (picked: NearbyAddress): Place => ({
  ...nowhere,
  cityGeoId: picked.cityGeoId ?? '',
  areaNames: [picked.provinceGeoName, picked.cityGeoName, picked.countyGeoName, picked.avenueGeoName].map(
    (name = '') => name,
  ),
  lines: [picked.address ?? '', picked.name],
  longitude: picked.longitude,
  latitude: picked.latitude,
  isLocated: false,
  hasTown: Boolean(picked.avenueGeoId),
});

/** Whether a pick leads away from a place. One that was not known exactly may be the same. */
export const isElsewhere = (place: Place, picked: Place) =>
  isNamed(place) && place.isAccurate && !isSameLocation(place, picked);

/** The place with the platform's own areas. `needsTown`: there are towns, and nobody has said which. */
export const locatedPlace = (place: Place, areas: PlatformAddress, needsTown: boolean): Place => {
  const { provinceGeoId = '', cityGeoId = '', countyGeoId = '', villageGeoId = '' } = areas;
  const above = (parentGeoId: string, geoId: string, geoName = '') => ({ parentGeoId, geoCode: geoId, geoId, geoName });
  return {
    ...place,
    provinceGeoId,
    cityGeoId,
    countyGeoId,
    villageGeoId,
    isLocated: true,
    areaInfos: needsTown
      ? [
          above('CHN', provinceGeoId, areas.provinceGeoName),
          above(provinceGeoId, cityGeoId, areas.cityGeoName),
          above(cityGeoId, countyGeoId, areas.countyGeoName),
          {},
        ]
      : nothingMissing,
  };
};

export const isTownMissing = ({ areaInfos, villageGeoId }: Place) => areaInfos.length > 0 && !villageGeoId;

/** Takes the town of a choice. One of another county would send the goods elsewhere: it changes nothing. */
export const withTown = (place: Place, [, , county, town]: ChosenArea[]): Place =>
  town?.geoId && county?.geoId === place.countyGeoId
    ? {
        ...place,
        villageGeoId: town.geoId,
        areaNames: [...place.areaNames.slice(0, 3), town.geoName ?? ''],
        isAccurate: true,
        isComplete: true,
      }
    : place;

export const isNamed = ({ areaNames, lines }: Place) => [...areaNames, ...lines].some((text) => text.trim());

/** As the form shows it: a part that is missing leaves its blank. */
export const shownPlace = ({ areaNames, lines }: Place) => [...areaNames, ...lines].join(' ');

/** As one text without blanks. */
export const wholePlace = ({ areaNames, lines }: Place) => [...areaNames, ...lines].join('');

/** What is saved of it, besides who receives the goods. */
export const toSavedPlace = (place: Place) => ({
  provinceGeoId: place.provinceGeoId,
  cityGeoId: place.cityGeoId,
  countyGeoId: place.countyGeoId,
  villageGeoId: place.villageGeoId,
  isAccurate: place.isAccurate,
  address: toSaved(place.lines.join(' ')),
  longitude: place.longitude,
  latitude: place.latitude,
});

/** The same for where goods are to be delivered, as the host and the mall keep it. */
export const toLocation = (place: Place) => {
  const [provinceGeoName = '', cityGeoName = '', countyGeoName = '', villageGeoName = ''] = place.areaNames;
  const [address = ''] = place.lines;
  return { ...toSavedPlace(place), provinceGeoName, cityGeoName, countyGeoName, villageGeoName, address };
};
