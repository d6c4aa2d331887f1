import { usePage } from './PageContext';

/** Tells whether this page is still open. What a slow answer leads to is of no use to a user who has left it. */
export const useIsOpen = () => {
  const page = usePage();
  return () => page?.isOpen !== false;
};
