import { useSyncExternalStore } from 'react';

/** A value outside the pages that changes while they are open. */
export const createShared = <Value>(initial: Value) => {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set: (changed: Value) => {
      value = changed;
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

export type Shared<Value> = ReturnType<typeof createShared<Value>>;

/** What is told of it; a component is drawn again only when that changes. */
export const useShared = <Value, Told = Value>({ subscribe, get }: Shared<Value>, tell: (value: Value) => Told) =>
  useSyncExternalStore(subscribe, () => tell(get()));
