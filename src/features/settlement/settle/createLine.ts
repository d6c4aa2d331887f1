import { handleHttpError } from '#/core/http/handleHttpError';

/**
 * Steps that wait for one another: each gets what the one before it has left. One that fails leaves things as they were,
 * and the user is told.
 */
export const createLine = <Kept>(first: Kept) => {
  let last = (async (): Promise<Kept> => first)();
  return (step: (kept: Kept) => Kept | Promise<Kept>) => {
    const before = last;
    last = before.then(step).catch((failure) => {
      handleHttpError(failure);
      return before;
    });
    return last;
  };
};
