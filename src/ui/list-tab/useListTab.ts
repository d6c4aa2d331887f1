import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { latestOfEach } from '#/core/async/latestOfEach';
import { overtaken } from '#/core/async/latestOnly';
import { type Page, usePagedList } from '#/core/async/usePagedList';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useShown } from '#/core/page/useShown';
import { type FilterKind, useListFilter } from '#/ui/filter/useListFilter';
import { isTooShort } from '#/ui/search/searchText';
import { useListSearch } from '#/ui/search/useListSearch';

/** What a list is asked for: a text, and what the drawer handed over last. */
export type ListTabQuery<Params> = Partial<Params> & { searchContext: string };

type Options<Row, Params> = {
  filterKind: FilterKind<Params>;
  load: (query: ListTabQuery<Params>, page: number) => Promise<Page<Row, ListTabQuery<Params>>>;
  keyOf: (row: Row) => string;
  /** The latest rows of somebody, among which a changed row is looked for. */
  loadLatestOf: (createdBy: string) => Promise<Row[]>;
};

const sayWhy = (failure: unknown) => handleHttpError(failure, () => Toast.info('加载数据失败'));

/** The list of a tab, searched by a text or narrowed by the drawer's choice. */
export const useListTab = <Row extends { createdBy?: string }, Params>({
  filterKind,
  load,
  keyOf,
  loadLatestOf,
}: Options<Row, Params>) => {
  const filter = useListFilter(filterKind);
  const list = usePagedList({ load, keyOf });
  const [hasSelect, setSelect] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const [rowNewest] = useState(() => latestOfEach(loadLatestOf));
  // What the drawer handed over last. Read by the request that follows its change at once.
  const chosen = useRef<Partial<Params>>({});
  const opened = useRef<string>(undefined);

  const choose = (params: Partial<Params>) => {
    chosen.current = params;
    setSelect(filterKind.isSelected(params));
  };
  const search = (searchContext: string, speak?: typeof sayWhy) =>
    list.search({ ...chosen.current, searchContext }, speak);

  const searchAnew = (searchContext: string) => {
    setRefreshing(false);
    search(searchContext, sayWhy);
  };

  const typed = useListSearch(searchAnew, {
    onType: () => {
      filter.onReset();
      choose({});
    },
    isDue: () => list.read().failure?.isFirst === true,
  });

  const refresh = async () => {
    if (filter.isError) await filter.load();
    // The user may have typed meanwhile.
    if (isTooShort(typed.read())) return;
    const { query, wanted } = list.read();
    // Rows of the newest search stay without a word; those of a former one don't.
    await (query && query === wanted ? list.search(query) : list.reload());
  };

  /** Takes a row's newest state from the latest rows of its sender; one that is not among them stays as it is. */
  const updateRow = async (key = '') => {
    const isMeant = (row: Row) => keyOf(row) === key;
    const { createdBy } = list.rows?.find(isMeant) ?? {};
    if (!createdBy) return;
    try {
      const latest = await rowNewest(key, createdBy);
      if (latest === overtaken) return;
      const changed = latest.find(isMeant);
      if (changed) list.changeRows((current) => current.map((row) => (isMeant(row) ? changed : row)));
    } catch (failure) {
      reportBug(failure);
    }
  };

  const begin = useEffectEvent(async () => {
    await filter.load();
    // The user may have searched meanwhile.
    if (!list.read().wanted) await search('');
  });
  useEffect(() => {
    begin();
  }, []);

  useShown(() => {
    updateRow(opened.current);
    opened.current = undefined;
    // The first page may never come if the list was covered while it loaded. More rows can be asked for again.
    if (list.activity === 'loading') list.reload();
  });

  return {
    ...list,
    loadMore: () => {
      // Rows of a search that failed come before more of the former one, but only the user asks for them again.
      if (list.query === list.wanted || list.activity !== 'failed') list.loadMore();
    },
    keyOf,
    filter,
    keywords: typed.keywords,
    isChina: typed.isChina,
    hasSelect,
    isRefreshing,
    isError: list.activity === 'failed' || filter.isError,
    /** By the user's wish, who sees it run. */
    onRefresh: async () => {
      setRefreshing(true);
      await refresh();
      setRefreshing(false);
    },
    onSearch: typed.onSearch,
    onClearSearch: typed.onClearSearch,
    choose,
    updateRow,
    /** The row is brought up to date when the user comes back from its page. */
    remember: (row: Row) => {
      opened.current = keyOf(row);
    },
  };
};

export type ListTabState<Row extends { createdBy?: string }, Params> = ReturnType<typeof useListTab<Row, Params>>;
