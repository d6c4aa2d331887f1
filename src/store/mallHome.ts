/*
 * Keeps the delivery location together with the id of its area. The state starts at a built-in
 * location and returns to it when cleared; an update replaces location and id in one step, so the
 * two stay in agreement.
 */
import type { AnyAction } from './anyAction';

export const UPDATE_LOCATION = 'UPDATE_LOCATION';
export const CLEAR_LOCATION = 'CLEAR_LOCATION';

/** Where goods are to be delivered; callers may keep more fields of the address in it. */
export type MallLocation = Partial<
  Record<
    | 'provinceGeoId'
    | 'provinceGeoName'
    | 'cityGeoId'
    | 'cityGeoName'
    | 'countyGeoId'
    | 'countyGeoName'
    | 'villageGeoId'
    | 'villageGeoName'
    | 'address'
    | 'addressId',
    string | null
  >
> & { [field: string]: unknown };

export type MallHomeState = {
  location: MallLocation | undefined;
  /** The most precise area of the location. */
  userAddressGeoId: string;
};

/**
 * This state does not pass through the reducer's derivation, so `userAddressGeoId` has to repeat
 * the `villageGeoId` above it by hand.
 */
const initialMallHome: MallHomeState = {
  location: {
    address: '天安门广场',
    addressId: '61138b03a15ddd00018ff090',
    cityGeoId: '1351',
    cityGeoName: '北京城区',
    countyGeoId: '9630',
    countyGeoName: '东城区',
    provinceGeoId: 'CN-11',
    provinceGeoName: '北京市',
    villageGeoId: '11010105',
    villageGeoName: '东华门街道',
  },
  userAddressGeoId: '11010105',
};

/**
 * Without an argument the location becomes undefined and the area id '', whereas `clearAddress`
 * brings back the initial location.
 */
export const updateLocation = (location?: MallLocation) => ({ type: UPDATE_LOCATION, payload: { location } });
export const clearAddress = () => ({ type: CLEAR_LOCATION });

export const mallHome = (state: MallHomeState = initialMallHome, action: AnyAction): MallHomeState => {
  switch (action.type) {
    case UPDATE_LOCATION: {
      const { location } = (action as ReturnType<typeof updateLocation>).payload;
      // `||` also skips empty texts: village '' with county '2' gives '2'. City and province are
      // not considered, so a location with just those gives ''.
      return { location, userAddressGeoId: location?.villageGeoId || location?.countyGeoId || '' };
    }
    case CLEAR_LOCATION:
      return initialMallHome;
    default:
      return state;
  }
};
