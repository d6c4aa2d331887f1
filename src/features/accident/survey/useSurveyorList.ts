import { useState } from 'react';
import { type Page, usePagedList } from '#/core/async/usePagedList';
import { useMoreAtEnd } from '#/ui/page/useMoreAtEnd';
import { nowhere, sayNowhere } from './findPosition';

type Options<Row, Query> = {
  load: (query: Query, page: number) => Promise<Page<Row, Query>>;
  keyOf: (row: Row) => string;
  /** Says why a page did not come, and gives whether there were words for it. */
  tell: (failure: unknown) => boolean;
};

/** A list of what lies around the surveyor, page by page. What is on show stays until something newer is there. */
export const useSurveyorList = <Row, Query>({ load, keyOf, tell }: Options<Row, Query>) => {
  const say = (failure: unknown) => {
    if (failure !== nowhere) return tell(failure);
    sayNowhere();
    return true;
  };
  const list = usePagedList({ load, keyOf, onFailure: say });
  const [hasFailed, setFailed] = useState(false);

  const sayFirst = (failure: unknown) => {
    const wasTold = say(failure);
    // Without a position everything stays as it is.
    if (failure !== nowhere) setFailed(!wasTold);
  };
  const follow = async (asking: Promise<boolean>) => {
    if (await asking) setFailed(false);
  };
  const loadMore = () => {
    // More of rows that could not be loaded anew would leave a gap. Only the user asks for them again: the end of a short
    // list is reached with each attempt.
    if (!list.failure?.isFirst) list.loadMore();
  };

  const { retry, rows = [] } = list;
  return {
    rows,
    query: list.query,
    wanted: list.wanted,
    hasMore: list.hasMore,
    // Whatever was said about it, what could not be loaded is no empty list.
    hasFailed: hasFailed || (rows.length === 0 && list.failure?.isFirst === true),
    isRefreshing: list.activity === 'loading' || (list.activity === 'idle' && !list.rows),
    retry: retry && (() => follow(retry())),
    atEnd: useMoreAtEnd(list.activity, loadMore),
    keyOf,
    search: (query: Query) => follow(list.search(query, sayFirst)),
    reload: () => follow(list.reload()),
  };
};
