import { EnvConfig } from '#/core/host/EnvConfig';

const WATERMARK = 'x-oss-process=style/shuiyin';

const store = () => EnvConfig.documentStore ?? '';

/** The address of a company document's picture, with the watermark over it. */
export const processImageUrl = (keyOrUrl?: string | null) => {
  if (!keyOrUrl) return '';
  const address = /^https?:\/\//.test(keyOrUrl) ? keyOrUrl : store() + keyOrUrl;
  if (address.endsWith(WATERMARK)) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${WATERMARK}`;
};

/** Inside the platform's own network the second piece of the store's host ends differently. */
const internalStore = () => store().replace(/^(https?:\/\/[^./]+\.[^./]+)/, '$1-internal');

export const omitDomainAndWatermarkForUrl = (address?: string | null) => {
  if (!address) return '';
  const domain = [store(), internalStore()].find((start) => start && address.startsWith(start)) ?? '';
  return address.slice(domain.length).replace(new RegExp(`[?&]${WATERMARK}$`), '');
};
