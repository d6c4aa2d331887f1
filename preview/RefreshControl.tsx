import { useEffect, useEffectEvent, useRef } from 'react';
import type { RefreshControlProps } from 'react-native';

/** How far a list has to be pulled down. */
const PULLED = 70;

const heightOf = (event: MouseEvent | TouchEvent) =>
  'changedTouches' in event ? (event.changedTouches[0]?.clientY ?? 0) : event.clientY;

/** What a phone shows at the head of a list that loads anew, and the pull that asks for it. */
export const RefreshControl = ({ refreshing, onRefresh }: Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>) => {
  const control = useRef<HTMLDivElement>(null);
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    const list = control.current?.parentElement;
    const listening = new AbortController();
    let start = Number.POSITIVE_INFINITY;
    const begin = (event: MouseEvent | TouchEvent) => {
      start = list?.scrollTop ? Number.POSITIVE_INFINITY : heightOf(event);
    };
    const end = (event: MouseEvent | TouchEvent) => {
      if (heightOf(event) - start > PULLED) refresh();
      start = Number.POSITIVE_INFINITY;
    };
    const options = { passive: true, signal: listening.signal };
    for (const name of ['touchstart', 'mousedown'] as const) list?.addEventListener(name, begin, options);
    for (const name of ['touchend', 'mouseup'] as const) list?.addEventListener(name, end, options);
    return () => listening.abort();
  }, []);

  return <div ref={control} className="refresh-control" data-refreshing={refreshing} />;
};
