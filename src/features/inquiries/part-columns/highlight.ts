import { useSyncExternalStore } from 'react';

/**
 * The part that the index highlights. It changes while the cards are scrolled, so it is no state of the index: only the
 * lines that it concerns are drawn again.
 */
export const createHighlight = () => {
  let highlighted = 0;
  const listeners = new Set<() => void>();
  return {
    get: () => highlighted,
    set: (part: number) => {
      highlighted = part;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

export type Highlight = ReturnType<typeof createHighlight>;

/** Whether a part is the highlighted one. */
export const useIsHighlighted = ({ subscribe, get }: Highlight, part?: number) =>
  useSyncExternalStore(subscribe, () => get() === part);
