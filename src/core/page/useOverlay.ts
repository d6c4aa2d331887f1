import { useEffect, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { Loading } from '#/core/host/Loading';

const createOverlay = (delay: number) => {
  let isShown = false;
  let timer: ReturnType<typeof Timer.setTimeout> | undefined;
  return {
    show: () => {
      isShown = true;
      Timer.clearTimeout(timer);
      if (delay) timer = Timer.setTimeout(Loading.show, delay);
      else Loading.show();
    },
    hide: () => {
      Timer.clearTimeout(timer);
      if (isShown) Loading.hide();
      isShown = false;
    },
  };
};

/**
 * The host's overlay as this page uses it: it goes with the page, and hiding it twice doesn't end another page's. With a
 * delay in milliseconds, what ends before never shows it.
 */
export const useOverlay = (delay = 0) => {
  const [overlay] = useState(() => createOverlay(delay));
  useEffect(() => overlay.hide, [overlay]);
  return overlay;
};
