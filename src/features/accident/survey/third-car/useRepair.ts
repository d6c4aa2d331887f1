import { useEffect, useRef, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { type Change, useRecord } from '#/core/async/useRecord';
import { reportBug } from '#/core/host/reportBug';
import { ErrorCode } from '#/core/http/ErrorCode';
import { type PushRepair, withRecommended } from '#/features/accident/survey/repair/pushRepair';
import { getFirstRepair } from '#/features/accident/survey/surveyService';
import type { ThirdCarVehicle } from './thirdCarBody';

/** Where the car goes: to the garage that is recommended for it, unless the surveyor has said otherwise. */
export const useRepair = (initial: PushRepair, readVehicle: () => ThirdCarVehicle) => {
  const repair = useRecord(initial);
  const [isChanged, setChanged] = useState(false);
  const [ask] = useState(() => latestOnly(getFirstRepair));
  const search = useRef<Promise<void>>(undefined);

  const findGarage = async () => {
    const { caseId, carInfo, location } = readVehicle();
    const { latitude, longitude } = location;
    if (!caseId || !carInfo.carBrandCode || !latitude || !longitude) {
      ask.cancel();
      // One that was recommended is another car's or another case's.
      repair.change((newest) => (newest.repaierInfo?.firstRecommended ? withRecommended(newest, undefined) : {}));
      return;
    }
    const answer = await ask({ caseId, brandCode: carInfo.carBrandCode, latitude, longitude }).catch(reportBug);
    if (answer === overtaken) return;
    const garages = (answer?.errorCode === ErrorCode.SUCCESS && answer.data?.list) || [];
    const first = garages.find(({ firstRecommended }) => firstRecommended);
    repair.change((newest) =>
      // Without an answer a garage that the surveyor has picked stays; one that was recommended may be another car's.
      answer || newest.repaierInfo?.firstRecommended ? withRecommended(newest, first) : {},
    );
  };
  const recommend = () => {
    search.current = findGarage();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a draft without a garage gets one as it opens
  useEffect(() => {
    if (!initial.selected && !initial.noRepair) recommend();
  }, []);

  const change: Change<PushRepair> = (changed) => {
    const former = repair.read();
    setChanged(true);
    repair.change(changed);
    const { repaierInfo, externalRepaierInfo } = repair.read();
    // A garage that the surveyor has picked stays, whatever is recommended later.
    if (repaierInfo !== former.repaierInfo || externalRepaierInfo !== former.externalRepaierInfo) {
      ask.cancel();
      search.current = undefined;
    }
  };

  return {
    shown: repair.shown,
    read: repair.read,
    change,
    /** By the surveyor: a recommendation is nothing to save. */
    isChanged,
    /** Takes the garage that is recommended for this case, place and brand, once all three are known. */
    recommend,
    /** Ends once the garage of the car as it is now is known. */
    found: () => search.current,
  };
};
