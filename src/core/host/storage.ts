import { EnvConfig } from './EnvConfig';
import { Logger } from './Logger';
import { host } from './modules';
import { getECUserInfo } from './userInfo';

const store = () => {
  if (!host.ECAsyncStorage) throw new Error('The host offers no storage');
  return host.ECAsyncStorage;
};

/** Texts under text keys, in the store that the host's own pages share. */
export const NativeStorage = {
  getItem: async (key: string) => store().getItem(key),
  setItem: async (key: string, value: string) => store().setItem(key, value),
  removeItem: async (key: string) => store().removeItem(key),
  mergeItem: async (key: string, value: string) => store().mergeItem(key, value),
};

const toText = (value: unknown) => {
  if (!value) return '';
  return typeof value === 'string' ? value : JSON.stringify(value);
};

const fromText = (text: string | null): unknown => {
  if (!text) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const quietly = async <Value>(operation: string, run: () => Promise<Value>): Promise<Value | undefined> => {
  try {
    return await run();
  } catch (reason) {
    Logger.warn(`JsonStorage ${operation}`, reason);
    return undefined;
  }
};

/**
 * JSON values over the host's store; no operation fails. What comes back may be anything that was stored:
 * readers test its shape.
 */
export const JsonStorage = {
  getItem: (key: string) => quietly('getItem', async () => fromText(await NativeStorage.getItem(key))),
  setItem: (key: string, value: unknown) => quietly('setItem', () => NativeStorage.setItem(key, toText(value))),
  removeItem: (key: string) => quietly('removeItem', () => NativeStorage.removeItem(key)),
  mergeItem: (key: string, value: unknown) => quietly('mergeItem', () => NativeStorage.mergeItem(key, toText(value))),
};

/** The signed-in user's own key for a stored value. */
export const getLocalDataKey = async (name: string) => {
  const user = await getECUserInfo();
  if (!user) throw new Error('No user to store values for');
  return [user.userLoginId, EnvConfig.env, name].join('_');
};
