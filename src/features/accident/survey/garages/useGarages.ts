import { useEffect } from 'react';
import { useSettled } from '#/core/async/useSettled';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf } from '#/core/http/answerOf';
import { handleHttpError } from '#/core/http/handleHttpError';
import { reasonOf } from '#/core/http/refusals';
import { useSurveyorList } from '#/features/accident/survey/useSurveyorList';
import type { GarageInfo, GaragePage, GarageSearch } from './garageService';

const SETTLED = 300;

type Ask = (search: GarageSearch) => Promise<ApiResponse<GaragePage>>;

const tell = (failure: unknown) => {
  if (reasonOf(failure) === undefined) return false;
  handleHttpError(failure, () => Toast.info('网络异常，请稍后重试'));
  return true;
};

export const keyOfGarage = ({ garageId, garageName }: GarageInfo) => String(garageId ?? garageName);

const load = async ({ ask, garageName }: { ask: Ask; garageName: string }, pageNum: number) => {
  const insurer = (await getECUserInfo())?.company?._id;
  const answer = await ask({
    pageNum,
    pageSize: 20,
    maxDistance: '100',
    insuranceCodes: insurer ? [insurer] : [],
    garageName,
  });
  const page = dataOf(answer);
  return { rows: page.list, hasMore: page.pageNum < page.pages };
};

/** Garages by their name, once the typing has settled. */
export const useGarages = (ask: Ask, searchText: string) => {
  const list = useSurveyorList({ load, keyOf: keyOfGarage, tell });
  const search = useSettled(() => list.search({ ask, garageName: searchText }), SETTLED);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each text is searched for anew
  useEffect(() => {
    search();
  }, [search, searchText]);
  return { list, refresh: list.reload };
};
