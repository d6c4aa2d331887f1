import { hasPassed } from '#/core/async/hasPassed';
import type { OpenPage } from '#/core/page/openPages';
import { Navigation } from './Navigation';
import { getCurrentRouterName, type RouteParams } from './routeUri';

type PageState<Params> = { params: Params & { protocolUri?: string } };

/** What every screen gets: its own parameters, and the way to other pages. */
export type NavigationProp<Params = RouteParams> = Omit<
  typeof Navigation,
  'initialParams' | 'getCurrentModuleName' | 'arrive'
> & {
  state: PageState<Params>;
  getCurrentRouterName: () => string;
  setParams: (params: Partial<Params>) => void;
  getParam: (path?: string) => unknown;
};

/** The properties of a screen whose page is opened with these parameters. */
export type ScreenProps<Params = RouteParams> = { navigation: NavigationProp<Partial<Params>> };

const valueAt = (params: RouteParams, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as RouteParams | null | undefined)?.[name], params) ?? null;

const CLOSING = 800;

/**
 * Ways back that belong to one page: of several presses only the first closes it, and nothing
 * happens once it is gone. After a while a page that is still there may be closed again: the host
 * keeps its bottom page open.
 */
export const pageClosers = (page: OpenPage) => {
  let closedAt: number | undefined;
  const once =
    <Arguments extends unknown[], Result>(close: (...args: Arguments) => Result) =>
    (...args: Arguments) => {
      if (!page.isOpen || (closedAt !== undefined && !hasPassed(closedAt, CLOSING))) return undefined as Result;
      closedAt = Date.now();
      return close(...args);
    };
  return {
    goBack: once(Navigation.goBack),
    pop: once(Navigation.pop),
    popToTop: once(Navigation.popToTop),
    backToRouter: once(Navigation.backToRouter),
    backToRouteByUri: once(Navigation.backToRouteByUri),
  };
};

export const createNavigation = (
  params: RouteParams,
  closers: ReturnType<typeof pageClosers>,
  setParams: (params: RouteParams) => void,
): NavigationProp => ({
  ...Navigation,
  ...closers,
  state: { params },
  getCurrentRouterName: () => getCurrentRouterName(params.protocolUri as string | undefined),
  setParams,
  getParam: (path) => (path ? valueAt(params, path) : params),
});
