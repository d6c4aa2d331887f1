import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { RouteName } from '#/core/navigation/routeNames';
import { buildRouteUri, type RouteKind, type RouteParams } from '#/core/navigation/routeUri';
import type { SampleUser } from '../preview/host/sampleUser';

type Options = { platform?: 'android' | 'ios'; kind?: RouteKind; user?: SampleUser };

/** One phone in a browser of its own: nobody else sees its storage or its platform. */
export type Phone = {
  page: Page;
  /** What has crossed the host's boundary, of one kind. */
  log: (kind: string) => Promise<Record<string, unknown>[]>;
  /** The page that is on top. */
  shown: () => Promise<string | null>;
  back: () => Promise<void>;
  /** An iPhone's, from the edge. */
  swipeBack: () => Promise<void>;
};

export type Tools = {
  context: BrowserContext;
  address: string;
  /** Opens the tabs, or a page above them. */
  open: (routeName?: RouteName | (string & {}), params?: RouteParams, options?: Options) => Promise<Phone>;
};

type Test = { name: string; run: (tools: Tools) => Promise<void> };

const tests: Test[] = [];

export const test = (name: string, run: Test['run']) => {
  tests.push({ name, run });
};

const PATIENCE = 8000;
/** A test that never ends would hold up all others without a word. */
const LIMIT = 60_000;
const late = async () => {
  await sleep(LIMIT, undefined, { ref: false });
  throw new Error(`No end within ${LIMIT} ms`);
};

const openPhone = async (
  context: BrowserContext,
  address: string,
  errors: Error[],
  ...[routeName, params = {}, { platform = 'android', kind = 'rn', user = 'owner' } = {}]: Parameters<Tools['open']>
): Promise<Phone> => {
  const page = await context.newPage();
  page.setDefaultTimeout(PATIENCE);
  page.on('pageerror', (error) => errors.push(error));
  const query = new URLSearchParams({
    platform,
    user,
    ...(routeName && { open: buildRouteUri(routeName, params, kind) }),
  });
  await page.goto(`${address}/phone.html?${query}`);
  return {
    page,
    log: (wanted) => page.evaluate((name) => window.preview.log.filter(({ kind }) => kind === name), wanted),
    shown: () => page.locator('.page[data-covered=false]').last().getAttribute('data-page'),
    back: () => page.evaluate(() => window.preview.back()),
    swipeBack: () => page.evaluate(() => window.preview.swipeBack()),
  };
};

const runOne = async (browser: Browser, address: string, { run }: Test, picture: string) => {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
  });
  const errors: Error[] = [];
  try {
    const phone = (...opened: Parameters<Tools['open']>) => openPhone(context, address, errors, ...opened);
    await Promise.race([run({ context, address, open: phone }), late()]);
    if (errors[0]) throw errors[0];
  } catch (failure) {
    await context.pages().at(-1)?.screenshot({ path: picture });
    throw failure;
  } finally {
    await context.close();
  }
};

export type Outcome = { name: string; failure?: unknown; milliseconds: number };

/** Runs the registered tests side by side. */
export const runTests = async (browser: Browser, address: string, pictures: string, only = '', workers = 6) => {
  const waiting = tests.filter(({ name }) => name.includes(only));
  const outcomes: Outcome[] = [];
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { name } = next;
      const begun = Date.now();
      const failure = await runOne(browser, address, next, `${pictures}/${name.replace(/\W+/g, '-')}.png`).then(
        () => undefined,
        (reason) => reason ?? new Error('failed'),
      );
      outcomes.push({ name, milliseconds: Date.now() - begun, ...(failure && { failure }) });
    }
  };
  await Promise.all(Array.from({ length: workers }, work));
  return outcomes;
};
