import { createHost } from '../host/createHost';
import { sampleUser } from '../host/sampleUser';

/** Where the app of a test finds the platform. */
export const PLATFORM = 'https://platform.test';

export const createStorage = () => {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
    clear: () => texts.clear(),
  };
};

type Options = Omit<Parameters<typeof createHost>[0], 'config' | 'user'>;

/** The preview's host as it does without a browser. */
export const createBareHost = (options: Options) =>
  createHost({
    ...options,
    config: {
      env: 'test',
      appVersion: '2.6.10',
      ecServer: PLATFORM,
      pictureStore: `${PLATFORM}/pictures`,
      documentStore: `${PLATFORM}/documents/`,
      pageStore: `${PLATFORM}/pages`,
      timeout: 15_000,
    },
    user: sampleUser,
  });
