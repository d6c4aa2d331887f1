/** Time that passes only when it is told to: a page's first seconds take a moment. */
export const createClock = (onError) => {
  const timers = new Map();
  let now = Date.now();
  let lastId = 0;

  const add = (call, delay, every) => {
    lastId += 1;
    // At least a little, so that time goes on for whoever waits for it.
    timers.set(lastId, { call, at: now + Math.max(1, Number(delay) || 0), every });
    return lastId;
  };
  const remove = (id) => void timers.delete(id);

  /** Runs the timer that is due next; false when there is none until then. */
  const runNext = (end) => {
    const [next] = [...timers].sort(([, one], [, other]) => one.at - other.at);
    if (!next || next[1].at > end) return false;
    const [id, timer] = next;
    now = Math.max(now, timer.at);
    if (timer.every) timer.at = now + timer.every;
    else timers.delete(id);
    try {
      timer.call();
    } catch (error) {
      onError(error);
    }
    return true;
  };

  return {
    now: () => now,
    pass: async (milliseconds) => {
      const end = now + milliseconds;
      // What promises have to do comes before the next timer.
      do await new Promise((resolve) => setImmediate(resolve));
      while (runNext(end));
      now = end;
    },
    globals: {
      setTimeout: (call, delay, ...values) => add(() => call(...values), delay),
      setInterval: (call, delay, ...values) => add(() => call(...values), delay, Math.max(1, Number(delay) || 0)),
      requestAnimationFrame: (call) => add(() => call(now), 16),
      clearTimeout: remove,
      clearInterval: remove,
      cancelAnimationFrame: remove,
    },
  };
};
