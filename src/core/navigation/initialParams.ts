import { isAndroid, isIOS } from '#/core/device/platform';
import { Logger } from '#/core/host/Logger';
import { asParams, type RouteParams } from './routeUri';

/** What the host hands to the root of a page. */
export type HostProperties = {
  protocolUri?: string;
  query?: { query?: string } | null;
  content?: { query?: RouteParams | null } | null;
};

const parsed = (text: string, uri: string) => {
  try {
    const params = asParams(JSON.parse(text));
    if (params) return params;
  } catch {
    // Told below, together with texts that hold no record.
  }
  Logger.warn('解析参数错误', uri);
  return {};
};

export const initialParams = ({ protocolUri, query, content }: HostProperties): RouteParams => {
  if (!protocolUri) return {};
  let params: RouteParams = {};
  if (isIOS()) params = asParams(content?.query) ?? {};
  else if (isAndroid && query?.query) params = parsed(query.query, protocolUri);
  return { ...params, protocolUri };
};
