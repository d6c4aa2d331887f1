import type { HostPage } from './createHost';

/** What a host hands to the root of a page. */
export const rootProperties = (platform: string, { uri, params }: Pick<HostPage, 'uri' | 'params'>) => ({
  protocolUri: uri,
  ...(platform === 'ios' ? { content: { query: params } } : { query: { query: JSON.stringify(params) } }),
});
