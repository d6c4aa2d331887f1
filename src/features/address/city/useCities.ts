import { useState } from 'react';
import { useAnswer } from '#/core/async/useAnswer';
import { useSettled } from '#/core/async/useSettled';
import { getCityList, getHotCityList } from '#/services/addressService';
import { type CityRow, findCities, toKeyword, toRows } from './cityRows';

const none: CityRow[] = [];
const quietly = { onRefusal: () => undefined };

/** All cities, or those that a search finds. */
export const useCities = () => {
  const popular = useAnswer(getHotCityList, quietly);
  const cities = useAnswer(getCityList, {
    ...quietly,
    toShown: (groups) => ({ rows: toRows(groups), letters: groups.map(({ start }) => start) }),
  });
  /** Absent until something is typed; a text that was deleted again is an empty search. */
  const [keyword, setKeyword] = useState<string>();
  const all = cities.shown?.rows ?? none;

  const onSearch = useSettled((typed: string) => setKeyword(toKeyword(typed)));
  return {
    rows: keyword === undefined ? all : findCities(all, keyword),
    letters: cities.shown?.letters ?? [],
    popular: popular.shown ?? [],
    keyword,
    isLoading: cities.isLoading,
    isError: cities.isError,
    reload: () => {
      popular.load();
      cities.load();
    },
    onSearch,
    clearSearch: () => {
      onSearch.cancel();
      setKeyword(undefined);
    },
  };
};
