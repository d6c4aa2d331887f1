/*
 * Holds the brand list of a picker in state and fills it by keyword, either at once or once the
 * typing has settled. Both ways share one request guard, so answers to earlier keywords are
 * dropped.
 */
import { useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useSettled } from '#/core/async/useSettled';
import { reportBug } from '#/core/host/reportBug';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { CarBrandItem } from '#/features/accident/survey/surveyRecords';
import { getCarBrandList } from '#/features/accident/survey/surveyService';

const SETTLED = 200;

/** Car brands by a part of their name; without one, all of them. */
export const useBrandSearch = () => {
  const [brands, setBrands] = useState<CarBrandItem[]>([]);
  const [ask] = useState(() => latestOnly(getCarBrandList));

  const search = async (keyword: string) => {
    const answer = await ask(keyword).catch((failure) => {
      reportBug(failure);
      return undefined;
    });
    // An overtaken answer leaves the list alone, or an older keyword could replace newer brands. A
    // failure or a refusal empties it.
    if (answer !== overtaken) setBrands((answer?.errorCode === ErrorCode.SUCCESS && answer.data) || []);
  };
  const searchSettled = useSettled(search, SETTLED);

  const stop = () => {
    searchSettled.cancel();
    ask.cancel();
  };

  return {
    brands,
    search,
    searchSettled,
    /** Leaves the list as it is. */
    stop,
    close: () => {
      stop();
      setBrands([]);
    },
  };
};
