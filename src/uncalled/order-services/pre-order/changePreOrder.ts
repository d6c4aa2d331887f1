import { Logger } from '#/core/host/Logger';
import type { PreOrderCart, PreOrderUpdate } from '#/services/preOrderRecords';
import { updatePreOrder } from '#/store/actions';
import { getPromotionGroup } from '#/uncalled/order-services/purchase-needs/cartsApi';
import { refreshStore, selectedAddressOf } from './availableLogistics';
import { mergePreOrder } from './mergePreOrder';
import { type ConfirmPage, getChannelType, OrderMappingType } from './orderKinds';
import { change, inLine, layOver } from './preOrderLine';
import type { HeldPreOrder, PreOrderThunk, StoreMessage } from './preOrderStore';

/**
 * Has the platform change what the goods come to, and asks for the promotions that count then. The change holds, also when
 * these can't be learnt.
 */
const reprice =
  (
    held: HeldPreOrder,
    update: PreOrderUpdate,
    /** Where the goods are from, unless they are quoted. */
    origin?: string,
    more?: Partial<HeldPreOrder>,
  ): PreOrderThunk<Promise<HeldPreOrder | undefined>> =>
  async (dispatch) => {
    await dispatch(change(held, update, (sent, known) => mergePreOrder(sent, known, origin), more));
    const promotions = (await getPromotionGroup(held.option, getChannelType(origin))) ?? {};
    return dispatch(
      layOver(held.option, ({ carts }) => ({
        carts: carts.map((cart) => ({ ...cart, promotionGroups: promotions[cart.storeId] ?? [] })),
      })),
    );
  };

const originOf = (cart?: PreOrderCart) => cart?.items[0]?.origin as string | undefined;

export const updatePreOrderBySeletedStoreCoupon = (couponId: string, shopId: string) =>
  inLine((held, dispatch) =>
    dispatch(reprice(held, { updateType: 'STORE_COUPON', couponIds: [couponId], shopId }, originOf(held.carts[0]))),
  );

/** Takes the platform coupon that is selected, or none. Gives the pre-order with it. */
export const savedOrderCoupon =
  (origin?: string, cartChannelEnum?: string): PreOrderThunk<Promise<HeldPreOrder | undefined>> =>
  async (dispatch, getState) => {
    const selected = getState().availableCoupons.coupons.find(({ isSelected }) => isSelected);
    const update: PreOrderUpdate = {
      updateType: 'COUPON',
      couponIds: selected ? [selected.id] : [],
      ...(cartChannelEnum && { cartChannelEnum }),
    };
    const coupon = { couponId: selected?.id, recommendCoupon: selected };
    const changed = await dispatch(inLine((held) => dispatch(reprice(held, update, origin, coupon))));
    Logger.log('更新新的优惠券数据', changed);
    return changed;
  };

export const changeGoldCoinUsedStatusForActivity =
  (origin: string): PreOrderThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // The opposite of what the buyer sees at the press, whatever comes of the changes before it.
    const useGoldCoin = !getState().preOrder.useGoldCoin;
    return dispatch(inLine((held) => dispatch(reprice(held, { updateType: 'GOLDCOIN', useGoldCoin }, origin))));
  };

const switchInvoice = ({ storeId, invoiceType }: PreOrderCart, page: ConfirmPage, isQuoted: boolean) =>
  inLine(async (held, dispatch, getState) => {
    // The cart may come from before the pre-order was filled, when its goods didn't say yet where they are from.
    const filled = held.carts.find((cart) => cart.storeId === storeId);
    const origin = isQuoted ? undefined : (originOf(filled) ?? OrderMappingType.ACTIVITY);
    const { user } = getState();
    const { cityGeoId: geoId = '' } = selectedAddressOf(user);
    const update: PreOrderUpdate = {
      updateType: 'INVOICETYPE',
      shopId: storeId,
      priceType: invoiceType === 'A' ? 'B' : 'A',
      geoId,
      addressId: user.selectedAddressId,
      ...(origin && { arriveAddressId: geoId }),
    };
    await dispatch(reprice(held, update, origin));
    await dispatch(refreshStore(held.option, storeId, page));
  });

/** Orders the goods of a store with an invoice, or without one again. */
export const changeInvoiceNeed = (cart: PreOrderCart, page: ConfirmPage) => switchInvoice(cart, page, true);
export const changeInvoiceNeedForAcitivity = (cart: PreOrderCart, page: ConfirmPage) =>
  switchInvoice(cart, page, false);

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
