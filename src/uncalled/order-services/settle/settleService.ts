/*
 * Prepares the freight part of settling an order: whether a recommended carrier is set, which
 * coupons warehouses could use, and what hint applies to shared freight. The coupon request is
 * built without being sent, and its fee comes from countShipFee, where a logisticsFee that reads
 * as zero gives way to remainFee. The shared-fee hint is optional, so its failure ends in an empty
 * text.
 */
import { leadingNumber } from '#/core/format/numbers';
import { Logger } from '#/core/host/Logger';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import type { ZeltrakOffer } from '#/features/order-services/logistics/logisticsRecords';

export const getRecommendLogistics = () =>
  Http.get<ApiResponse<{ isSetRecommendLogistics?: boolean }>>('/users/is_set_recommend_logistics');

/** What an offer of the platform's own logistics costs. */
export const countShipFee = (offer?: Pick<ZeltrakOffer, 'logisticsFee' | 'remainFee'>) =>
  leadingNumber(offer?.logisticsFee) || leadingNumber(offer?.remainFee) || 0;

type Offer = Partial<Record<string, unknown>> & Pick<ZeltrakOffer, 'logisticsFee' | 'remainFee'>;
type Place = { facilityId?: string; defaultValue?: object[]; trakLogistics?: object[] | null };

/** Asks which freight coupons a store's warehouses could use. Two protocols know a company's code by names of their own. */
export const couponRequestBy =
  (code: 'displayLogisticsCompaniesCode' | 'displayLogisticsCompanyCode') =>
  (storeId = '', stations: Place[] = []) => ({
    storeId,
    logistcsFacilityRequests: stations.flatMap(({ facilityId, defaultValue, trakLogistics }) => {
      const offers = (trakLogistics ?? []) as Offer[];
      // A warehouse without offers is dropped from the request, since flatMap adds nothing for an
      // empty list.
      if (offers.length === 0) return [];
      // The first default value names the chosen company under the same field that offers are
      // searched by. Without it deliveryType is left out and no offer is priced.
      const deliveryType = (defaultValue?.[0] as Offer | undefined)?.[code];
      return {
        facilityId,
        ...(deliveryType ? { deliveryType } : {}),
        shipFee: countShipFee(deliveryType ? offers.find((offer) => offer[code] === deliveryType) : undefined),
        availbleDeliveryTypes: offers.map((offer) => offer[code] ?? ''),
      };
    }),
  });
/**
 * Fixes the field name to the plural spelling; the other protocol needs its own call of
 * couponRequestBy.
 */
export const returnGetLogisticsCouponParams = couponRequestBy('displayLogisticsCompaniesCode');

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
  // The three fees become one sum, with missing ones as 0: 5 for the router, 3 for landing and no
  // third fee give 8.
  const shareFacilityFeePayload = facilities.map(
    ({ facilityId = '', storeId = '', routerNormalFee = 0, landingNormalFee = 0, zelTrakFee = 0 }) => ({
      facilityId,
      storeId,
      logisticsFee: routerNormalFee + landingNormalFee + zelTrakFee,
    }),
  );
  type Answer = ApiResponse<{ shareFacilityFeeList?: { tipText?: string }[] }>;
  try {
    // The await keeps a rejected request inside this try.
    const { data } = await Http.post<Answer>('/buy/share_facility/fee', { shareFacilityFeePayload });
    // Takes the first tip that isn't empty, so entries without text don't hide a later one.
    return data?.shareFacilityFeeList?.find(({ tipText }) => tipText)?.tipText ?? '';
  } catch (failure) {
    Logger.debug('获取共享仓退运费接口失败', failure);
    return '';
  }
};
