/**
 * Steps that wait for one another: each gets what the one before it has left. One that fails is reported, and leaves
 * things as they were.
 */
export const createLine = <Kept>(first: Kept, onFailure: (failure: unknown) => void) => {
  let waiting = 0;
  let last = (async (): Promise<Kept> => first)();
  const follow = (step: (kept: Kept) => Kept | Promise<Kept>) => {
    const before = last;
    waiting += 1;
    last = before
      .then(step)
      .catch((failure) => {
        onFailure(failure);
        return before;
      })
      .finally(() => {
        waiting -= 1;
      });
    return last;
  };
  return { follow, isBusy: () => waiting > 0 };
};
