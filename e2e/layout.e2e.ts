/*
 * Opens the sample pages one after another in one phone per platform, area and user, and asks the
 * preview which views are laid out differently from the browser. Each page is first given its
 * stored values and a location, then waited for until its requests have settled, because late
 * answers could still change the layout. Findings are gathered over the whole round and reported
 * together.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { buildRouteUri } from '#/core/navigation/routeUri';
import { type SampleUser, sampleUsers } from '../preview/host/sampleUser';
import { type SamplePage, samplePages } from '../preview/samplePages';
import { test } from './test';

type OwnPage = Exclude<SamplePage, { kind: 'native' }>;

/** Once this long nothing was asked for and nothing came, a page has what it needs. */
const QUIET = 300;

/**
 * Counts requests that are under way and returns a function that waits for them to end. The
 * listeners have to be attached before the first page is opened, or its requests are missed.
 */
const followAnswers = (page: Page) => {
  let awaited = 0;
  let last = 0;
  const count = (change: number) => () => {
    awaited += change;
    last = Date.now();
  };
  page.on('request', count(1));
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));
  return async () => {
    // Starts the quiet time anew, so that a page which has not asked for anything yet still gets
    // its 300 ms to begin.
    last = Date.now();
    while (awaited > 0 || Date.now() - last < QUIET) await sleep(20);
  };
};

const openSample = async (page: Page, { name, params = {}, stored = {}, seen }: OwnPage) => {
  await page.evaluate(
    ([uri, left]) => {
      for (const [key, value] of Object.entries(left)) localStorage.setItem(key, JSON.stringify(value));
      // Nobody is there to be asked where the phone is.
      window.preview.answer('ECLocation', 'requestMapLocation', { latitude: 23.1931, longitude: 113.3702 });
      window.preview.open(uri);
    },
    [buildRouteUri(name, params), stored] as const,
  );
  // Pages opened earlier may still be in the document, covered, so the name alone would not tell
  // which one is on top.
  const shown = page.locator(`[data-covered=false][data-page=${name}]`);
  if (seen) await shown.getByText(seen).filter({ visible: true }).first().waitFor();
};

const testPages = (platform: 'android' | 'ios', area: string, user: SampleUser, pages: OwnPage[]) =>
  test(`${platform} lays out each page as the browser does: ${area}, ${user}`, async ({ open }) => {
    const { page } = await open(undefined, {}, { platform, user });
    const allAnswered = followAnswers(page);
    const strays: string[] = [];
    for (const sample of pages) {
      await openSample(page, sample);
      await allAnswered();
      const found = await page.evaluate(() => window.preview.strayViews());
      strays.push(...found.map((view) => `${sample.name}, ${sample.title}: ${view}`));
    }
    assert.ok(strays.length === 0, strays.join('\n'));
  });

for (const platform of ['android', 'ios'] as const) {
  for (const [area, samples] of Object.entries(samplePages)) {
    for (const user of Object.keys(sampleUsers) as SampleUser[]) {
      // A sample without a user belongs to the owner and is laid out for no one else. Samples that
      // have a kind are left out.
      const pages = samples.flatMap((page) => ('kind' in page || (page.user ?? 'owner') !== user ? [] : page));
      if (pages.length > 0) testPages(platform, area, user, pages);
    }
  }
}
