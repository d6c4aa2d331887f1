import { host } from './modules';

export const MapUtil = {
  /** Hands a destination to the phone's map navigation. */
  startMapNavigation: (latitude: string, longitude: string, address: string) =>
    host.ECMapUtil?.startMapNavigation(latitude, longitude, address),
};
