import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator } from 'playwright-core';

/** By then a press target takes the next press, and a page the next one above it. */
export const GUARD = 850;

/** Where something stands once it has come to rest: a page that opens still moves in. */
export const restingBox = async (target: Locator) => {
  await target.hover({ trial: true });
  const box = await target.boundingBox();
  assert.ok(box);
  return box;
};

export const tap = async (target: Locator) => {
  await target.tap();
  await sleep(GUARD);
};
