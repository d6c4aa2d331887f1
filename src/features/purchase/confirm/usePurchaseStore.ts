import { changePurchase, purchaseIn, readPurchase } from '#/features/order-services/purchase-needs/purchaseActions';
import { useAppDispatch, useAppSelector } from '#/store/AppStore';

/** The purchase in the store. */
export const usePurchaseStore = () => {
  const dispatch = useAppDispatch();
  return {
    /** As it was when the page was drawn. */
    purchase: useAppSelector(purchaseIn),
    /** As it is by now: what is asked or sent is made of this. */
    read: () => dispatch(readPurchase()),
    change: (by: Parameters<typeof changePurchase>[0]) => dispatch(changePurchase(by)),
  };
};

export type PurchaseStore = ReturnType<typeof usePurchaseStore>;
