import { unionBy } from 'es-toolkit/array/unionBy';
import { useEffect, useRef, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { latestOnly, overtaken } from './latestOnly';

export type Page<Row, Query = unknown> = {
  rows: Row[];
  hasMore: boolean;
  /** What the next page is asked for with, when the answer adds to the query, such as the time that fixes the list. */
  nextQuery?: Query;
  /** How many rows there are on all pages, where the platform says so. */
  total?: number | undefined;
};

type OnFailure = (failure: unknown) => void;

type Options<Row, Query> = {
  load: (query: Query, page: number) => Promise<Page<Row, Query>>;
  keyOf: (row: Row) => string;
  /** Speaks for a further page that did not come; by default only the list does, by `activity`. */
  onMoreFailure?: OnFailure;
};

type Shown<Row, Query> = Page<Row, Query> & { nextQuery: Query; page: number };
export type ListActivity = 'idle' | 'loading' | 'loadingMore' | 'failed';

/**
 * A list that is loaded page by page. The next page always repeats the query of the rows on show. An answer that a
 * newer request has overtaken is dropped, and so is one that comes when the list is gone.
 */
export const usePagedList = <Row, Query>({ load, keyOf, onMoreFailure }: Options<Row, Query>) => {
  const [shown, setShown] = useState<Shown<Row, Query>>();
  const [activity, setActivity] = useState<ListActivity>('idle');
  const [request] = useState(() => latestOnly((by: typeof load, query: Query, page: number) => by(query, page)));
  const isDue = useRef(false);
  const isMoreWanted = useRef(false);
  useEffect(() => request.cancel, [request]);

  /** Gives what is on show then, or nothing when it has not changed. */
  const fetchPage = async (query: Query, page: number, onFailure?: OnFailure) => {
    let answer: Page<Row, Query> | typeof overtaken | undefined;
    isDue.current = true;
    try {
      answer = await request(load, query, page);
    } catch (failure) {
      reportBug(failure);
      setActivity('failed');
      onFailure?.(failure);
    }
    if (answer === overtaken) return undefined;
    isDue.current = false;
    if (page > 1) isMoreWanted.current = false;
    if (!answer) return undefined;
    const { rows, hasMore, nextQuery = query, total } = answer;
    // Joined now: rows may have been changed since the request went out. One that has moved to the next page, because
    // others were added in front, is shown once.
    setShown((current) => ({
      rows: unionBy((page > 1 && current?.rows) || [], rows, keyOf),
      hasMore,
      nextQuery,
      total,
      page,
    }));
    setActivity('idle');
    return { hasMore, nextQuery };
  };

  /**
   * Loads the first page; the rows on show stay until the answer is there, and when it fails. Gives whether the answer is
   * on show.
   */
  const search = async (query: Query, onFailure?: OnFailure) => {
    setActivity('loading');
    const first = await fetchPage(query, 1, onFailure);
    if (!first) return false;
    const isLong = isMoreWanted.current;
    isMoreWanted.current = false;
    if (first.hasMore && isLong) {
      setActivity('loadingMore');
      fetchPage(first.nextQuery, 2, onMoreFailure);
    }
    return true;
  };

  const loadMore = async () => {
    if (!shown?.hasMore) return;
    // A list tells only once that its end was reached: a search that overtakes this page brings it itself.
    isMoreWanted.current = true;
    if (isDue.current) return;
    setActivity('loadingMore');
    await fetchPage(shown.nextQuery, shown.page + 1, onMoreFailure);
  };

  const changeRows = (change: (rows: Row[]) => Row[]) =>
    setShown((current) => current && { ...current, rows: change(current.rows) });

  return {
    /** Absent until the first answer. */
    rows: shown?.rows,
    hasMore: shown?.hasMore ?? false,
    total: shown?.total,
    activity,
    search,
    loadMore,
    changeRows,
  };
};
