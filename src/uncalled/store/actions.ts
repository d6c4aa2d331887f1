/*
 * Builds the plain action objects that tell the store what changed; nothing here dispatches, sends
 * a request or touches state. Each call returns a fresh object with a `type` from `actionTypes`
 * and the arguments copied in by reference. The fields sit in one of three places: directly on the
 * action, inside `skuInfo` for many inquiry cart actions, or inside `payload` for the record list
 * and filter group near the end. Reducers depend on that placement. Most parameters are optional
 * and `unknown`, so the compiler catches neither a missing argument nor a swapped one, and an
 * omitted argument leaves its key present with the value `undefined`.
 */
import { actionTypes } from '#/store/actionTypes';

/**
 * The one creator whose argument is required and typed.
 */
export const setNotificationIsRecieved = (isMessageNotification: boolean) => ({
  type: actionTypes.MESSAGE_NOTIFICATION,
  isMessageNotification,
});
export const updateCurrent = (current?: unknown) => ({ type: actionTypes.UPDATE_CURRENT, current });
export const updateOrderConfirm = (order?: unknown) => ({ type: actionTypes.UPDATE_ORDER_CONFIRM, order });
/**
 * Produces the same action as `refreshChatOrderList`, with equal type and fields, so a reducer
 * cannot tell which of the two was called.
 */
export const refreshOrderList = (isLoading?: unknown, orderList?: unknown) => ({
  type: actionTypes.REFRESH_CHAT_ORDER_LIST,
  isLoading,
  orderList,
});
/**
 * The list comes first here and the loading flag second, the reverse of the refresh creators:
 * `updateChatOrderList(list, false)` matches `refreshChatOrderList(false, list)` in its fields.
 */
export const updateChatOrderList = (orderList?: unknown, isLoading?: unknown) => ({
  type: actionTypes.UPDATE_CHAT_ORDER_LIST,
  isLoading,
  orderList,
});
export const refreshChatOrderList = (isLoading?: unknown, orderList?: unknown) => ({
  type: actionTypes.REFRESH_CHAT_ORDER_LIST,
  isLoading,
  orderList,
});
export const refreshChatInquiryList = (isLoading?: unknown, inquiryList?: unknown) => ({
  type: actionTypes.REFRESH_CHAT_INQUIRY_LIST,
  isLoading,
  inquiryList,
});
/**
 * Carries no loading flag, unlike `updateChatOrderList`, so it cannot report loading progress.
 */
export const updateChatInquiryList = (inquiryList?: unknown) => ({
  type: actionTypes.UPDATE_CHAT_INQUIRY_LIST,
  inquiryList,
});
export const updateNotificationUnreadCount = (count?: unknown) => ({
  type: actionTypes.UPDATE_NOTIFICATION_UNREAD_COUNT,
  count,
});
export const clearConversationUnreadCount = (conversationId?: unknown) => ({
  type: actionTypes.CLEAR_CONVERSATION_UNREAD_COUNT,
  conversationId,
});
/**
 * Has the same fields as `updateConversation`; only the type tells a reducer which handling
 * applies.
 */
export const upsertConversation = (conversationId?: unknown, conversation?: unknown) => ({
  type: actionTypes.UPSERT_CONVERSATION,
  conversationId,
  conversation,
});
/**
 * Takes the conversations as one value without separate ids, so any ids must be found inside it.
 */
export const insertMultiConversations = (conversations?: unknown) => ({
  type: actionTypes.INSERT_MULTI_CONVERSATIONS,
  conversations,
});
export const removeConversation = (conversationId?: unknown) => ({
  type: actionTypes.REMOVE_CONVERSATION,
  conversationId,
});
export const updateConversation = (conversationId?: unknown, conversation?: unknown) => ({
  type: actionTypes.UPDATE_CONVERSATION,
  conversationId,
  conversation,
});
export const upsertImUser = (userId?: unknown, user?: unknown) => ({ type: actionTypes.UPSERT_IM_USER, userId, user });
/**
 * Passes the increment along and adds nothing itself. Leaving out `count` gives `undefined`, not
 * 1.
 */
