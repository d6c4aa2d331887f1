import { useEffect, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { Loading } from '#/core/host/Loading';
import { useIsOpen } from './useIsOpen';

/** How many want the overlay now: the host doesn't count them. */
let users = 0;

const createOverlay = (delay: number, isOpen: () => boolean) => {
  let isWanted = false;
  let timer: ReturnType<typeof Timer.setTimeout> | undefined;
  const begin = () => {
    // It would lie over the page of a user who has left.
    if (!isOpen()) return;
    if (!isWanted) users += 1;
    isWanted = true;
    Loading.show();
  };
  return {
    show: () => {
      Timer.clearTimeout(timer);
      if (delay) timer = Timer.setTimeout(begin, delay);
      else begin();
    },
    hide: () => {
      Timer.clearTimeout(timer);
      if (!isWanted) return;
      isWanted = false;
      users -= 1;
      if (users === 0) Loading.hide();
    },
  };
};

/**
 * The host's overlay as this page uses it: it goes with the page, and never ends while another one needs it. With a delay in
 * milliseconds, what ends before never shows it.
 */
export const useOverlay = (delay = 0) => {
  const isOpen = useIsOpen();
  const [overlay] = useState(() => createOverlay(delay, isOpen));
  useEffect(() => overlay.hide, [overlay]);
  return overlay;
};
