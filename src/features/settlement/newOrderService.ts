import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { keyMirror } from '#/core/constants/keyMirror';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { JsonStorage } from '#/core/host/storage';

/** Where a settlement was begun. */
export const OrderFromScreen = keyMirror('ACTIVITY', 'SHOPPING_MALL', 'INQUIRY', 'INQUIRY_CART');

/** A value of the configuration that the host keeps; of any kind, and absent when there is none. */
export const getStorageForApolloConfig = async (key: string): Promise<unknown> => {
  const configuration = await JsonStorage.getItem(StorageKeyName.STORAGE_KEY_ALL);
  return isPlainObject(configuration) ? configuration[key] : undefined;
};