export const increaseConversationUnreadCount = (conversationId?: unknown, count?: unknown) => ({
  type: actionTypes.INCREASE_CONVERSATION_UNREAD_COUNT,
  conversationId,
  count,
});
/**
 * Tied to one conversation by its id; `updateLatestMessage` has no id and names its field
 * `message`.
 */
export const updateConversationLatestMessage = (conversationId?: unknown, latestMessage?: unknown) => ({
  type: actionTypes.UPDATE_CONVERSATION_LATEST_MESSAGE,
  conversationId,
  latestMessage,
});
export const updateLatestMessage = (message?: unknown) => ({ type: actionTypes.UPDATE_LATEST_MESSAGE, message });
export const increaseUnreadMessageCount = (count?: unknown) => ({
  type: actionTypes.INCREASE_UNREAD_MESSAGE_COUNT,
  count,
});
export const refreshICouponList = (isLoading?: unknown, couponList?: unknown) => ({
  type: actionTypes.REFRESH_COUPON_LIST,
  isLoading,
  couponList,
});
/**
 * Shares fields and argument order with `refreshICouponList`, so the type alone separates refresh
 * from update.
 */
export const updateCouponList = (isLoading?: unknown, couponList?: unknown) => ({
  type: actionTypes.UPDATE_COUPON_LIST,
  isLoading,
  couponList,
});
export const refreshHotSaleList = (isLoading?: unknown, hotSaleList?: unknown) => ({
  type: actionTypes.REFRESH_HOTSALE_LIST,
  isLoading,
  hotSaleList,
});
export const refreshReturnList = (isLoading?: unknown, returnList?: unknown) => ({
  type: actionTypes.REFRESH_RETURN_LIST,
  isLoading,
  returnList,
});
export const updateReturnList = (isLoading?: unknown, returnList?: unknown) => ({
  type: actionTypes.UPDATE_RETURN_LIST,
  isLoading,
  returnList,
});
export const setReturnListCurrentTab = (currentTab?: unknown) => ({
  type: actionTypes.CURRENT_RETURN_LIST_TAB,
  currentTab,
});
/**
 * The profiles come first and the agreement type second, while `resetAgreementProfiles` takes only
 * the type.
 */
export const updateAgreementProfiles = (agreementProfiles?: unknown, agreementType?: unknown) => ({
  type: actionTypes.UPDATE_AGREEMENT_PROFILES,
  agreementProfiles,
  agreementType,
});
export const updateAgreementSignUrl = (agreementSignImageUrl?: unknown) => ({
  type: actionTypes.UPDATE_AGREEMENT_SIGN_URL,
  agreementSignImageUrl,
});
export const resetAgreementProfiles = (agreementType?: unknown) => ({
  type: actionTypes.RESET_AGREEMENT,
  agreementType,
});
export const loadAfterSaleList = (afterSales?: unknown) => ({ type: actionTypes.LOAD_AFTER_SALES_LIST, afterSales });
export const updateAfterSaleList = (afterSales?: unknown) => ({
  type: actionTypes.UPDATE_AFTER_SALES_LIST,
  afterSales,
});
/**
 * Uses the same `pinkages` field as `initCartPinkage` under another type.
 */
export const updateCartPinkage = (pinkages?: unknown) => ({ type: actionTypes.UPDATE_CART_PINKAGE, pinkages });
export const initCartPinkage = (pinkages?: unknown) => ({ type: actionTypes.INIT_CART_PINKAGE, pinkages });
export const updateCartAddress = (addressId?: unknown) => ({ type: actionTypes.UPDATE_CART_ADDRESS, addressId });
export const loadCartList = (cartList?: unknown) => ({ type: actionTypes.LOAD_CART_LIST, cartList });
export const loadCartCoupons = (carts?: unknown) => ({ type: actionTypes.LOAD_CART_COUPONS, carts });
/**
 * Only describes the coupon and its status to the store; it does not request the coupon.
 */
export const acquireCartCoupon = (storeId?: unknown, couponActivityId?: unknown, status?: unknown) => ({
  type: actionTypes.ACQUIRE_COUPON,
  storeId,
  couponActivityId,
  status,
});
/**
 * `options` stays nested under its own key rather than being spread, so it cannot overwrite
 * `objectId` or `type`.
 */
