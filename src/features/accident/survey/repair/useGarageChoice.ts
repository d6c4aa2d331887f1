import { sleep } from '#/core/async/sleep';
import type { Change } from '#/core/async/useRecord';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { listOf, or, record } from '#/core/format/readers';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useIsInFront } from '#/core/page/useIsInFront';
import { externalGarage } from '#/features/accident/survey/garages/external/externalGarage';
import { garageInfo } from '#/features/accident/survey/garages/garageService';
import type { PushRepair } from './pushRepair';

const choice = record({ datas: or(listOf(garageInfo), []) });

/** How long the pages on which the choice was made have for closing themselves. */
const CLOSING = 1000;
const STEP = 100;

/** Takes the garage that was chosen on another page, and brings the user back to this one. */
export const useGarageChoice = (
  navigation: Pick<NavigationProp, 'backToRouter' | 'getCurrentRouterName'>,
  onChange: Change<PushRepair>,
) => {
  const isInFront = useIsInFront();
  const take = async (chosen: Pick<PushRepair, 'repaierInfo' | 'externalRepaierInfo'>) => {
    onChange({ selected: true, repaierInfo: undefined, externalRepaierInfo: undefined, ...chosen });
    // A page that the user opens once back here is none of them.
    for (let waited = 0; waited < CLOSING; waited += STEP) {
      await sleep(STEP);
      if (isInFront()) return;
    }
    await navigation.backToRouter(navigation.getCurrentRouterName());
  };
  useDeviceEvent(
    DeviceEventName.SELECTED_MAINTENANCE_SHOP,
    (sent) => {
      const [garage] = choice(sent)?.datas ?? [];
      if (garage) take({ repaierInfo: garage });
    },
    { heardBy: 'newest' },
  );
  useDeviceEvent(
    DeviceEventName.ADD_EXTERNAL_GARAGE,
    (sent) => {
      const garage = externalGarage(sent);
      if (garage) take({ externalRepaierInfo: garage });
    },
    { heardBy: 'newest' },
  );
};
