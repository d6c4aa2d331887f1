import { actionTypes } from './actionTypes';
import type { AnyAction } from './anyAction';

/** The purchase confirmation in progress; its fields are those of the areas that fill it. */
export type PurchaseConfirmState = { needs: unknown[]; [field: string]: unknown };

const initialPurchase: PurchaseConfirmState = { needs: [] };

export const purchaseConfirm = (state: PurchaseConfirmState = initialPurchase, action: AnyAction) => {
  switch (action.type) {
    case actionTypes.UPDATE_PURCHASE_CONFIRM:
      return { ...state, ...(action.purchaseOrder as object) };
    case actionTypes.RESET_ALL:
      return initialPurchase;
    default:
      return state;
  }
};