export const updateCartListItem = (objectId?: unknown, options?: unknown) => ({
  type: actionTypes.UPDATE_CART_LIST_ITEM,
  objectId,
  options,
});
export const updateCartListState = (currentEditState?: unknown) => ({
  type: actionTypes.UPDATE_CART_LIST_STATE,
  currentEditState,
});
export const clearCartList = () => ({ type: actionTypes.CLEAR_CART_LIST });
export const updatePromotionsGroup = (promotionsGroup?: unknown) => ({
  type: actionTypes.UPDATE_PROMOTIONS_GROUP,
  promotionsGroup,
});
export const updateBankCards = (bankCards?: unknown) => ({ type: actionTypes.UPDATE_BRANK_CARDS, bankCards });
export const updateDefaultCard = (defaultCard?: unknown) => ({ type: actionTypes.UPDATE_DEFAULT_CARDS, defaultCard });
export const updatePyment = (payment?: unknown) => ({ type: actionTypes.UPDATE_PAYMENT, payment });
export const initInquiryCart = (inquiryCart?: unknown) => ({ type: actionTypes.INIT_INQUIRY_CART, inquiryCart });
export const updateInquiryCartStatus = (inquiryCartStatus?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_STATUS,
  inquiryCartStatus,
});
/**
 * Names the item by index, inquiry and store, but holds no checked value, so the new state has to
 * be decided by the handler.
 */
export const updateSKUCheckedStatus = (skuIndex?: unknown, inquiryId?: unknown, storeId?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_SKU_CHECKED_STATUS,
  skuInfo: { skuIndex, inquiryId, storeId },
});
/**
 * Leaves `skuIndex` out of `skuInfo`, which makes the store within an inquiry the target.
 */
export const updateStoreCheckedStatus = (inquiryId?: unknown, storeId?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_STORE_CHECKED_STATUS,
  skuInfo: { inquiryId, storeId },
});
/**
 * Carries neither a target nor a checked value.
 */
export const updateAllCheckedStatus = () => ({ type: actionTypes.UPDATE_INQUIRY_CART_ALL_CHECKED_STATUS });
/**
 * The ids lie directly on the action, not in `skuInfo` as in the neighbouring creators.
 */
export const updateInvoiceCheckedStatus = (inquiryId?: unknown, storeId?: unknown, cartItems?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_INVOICE_CHECKED_STATUS,
  inquiryId,
  storeId,
  cartItems,
});
/**
 * The key is spelled `wareHouseIndex`, with a capital H, and readers of the action must use that
 * form.
 */
export const updateWarehouse = (
  skuIndex?: unknown,
  wareHouseIndex?: unknown,
  inquiryId?: unknown,
  storeId?: unknown,
) => ({ type: actionTypes.UPDATE_INQUIRY_CART_WAREHOUSE, skuInfo: { skuIndex, wareHouseIndex, inquiryId, storeId } });
/**
 * Builds the same `skuInfo` as `updateAddQuantity` and `updateQuantity`. The quantity is not
 * negated here: passing 2 puts 2 in the action, and the type conveys the direction.
 */
export const updateSubtractQuantity = (
  skuIndex?: unknown,
  quantity?: unknown,
  inquiryId?: unknown,
  storeId?: unknown,
) => ({ type: actionTypes.UPDATE_INQUIRY_CART_SUBTRACT_QUANTITY, skuInfo: { skuIndex, quantity, inquiryId, storeId } });
export const updateAddQuantity = (skuIndex?: unknown, quantity?: unknown, inquiryId?: unknown, storeId?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_ADD_QUANTITY,
  skuInfo: { skuIndex, quantity, inquiryId, storeId },
});
/**
 * Example: `updateQuantity(0, 3, 'q1', 's1')` gives `skuInfo` with index 0, quantity 3, inquiry
 * `q1` and store `s1`.
 */
export const updateQuantity = (skuIndex?: unknown, quantity?: unknown, inquiryId?: unknown, storeId?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_QUANTITY,
  skuInfo: { skuIndex, quantity, inquiryId, storeId },
});
/**
 * Follows the argument order of the quantity creators, with `price` in second place.
 */
