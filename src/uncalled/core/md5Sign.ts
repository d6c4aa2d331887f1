import { md5 } from 'js-md5';

// Agreed on, though nothing signs yet.

/** Signs a request's parameters with a secret that the caller holds. */
export const createMd5Sign = (params: Record<string, unknown>, secret: string) => {
  const pairs = Object.entries(params).filter(([name]) => name !== 'sign' && name !== 'data');
  return md5(`${pairs.map(([name, value]) => `${name}=${value}&`).join('')}signSecret=${secret}`);
};
