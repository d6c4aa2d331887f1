import { unionBy } from 'es-toolkit/array/unionBy';
import { useEffect, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { latestOnly, overtaken } from './latestOnly';
import { useRecord } from './useRecord';

export type Page<Row, Query = unknown> = {
  rows: Row[];
  hasMore: boolean;
  /** What the next page is asked for with, when the answer adds to the query, such as the time that fixes the list. */
  nextQuery?: Query;
  /** How many rows there are on all pages, where the platform says so. */
  total?: number | undefined;
};

type Speak = (failure: unknown) => void;

type Options<Row, Query> = {
  load: (query: Query, page: number) => Promise<Page<Row, Query>>;
  keyOf: (row: Row) => string;
  /** Says why a page did not come; by default only the list shows it, by `failure`. */
  onFailure?: Speak;
};

export type ListActivity = 'idle' | 'loading' | 'loadingMore' | 'failed';

type Failure = { isFirst: boolean; reason: unknown };

type Held<Row, Query> = {
  /** What the newest search asks for, and who speaks for it. */
  wanted?: { query: Query; speak: Speak | undefined };
  shown?: Page<Row, Query> & { query: Query; nextQuery: Query; page: number };
  activity: ListActivity;
  failure?: Failure | undefined;
  /** A list tells only once that its end was reached: a search that overtakes the next page brings it itself. */
  isMoreWanted?: boolean;
};

const factsOf = <Row, Query>({ wanted, shown, activity, failure }: Held<Row, Query>) => ({
  /** Absent until the first answer. */
  rows: shown?.rows,
  hasMore: shown?.hasMore ?? false,
  total: shown?.total,
  /** What the rows on show were searched for with. */
  query: shown?.query,
  /** What the newest search asks for, whether or not its rows are on show. */
  wanted: wanted?.query,
  activity,
  /** Why rows are missing, the first or further ones. It stays until they are on show. */
  failure,
});

/**
 * A list that is loaded page by page, and knows what it was asked for. The next page always repeats the query of the rows
 * on show. An answer that a newer request has overtaken is dropped, and so is one that comes when the list is gone.
 */
export const usePagedList = <Row, Query>({ load, keyOf, onFailure }: Options<Row, Query>) => {
  const { shown: drawn, read, change } = useRecord<Held<Row, Query>>({ activity: 'idle' });
  const [request] = useState(() => latestOnly((by: typeof load, query: Query, page: number) => by(query, page)));
  useEffect(() => request.cancel, [request]);

  const end = (page: number, failure?: Failure) =>
    change(({ wanted, shown, failure: earlier }) => {
      // Whatever comes of more rows of a former search, those that are wanted are still missing.
      const left = page > 1 && shown?.query !== wanted?.query ? earlier : failure;
      return { activity: left ? 'failed' : 'idle', failure: left };
    });

  /** Gives whether the answer is on show. */
  const fetchPage = async (query: Query, page: number, speak: Speak | undefined) => {
    let answer: Page<Row, Query> | typeof overtaken | undefined;
    try {
      answer = await request(load, query, page);
    } catch (reason) {
      reportBug(reason);
      end(page, { isFirst: page === 1, reason });
      speak?.(reason);
    }
    if (!answer || answer === overtaken) return false;
    const { rows, hasMore, nextQuery = query, total } = answer;
    change(({ shown }) => {
      const before = page > 1 ? shown : undefined;
      // Joined now: rows may have been changed since the request went out. One that has moved to the next page, because
      // others were added in front, is shown once.
      const joined = unionBy(before?.rows ?? [], rows, keyOf);
      return { shown: { rows: joined, hasMore, total, query: before?.query ?? query, nextQuery, page } };
    });
    end(page);
    return true;
  };

  const loadMore = async () => {
    const { shown, activity } = read();
    if (!shown?.hasMore || activity === 'loadingMore') return false;
    if (activity === 'loading') {
      change({ isMoreWanted: true });
      return false;
    }
    change({ activity: 'loadingMore' });
    return fetchPage(shown.nextQuery, shown.page + 1, onFailure);
  };

  /**
   * Loads the first page; the rows on show stay until the answer is there, and when it fails. Gives whether the answer is
   * on show. `speak` says in place of `onFailure` why it did not come.
   */
  const search = async (query: Query, speak = onFailure) => {
    change(({ activity, isMoreWanted }) => ({
      wanted: { query, speak },
      activity: 'loading',
      isMoreWanted: isMoreWanted || activity === 'loadingMore',
    }));
    const isShown = await fetchPage(query, 1, speak);
    if (isShown && read().isMoreWanted) {
      change({ isMoreWanted: false });
      loadMore();
    }
    return isShown;
  };

  /** Repeats the newest search. */
  const reload = async () => {
    const { wanted } = read();
    return wanted ? search(wanted.query, wanted.speak) : false;
  };

  return {
    ...factsOf(drawn),
    /** What the list holds by now, for steps that have waited. */
    read: () => factsOf(read()),
    search,
    reload,
    loadMore,
    /** Asks again for what did not come; given while nobody does. */
    retry: drawn.activity === 'failed' ? () => (read().failure?.isFirst ? reload() : loadMore()) : undefined,
    changeRows: (by: (rows: Row[]) => Row[]) =>
      change(({ shown }) => ({ shown: shown && { ...shown, rows: by(shown.rows) } })),
  };
};
