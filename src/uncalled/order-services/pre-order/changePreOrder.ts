import { Logger } from '#/core/host/Logger';
import { updatePreOrder as sendUpdate } from '#/services/orderService';
import type { PreOrder, PreOrderCart, PreOrderUpdate } from '#/services/preOrderRecords';
import { updatePreOrder } from '#/store/actions';
import { getPromotionGroup } from '#/uncalled/order-services/purchase-needs/cartsApi';
import { refreshStore, selectedAddressOf } from './availableLogistics';
import { mergePreOrder } from './mergePreOrder';
import { type ConfirmPage, getChannelType, getOrigin, OrderMappingType } from './orderKinds';
import { type HeldCart, type HeldPreOrder, layOver, type PreOrderThunk, type StoreMessage } from './preOrderStore';

/** The platform's answer with what is kept of its stores. */
const rebuild = (
  { carts, ...answer }: PreOrder,
  held: HeldPreOrder,
  promotions: Record<string, unknown[]>,
  origin?: string,
): Partial<HeldPreOrder> => {
  const promoted = carts.map((cart) => ({ ...cart, promotionGroups: promotions[cart.storeId] ?? [] }));
  const kept = (cart: PreOrderCart): HeldCart => {
    const { stations, isWeekday, weekday } = held.carts.find(({ storeId }) => storeId === cart.storeId) ?? {};
    const items = cart.items.map((item) => ({ ...item, amount: item.quantity, origin: getOrigin(origin ?? '') }));
    return { ...cart, items, stations, isWeekday, weekday } as HeldCart;
  };
  return { ...answer, carts: origin ? promoted.map(kept) : mergePreOrder(promoted, held.carts), option: held.option };
};

type Rebuilding = {
  /** Where the goods are from, for products that are not quoted. */
  origin?: string | undefined;
  channel?: string;
};

/** Has the platform change the pre-order, and takes over what comes of it. */
const change =
  (
    update: PreOrderUpdate,
    { origin, channel = getChannelType(origin) }: Rebuilding,
    more: Partial<HeldPreOrder> = {},
  ): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { option } = getState().preOrder;
    const answer = await sendUpdate(option, update);
    const promotions = (await getPromotionGroup(option, channel)) ?? {};
    dispatch(layOver(option, (held) => ({ ...rebuild(answer, held, promotions, origin), ...more })));
  };

const originOf = (cart?: PreOrderCart) => cart?.items[0]?.origin as string | undefined;

export const updatePreOrderBySeletedStoreCoupon =
  (couponId: string, shopId: string): PreOrderThunk<Promise<void>> =>
  (dispatch, getState) => {
    const origin = originOf(getState().preOrder.carts[0]);
    return dispatch(change({ updateType: 'STORE_COUPON', couponIds: [couponId], shopId }, { origin }));
  };

/** Takes the platform coupon that is selected, or none. */
export const savedOrderCoupon =
  (origin?: string, cartChannelEnum?: string): PreOrderThunk<Promise<HeldPreOrder>> =>
  async (dispatch, getState) => {
    const selected = getState().availableCoupons.coupons.find(({ isSelected }) => isSelected);
    const update: PreOrderUpdate = {
      updateType: 'COUPON',
      couponIds: selected ? [selected.id] : [],
      ...(cartChannelEnum && { cartChannelEnum }),
    };
    await dispatch(change(update, { origin }, { couponId: selected?.id, recommendCoupon: selected }));
    const changed = getState().preOrder;
    Logger.log('更新新的优惠券数据', changed);
    return changed;
  };

export const changeGoldCoinUsedStatusForActivity =
  (origin: string): PreOrderThunk<Promise<void>> =>
  (dispatch, getState) => {
    const useGoldCoin = !getState().preOrder.useGoldCoin;
    return dispatch(change({ updateType: 'GOLDCOIN', useGoldCoin }, { origin }));
  };

const switchInvoice =
  ({ storeId, invoiceType }: PreOrderCart, page: ConfirmPage, rebuilding: Rebuilding): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { user, preOrder } = getState();
    const { cityGeoId: geoId = '' } = selectedAddressOf(user);
    const update: PreOrderUpdate = {
      updateType: 'INVOICETYPE',
      shopId: storeId,
      priceType: invoiceType === 'A' ? 'B' : 'A',
      geoId,
      addressId: user.selectedAddressId,
      ...(rebuilding.origin && { arriveAddressId: geoId }),
    };
    await dispatch(change(update, rebuilding));
    await dispatch(refreshStore(preOrder.option, storeId, page));
  };

/** Orders the goods of a store with an invoice, or without one again. */
export const changeInvoiceNeed = (cart: PreOrderCart, page: ConfirmPage) => switchInvoice(cart, page, {});
export const changeInvoiceNeedForAcitivity = (cart: PreOrderCart, page: ConfirmPage) =>
  switchInvoice(cart, page, { origin: originOf(cart) ?? OrderMappingType.ACTIVITY });

export const recordInvoiceChangeCart =
  (invoiceChangeCartIndex: number): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(updatePreOrder({ ...getState().preOrder, invoiceChangeCartIndex }));
  };

export const updateStoreMessage =
  (message: StoreMessage): PreOrderThunk<void> =>
  (dispatch, getState) => {
    const messageList = getState().preOrder.messageList ?? [];
    const isKnown = messageList.some(({ productStoreId }) => productStoreId === message.productStoreId);
    if (!isKnown && !message.orderNote) return;
    const changed = isKnown
      ? messageList.map((known) => (known.productStoreId === message.productStoreId ? message : known))
      : [...messageList, message];
    dispatch(updatePreOrder({ messageList: changed.filter(({ orderNote }) => orderNote) }));
  };
export const clearStoreMessage = (): PreOrderThunk<void> => (dispatch) => {
  dispatch(updatePreOrder({ messageList: [] }));
};
