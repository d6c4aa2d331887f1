export type RouteKind = 'rn' | 'native' | 'h5';
export type RouteParams = Record<string, unknown>;

export const ActionRoute = {
  RN: 'rn',
  NATIVE: 'native',
  H5: 'h5',
  ROUTE: 'zededezo://route/',
  RN_ROUTE: 'zededezo://route/rn/',
  EVENT: 'zededezo://event/',
} as const;

export const isCompleteUri = (name: string) => name.includes(ActionRoute.ROUTE);

/** The address that the host keeps a page under: the name itself when it is a complete URI. */
export const pageAddress = (name: string, kind: RouteKind = 'rn') =>
  isCompleteUri(name) ? name : `${ActionRoute.ROUTE}${kind}/${name}`;

export const buildRouteUri = (name: string, params?: RouteParams, kind?: RouteKind, extras: RouteParams = {}) => {
  const items = Object.entries(extras).map(([key, value]) => `${key}=${value}`);
  if (params) items.unshift(`query=${encodeURIComponent(JSON.stringify(params))}`);
  const address = pageAddress(name, kind);
  return items.length > 0 ? `${address}?${items.join('&')}` : address;
};

export const getCurrentRouterName = (uri = '') => {
  if (typeof uri !== 'string') throw new Error('解析协议失败');
  const [address = ''] = uri.split('?');
  return address.slice(address.lastIndexOf('/') + 1);
};

/** A value as page parameters, when it is a record. */
export const asParams = (value: unknown): RouteParams | undefined =>
  typeof value === 'object' && value !== null ? (value as RouteParams) : undefined;

const QUERY = 'query=';

export const getRouterQuery = (uri = ''): RouteParams => {
  try {
    // Some addresses come encoded as a whole.
    const address = uri.includes(QUERY) ? uri : decodeURIComponent(uri);
    const start = address.indexOf(QUERY);
    if (start < 0) return {};
    const query = address.slice(start + QUERY.length);
    return asParams(JSON.parse(query.startsWith('{') ? query : decodeURIComponent(query))) ?? {};
  } catch {
    return {};
  }
};
