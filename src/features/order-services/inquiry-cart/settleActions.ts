import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { toCents } from '#/core/format/money';
import { isEmpty } from '#/core/format/values';
import { Logger } from '#/core/host/Logger';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { Address } from '#/features/order-services/logistics/logisticsRequests';
import { EPayMethodType } from '#/services/payMethods';
import type { RootState, Thunk } from '#/store/AppStore';
import { resetAllSettle, setSelectedAddressId, updateOrderSettle } from '#/store/actions';
import { actionTypes } from '#/store/actionTypes';
import type { AnyAction } from '#/store/anyAction';
import { getOrUpdateAddress } from '#/store/userActions';
import {
  countSettleLogisticsFeeService,
  groupSettleLogistics,
  initProductExpand,
  modifySettleService,
  statisticsPriceService,
} from './cartSettle';
import type { CartSettle, PayMethod, SettleModifyRequest } from './cartSettleRecords';
import {
  getSettle,
  countSettleLogisticsFee as requestFee,
  type SettleLogisticsFeeRequest,
  modifySettle as sendChange,
} from './cartSettleService';
import { type FreightCouponChange, withFreightCoupon } from './freightCoupon';
import { refreshZeltrak, withStations, withStationsOf } from './storeLogistics';

// The settlement of the inquiry cart is the host's to open. The app's own store doesn't hold it: there a change of the
// address ends with a line in the log.

export const orderSettle = (state: CartSettle | null = null, action: AnyAction): CartSettle | null => {
  if (action.type === actionTypes.UPDATE_ORDER_SETTLE) return action.settle as CartSettle;
  return action.type === actionTypes.RESET_ALL_SETTLE ? null : state;
};

/** Absent in the app's own store. */
const settleIn = (state: RootState) => (state as RootState & { orderSettle: CartSettle }).orderSettle;

/** Loads a settlement; with `isKnown` the receiver's address stays as it is. */
export const initSettle =
  (isKnown: boolean, settleId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const [settle, addresses] = await Promise.all([
      getSettle(settleId),
      isKnown ? undefined : dispatch(getOrUpdateAddress()),
    ]);
    dispatch(updateOrderSettle(statisticsPriceService(initProductExpand(settle))));
    if (addresses) dispatch(setSelectedAddressId(addresses.defaultAddressId));
  };

/** What has to be paid online beside a credit that doesn't cover the order. Compared in cents: sums of yuan are inexact. */
const withOnlinePay = ({ paymentsSettle, amountPrice }: CartSettle): PayMethod[] | undefined => {
  const [only, ...others] = paymentsSettle?.choosePaymentTypes ?? [];
  if (!only || others.length > 0 || only === EPayMethodType.PAY_ONLINE) return undefined;
  return toCents(paymentsSettle?.account) < toCents(amountPrice) ? [only, EPayMethodType.PAY_ONLINE] : undefined;
};

const topUp = async (settle: CartSettle, request: SettleModifyRequest) => {
  const paymentTypes = withOnlinePay(settle);
  if (!paymentTypes) return settle;
  return modifySettleService(settle, await sendChange({ ...request, paymentTypes }), paymentTypes);
};

export const modifySettle =
  (request: SettleModifyRequest, paymentTypes?: PayMethod[]): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const result = await sendChange(request);
    const changed = modifySettleService(settleIn(getState()), result, paymentTypes);
    dispatch(updateOrderSettle(await topUp(changed, request)));
  };

const feesOf = async (request: SettleLogisticsFeeRequest) => {
  const { errorCode, data } = await requestFee(request);
  return (errorCode === ErrorCode.SUCCESS && data?.fees) || [];
};

const feeRequestOf = (settle: CartSettle, { id, cityGeoId, countyGeoId }: Address): SettleLogisticsFeeRequest => ({
  settleGroupParams: groupSettleLogistics(settle),
  arriveAddressId: id,
  settleId: settle.settleId,
  arriveCityId: cityGeoId,
  arriveCountyGeoId: countyGeoId,
});

type Target = { storeId?: string; selectedAddress: Address };

/** Counts what logistics cost, and how the order is paid with it. */
export const countSettleLogisticsFee =
  (request: SettleLogisticsFeeRequest, settle: CartSettle, target: Target): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const priced = countSettleLogisticsFeeService(settle, await feesOf(request), true);
    const { selected, canUsed } = settleIn(getState()).couponSettle ?? {};
    const paid = await topUp(priced, {
      settleId: priced.settleId,
      couponId: (selected && canUsed && priced.couponSettle?.couponId) || '',
      goldCoinUsed: priced.goldCoinSettle?.selected ?? false,
    });
    dispatch(updateOrderSettle(await refreshZeltrak(paid, target)));
  };

/** Of two addresses the newer one counts, whichever is answered first. */
const logisticsFor = latestOnly(async (held: CartSettle, address: Address) => {
  const { settleStoreItems } = await withStations(held, address);
  const settle = { ...held, settleStoreItems };
  return { settleStoreItems, fees: isEmpty(address) ? [] : await feesOf(feeRequestOf(settle, address)) };
});

/** Works out anew from where, how and for how much the goods travel to an address. */
export const changeSettleUserAddress =
  (address: Address): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const asked = settleIn(getState());
    const work = async () => {
      const found = await logisticsFor(asked, address);
      const settle = settleIn(getState());
      // Another settlement may have been opened since, and this one changed.
      if (found === overtaken || settle?.settleId !== asked.settleId) return;
      const located = withStationsOf(settle, found.settleStoreItems);
      dispatch(updateOrderSettle(countSettleLogisticsFeeService(located, found.fees, false)));
    };
    await work().catch((failure) => Logger.warn('初始化物流站点数据失败', failure));
  };
export const initSettleAddress = changeSettleUserAddress;

/** Applies a freight coupon to a store, or takes it back. Gives the name of the logistics that it has upgraded to. */
export const changeSettleLogisticsCoupon =
  (change: FreightCouponChange): Thunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { user } = getState();
    const selectedAddress = user.addressList.find(({ id }) => id === user.selectedAddressId) ?? {};
    const work = async () => {
      const { settle, upgradedTo } = withFreightCoupon(settleIn(getState()), change);
      const target = { storeId: change.storeId, selectedAddress };
      await dispatch(countSettleLogisticsFee(feeRequestOf(settle, selectedAddress), settle, target));
      return upgradedTo;
    };
    return work().catch((failure) => {
      Logger.warn('选择物流站点失败', failure);
      return undefined;
    });
  };

export const updateSettle = (settle: CartSettle) => updateOrderSettle(statisticsPriceService(settle));
export const resetAllSettleInfo = resetAllSettle;
