import { useState } from 'react';
import { useOverlay } from './useOverlay';

const createWaiting = ({ show, hide }: ReturnType<typeof useOverlay>) => {
  let running = 0;
  return async <Result>(act: () => Promise<Result>) => {
    running += 1;
    if (running === 1) show();
    try {
      return await act();
    } finally {
      running -= 1;
      if (running === 0) hide();
    }
  };
};

/**
 * Keeps the host's overlay up while things run that may overlap: from the first one's start to the last one's end. With a
 * delay in milliseconds, what ends before never shows it.
 */
export const useWaiting = (delay = 0) => {
  const overlay = useOverlay(delay);
  const [wait] = useState(() => createWaiting(overlay));
  return wait;
};
