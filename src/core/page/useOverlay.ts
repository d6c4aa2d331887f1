import { useEffect, useState } from 'react';
import { Loading } from '#/core/host/Loading';

const createOverlay = () => {
  let isShown = false;
  return {
    show: () => {
      isShown = true;
      Loading.show();
    },
    hide: () => {
      if (isShown) Loading.hide();
      isShown = false;
    },
  };
};

/** The host's overlay as this page uses it: it goes with the page, and hiding it twice doesn't end another page's. */
export const useOverlay = () => {
  const [overlay] = useState(createOverlay);
  useEffect(() => overlay.hide, [overlay]);
  return overlay;
};
