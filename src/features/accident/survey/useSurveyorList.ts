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
  const list = usePagedList({ load, keyOf, onMoreFailure: say });
  const [hasFailed, setFailed] = useState(false);
  /** The rows on show are those of before: further ones would leave a gap. */
  const [isOld, setOld] = useState(false);

  const search = async (query: Query) => {
    const isShown = await list.search(query, (failure) => {
      const wasTold = say(failure);
      // Without a position everything stays as it is.
      if (failure !== nowhere) setFailed(!wasTold);
      setOld(true);
    });
    if (!isShown) return;
    setFailed(false);
    setOld(false);
  };
  const loadMore = () => {
    // Only the user loads them anew: the end of a short list is reached again with each attempt.
    if (!isOld) list.loadMore();
  };

  return {
    rows: list.rows ?? [],
    hasMore: list.hasMore,
    hasFailed,
    isRefreshing: list.activity === 'loading' || (list.activity === 'idle' && !list.rows),
    /** The next page did not come. */
    hasMoreFailed: list.activity === 'failed' && list.hasMore,
    /** Given as long as the rows on show can be gone on with. */
    loadMore: isOld ? undefined : list.loadMore,
    atEnd: useMoreAtEnd(list.activity, loadMore),
    keyOf,
    search,
  };
};
