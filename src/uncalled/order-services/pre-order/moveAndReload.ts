/*
 * Moves an open pre-order to another address or reloads it, always inside `inLine`, which hands
 * over the held pre-order. Moving and reloading tell the platform first, and fill in warehouses
 * and logistics only if `change` yields something. `changeAddress` tells the platform of no
 * change: it looks up the ways to the address and lays them over the stations.
 */
import { placeOf } from '#/features/order-services/logistics/stations';
import { getTMSInfo } from '#/services/orderService';
import type { PostalAddress } from '#/services/PostalAddress';
import { fill, fillInLine } from './fillPreOrder';
import { mergePreOrder } from './mergePreOrder';
import { chosenNeeds } from './openPreOrder';
import { OrderConfirmFromType } from './orderKinds';
import { change, inLine, layOver } from './preOrderLine';
import type { MallSource, PreOrderSource } from './preOrderSources';
import type { PreOrderThunk } from './preOrderStore';

export const updateOrderSelectedAddress =
  (address?: PostalAddress, source?: PreOrderSource): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    if (!address) return;
    // Tyre inquiries count as quotes here. Without an origin they are sent as INQUIRY_ADDRESS, and
    // `mergePreOrder` may sum their prices itself instead of keeping the platform's total.
    const origin = source?.origin === OrderConfirmFromType.TYRE_INQUIRY ? undefined : source?.origin;
    const updateType = origin ? 'ADDRESS' : 'INQUIRY_ADDRESS';
    const goods = source ?? dispatch(chosenNeeds());
    await dispatch(
      inLine(async (held) => {
        // What was known of the ways to the former address goes with it.
        const withoutWays = held.carts.map((cart) => ({ ...cart, stations: undefined }));
        const moved = await dispatch(
          change(held, { updateType, addressId: address.id }, (sent) => mergePreOrder(sent, withoutWays, origin)),
        );
        if (moved) await dispatch(fill(moved, goods, address));
      }),
    );
  };

/** Looks up how each warehouse sends to another address. */
export const changeAddress = (addressId: string) =>
  inLine(async ({ option, carts }, dispatch) => {
    // Every way is collected before anything is dispatched, so a lookup that fails for the second
    // warehouse leaves the first one's stations untouched too.
    const ways = new Map<string, object>();
    for (const { storeId, stations = [] } of carts) {
      for (const { facilityId } of stations) {
        const logistics = await getTMSInfo(storeId, addressId, facilityId);
        const selectedLogisticsId = logistics.find(({ isDefault }) => isDefault === 1)?.locationId;
        ways.set(placeOf(storeId, facilityId), { logistics, selectedLogisticsId });
      }
    }
    dispatch(
      layOver(option, (held) => ({
        carts: held.carts.map((cart) => ({
          ...cart,
          stations: cart.stations?.map((station) => ({
            ...station,
            ...ways.get(placeOf(cart.storeId, station.facilityId)),
          })),
        })),
      })),
    );
  });

/** Takes the pre-order as the platform has it, and fills it anew. */
export const updateOrderByNotSign = (source?: MallSource) =>
  inLine(async (held, dispatch, getState) => {
    if (!(await dispatch(change(held, { updateType: 'ORDER_CACHE' })))) return;
    const { addressList, selectedAddressId } = getState().user;
    const address = addressList.find(({ id }) => id === selectedAddressId) ?? {};
    // The filling is not awaited: whoever awaits this action gets control back before warehouses
    // and promotions are settled.
    dispatch(fillInLine(source ?? dispatch(chosenNeeds()), address));
  });
