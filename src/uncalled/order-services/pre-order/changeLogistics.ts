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
import { updatePreOrder as sendUpdate } from '#/services/orderService';
import type { LogisticsCompany, PreOrderCart, PreOrderUpdate } from '#/services/preOrderRecords';
import { initPreOrderData } from '#/store/actions';
import { refreshStore, selectedAddressOf } from './availableLogistics';
import { mergePreOrder } from './mergePreOrder';
import type { ConfirmPage } from './orderKinds';
import { changeStations, layOver, type PreOrderThunk } from './preOrderStore';

const isMerchants = (choice?: LogisticsChoice) =>
  choice?.displayLogisticsCompanyCode === OrderConstans.StoreRecomandCode;

type LogisticsChange = {
  storeId: string;
  station: Station;
  /** The chosen chain. */
  selected: LogisticsChoice[];
  oldValue?: LogisticsChoice;
  fromScreenType?: ConfirmPage;
};

export const updateSelectedLogistics =
  ({ storeId, station, selected, oldValue, fromScreenType }: LogisticsChange): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { preOrder, user } = getState();
    const { option } = preOrder;
    const work = async () => {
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
      const answer = await sendUpdate(option, update as PreOrderUpdate);
      dispatch(layOver(option, ({ carts }) => ({ ...answer, carts: mergePreOrder(answer.carts, carts), option })));
      const isOther = isMerchants(oldValue) || isMerchants(selected[0]);
      if (isOther) await dispatch(refreshStore(option, storeId, fromScreenType));
    };
    return work().catch((failure) => Logger.warn('更新地址-设置物流路线失败', failure));
  };

/** Shows another choice at a warehouse before the platform knows of it. */
export const updateSelectedLogisticOrder =
  (
    storeId: string,
    { facilityId }: Pick<Station, 'facilityId'>,
    defaultValue: LogisticsChoice[],
  ): PreOrderThunk<void> =>
  (dispatch, getState) => {
    const held = getState().preOrder;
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
  const entry = logistics?.findLast(({ zelTrak, facilityId }) => zelTrak && facilityId === station.facilityId) as
    | Record<'companyId' | 'company' | 'deliveryTime', string>
    | undefined;
  if (!entry) return station;
  const { companyId: code, company: title } = entry;
  const { companyDesc, isPlatformPackage, originFee, remainFee } = (findCompany(station.trakLogistics, code) ??
    {}) as LogisticsCompany;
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
export const updateSelectedLogisticsCoupon =
  (freight: FreightChange): PreOrderThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { selectedCoupon, storeId, isCancelCoupon = false, fromScreenType } = freight;
    const { preOrder: held, user } = getState();
    const stations = held.carts.find((cart) => cart.storeId === storeId)?.stations ?? [];
    const work = async () => {
      const chosen = selectedCoupon.logistcsFacilityResults.map((result) => {
        const station = stations.find(({ facilityId }) => facilityId === result.facilityId);
        if (!station) throw new Error('No such warehouse');
        return { result, station, choice: choiceUnderCoupon(station, result) };
      });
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
          result.isAvailable && {
            logisticsCouponDTO: {
              logisticsCouponId: selectedCoupon.logisticsCouponId,
              logisticsCouponType: selectedCoupon.couponName,
            },
          }),
      }));
      const { option } = held;
      const answer = await sendUpdate(option, { updateType: 'FREE_MAIL', freeMailLogisticsList });
      const sentCart = answer.carts.find((cart) => cart.storeId === storeId);
      dispatch(
        layOver(option, ({ carts }) => {
          const kept = changeStations(carts, storeId, (station) =>
            sentCart ? withZeltrak(station, sentCart) : station,
          );
          return { ...answer, carts: mergePreOrder(answer.carts, kept), option };
        }),
      );
      await dispatch(refreshStore(option, storeId, fromScreenType));
      const upgraded = chosen.findLast(({ result }) => result.isUpgradeLogistics);
      return upgraded?.choice.displayLogisticsCompanyName ?? '';
    };
    return work().catch((failure) => {
      Logger.warn('更新运费劵与物流失败', failure);
      return undefined;
    });
  };
