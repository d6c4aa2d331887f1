/*
 * Changes how a store's goods are sent: by picking another logistics choice at a warehouse, or by
 * applying or cancelling a freight coupon. Changes that go to the platform run as steps through
 * inLine, wrapped so that a failure is logged instead of thrown. After such a change the offers of
 * the store may be asked for again, and that has to wait until the change is done. One function
 * skips all this and rewrites the held carts directly, for immediate display.
 */
import { OrderConstans } from '#/core/constants/orders';
import { Logger } from '#/core/host/Logger';
import { returnContinueLogisticsParams } from '#/features/order-services/logistics/defaultLogistics';
import {
  choiceUnderCoupon,
  type FreightCouponResult,
  findCompany,
  type LogisticsChoice,
  type Station,
} from '#/features/order-services/logistics/stations';
import type { LogisticsCompany, PreOrderCart, PreOrderUpdate } from '#/services/preOrderRecords';
import { initPreOrderData } from '#/store/actions';
import { refreshStore, selectedAddressOf } from './availableLogistics';
import { mergePreOrder } from './mergePreOrder';
import type { ConfirmPage } from './orderKinds';
import { change, inLine } from './preOrderLine';
import { changeStations, type PreOrderThunk } from './preOrderStore';

const isMerchants = (choice?: LogisticsChoice) =>
  choice?.displayLogisticsCompanyCode === OrderConstans.StoreRecomandCode;

/** A change that fails leaves the pre-order as it was, and a line in the log. */
const logged =
  <Result>(line: string, step: Parameters<typeof inLine<Result>>[0]): PreOrderThunk<Promise<Result | undefined>> =>
  (dispatch) =>
    dispatch(inLine(step)).catch((failure) => {
      // A caller sees a failure just as undefined. For the coupon change this differs from an
      // empty string, which means success without an upgrade.
      Logger.warn(line, failure);
      return undefined;
    });

type LogisticsChange = {
  storeId: string;
  station: Station;
  /** The chosen chain. */
  selected: LogisticsChoice[];
  /**
   * Isn't sent to the platform; it serves to decide whether the offers must be asked for again.
   */
  oldValue?: LogisticsChoice;
  fromScreenType?: ConfirmPage;
};

export const updateSelectedLogistics = ({ storeId, station, selected, oldValue, fromScreenType }: LogisticsChange) =>
  logged('更新地址-设置物流路线失败', async (held, dispatch, getState) => {
    const { user } = getState();
    const update = returnContinueLogisticsParams(
      {
        updateType: 'LOGISTICS' as const,
        facilityId: station.facilityId,
        facilityName: station.facilityName,
        contactMechId: user.selectedAddressId,
        geoId: selectedAddressOf(user).cityGeoId,
        shopId: storeId,
      },
      selected,
    );
    // Awaited before the refresh, because refreshStore reads the carts from the state and should
    // find the new choice there.
    await dispatch(change(held, update as PreOrderUpdate));
    // Mall requests leave out warehouses whose first choice is the store's recommendation, so
    // moving to or from it changes what is asked. A switch between two other companies skips the
    // extra requests.
    const isOther = isMerchants(oldValue) || isMerchants(selected[0]);
    if (isOther) await dispatch(refreshStore(held.option, storeId, fromScreenType));
  });

/** Shows another choice at a warehouse before the platform knows of it. */
export const updateSelectedLogisticOrder =
  (
    storeId: string,
    { facilityId }: Pick<Station, 'facilityId'>,
    defaultValue: LogisticsChoice[],
  ): PreOrderThunk<void> =>
  (dispatch, getState) => {
    // Read and written back without waiting in between, so no other change can slip in and be
    // overwritten.
    const held = getState().preOrder;
    // Just the matching warehouse of this store gets the new choice; its departure time flag is
    // reset along with it.
    const carts = changeStations(held.carts, storeId, (station) =>
      station.facilityId === facilityId ? { ...station, defaultValue, hasDepartureTime: false } : station,
    );
    dispatch(initPreOrderData({ ...held, carts }));
  };

