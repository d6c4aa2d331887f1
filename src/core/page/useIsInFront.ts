import { isInFront } from './openPages';
import { usePage } from './PageContext';

/** Tells whether the user sees this page, and no other above it. */
export const useIsInFront = () => {
  const page = usePage();
  return () => !page || isInFront(page);
};
