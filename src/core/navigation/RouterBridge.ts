import { hasPassed } from '#/core/async/hasPassed';
import { sleep } from '#/core/async/sleep';
import { Logger } from '#/core/host/Logger';
import { host, hostAnswer, type StackEntry } from '#/core/host/modules';

const router = () => host.ECAction;

/** How long the host takes to close pages; until then it still counts them. */
const CLOSING = 800;
let lastClose = 0;

const getLastestStackIndex = (uri: string) =>
  hostAnswer<number>(router() && ((answer) => router()?.getLastestStackIndex(uri, answer)));
const getStackLength = () => hostAnswer<number>(router()?.getStackLength);

const pop = (count = 1, animated = true) => {
  lastClose = Date.now();
  router()?.pop(count, animated);
};

export const RouterBridge = {
  performWithUri: (uri: string) => router()?.performWithUri(uri),
  replaceWithUri: (uri: string) => router()?.replaceWithUri(uri),
  pop,
  popToTop: () => {
    lastClose = Date.now();
    router()?.popToTop();
  },
  getLastestStackIndex,
  getStackLength,
  getStacks: async () => {
    const pages: unknown = await hostAnswer(router()?.getStacks);
    return Array.isArray(pages) ? pages.filter((page): page is StackEntry => Boolean(page?.moduleName)) : [];
  },
  /**
   * Closes the pages above a page; one that is not open closes nothing. While other pages are closing it waits: counted
   * among those above, they would take the page itself along.
   */
  backToRouteUri: async (uri: string, animated = true) => {
    if (!uri) throw new Error('backToRouteUri 必需传入routerUri');
    while (!hasPassed(lastClose, CLOSING)) await sleep(lastClose + CLOSING - Date.now());
    lastClose = Date.now();
    const position = await getLastestStackIndex(uri);
    const count = (await getStackLength()) - position - 1;
    Logger.log('backToRouter', count, position);
    if (position >= 0 && count > 0) pop(count, animated);
  },
};
