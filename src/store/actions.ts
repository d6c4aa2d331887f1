/*
 * Builds the plain actions that the store's reducers consume; calling one of these functions
 * changes nothing until its result is dispatched. Reducers read the fields by name and cast them,
 * so a field renamed here has to be renamed there too, without the compiler pointing it out.
 */
import type { PostalAddress } from '#/services/PostalAddress';
import { actionTypes } from './actionTypes';
import type { SystemState } from './system';
import type { UserState } from './user';

/**
 * User, system, product sets and purchase confirmation answer this action. The mall's location
 * does not, and needs `clearAddress`.
 */
export const resetAll = () => ({ type: actionTypes.RESET_ALL });
/**
 * The fields are merged one level deep: a new `qualificationInfo` replaces the old one whole.
 */
export const updateUser = (user: Partial<UserState>) => ({ type: actionTypes.UPDATE_USER, user });
export const updateSystem = (system: Partial<SystemState>) => ({ type: actionTypes.UPDATE_SYSTEM, system });
export const isWXServerIsConnect = (isRegister: boolean) => ({
  type: actionTypes.REFRESH_WX_CONNECT_STATE,
  isRegister,
});
export const setDefaultAddressId = (defaultAddressId: PostalAddress['id']) => ({
  type: actionTypes.SET_DEFAULT_ADDRESS_ID,
  defaultAddressId,
});
export const setSelectedAddressId = (selectedAddressId: PostalAddress['id']) => ({
  type: actionTypes.SET_SELECTED_ADDRESS_ID,
  selectedAddressId,
});
export const updatePurchaseConfirm = (purchaseOrder: Record<string, unknown>) => ({
  type: actionTypes.UPDATE_PURCHASE_CONFIRM,
  purchaseOrder,
});
export const updateProductSetsData = (productSetId: string, productSet: unknown) => ({
  type: actionTypes.UPDATE_PRODUCT_SETS_DATA,
  productSetId,
  productSet,
});
export const initPreOrderData = (preOrder: unknown) => ({ type: actionTypes.INIT_PRE_ORDER, preOrder });
export const updatePreOrder = (preOrder: unknown) => ({ type: actionTypes.UPDATE_PRE_ORDER, preOrder });
export const updateAvailableCoupons = (availableCoupons: unknown) => ({
  type: actionTypes.UPDATE_AVAILABLE_COUPONS,
  availableCoupons,
});
/**
 * The fields are spread after `type`, so one that is itself called `type` would redirect the
 * action. Without an argument the action carries its type alone.
 */
export const updateLogisticsList = (fields?: Record<string, unknown>) => ({
  type: actionTypes.UPDATE_LOGISTICS_LIST,
  ...fields,
});
export const updateOrderSettle = (settle: unknown) => ({ type: actionTypes.UPDATE_ORDER_SETTLE, settle });
export const resetAllSettle = () => ({ type: actionTypes.RESET_ALL_SETTLE });

export const updateInquiryCartItem = () => ({ type: actionTypes.UPDATE_INQUIRY_CART_ITEM });
