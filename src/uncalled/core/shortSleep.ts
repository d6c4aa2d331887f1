import { sleep as longSleep } from '#/core/async/sleep';

/** The pause between two steps of one page: shorter than the one in `sleep.ts` unless told otherwise. */
export const sleep = (milliseconds = 500) => longSleep(milliseconds);
