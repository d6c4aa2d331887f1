import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { NativeLog } from '#/core/host/NativeLog';
import { JsonStorage } from '#/core/host/storage';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getDefaultAddress } from '#/services/deliveryLocation';
import type { RootState, Thunk } from '#/store/AppStore';
import { updatePurchaseConfirm } from '#/store/actions';
import { changeLines } from './purchaseLines';
import { groupByStore, toLabelRequest, toPurchase, toStockCheck, withFirstStock } from './purchaseNeeds';
import { hostInquiry, type PurchaseConfirm } from './purchaseRecords';
import { checkInquiryProductInventory, getPackageLabel } from './stockService';

/** The purchase as it stands now; without stores until it is begun. */
export const purchaseIn = ({ purchaseConfirm }: RootState) => purchaseConfirm as PurchaseConfirm;

export const readPurchase = (): Thunk<PurchaseConfirm> => (_dispatch, getState) => purchaseIn(getState());

export const updatePurchaseNeeds = (purchase: PurchaseConfirm) => updatePurchaseConfirm(purchase);

/**
 * Changes the purchase. Everything that changes it goes through here: the change is made to what stands in the store at
 * this moment, so that an answer that comes late undoes nothing.
 */
export const changePurchase =
  (change: (purchase: PurchaseConfirm) => PurchaseConfirm): Thunk<void> =>
  (dispatch, getState) => {
    const purchase = purchaseIn(getState());
    const changed = change(purchase);
    if (changed !== purchase) dispatch(updatePurchaseNeeds(changed));
  };

/** For quotes that were ordered: whoever goes back to their purchase would find them ticked, and buy them again. */
export const untickQuotes = (ordered: Set<string | undefined>) =>
  changePurchase((purchase) =>
    changeLines(purchase, (line) => (ordered.has(line.quoteId) ? { ...line, selected: false } : line)),
  );

/** By quote; what has no label, or can't be asked, ships as usual. */
export const getPackageLabelInfo = (...asked: Parameters<typeof toLabelRequest>) =>
  getPackageLabel(toLabelRequest(...asked)).then(
    ({ errorCode, data }) => (errorCode === ErrorCode.SUCCESS && data) || {},
    () => ({}),
  );

/** The host's page leaves the quotes in the store for as long as it is open. */
const readChosen = latestOnly(async (userAddressGeoId: string) => {
  const sent = hostInquiry(await JsonStorage.getItem(StorageKeyName.QV_CACHE_INQUIRY_QUOTE_DETAIL));
  if (!sent) throw new Error('No quotes to read');
  const groups = groupByStore(sent);
  const address = await getDefaultAddress();
  const purchase = toPurchase(sent, groups, address, await getPackageLabelInfo(groups, address));
  const checked = await checkInquiryProductInventory(toStockCheck(purchase.needs, userAddressGeoId));
  return checked ? withFirstStock(purchase, checked) : purchase;
});

/** Begins the purchase of what was chosen on the host's page. When that can't be read the store stays as it is. */
export const initPurchaseNeeds = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const purchase = await readChosen(getState().mallHome.userAddressGeoId);
    if (purchase !== overtaken) dispatch(updatePurchaseNeeds(purchase));
  } catch (failure) {
    NativeLog.info(`初始化采购确认页数据失败：${failure}`);
  }
};
