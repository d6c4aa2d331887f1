import { leadingNumber } from '#/core/format/numbers';
import { Logger } from '#/core/host/Logger';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import type { ZeltrakOffer } from '#/features/order-services/logistics/logisticsRecords';
import type { LogisticsStation } from './settleView';

// Nothing calls these yet: each moves to its live neighbour with its first caller.

export const getRecommendLogistics = () =>
  Http.get<ApiResponse<{ isSetRecommendLogistics?: boolean }>>('/users/is_set_recommend_logistics');

/** What an offer of the platform's own logistics costs. */
export const countShipFee = (offer?: ZeltrakOffer) =>
  leadingNumber(offer?.logisticsFee) || leadingNumber(offer?.remainFee) || 0;

/** Asks which freight coupons a store's warehouses could use. */
export const returnGetLogisticsCouponParams = (storeId = '', stations: LogisticsStation[] = []) => ({
  storeId,
  logistcsFacilityRequests: stations.flatMap(({ facilityId, defaultValue: [first], trakLogistics = [] }) => {
    if (trakLogistics.length === 0) return [];
    const deliveryType = first?.displayLogisticsCompaniesCode;
    const isChosen = ({ displayLogisticsCompaniesCode }: ZeltrakOffer) =>
      displayLogisticsCompaniesCode === deliveryType;
    return {
      facilityId,
      ...(deliveryType && { deliveryType }),
      shipFee: countShipFee(deliveryType ? trakLogistics.find(isChosen) : undefined),
      availbleDeliveryTypes: trakLogistics.map((offer) => offer.displayLogisticsCompaniesCode ?? ''),
    };
  }),
});

type FacilityFees = {
  facilityId?: string;
  storeId?: string;
  routerNormalFee?: number;
  landingNormalFee?: number;
  zelTrakFee?: number;
};

/** A hint on freight that stores share; empty when there is none. */
export const requestShareFacilityFee = async (facilities: FacilityFees[]) => {
  if (facilities.length === 0) return '';
  const shareFacilityFeePayload = facilities.map(
    ({ facilityId = '', storeId = '', routerNormalFee = 0, landingNormalFee = 0, zelTrakFee = 0 }) => ({
      facilityId,
      storeId,
      logisticsFee: routerNormalFee + landingNormalFee + zelTrakFee,
    }),
  );
  type Answer = ApiResponse<{ shareFacilityFeeList?: { tipText?: string }[] }>;
  try {
    const { data } = await Http.post<Answer>('/buy/share_facility/fee', { shareFacilityFeePayload });
    return data?.shareFacilityFeeList?.find(({ tipText }) => tipText)?.tipText ?? '';
  } catch (failure) {
    Logger.debug('获取共享仓退运费接口失败', failure);
    return '';
  }
};
