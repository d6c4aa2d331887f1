import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Page, usePagedList } from '#/core/async/usePagedList';
import { tellRefusal } from '#/core/http/pageOf';
import { useMoreAtEnd } from '#/ui/page/useMoreAtEnd';
import { isBegun, isSearched } from './searchText';

export type ListQuery = { text: string; endTime: string };
export type LoadRows<Row> = (query: ListQuery, pageNum: number) => Promise<Page<Row, ListQuery>>;

export const PAGE_SIZE = 50;

type Options<Row> = {
  searchText: string;
  /** Counts how often another page has brought the list to the front: each time it loads anew. */
  visit: number;
  load: LoadRows<Row>;
  keyOf: (row: Row) => string;
  toTop: () => void;
};

/** What both lists of the tab do: search as soon as the text is worth it, load anew, and go on at their end. */
export const usePurchaseList = <Row>({ searchText, visit, load, keyOf, toTop }: Options<Row>) => {
  const { rows, hasMore, activity, ...list } = usePagedList({ load, keyOf, onMoreFailure: tellRefusal });
  const [hasFailed, setFailed] = useState(false);
  const asked = useRef('');

  const reload = async () => {
    if (isBegun(searchText)) return;
    const isNew = await list.search({ text: asked.current, endTime: '' }, (failure) => {
      // A list that was refused at first is no empty one.
      setFailed(!tellRefusal(failure) || !rows);
    });
    if (isNew) setFailed(false);
  };

  const search = useEffectEvent(() => {
    if (!isSearched(searchText)) return;
    asked.current = searchText;
    toTop();
    reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit loads anew, also when the text stays the same
  useEffect(() => {
    search();
  }, [searchText, visit]);

  const retryMore = () => {
    if (!isBegun(searchText)) list.loadMore();
  };
  const atEnd = useMoreAtEnd(activity, retryMore);

  return {
    rows,
    hasMore,
    hasFailed,
    isReloading: activity === 'loading',
    isEmpty: rows?.length === 0 && activity !== 'loading',
    reload,
    ...atEnd,
    /** Given when the next page did not come. */
    retryMore: activity === 'failed' && hasMore ? retryMore : undefined,
  };
};
