import { changePurchase, purchaseIn, readPurchase } from '#/features/order-services/purchase-needs/purchaseActions';
import { useAppDispatch, useAppSelector } from '#/store/AppStore';
import { asWanted } from './lineQuantity';

/** The purchase in the store. */
export const usePurchaseStore = () => {
  const dispatch = useAppDispatch();
  const purchase = useAppSelector(purchaseIn);
  return {
    /** As it was when the page was drawn. */
    purchase,
    /** What the page shows: it follows a press at once. */
    shown: asWanted(purchase),
    /** As it is by now: what is asked or sent is made of this. */
    read: () => dispatch(readPurchase()),
    change: (by: Parameters<typeof changePurchase>[0]) => dispatch(changePurchase(by)),
  };
};

export type PurchaseStore = ReturnType<typeof usePurchaseStore>;
