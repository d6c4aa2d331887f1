/**
 * Whether a guard's window has run out. A clock that was set back in between counts as run out:
 * otherwise the guard would block until the clock has caught up.
 */
export const hasPassed = (since: number, window: number, now = Date.now()) => {
  const difference = now - since;
  return difference < 0 || difference >= window;
};
