import { lineOfEach } from '#/core/async/lineOfEach';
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
import { refreshZeltrak, withLogisticsOf, withStations } from './storeLogistics';

// The settlement of the inquiry cart is the host's to open. The app's own store doesn't hold it: there a change of the
// address ends with a line in the log.

export const orderSettle = (state: CartSettle | null = null, action: AnyAction): CartSettle | null => {
  if (action.type === actionTypes.UPDATE_ORDER_SETTLE) return action.settle as CartSettle;
  return action.type === actionTypes.RESET_ALL_SETTLE ? null : state;
};

/** Absent in the app's own store. */
const settleIn = (state: RootState) => (state as RootState & { orderSettle: CartSettle }).orderSettle;

type Change = (settle: CartSettle) => CartSettle;

const enter = lineOfEach<string>();

/**
 * Changes a settlement in its line: a step gets what those before it have left, and says what follows from it. That is
 * done to the settlement as the buyer has it by then, and to none when another one was opened. A step that fails can
 * `take` what has been changed before.
 */
const change =
  (
    settleId: string,
    step: (settle: CartSettle, take: (changed: Change) => void) => Promise<Change>,
  ): Thunk<Promise<void>> =>
  (dispatch, getState) => {
    const isHeld = () => settleIn(getState())?.settleId === settleId;
    const take = (changed: Change) => {
      if (isHeld()) dispatch(updateOrderSettle(changed(settleIn(getState()))));
    };
    return enter(settleId, async () => {
      if (isHeld()) take(await step(settleIn(getState()), take));
    });
  };

/** The settlement that was opened last: an earlier one that is answered later doesn't take its place. */
let opened: string;

/** Loads a settlement; with `isKnown` the receiver's address stays as it is. */
export const initSettle =
  (isKnown: boolean, settleId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    opened = settleId;
    const load = async () => {
      const settle = await getSettle(settleId);
      if (opened === settleId) dispatch(updateOrderSettle(statisticsPriceService(initProductExpand(settle))));
    };
    const [addresses] = await Promise.all([
      isKnown ? undefined : dispatch(getOrUpdateAddress()),
      enter(settleId, load),
    ]);
    if (addresses && opened === settleId) dispatch(setSelectedAddressId(addresses.defaultAddressId));
  };

/** What has to be paid online beside a credit that doesn't cover the order. Compared in cents: sums of yuan are inexact. */
const withOnlinePay = ({ paymentsSettle, amountPrice }: CartSettle): PayMethod[] | undefined => {
  const [only, ...others] = paymentsSettle?.choosePaymentTypes ?? [];
  if (!only || others.length > 0 || only === EPayMethodType.PAY_ONLINE) return undefined;
  return toCents(paymentsSettle?.account) < toCents(amountPrice) ? [only, EPayMethodType.PAY_ONLINE] : undefined;
};

const requestOf = ({ settleId, couponSettle, goldCoinSettle }: CartSettle): SettleModifyRequest => ({
  settleId,
  couponId: (couponSettle?.selected && couponSettle.canUsed && couponSettle.couponId) || '',
  goldCoinUsed: goldCoinSettle?.selected ?? false,
});

/** The same change, with what the chosen credit doesn't cover then paid online. */
const covered = async (settle: CartSettle, changed: Change, request = requestOf(settle)): Promise<Change> => {
  const paymentTypes = withOnlinePay(changed(settle));
  if (!paymentTypes) return changed;
  const result = await sendChange({ ...request, paymentTypes });
  return (held) => modifySettleService(changed(held), result, paymentTypes);
};

export const modifySettle = (request: SettleModifyRequest, paymentTypes?: PayMethod[]) =>
  change(request.settleId, async (settle, take) => {
    const result = await sendChange(request);
    const changed: Change = (held) => modifySettleService(held, result, paymentTypes);
    return covered(settle, changed, request).catch((failure) => {
      take(changed);
      throw failure;
    });
  });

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

/** Counts what other logistics cost, of one store or of all, and how the order is paid with them. */
const count = async (settle: CartSettle, located: CartSettle, request: SettleLogisticsFeeRequest, target: Target) => {
  const fees = await feesOf(request);
  const counted = await covered(settle, (held) =>
    countSettleLogisticsFeeService(withLogisticsOf(held, located, target.storeId), fees, true),
  );
  const refreshed = await refreshZeltrak(counted(settle), target);
  return (held: CartSettle) => withLogisticsOf(counted(held), refreshed, target.storeId);
};

export const countSettleLogisticsFee = (request: SettleLogisticsFeeRequest, located: CartSettle, target: Target) =>
  change(located.settleId, (settle) => count(settle, located, request, target));

/** Works out anew from where, how and for how much the goods travel to an address. */
export const changeSettleUserAddress =
  (address: Address): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const relocate = async (settle: CartSettle) => {
      const located = await withStations(settle, address);
      const fees = isEmpty(address) ? [] : await feesOf(feeRequestOf(located, address));
      return covered(settle, (held) => countSettleLogisticsFeeService(withLogisticsOf(held, located), fees, false));
    };
    try {
      await dispatch(change(settleIn(getState()).settleId, relocate));
    } catch (failure) {
      Logger.warn('初始化物流站点数据失败', failure);
    }
  };
export const initSettleAddress = changeSettleUserAddress;

/** Applies a freight coupon to a store, or takes it back. Gives the name of the logistics that it has upgraded to. */
export const changeSettleLogisticsCoupon =
  (coupon: FreightCouponChange): Thunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    let upgradedTo: string | undefined;
    const apply = async (settle: CartSettle) => {
      const { addressList, selectedAddressId } = getState().user;
      const selectedAddress = addressList.find(({ id }) => id === selectedAddressId) ?? {};
      const applied = withFreightCoupon(settle, coupon);
      upgradedTo = applied.upgradedTo;
      const target = { storeId: coupon.storeId, selectedAddress };
      return count(settle, applied.settle, feeRequestOf(applied.settle, selectedAddress), target);
    };
    try {
      await dispatch(change(settleIn(getState()).settleId, apply));
      return upgradedTo;
    } catch (failure) {
      Logger.warn('选择物流站点失败', failure);
      return undefined;
    }
  };

export const updateSettle = (settle: CartSettle) => updateOrderSettle(statisticsPriceService(settle));
export const resetAllSettleInfo = resetAllSettle;
