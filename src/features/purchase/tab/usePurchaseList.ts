import { useEffect, useEffectEvent } from 'react';
import { type Page, usePagedList } from '#/core/async/usePagedList';
import { tellRefusal } from '#/core/http/handleHttpError';
import { reasonOf } from '#/core/http/refusals';
import { useIsInFront } from '#/core/page/useIsInFront';
import { useShown } from '#/core/page/useShown';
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
};

/** What both lists of the tab do: search as soon as the text is worth it, load anew, and go on at their end. */
export const usePurchaseList = <Row>({ searchText, visit, load, keyOf }: Options<Row>) => {
  const isInFront = useIsInFront();
  const list = usePagedList({
    load,
    keyOf,
    // Loaded anew below another page, it must not talk over what that one says.
    onFailure: (failure) => void (isInFront() && tellRefusal(failure)),
  });
  const { rows, activity, failure, retry } = list;
  useShown(() => {
    // It may have been loaded anew just as there was no network.
    if (failure?.isFirst) list.reload();
  });

  const search = useEffectEvent(() => {
    if (isSearched(searchText)) list.search({ text: searchText, endTime: '' });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit loads anew, also when the text stays the same
  useEffect(() => {
    search();
  }, [searchText, visit]);

  const unlessBegun = (ask: () => void) => () => {
    if (!isBegun(searchText)) ask();
  };
  const atEnd = useMoreAtEnd(activity, unlessBegun(list.loadMore));

  return {
    ...list,
    /** A refusal that says why leaves the rows on show; without any, it is no empty list. */
    hasFailed: failure?.isFirst === true && !(reasonOf(failure.reason) && rows?.length),
    isReloading: activity === 'loading',
    isEmpty: rows?.length === 0 && activity !== 'loading',
    reload: unlessBegun(list.reload),
    ...atEnd,
    retry: retry && unlessBegun(retry),
  };
};
