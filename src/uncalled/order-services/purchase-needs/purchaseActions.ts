/*
 * Turns quotes that the host left in storage into the purchase confirmation state. The stored
 * record is read and deleted, its lines are grouped by store, and the groups and the default
 * address together yield the package labels and then the purchase, which is dispatched after its
 * lines are trimmed. The promotions update is a second name for the general one.
 */
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { MAX_INVENTORY_COUNT } from '#/core/constants/texts';
import { reportBug } from '#/core/host/reportBug';
import { JsonStorage } from '#/core/host/storage';
import { getPackageLabelInfo, updatePurchaseNeeds } from '#/features/order-services/purchase-needs/purchaseActions';
import { changeLines } from '#/features/order-services/purchase-needs/purchaseLines';
import { groupByStore, toPurchase } from '#/features/order-services/purchase-needs/purchaseNeeds';
import { hostInquiry } from '#/features/order-services/purchase-needs/purchaseRecords';
import { getDefaultAddress } from '#/services/deliveryLocation';
import type { Thunk } from '#/store/AppStore';
import { updatePurchaseConfirm } from '#/store/actions';

export const updatePurchaseSelectedPromotions = updatePurchaseNeeds;

/** The same as `initPurchaseNeeds` for quotes of a simple demand, which the host leaves once and whose stock nobody checks. */
export const initSimpleInquiryPurchaseNeeds = (): Thunk<Promise<void>> => async (dispatch) => {
  const key = StorageKeyName.QV_CACHE_INQUIRY_QUOTE_SIMPLE_DEMAND_DETAIL;
  const sent = hostInquiry(await JsonStorage.getItem(key));
  if (!sent) throw new Error('No quotes to read');
  // Not awaited: a failed removal is reported and the purchase goes on.
  JsonStorage.removeItem(key).catch(reportBug);
  const groups = groupByStore(sent);
  const address = await getDefaultAddress();
  const purchase = toPurchase(sent, groups, address, await getPackageLabelInfo(groups, address));
  // The three named fields stay out of the dispatched state. Lines lose packageInfoShow and get
  // the general upper limit as their stock.
  const { isCanSupplementResources, defaultAddress, addressId, ...simple } = changeLines(
    purchase,
    ({ packageInfoShow, ...line }) => ({ ...line, maxStockAmount: MAX_INVENTORY_COUNT }),
  );
  dispatch(updatePurchaseConfirm(simple));
};
