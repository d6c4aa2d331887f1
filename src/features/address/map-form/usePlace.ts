import { useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { ZuEventName } from '#/core/events/ZuEventName';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { refusalOf } from '#/core/http/refusals';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useOverlay } from '#/core/page/useOverlay';
import { getPlatformAddress, getSubGeosExists } from '#/services/addressService';
import { isElsewhere, locatedPlace, type Place, pickedPlace } from './place';

const SECONDS_TO_READ = 3;
export const NOT_LOCATED = '保存失败，请重新选择地址';

/** Asks for the platform's own areas of a place. Without them nothing could be delivered there. */
const locate = async (place: Place): Promise<Place> => {
  const answer = await getPlatformAddress(place.longitude, place.latitude);
  const { errorCode, data: areas, message } = answer;
  // For a place outside all areas a success may say why.
  if (errorCode !== ErrorCode.SUCCESS || !areas?.provinceGeoId) throw refusalOf(answer);
  if (message) Toast.info(message, SECONDS_TO_READ);
  if (place.hasTown || areas.villageGeoId) return locatedPlace(place, areas, false);
  const towns = await getSubGeosExists(areas.countyGeoId ?? '');
  if (towns.errorCode !== ErrorCode.SUCCESS) throw refusalOf(towns);
  return locatedPlace(place, areas, towns.data === true);
};

const sayNotLocated = (failure: unknown) => {
  reportBug(failure);
  const { refusal } = failure as HttpFailure;
  if (refusal) Toast.info(refusal, SECONDS_TO_READ);
  else Toast.fail(NOT_LOCATED);
};

/** The place of an address, which a pick on the map replaces. `onLeft` hears when that is another one. */
export const usePlace = (initial: Place, onLeft: () => void) => {
  const [place, setPlace] = useState(initial);
  const [request] = useState(() => latestOnly(locate));
  const overlay = useOverlay();

  /** Gives the place with its areas, or nothing when they could not be learnt or another place was picked since. */
  const relocate = async (picked: Place, onFailure: (failure: unknown) => void) => {
    try {
      const located = await request(picked);
      if (located === overtaken) return undefined;
      setPlace(located);
      return located;
    } catch (failure) {
      onFailure(failure);
      return undefined;
    }
  };

  useDeviceEvent(
    ZuEventName.UPDATE_ADDRESS_DATA,
    async (picked) => {
      if (!picked?.address) return;
      const unlocated = pickedPlace(picked.address);
      if (isElsewhere(place, unlocated)) onLeft();
      setPlace(unlocated);
      overlay.show();
      await relocate(unlocated, sayNotLocated);
      overlay.hide();
    },
    { heardBy: 'newest' },
  );
  return { place, setPlace, relocate };
};
