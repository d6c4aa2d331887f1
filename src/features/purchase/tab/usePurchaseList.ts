import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type Page, usePagedList } from '#/core/async/usePagedList';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { isBegun, isSearched } from './searchText';

export type ListQuery = { text: string; endTime: string };
export type LoadRows<Row> = (query: ListQuery, pageNum: number) => Promise<Page<Row, ListQuery>>;

export const PAGE_SIZE = 50;

/** The data of a page. An answer that says no is thrown as it came. */
export const pageOf = <Data>(answer: ApiResponse<Data>): Data => {
  if (answer.errorCode === ErrorCode.SUCCESS && answer.data) return answer.data;
  throw answer;
};

/** Says what a refusing answer says; any other failure is only shown. Gives whether it was refused. */
const tellRefusal = (failure: unknown) => {
  const wasRefused = typeof (failure as Partial<ApiResponse> | undefined)?.errorCode === 'number';
  if (wasRefused) handleHttpErrorV2(failure as ApiResponse);
  return wasRefused;
};

const endsAtBottom = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height >= layoutMeasurement.height &&
  contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;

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
  const wasTried = useRef(false);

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
  const loadMore = () => {
    // Without network the end would be reached again and again while the finger rests.
    if (activity === 'failed' && wasTried.current) return;
    wasTried.current = activity === 'failed';
    retryMore();
  };

  return {
    rows,
    hasMore,
    hasFailed,
    isReloading: activity === 'loading',
    isEmpty: rows?.length === 0 && activity !== 'loading',
    reload,
    loadMore,
    /** Given when the next page did not come. */
    retryMore: activity === 'failed' && hasMore ? retryMore : undefined,
    /** The end of a list is told once: after a failure a drag that ends there asks again. */
    onScrollEndDrag: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      wasTried.current = false;
      if (activity === 'failed' && endsAtBottom(nativeEvent)) loadMore();
    },
  };
};
