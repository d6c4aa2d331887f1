import { useEffect, useRef } from 'react';
import type { ListHandle } from './List';

/** The view of a list that is searched: a new search is read from the top, and so are its rows, however late they come. */
export const useFromTop = <Row>({ wanted, query }: { wanted: unknown; query: unknown }) => {
  const view = useRef<ListHandle<Row>>(null);
  const toTop = () => view.current?.scrollToOffset({ offset: 0, animated: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each search, and for its rows
  useEffect(() => {
    toTop();
  }, [wanted, query]);
  return { view, toTop };
};
