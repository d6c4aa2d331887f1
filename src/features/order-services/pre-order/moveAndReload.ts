import { getTMSInfo, updatePreOrder as sendUpdate } from '#/services/orderService';
import type { PostalAddress } from '#/services/PostalAddress';
import type { PreOrder } from '#/services/preOrderRecords';
import { updatePreOrder } from '#/store/actions';
import { mergePreOrder } from './mergePreOrder';
import {
  chosenNeeds,
  continueShoppingCartData,
  continueStationData,
  initPreOrder,
  initPreOrderForActivity,
  initPreOrderForShoppingCart,
  initPreOrderForTyreInquiry,
} from './openPreOrder';
import { OrderConfirmFromType, OrderMappingType } from './orderKinds';
import type { MallSource, PreOrderSource } from './preOrderSources';
import type { HeldCart, PreOrderThunk } from './preOrderStore';
import type { Station } from './stations';

const reopen = (answer: PreOrder, address: PostalAddress, source?: PreOrderSource): PreOrderThunk<Promise<void>> => {
  if (!source) return initPreOrder(false, answer, address);
  switch (source.origin) {
    case undefined:
      return initPreOrder(false, answer, address);
    case OrderMappingType.SHOPPING_CART:
      return initPreOrderForShoppingCart(source, answer, address);
    case OrderConfirmFromType.TYRE_INQUIRY:
      return initPreOrderForTyreInquiry(false, source, answer, address);
    default:
      return initPreOrderForActivity(source, answer, address);
  }
};

export const updateOrderSelectedAddress =
  (address?: PostalAddress, source?: PreOrderSource): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!address) return;
    const { option } = getState().preOrder;
    const isQuoted = !source?.origin || source.origin === OrderConfirmFromType.TYRE_INQUIRY;
    const updateType = isQuoted ? 'INQUIRY_ADDRESS' : 'ADDRESS';
    const answer = await sendUpdate(option, { updateType, addressId: address.id });
    // The platform knows nothing of the buyer's notes.
    const { messageList } = getState().preOrder;
    await dispatch(reopen({ ...answer, option, messageList }, address, source));
  };

/** Looks up how each warehouse sends to another address. */
export const changeAddress =
  (addressId: string): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const held = getState().preOrder;
    const carts: HeldCart[] = [];
    for (const cart of held.carts) {
      const stations: Station[] = [];
      for (const station of cart.stations ?? []) {
        const logistics = await getTMSInfo(cart.storeId, addressId, station.facilityId);
        const selectedLogisticsId = logistics.find(({ isDefault }) => isDefault === 1)?.locationId;
        stations.push({ ...station, logistics, selectedLogisticsId } as Station);
      }
      carts.push({ ...cart, stations });
    }
    dispatch(updatePreOrder({ ...held, carts }));
  };

/** Takes the pre-order as the platform has it, and fills it anew. */
export const updateOrderByNotSign =
  (source?: MallSource): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { option } = getState().preOrder;
    const answer = await sendUpdate(option, { updateType: 'ORDER_CACHE' });
    const { preOrder: held, user } = getState();
    const kept = { ...answer, option: held.option, messageList: held.messageList };
    const changed = { ...kept, carts: mergePreOrder(answer.carts, held.carts) };
    dispatch(updatePreOrder(changed));
    const address = user.addressList.find(({ id }) => id === user.selectedAddressId) ?? {};
    dispatch(
      source
        ? continueShoppingCartData(changed, source, address)
        : continueStationData(changed, dispatch(chosenNeeds()), address),
    );
  };
