import { host, hostAnswer, type StackEntry } from '#/core/host/modules';

const router = () => host.ECAction;

export const RouterBridge = {
  performWithUri: (uri: string) => router()?.performWithUri(uri),
  replaceWithUri: (uri: string) => router()?.replaceWithUri(uri),
  pop: (count = 1, animated = true) => router()?.pop(count, animated),
  popToTop: () => router()?.popToTop(),
  getLastestStackIndex: (uri: string) =>
    hostAnswer<number>(router() && ((answer) => router()?.getLastestStackIndex(uri, answer))),
  getStackLength: () => hostAnswer<number>(router()?.getStackLength),
  getStacks: async () => {
    const pages: unknown = await hostAnswer(router()?.getStacks);
    return Array.isArray(pages) ? pages.filter((page): page is StackEntry => Boolean(page?.moduleName)) : [];
  },
};
