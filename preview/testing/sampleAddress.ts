import type { PostalAddress } from '#/services/PostalAddress';
import { createPlatform } from '../platform/createPlatform';

/** The user's first address, as one of the platform's two lists gives it. */
export const sampleAddress = (list: '/address/post_addresses' | '/address/list') => {
  const { data } = createPlatform().answer({ method: 'GET', url: list }).body as { data: [PostalAddress] };
  return data[0];
};
