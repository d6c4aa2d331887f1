import { testPlatform } from './seams';

/** Holds back the answers to some requests, as to 'POST /inquiries', until they are let go. */
export const holdBack = (part: string) => {
  let release: () => void = () => undefined;
  const late = new Promise<undefined>((resolve) => {
    release = () => resolve(undefined);
  });
  testPlatform.intercept(({ method, url }) => (`${method} ${url}`.includes(part) ? (late as never) : undefined));
  return release;
};
