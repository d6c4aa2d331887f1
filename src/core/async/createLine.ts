/**
 * Steps that wait for one another. Whoever asks for one gets what comes of it, or its failure; the next one follows all
 * the same. A step must not wait for a later one of its line: neither would end.
 */
export const createLine = () => {
  let waiting = 0;
  let last: Promise<unknown> = Promise.resolve();
  const follow = <Result>(step: () => Promise<Result>): Promise<Result> => {
    waiting += 1;
    const own = last.then(step).finally(() => {
      waiting -= 1;
    });
    last = own.catch(() => undefined);
    return own;
  };
  return { follow, isBusy: () => waiting > 0 };
};
