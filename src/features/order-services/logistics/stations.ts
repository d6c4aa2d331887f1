import type { BatchLogistics, LogisticsCompany } from '#/services/preOrderRecords';

/**
 * One choice at one level of logistics: a company, its transport, a place of delivery or a departure. A chain of them, the
 * company first, is what is chosen.
 */
export type LogisticsChoice = Partial<
  Record<
    | 'title'
    | 'code'
    | 'desc'
    | 'companyDesc'
    | 'displayLogisticsCompanyCode'
    | 'displayLogisticsCompanyName'
    | 'transportationCode'
    | 'transportationName'
    | 'logisticsLocationCode'
    | 'logisticsLocationName'
    | 'landingLogisticCompanyCode'
    | 'landingLogisticCompanyName'
    | 'displayLocation'
    | 'deliverType'
    | 'departureTime'
    | 'lineShiftName'
    | 'displayShiftName'
    | 'zeltrakService'
    | 'zeltrakArrivalTime'
    | 'preSignDate'
    | 'logisticsCouponId'
    | 'logisticsCouponType',
    string | null
  >
> & { /** The platform's own logistics. */ zelTrak?: boolean | null; [field: string]: unknown };

export type Facility = { facilityId: string; facilityName: string };

/** Where a store ships from, with what is chosen there and what there is to choose from. */
export type Station = Facility & {
  defaultValue?: LogisticsChoice[] | undefined;
  hasDepartureTime?: boolean;
} & BatchLogistics;

export const isZeltrak = ({ defaultValue }: Pick<Station, 'defaultValue'>) => Boolean(defaultValue?.[0]?.zelTrak);

/** A store's warehouse under the name that fees and defaults are kept by. */
export const placeOf = (storeId: unknown, facilityId: unknown) => `${storeId}-${facilityId}`;

export const findCompany = (companies: LogisticsCompany[] | null | undefined, code: unknown) =>
  companies?.find(({ displayLogisticsCompanyCode }) => displayLogisticsCompanyCode === code);

/** The first choice of a chain that says something of a field; an empty text counts. */
const levelWith = (chain: LogisticsChoice[], field: keyof LogisticsChoice) =>
  chain.find((choice) => choice[field] || choice[field] === '');

export const levelsOf = (chain: LogisticsChoice[]) => ({
  company: levelWith(chain, 'displayLogisticsCompanyCode'),
  transport: levelWith(chain, 'transportationCode'),
  place: levelWith(chain, 'logisticsLocationCode'),
  shift: chain.find(({ displayShiftName }) => displayShiftName),
});

/** What a freight coupon does at one warehouse. */
export type FreightCouponResult = {
  facilityId: string;
  isUpgradeLogistics?: boolean;
  deliveryType?: string;
  isAvailable?: boolean;
};

/** What ships from a warehouse under a freight coupon: what the coupon upgrades to, or else what is chosen there. */
export const choiceUnderCoupon = (
  { trakLogistics, defaultValue }: Station,
  { isUpgradeLogistics, deliveryType }: FreightCouponResult,
) => {
  const choice = isUpgradeLogistics ? findCompany(trakLogistics, deliveryType) : defaultValue?.[0];
  if (!choice) throw new Error('No such logistics');
  return choice as LogisticsChoice;
};

/** Says when the chosen logistics bring the goods. */
export const withArrival = (station: Station, arrival: string | null | undefined): Station => {
  const [first, ...rest] = station.defaultValue ?? [];
  return arrival && first
    ? { ...station, defaultValue: [{ ...first, zeltrakArrivalTime: arrival }, ...rest] }
    : station;
};
