import { hasPassed } from '#/core/async/hasPassed';
import { Timer } from '#/core/async/Timer';

type Holder = { last?: number | undefined; refreshTime?: ReturnType<typeof Timer.setTimeout> | undefined };

const ACCEPT_AGAIN_AFTER = 1200;
const DELAY = 600;

/** Runs the action a little later, and drops calls that come too soon after an accepted one. */
export const setTabDebounce = (holder?: Holder, action?: () => void) => {
  if (!holder || !action) return;
  if (holder.last !== undefined && !hasPassed(holder.last, ACCEPT_AGAIN_AFTER + 1)) return;
  holder.last = Date.now();
  holder.refreshTime = Timer.setTimeout(action, DELAY);
};

export const clearTabDebounce = (holder?: Holder) => {
  if (!holder) return;
  Timer.clearTimeout(holder.refreshTime);
  holder.refreshTime = undefined;
  holder.last = undefined;
};
