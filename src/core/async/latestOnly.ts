/** What a request that a newer one has overtaken gives instead of its answer. */
export const overtaken: unique symbol = Symbol('overtaken');

/**
 * Wraps a request so that only the newest call gives its answer; an older call, answered or failed,
 * gives `overtaken`. `cancel` overtakes what is under way without a new request.
 */
export const latestOnly = <Arguments extends unknown[], Answer>(request: (...args: Arguments) => Promise<Answer>) => {
  let newest = 0;
  const run = async (...args: Arguments): Promise<Answer | typeof overtaken> => {
    newest += 1;
    const own = newest;
    try {
      const answer = await request(...args);
      return own === newest ? answer : overtaken;
    } catch (failure) {
      if (own !== newest) return overtaken;
      throw failure;
    }
  };
  return Object.assign(run, {
    cancel: () => {
      newest += 1;
    },
  });
};
