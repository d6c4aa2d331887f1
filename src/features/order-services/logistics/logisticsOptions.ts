import { OrderConstans } from '#/core/constants/orders';
import type { Sparse } from '#/core/http/ApiResponse';
import type {
  CompanyRecord,
  DefaultLogistics,
  DepartureRecord,
  LocationRecord,
  TransportRecord,
  ZeltrakOffer,
} from './logisticsRecords';

type Known = Omit<CompanyRecord, 'transportWayDTOS'> &
  Omit<TransportRecord, 'logisticsLocationDTOS'> &
  Omit<LocationRecord, 'departureTimeDTOS'> &
  DepartureRecord &
  ZeltrakOffer &
  Pick<
    DefaultLogistics,
    'logisticsLocationName' | 'landingLogisticsLocationCode' | 'landingLogisticsLocationName' | 'lineShiftName'
  >;

/**
 * One choice at one level of logistics: a company, its transport, a place of delivery or a departure. A chain of them is
 * what is chosen; with `children` it is a tree of what can be chosen. It holds the record that it was made of.
 */
export type LogisticsOption = Partial<Known> & {
  title: string;
  code: string;
  children?: LogisticsOption[];
  /** The platform's own logistics. */
  zelTrak?: boolean;
  /** The store ships by itself, and the freight is settled outside the app. */
  specialZelTrak?: boolean;
  zeltrakService?: string;
  zeltrakArrivalTime?: string;
  /** The freight coupon in force. */
  logisticsCouponId?: string;
};

/** The code for goods that are picked up at the store. */
export const PICKED_INSTORE = 'PICKED_INSTORE';

/** The logistics in force at a warehouse that the platform's own logistics serves; none or one. */
export const parseTrakLogisticsData = (offer?: Sparse<ZeltrakOffer>): LogisticsOption[] => {
  const {
    displayLogisticsCompaniesCode: code,
    displayLogisticsCompaniesName: title,
    deliveryTime,
    originFee,
  } = offer ?? {};
  if (!code) return [];
  return [
    {
      title: title ?? '',
      code,
      displayLogisticsCompaniesName: title ?? '',
      displayLogisticsCompaniesCode: code,
      zelTrak: true,
      zeltrakService: code,
      ...(deliveryTime && { zeltrakArrivalTime: deliveryTime }),
      ...(originFee != null && { logisticsFee: originFee }),
    },
  ];
};

/** The same for ordinary logistics: from the company down to the departure, as far as it is settled. */
export const parseNotZeltrakLogisticsData = (known: Partial<DefaultLogistics> = {}): LogisticsOption[] => {
  const chain: LogisticsOption[] = [];
  const { logisticsCompanyCode, logisticsCompanyName = '', transportationCode, transportationName = '' } = known;
  const { logisticsLocationCode, displayLocation = '', displayShiftName } = known;
  if (logisticsCompanyCode) {
    chain.push({
      title: logisticsCompanyName,
      code: logisticsCompanyCode,
      displayLogisticsCompaniesName: logisticsCompanyName,
      displayLogisticsCompaniesCode: logisticsCompanyCode,
    });
  }
  if (transportationCode) {
    const code = `${transportationCode}`;
    chain.push({ title: transportationName, code, transportationName, transportationCode });
  }
  if (!logisticsLocationCode) return chain;
  const { logisticsLocationName, deliverType, landingLogisticsLocationCode, landingLogisticsLocationName } = known;
  chain.push({
    title: displayLocation,
    code: `${logisticsLocationCode}`,
    displayLocation,
    logisticsLocationCode,
    ...(logisticsLocationName && { logisticsLocationName }),
    ...(deliverType && { deliverType }),
    ...(landingLogisticsLocationCode && { landingLogisticsLocationCode }),
    ...(landingLogisticsLocationName && { landingLogisticsLocationName }),
  });
  if (!displayShiftName) return chain;
  const { lineShiftCode, lineShiftName, departureTime } = known;
  chain.push({
    title: displayShiftName,
    code: displayShiftName,
    displayShiftName,
    ...(lineShiftCode && { lineShiftCode }),
    ...(lineShiftName && { lineShiftName }),
    ...(departureTime != null && { departureTime }),
  });
  return chain;
};

const getDepartureTimeType = (departures: DepartureRecord[]): LogisticsOption[] =>
  departures.map((departure) => {
    const name = departure.displayShiftName ?? '';
    return { ...departure, title: name, code: name, children: [] };
  });

const getDeliveryType = (locations: LocationRecord[]): LogisticsOption[] =>
  locations.map(({ departureTimeDTOS, ...location }) => ({
    ...location,
    title: location.displayLocation ?? '',
    code: `${location.logisticsLocationCode ?? ''}`,
    children: getDepartureTimeType(departureTimeDTOS),
  }));

const getTransType = (transports: TransportRecord[]): LogisticsOption[] =>
  transports.map(({ logisticsLocationDTOS, ...transport }) => ({
    ...transport,
    title: transport.transportationName ?? '',
    code: `${transport.transportationCode ?? ''}`,
    children: getDeliveryType(logisticsLocationDTOS),
  }));

export const getLogisticType = (companies: CompanyRecord[] = []): LogisticsOption[] =>
  companies.map(({ transportWayDTOS, ...company }) => ({
    ...company,
    title: company.displayLogisticsCompaniesName ?? '',
    code: company.displayLogisticsCompaniesCode ?? '',
    children: getTransType(transportWayDTOS),
  }));

/** The offers of the platform's own logistics at a warehouse. */
export const getTrakTabsViewModel = ({ trakLogistics = [] }: { trakLogistics?: ZeltrakOffer[] }): LogisticsOption[] =>
  trakLogistics.map((offer) => {
    const code = offer.displayLogisticsCompaniesCode ?? '';
    return {
      ...offer,
      title: offer.displayLogisticsCompaniesName ?? '',
      code,
      zelTrak: true,
      specialZelTrak: code === OrderConstans.StoreRecomandCode,
    };
  });

/** What can be chosen at a warehouse, in the sections of the sheet. */
export type LogisticsTabsViewModel = Record<'common' | 'recommend' | 'other' | 'children', LogisticsOption[]>;

type Choices = {
  otherLogistics?: CompanyRecord[];
  commonlyUsedLogistics?: CompanyRecord[];
  trakLogistics?: ZeltrakOffer[];
};

export const getTabsViewModel = (station: Choices): LogisticsTabsViewModel => {
  const common = getLogisticType(station.commonlyUsedLogistics);
  const other = getLogisticType(station.otherLogistics);
  const recommend = getTrakTabsViewModel(station);
  return { common, recommend, other, children: [...other, ...common, ...recommend] };
};
