import { mapValues } from 'es-toolkit/object/mapValues';
import { pick } from 'es-toolkit/object/pick';
import {
  fillStations,
  getDefaultLogisticsData,
  requestBatchLogisticsData,
} from '#/features/order-services/logistics/defaultLogistics';
import {
  type Address,
  getStoreAndInquiryInfoForInquiryCart,
  LogisticsBusinessType,
  returnGetLogisticsParamsForInquiryCart,
  transformationAddressRequestParams,
} from '#/features/order-services/logistics/logisticsRequests';
import { type Facility, isZeltrak } from '#/features/order-services/logistics/stations';
import type { CartSettle, CartSettleStore } from './cartSettleRecords';

type Asked = {
  settle: CartSettle;
  storeId: string;
  storeItem: CartSettleStore;
  facilitys: Facility[];
  address: Address;
};

const requestOf = ({ settle, address, ...store }: Asked, facilityId: string) => ({
  ...returnGetLogisticsParamsForInquiryCart({
    ...store,
    facilityId,
    postalAddress: transformationAddressRequestParams(address),
  }),
  settleId: String(settle.settleId),
});

const changeStore = (settle: CartSettle, storeId: string, changed: Partial<CartSettleStore>): CartSettle => ({
  ...settle,
  settleStoreItems: {
    ...settle.settleStoreItems,
    [storeId]: { ...(settle.settleStoreItems[storeId] as CartSettleStore), ...changed },
  },
});

/** The settlement with all warehouses and their logistics, as they are for an address. */
export const withStations = async (settle: CartSettle, address: Address) => {
  const { storeIds, settleStoreItems } = settle;
  const defaults = await getDefaultLogisticsData(
    LogisticsBusinessType.INQUIRY,
    address.id,
    getStoreAndInquiryInfoForInquiryCart(storeIds, settleStoreItems),
  );
  const filled = await Promise.all(
    storeIds.map(async (storeId) => {
      const storeItem = settleStoreItems[storeId];
      const { facilitys } = storeItem ?? {};
      if (!storeItem || !Array.isArray(facilitys)) return undefined;
      const stations = await fillStations(facilitys, defaults, ({ facilityId }, chosen) =>
        requestBatchLogisticsData(chosen, requestOf({ settle, storeId, storeItem, facilitys, address }, facilityId)),
      );
      return { storeId, stations };
    }),
  );
  // A freight coupon was for the logistics that are gone.
  const none = { logisticsCouponId: '', logisticsCouponType: '' };
  return filled.reduce(
    (changed, store) => (store ? changeStore(changed, store.storeId, { stations: store.stations, ...none }) : changed),
    settle,
  );
};

/** Takes over how the stores ship, or one of them, and nothing else. */
export const withLogisticsOf = (settle: CartSettle, { settleStoreItems }: CartSettle, only?: string): CartSettle => ({
  ...settle,
  settleStoreItems: mapValues(settle.settleStoreItems, (store, storeId) =>
    only && only !== storeId
      ? store
      : {
          ...store,
          ...pick(settleStoreItems[storeId] ?? store, ['stations', 'logisticsCouponId', 'logisticsCouponType']),
        },
  ),
});

type Target = { storeId?: string; selectedAddress: Address };

/** Learns anew what the platform's own logistics offers to a store: its fees depend on all that is ordered. */
export const refreshZeltrak = async (settle: CartSettle, { storeId = '', selectedAddress }: Target) => {
  const storeItem = settle.settleStoreItems[storeId];
  const facilitys = storeItem?.stations?.filter(isZeltrak) ?? [];
  if (!storeItem || facilitys.length === 0) return settle;
  const asked = { settle, storeId, storeItem, facilitys, address: selectedAddress };
  const stations = await Promise.all(
    (storeItem.stations ?? []).map(async (station) => {
      if (!isZeltrak(station)) return station;
      const { trakLogistics } = await requestBatchLogisticsData(undefined, requestOf(asked, station.facilityId));
      return { ...station, trakLogistics };
    }),
  );
  return changeStore(settle, storeId, { stations });
};
