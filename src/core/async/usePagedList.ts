import { useRef, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { useIsOpen } from '#/core/page/useIsOpen';
import { latestOnly, overtaken } from './latestOnly';

export type Page<Row> = { rows: Row[]; hasMore: boolean };

type Options<Row, Query> = {
  load: (query: Query, page: number) => Promise<Page<Row>>;
  keyOf: (row: Row) => string;
};

type Shown<Row, Query> = Page<Row> & { query: Query; page: number };
export type ListActivity = 'idle' | 'loading' | 'loadingMore' | 'failed';

/**
 * A list that is loaded page by page. The next page always repeats the query of the rows on show, and an
 * answer that a newer request has overtaken is dropped.
 */
export const usePagedList = <Row, Query>({ load, keyOf }: Options<Row, Query>) => {
  const [shown, setShown] = useState<Shown<Row, Query>>();
  const [activity, setActivity] = useState<ListActivity>('idle');
  const [request] = useState(() => latestOnly((by: typeof load, query: Query, page: number) => by(query, page)));
  const isDue = useRef(false);
  const isMoreWanted = useRef(false);
  const isOpen = useIsOpen();

  /** Gives whether there are more. */
  const fetchPage = async (query: Query, page: number, onFailure?: (failure: unknown) => void) => {
    let hasMore = false;
    isDue.current = true;
    try {
      const answer = await request(load, query, page);
      if (answer === overtaken) return false;
      hasMore = answer.hasMore;
      setShown((current) => {
        // Taken now: rows may have been changed since the request went out.
        const earlier = page === 1 ? [] : (current?.rows ?? []);
        // Rows move to the next page while others are added in front: they are shown once.
        const known = new Set(earlier.map(keyOf));
        const rows = [...earlier, ...answer.rows.filter((row) => !known.has(keyOf(row)))];
        return { rows, hasMore: answer.hasMore, query, page };
      });
      setActivity('idle');
    } catch (failure) {
      reportBug(failure);
      setActivity('failed');
      if (isOpen()) onFailure?.(failure);
    }
    isDue.current = false;
    return hasMore;
  };

  /** Loads the first page; the rows on show stay until the answer is there, and when it fails. */
  const search = async (query: Query, onFailure?: (failure: unknown) => void) => {
    setActivity('loading');
    isMoreWanted.current = false;
    const hasMore = await fetchPage(query, 1, onFailure);
    if (!hasMore || !isMoreWanted.current) return;
    setActivity('loadingMore');
    await fetchPage(query, 2);
  };

  const loadMore = async () => {
    if (!shown?.hasMore) return;
    if (isDue.current) {
      // A list tells only once that its end was reached.
      isMoreWanted.current = true;
      return;
    }
    setActivity('loadingMore');
    await fetchPage(shown.query, shown.page + 1);
  };

  const changeRows = (change: (rows: Row[]) => Row[]) =>
    setShown((current) => current && { ...current, rows: change(current.rows) });

  return {
    /** Absent until the first answer. */
    rows: shown?.rows,
    hasMore: shown?.hasMore ?? false,
    activity,
    search,
    loadMore,
    changeRows,
  };
};
