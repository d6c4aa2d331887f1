import { omit } from 'es-toolkit/object/omit';
import { Navigation } from '#/core/navigation/Navigation';
import { ExtraRouteNames, RouteNames } from '#/core/navigation/routeNames';
import { buildRouteUri, getRouterQuery } from '#/core/navigation/routeUri';

type Link = { url?: string; titleName?: string; fromScreen?: string };

const APP_LINK = 'velkecapp://';

/** An app link names a page and its parameters: velkecapp://Page?name=value. */
const readAppLink = (link: string) => {
  const [, target = ''] = link.split('//');
  const [routeName = '', query = ''] = target.split('?');
  const pairs = query.split('&').filter(Boolean);
  const params = pairs.map((pair) => {
    const [name = '', value = ''] = pair.split('=');
    return [name, value];
  });
  return { routeName, params: Object.fromEntries(params) };
};

const SCRIPT = 'injectedJavaScript';

/** However often it is encoded, and written with escapes. What can't be decoded may name anything. */
const mayNameScript = (uri: string): boolean => {
  if (uri.includes(SCRIPT) || uri.includes('\\u')) return true;
  try {
    const decoded = decodeURIComponent(uri);
    return decoded !== uri && mayNameScript(decoded);
  } catch {
    return true;
  }
};

/** A link may come from anywhere: what it opens runs no script of its, and takes nothing that can't be read. */
const withoutScript = (uri: string) => {
  if (!mayNameScript(uri)) return uri;
  const [address = '', query = ''] = uri.split(/[?#]/);
  const params = query.split('&').map((item) => getRouterQuery(item));
  return buildRouteUri(address, omit(Object.assign({}, ...params), [SCRIPT]));
};

/** Opens a link: a page of the app, or a web page, which users without a company reach through the company entry. */
export const openOrRoutePage = ({ url, titleName, fromScreen }: Link, { joinParty }: { joinParty?: boolean } = {}) => {
  if (!url) return;
  if (url.includes('zededezo://route/')) {
    Navigation.navigate(withoutScript(url));
  } else if (url.includes(APP_LINK) && fromScreen) {
    const { routeName, params } = readAppLink(url);
    Navigation.navigate(routeName, { ...omit(params, [SCRIPT]), fromScreen });
  } else {
    const page = { title: titleName, location: url };
    if (joinParty) Navigation.navigate(RouteNames.Browser, page);
    else Navigation.navigate(ExtraRouteNames.PerfectInfo, { goToScreen: RouteNames.Browser, ...page });
  }
};
