import { hasPassed } from '#/core/async/hasPassed';
import { Logger } from '#/core/host/Logger';
import type { StackEntry } from '#/core/host/modules';
import { initialParams } from './initialParams';
import { RouterBridge } from './RouterBridge';
import { isRouteName } from './routeNames';
import {
  ActionRoute,
  buildRouteUri,
  getCurrentRouterName,
  getRouterQuery,
  isCompleteUri,
  pageAddress,
  type RouteKind,
  type RouteParams,
} from './routeUri';

const NAVIGATE_GUARD = 800;
let lastNavigate = 0;

const isOwnAndUnknown = (name: string, kind: RouteKind) => {
  if (!isCompleteUri(name)) return kind === 'rn' && !isRouteName(name);
  const [address = ''] = name.split('?');
  return address.includes(ActionRoute.RN_ROUTE) && !isRouteName(address.replace(ActionRoute.RN_ROUTE, ''));
};

/** Opens a page. A call within 800 ms of the last one is dropped, whichever page it comes from. */
const navigate = (name: string, params?: RouteParams, kind: RouteKind = 'rn', extras?: RouteParams) => {
  if (!name) {
    Logger.warn('navigate 必需传入routerName');
    return;
  }
  if (!hasPassed(lastNavigate, NAVIGATE_GUARD)) return;
  lastNavigate = Date.now();
  if (isOwnAndUnknown(name, kind)) return;
  RouterBridge.performWithUri(isCompleteUri(name) ? name : buildRouteUri(name, params, kind, extras));
};

const replace = (name: string, params?: RouteParams, kind: RouteKind = 'rn') => {
  if (!name) {
    Logger.warn('replace 必需传入routerName');
    return;
  }
  RouterBridge.replaceWithUri(isCompleteUri(name) ? name : buildRouteUri(name, params, kind));
};

/** Closes the pages above a position; a page that is not in the stack closes nothing. */
const popTo = (position: number, length: number, animated: boolean) => {
  const count = length - position - 1;
  Logger.log('backToRouter', count, length, position);
  if (position >= 0 && count > 0) RouterBridge.pop(count, animated);
};

const backToRouter = async (name: string, kind: RouteKind = 'rn', animated = true) => {
  if (!name) {
    Logger.warn('backToRouter 必需传入routerName');
    return;
  }
  const position = await RouterBridge.getLastestStackIndex(pageAddress(name, kind));
  popTo(position, await RouterBridge.getStackLength(), animated);
};

const backToRouteByUri = async (uri: string) => {
  if (!uri) throw new Error('backToRouteUri 必需传入routerUri');
  const length = await RouterBridge.getStackLength();
  popTo(await RouterBridge.getLastestStackIndex(uri), length, true);
};

const getLastestStackIndex = async (name: string, kind: RouteKind = 'rn') => {
  if (!name) throw new Error('getLastestStackIndex 必需传入routerName');
  return RouterBridge.getLastestStackIndex(pageAddress(name, kind));
};

const getLastestStack = async (): Promise<Partial<StackEntry>> => (await RouterBridge.getStacks()).at(-1) ?? {};

const getCurrentModuleName = async () => {
  try {
    return (await getLastestStack()).moduleName ?? '';
  } catch {
    throw new Error('获取当前页面名称失败');
  }
};

export const Navigation = {
  initialParams,
  navigate,
  replace,
  goBack: () => RouterBridge.pop(),
  pop: (count = 1, animated = true) => RouterBridge.pop(count, animated),
  popToTop: () => RouterBridge.popToTop(),
  getStackLength: () => RouterBridge.getStackLength(),
  getStacks: () => RouterBridge.getStacks(),
  backToRouter,
  backToRouteByUri,
  getLastestStackIndex,
  getLastestStack,
  getCurrentRouterName,
  getCurrentModuleName,
  getRouterQuery,
};
