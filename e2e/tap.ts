import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator } from 'playwright-core';

/** By then a press target takes the next press, and a page the next one above it. */
export const GUARD = 850;

export const tap = async (target: Locator) => {
  await target.tap();
  await sleep(GUARD);
};
