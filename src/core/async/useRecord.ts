import { useRef, useState } from 'react';

/**
 * A page's state that steps go on with after they have waited: `read` gives it as it is by then, where a value from the
 * drawing is from before.
 */
export const useRecord = <Fields extends object>(initial: Fields) => {
  const [shown, setShown] = useState(initial);
  const newest = useRef(initial);
  return {
    shown,
    read: () => newest.current,
    change: (changed: Partial<Fields>) => {
      newest.current = { ...newest.current, ...changed };
      setShown(newest.current);
    },
  };
};