type FreightCoupon = {
  logisticsCouponId: string;
  couponName: string;
  logistcsFacilityResults: FreightCouponResult[];
};
type FreightChange = {
  selectedCoupon: FreightCoupon;
  storeId: string;
  isCancelCoupon?: boolean;
  fromScreenType?: ConfirmPage;
};

/** What the platform's own logistics brings, once a coupon has changed it. */
const withZeltrak = (station: Station, { logistics }: PreOrderCart): Station => {
  // If several entries fit the warehouse, the last one counts.
  const entry = logistics?.findLast(({ zelTrak, facilityId }) => zelTrak && facilityId === station.facilityId) as
    | Record<'companyId' | 'company' | 'deliveryTime', string>
    | undefined;
  if (!entry) return station;
  const { companyId: code, company: title } = entry;
  // The cart's entry lacks these details, so they come from the offers held for the warehouse. If
  // the company isn't among those, the four fields stay undefined.
  const { companyDesc, isPlatformPackage, originFee, remainFee } = (findCompany(station.trakLogistics, code) ??
    {}) as LogisticsCompany;
  // Replaces the whole chain of choices with a single one, so nothing of an earlier deeper choice
  // remains.
  return {
    ...station,
    defaultValue: [
      {
        code,
        displayLogisticsCompanyCode: code,
        zeltrakService: code,
        displayLogisticsCompanyName: title,
        title,
        zelTrak: true,
        zeltrakArrivalTime: entry.deliveryTime,
        companyDesc: companyDesc as string,
        desc: companyDesc as string,
        isPlatformPackage,
        originFee,
        remainFee,
      },
    ],
  };
};

/** Applies a freight coupon to a store, or takes it back. Gives the name of the logistics that it has upgraded to. */
export const updateSelectedLogisticsCoupon = ({
  selectedCoupon: { logisticsCouponId, couponName, logistcsFacilityResults },
  storeId,
  isCancelCoupon = false,
  fromScreenType,
}: FreightChange) =>
  logged('更新运费劵与物流失败', async (held, dispatch, getState) => {
    const { user } = getState();
    const stations = held.carts.find((cart) => cart.storeId === storeId)?.stations ?? [];
    // Each result must match a warehouse in the held cart. One that doesn't throws before anything
    // is sent, so no part of the coupon is applied.
    const chosen = logistcsFacilityResults.map((result) => {
      const station = stations.find(({ facilityId }) => facilityId === result.facilityId);
      if (!station) throw new Error('No such warehouse');
      return { result, station, choice: choiceUnderCoupon(station, result) };
    });
    // Cancelling sends the same entries without the coupon part. A warehouse where the coupon
    // isn't available is also sent without it, so one request can mix both.
    const freeMailLogisticsList = chosen.map(({ result, station, choice }) => ({
      updateType: 'FREE_MAIL' as const,
      facilityId: station.facilityId,
      facilityName: station.facilityName,
      contactMechId: user.selectedAddressId,
      geoId: selectedAddressOf(user).cityGeoId as string,
      shopId: storeId,
      isZeltrak: true,
      zeltrakService: choice.displayLogisticsCompanyCode,
      companyId: choice.displayLogisticsCompanyCode,
      company: choice.displayLogisticsCompanyName,
      ...(!isCancelCoupon &&
        result.isAvailable && { logisticsCouponDTO: { logisticsCouponId, logisticsCouponType: couponName } }),
    }));
    // The merge runs first, since withZeltrak needs both the logistics entries of the cart and the
    // offers held at its stations.
    await dispatch(
      change(held, { updateType: 'FREE_MAIL', freeMailLogisticsList }, (sent, known) =>
        changeStations(mergePreOrder(sent, known), storeId, withZeltrak),
      ),
    );
    // Unlike after a plain logistics change, the offers are asked for again whatever was chosen.
    await dispatch(refreshStore(held.option, storeId, fromScreenType));
    // With upgrades at two warehouses, to X and then to Y, the result is the name of Y.
    const upgraded = chosen.findLast(({ result }) => result.isUpgradeLogistics);
    return upgraded?.choice.displayLogisticsCompanyName ?? '';
  });
