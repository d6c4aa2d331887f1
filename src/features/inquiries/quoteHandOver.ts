import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { JsonStorage, NativeStorage } from '#/core/host/storage';
import { getECUserInfo } from '#/core/host/userInfo';
import { type QuoteHandOver, quoteHandOver } from './quoteRecords';

const KEY = StorageKeyName.QV_CACHE_JY_INQUIRY_QUOTE_DETAIL;

/** Leaves the chosen quotes for the credit order, in the name of whoever has chosen them. */
export const handOverQuotes = async (chosen: QuoteHandOver) => {
  const { userLoginId } = (await getECUserInfo()) ?? {};
  await NativeStorage.setItem(KEY, JSON.stringify({ ...chosen, userLoginId }));
};

/**
 * The quotes to order, unless somebody else has chosen them. A record that names nobody is taken: a host, or an earlier
 * version of the app, may have left it.
 */
export const takeOverQuotes = async () => {
  const handOver = quoteHandOver(await JsonStorage.getItem(KEY));
  if (!handOver?.userLoginId) return handOver;
  const user = await getECUserInfo();
  return user?.userLoginId === handOver.userLoginId ? handOver : undefined;
};
