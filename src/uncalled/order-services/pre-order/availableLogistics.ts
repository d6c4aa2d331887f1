/*
 * Asks again which logistics companies are on offer at a store's warehouses and lays the answers
 * over the offers already held. The kind of page picks a request builder from a table, and each
 * warehouse that qualifies gets its own request. refreshStore is the entry for the pre-order in
 * the store: it takes a snapshot, waits for the answers, then writes back just the offers.
 */
import { OrderConstans } from '#/core/constants/orders';
import { Logger } from '#/core/host/Logger';
import { requestStationLogistics } from '#/features/order-services/logistics/defaultLogistics';
import {
  type Address,
  LogisticsBusinessType,
  returnGetLogisticsParamsForInquiry,
  returnGetLogisticsParamsForMallCart,
} from '#/features/order-services/logistics/logisticsRequests';
import { findCompany, isZeltrak, type Station } from '#/features/order-services/logistics/stations';
import type { BatchLogisticsRequest, LogisticsBusiness } from '#/services/preOrderRecords';
import type { PurchaseConfirmState } from '#/store/purchaseConfirm';
import type { UserState } from '#/store/user';
import type { ConfirmPage } from './orderKinds';
import { layOver } from './preOrderLine';
import { changeStations, type HeldCart, type PreOrderThunk } from './preOrderStore';

/** The address that the order goes to; without a choice, the first there is. */
export const selectedAddressOf = ({ addressList, selectedAddressId }: UserState): Address =>
  addressList.find(({ id }) => id === selectedAddressId) ?? addressList[0] ?? {};

type Store = {
  cart: HeldCart;
  storeId: string;
  user: UserState;
  purchaseConfirm: PurchaseConfirmState;
  /** The pre-order. */
  settleId: string;
};
/**
 * The stations are the cart's warehouses with the platform's own logistics; the id names the one
 * being asked about.
 */
type RequestOf = (store: Store, stations: Station[], facilityId: string) => BatchLogisticsRequest;

/**
 * Ignores the stations it is handed and picks its own from the cart: those that have offers and
 * whose first choice isn't the store's recommendation.
 */
const mallRequest: RequestOf = ({ cart, storeId, user }, _stations, facilityId) => {
  const facilities = (cart.stations ?? []).filter(
    ({ trakLogistics, defaultValue }) =>
      trakLogistics?.length && defaultValue?.[0]?.displayLogisticsCompanyCode !== OrderConstans.StoreRecomandCode,
  );
  return returnGetLogisticsParamsForMallCart(
    { postalAddress: selectedAddressOf(user), supplierCompanyCode: storeId, facilities },
    facilityId,
    cart,
  );
};

/**
 * The two quoted kinds differ just in where the inquiry id is kept, so that lookup is passed in
 * and the rest is shared.
 */
const quotedRequest =
  (inquiryIdOf: (store: Store) => unknown): RequestOf =>
  (store, stations, facilityId) =>
    returnGetLogisticsParamsForInquiry({
      address: selectedAddressOf(store.user),
      storeId: store.storeId,
      item: { stations },
      facilityId,
      cart: store.cart,
      businessType: LogisticsBusinessType.INQUIRY as LogisticsBusiness,
      inquiryId: inquiryIdOf(store) as string | undefined,
    });

const requests: Partial<Record<ConfirmPage, RequestOf>> = {
  ACTIVITY: mallRequest,
  SHOPPING_MALL: mallRequest,
  INQUIRY: quotedRequest(({ purchaseConfirm }) => purchaseConfirm.id),
  TYRE_INQUIRY: quotedRequest(({ cart }) => cart.id),
};

/**
 * Learns anew what the platform's own logistics offers at the warehouses that use it: fees depend on all that is ordered.
 * What can't be learnt stays as it was.
 */
export const updateAvailableLogistics = async ({
  fromScreenType,
  ...store
}: Store & { fromScreenType?: ConfirmPage | undefined }): Promise<HeldCart> => {
  const { cart, settleId } = store;
  const requestOf = fromScreenType && requests[fromScreenType];
  // A page without a builder, or no page at all, gets the same cart back and causes no request.
  if (!requestOf) return cart;
  const zeltrakStations = (cart.stations ?? []).filter(isZeltrak);
  const refresh = async (station: Station): Promise<Station> => {
    if (!isZeltrak(station)) return station;
    // settleId is spread in last, so it wins over one that the builder may have set.
    const request = { ...requestOf(store, zeltrakStations, station.facilityId), settleId };
    const { trakLogistics } = await requestStationLogistics(undefined, request, cart);
    // The held list sets which companies remain and their order. With A and B held and an answer
    // of B and C, the result is the old A and the new B; C isn't added.
    return {
      ...station,
      trakLogistics: station.trakLogistics?.map(
        (company) => findCompany(trakLogistics, company.displayLogisticsCompanyCode) ?? company,
      ),
    };
  };
  try {
    // The warehouses are asked at the same time, and it is all or nothing: if one of three
    // requests fails, the two good answers are dropped too and the cart comes back unchanged.
    return { ...cart, stations: await Promise.all((cart.stations ?? []).map(refresh)) };
  } catch (failure) {
    Logger.warn('更新可用物流失败', failure);
    return cart;
  }
};

/** Asks again what the platform's own logistics offers to a store. */
export const refreshStore =
  (option: string, storeId: string, fromScreenType: ConfirmPage | undefined): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { preOrder, user, purchaseConfirm } = getState();
    const cart = preOrder?.carts.find((one) => one.storeId === storeId);
    // Stops when the pre-order in the store is no longer the one meant, or when the store's cart
    // has no warehouses yet.
    if (preOrder?.option !== option || !cart?.stations) return;
    const refreshed = await updateAvailableLogistics({
      cart,
      storeId,
      user,
      fromScreenType,
      purchaseConfirm,
      settleId: option,
    });
    const offersAt = (place: string) =>
      refreshed.stations?.find(({ facilityId }) => facilityId === place)?.trakLogistics;
    // Copies just the offers, onto the carts that layOver passes in rather than the snapshot from
    // before the wait. Writing back the whole refreshed cart could undo a choice made in the
    // meantime.
    dispatch(
      layOver(option, ({ carts }) => ({
        carts: changeStations(carts, storeId, (station) => ({
          ...station,
          trakLogistics: offersAt(station.facilityId) ?? station.trakLogistics,
        })),
      })),
    );
  };
