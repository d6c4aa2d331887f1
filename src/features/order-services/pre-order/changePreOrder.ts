import { Logger } from '#/core/host/Logger';
import { getPromotionGroup } from '#/features/order-services/purchase-needs/spareCartsApi';
import { updatePreOrder as sendUpdate } from '#/services/orderService';
import type { PreOrder, PreOrderCart, PreOrderUpdate } from '#/services/preOrderRecords';
import { updatePreOrder } from '#/store/actions';
import { refreshStore, selectedAddressOf } from './availableLogistics';
import { mergePreOrder } from './mergePreOrder';
import { type ConfirmPage, getChannelType, getOrigin, OrderMappingType } from './orderKinds';
import type { HeldCart, HeldPreOrder, PreOrderThunk, StoreMessage } from './preOrderStore';

// Each change is one request. Its answer is joined with the record as it is by then: the buyer goes on meanwhile.

type Rebuilding = {
  /** Where the goods are from, for products that are not quoted. */
  origin?: string | undefined;
  channel?: string;
};

/** The platform's answer with what is kept of its stores. */
const rebuild = (
  { carts, ...answer }: PreOrder,
  held: HeldPreOrder,
  promotions: Record<string, unknown[]>,
  origin?: string,
): HeldPreOrder => {
  const promoted = carts.map((cart) => ({ ...cart, promotionGroups: promotions[cart.storeId] ?? [] }));
  const kept = (cart: PreOrderCart): HeldCart => {
    const { stations, isWeekday, weekday } = held.carts.find(({ storeId }) => storeId === cart.storeId) ?? {};
    const items = cart.items.map((item) => ({ ...item, amount: item.quantity, origin: getOrigin(origin ?? '') }));
    return { ...cart, items, stations, isWeekday, weekday } as HeldCart;
  };
  return {
    ...answer,
    carts: origin ? promoted.map(kept) : mergePreOrder(promoted, held.carts),
    option: held.option,
    messageList: held.messageList,
  };
};

const change =
  (
    update: PreOrderUpdate,
    { origin, channel = getChannelType(origin) }: Rebuilding,
  ): PreOrderThunk<Promise<HeldPreOrder>> =>
  async (_dispatch, getState) => {
    const { option } = getState().preOrder;
    const answer = await sendUpdate(option, update);
    const promotions = (await getPromotionGroup(option, channel)) ?? {};
    return rebuild(answer, getState().preOrder, promotions, origin);
  };

const originOf = (cart?: PreOrderCart) => cart?.items[0]?.origin as string | undefined;

export const updatePreOrderBySeletedStoreCoupon =
  (couponId: string, shopId: string): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const origin = originOf(getState().preOrder.carts[0]);
    const changed = await dispatch(change({ updateType: 'STORE_COUPON', couponIds: [couponId], shopId }, { origin }));
    dispatch(updatePreOrder(changed));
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
    const changed = {
      ...(await dispatch(change(update, { origin }))),
      couponId: selected?.id,
      recommendCoupon: selected,
    };
    Logger.log('更新新的优惠券数据', changed);
    dispatch(updatePreOrder(changed));
    return changed;
  };

export const changeGoldCoinUsedStatusForActivity =
  (origin: string): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const useGoldCoin = !getState().preOrder.useGoldCoin;
    dispatch(updatePreOrder(await dispatch(change({ updateType: 'GOLDCOIN', useGoldCoin }, { origin }))));
  };

const switchInvoice =
  ({ storeId, invoiceType }: PreOrderCart, page: ConfirmPage, rebuilding: Rebuilding): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { user } = getState();
    const { cityGeoId: geoId = '' } = selectedAddressOf(user);
    const update: PreOrderUpdate = {
      updateType: 'INVOICETYPE',
      shopId: storeId,
      priceType: invoiceType === 'A' ? 'B' : 'A',
      geoId,
      addressId: user.selectedAddressId,
      ...(rebuilding.origin && { arriveAddressId: geoId }),
    };
    const changed = await dispatch(change(update, rebuilding));
    dispatch(updatePreOrder(await dispatch(refreshStore(changed, storeId, page))));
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
