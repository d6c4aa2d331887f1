import { useRef, useState } from 'react';

/** Changes some fields of a record; a function is told the newest one. */
export type Change<Fields> = (changed: Partial<Fields> | ((newest: Fields) => Partial<Fields>)) => void;

/**
 * A page's state that steps go on with after they have waited: `read` gives it as it is by then, where a value from the
 * drawing is from before.
 */
export const useRecord = <Fields extends object>(initial: Fields | (() => Fields)) => {
  const [shown, setShown] = useState(initial);
  const [first] = useState(shown);
  const newest = useRef(shown);
  const change: Change<Fields> = (changed) => {
    newest.current = {
      ...newest.current,
      ...(typeof changed === 'function' ? changed(newest.current) : changed),
    };
    setShown(newest.current);
  };
  return { shown, isChanged: shown !== first, read: () => newest.current, change };
};