export const updatePrice = (skuIndex?: unknown, price?: unknown, inquiryId?: unknown, storeId?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_PRICE,
  skuInfo: { skuIndex, price, inquiryId, storeId },
});
export const updateOverDueInquiryCartItem = (overDueInquiryIds?: unknown) => ({
  type: actionTypes.UPDATE_OVER_DUE_INQUIRY_CART_ITEM,
  overDueInquiryIds,
});
export const updateInquiryCartRenderStatus = (renderStatus?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_RENDER_STATUS,
  renderStatus,
});
/**
 * Also records an address id, which `updateInquiryCartPinkage` does not carry.
 */
export const initInquiryCartPinkage = (pinkages?: unknown, addressId?: unknown) => ({
  type: actionTypes.INIT_INQUIRY_CART_PINKAGE,
  pinkages,
  addressId,
});
export const updateInquiryCartPinkage = (pinkages?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_PINKAGE,
  pinkages,
});
export const updateInquiryCartSelectItems = (userNeedsItemIds?: unknown) => ({
  type: actionTypes.UPDATE_INQUIRY_CART_SELECT_ITEMS,
  userNeedsItemIds,
});
export const updateVelkWalletData = (walletInfo?: unknown) => ({
  type: actionTypes.UPDATE_VELK_WALLET_DATA,
  walletInfo,
});
/**
 * Uses the field name `walletInfo` just like `updateVelkWalletData`, so the type decides how it is
 * applied.
 */
export const updateVelkWalletBankCard = (walletInfo?: unknown) => ({
  type: actionTypes.UPDATE_VELK_WALLET_BANK_CARD,
  walletInfo,
});
export const updateProfileData = (profileInfo?: unknown) => ({ type: actionTypes.UPDATE_PROFILE_DATA, profileInfo });
export const updateTyreData = (tyreInfo?: unknown) => ({ type: actionTypes.UPDATE_TYRE_DATA, tyreInfo });
/**
 * From here on the creators with arguments wrap them in `payload`; reading `action.address`
 * directly would give `undefined`.
 */
export const updateNearBySuppliersAddress = (address?: unknown) => ({
  type: actionTypes.UPDATE_NEARBY_SUPPLIERS_ADDRESS,
  payload: { address },
});
export const setLoading = (isLoading?: unknown) => ({ type: actionTypes.SET_IS_LOADING, payload: { isLoading } });
export const setCompleted = (isCompleted?: unknown) => ({
  type: actionTypes.SET_IS_COMPLETED,
  payload: { isCompleted },
});
/**
 * Holds one set of records with its total and page number. Loading, refreshing and has-more flags
 * are separate actions, so this one leaves them for the caller to dispatch.
 */
export const setData = (recordList?: unknown, total?: unknown, pageNum?: unknown) => ({
  type: actionTypes.SET_DATA,
  payload: { recordList, total, pageNum },
});
export const setHasMore = (hasMore?: unknown) => ({ type: actionTypes.SET_HAS_MORE, payload: { hasMore } });
export const setError = (isError?: unknown) => ({ type: actionTypes.SET_IS_ERROR, payload: { isError } });
export const setRefreshing = (isRefreshing?: unknown) => ({
  type: actionTypes.SET_IS_REFRESHING,
  payload: { isRefreshing },
});
export const setFilterTypesData = (filterTypeList?: unknown) => ({
  type: actionTypes.LOAD_FILTER_TYPE_DATA,
  payload: { filterTypeList },
});
/**
 * Shares its payload shape with `setConfirmFilterType`, but under the type that syncs a filter
 * rather than confirming it.
 */
export const setShowFilterStatus = (filterType?: unknown) => ({
  type: actionTypes.SYNC_FILTER_TYPE,
  payload: { filterType },
});
export const setConfirmFilterType = (filterType?: unknown) => ({
  type: actionTypes.CONFIRM_FILTER_TYPE,
  payload: { filterType },
});
/**
 * Has no `payload` at all, so a handler must not read one.
 */
export const clearCache = () => ({ type: actionTypes.SET_CLEAR_CACHE });
