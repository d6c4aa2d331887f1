import { latestOnly, overtaken } from '#/core/async/latestOnly';
import type { Station } from '#/features/order-services/logistics/stations';
import { getTMSInfo, updatePreOrder as sendUpdate } from '#/services/orderService';
import type { PostalAddress } from '#/services/PostalAddress';
import type { PreOrder } from '#/services/preOrderRecords';
import { continueShoppingCartData, continueStationData } from './fillPreOrder';
import { mergePreOrder } from './mergePreOrder';
import {
  chosenNeeds,
  initPreOrder,
  initPreOrderForActivity,
  initPreOrderForShoppingCart,
  initPreOrderForTyreInquiry,
} from './openPreOrder';
import { OrderConfirmFromType, OrderMappingType } from './orderKinds';
import type { MallSource, PreOrderSource } from './preOrderSources';
import { changeStations, layOver, type PreOrderThunk } from './preOrderStore';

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

/** Of two addresses the newer one counts, whichever is answered first. */
const move = latestOnly(sendUpdate);

export const updateOrderSelectedAddress =
  (address?: PostalAddress, source?: PreOrderSource): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!address) return;
    const { option } = getState().preOrder;
    const isQuoted = !source?.origin || source.origin === OrderConfirmFromType.TYRE_INQUIRY;
    const updateType = isQuoted ? 'INQUIRY_ADDRESS' : 'ADDRESS';
    const answer = await move(option, { updateType, addressId: address.id });
    const { preOrder: held } = getState();
    if (answer === overtaken || held.option !== option) return;
    // The platform knows nothing of the buyer's notes.
    const { messageList } = held;
    await dispatch(reopen({ ...answer, option, messageList }, address, source));
  };

/** Looks up how each warehouse sends to another address. */
export const changeAddress =
  (addressId: string): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { option, carts } = getState().preOrder;
    for (const { storeId, stations = [] } of carts) {
      for (const { facilityId } of stations) {
        const logistics = await getTMSInfo(storeId, addressId, facilityId);
        const selectedLogisticsId = logistics.find(({ isDefault }) => isDefault === 1)?.locationId;
        const withChoices = (station: Station) =>
          station.facilityId === facilityId ? ({ ...station, logistics, selectedLogisticsId } as Station) : station;
        dispatch(layOver(option, (held) => ({ carts: changeStations(held.carts, storeId, withChoices) })));
      }
    }
  };

/** Takes the pre-order as the platform has it, and fills it anew. */
export const updateOrderByNotSign =
  (source?: MallSource): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { option } = getState().preOrder;
    const answer = await sendUpdate(option, { updateType: 'ORDER_CACHE' });
    dispatch(layOver(option, ({ carts }) => ({ ...answer, carts: mergePreOrder(answer.carts, carts), option })));
    const { preOrder: changed, user } = getState();
    if (changed.option !== option) return;
    const address = user.addressList.find(({ id }) => id === user.selectedAddressId) ?? {};
    dispatch(
      source
        ? continueShoppingCartData(changed, source, address)
        : continueStationData(changed, dispatch(chosenNeeds()), address),
    );
  };
