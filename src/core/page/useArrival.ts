import { Navigation } from '#/core/navigation/Navigation';
import type { Open } from '#/core/navigation/ownPages';
import { useIsOpen } from './useIsOpen';

/**
 * Opens the page that an answer leads to. A press may be dropped because a page was opened just before; this one waits
 * for its turn. Gives false, and opens nothing, when the user has left this page by then.
 */
export const useArrival = () => {
  const isOpen = useIsOpen();
  const open: Open<Promise<boolean>> = (...to) => Navigation.arrive(isOpen, ...to);
  return open;
};
