import { EnvConfig } from '#/core/host/EnvConfig';

export const WATERMARK = 'x-oss-process=style/shuiyin';

export const store = () => EnvConfig.documentStore ?? '';

/** The address of a company document's picture, with the watermark over it. */
export const processImageUrl = (keyOrUrl?: string | null) => {
  if (!keyOrUrl) return '';
  const address = /^https?:\/\//.test(keyOrUrl) ? keyOrUrl : store() + keyOrUrl;
  if (address.endsWith(WATERMARK)) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${WATERMARK}`;
};
