import {
  type LogisticsOption,
  PICKED_INSTORE,
  parseNotZeltrakLogisticsData,
  parseTrakLogisticsData,
} from '#/features/order-services/logistics/logisticsOptions';
import type { CompanyRecord, ZeltrakOffer } from '#/features/order-services/logistics/logisticsRecords';
import type { PostalAddress } from '#/services/PostalAddress';
import type {
  QueltoService,
  SentSettleData,
  SentStoreGroup,
  SettleAddress,
  SettleInquiryItem,
  SettlePostalAddress,
  ZeltrakService,
} from './settleRecords';

/** A warehouse that goods are shipped from, with the logistics in force there. */
export type LogisticsStation = {
  storeId: string;
  facilityId: string;
  facilityName: string;
  defaultValue: LogisticsOption[];
  /** The platform's own offers; a station without any has ordinary logistics. */
  trakLogistics?: ZeltrakOffer[];
  zelTrak?: boolean;
  /** The store collects the whole order here. */
  collectionOrder?: boolean;
  freightLabel?: SentStoreGroup['freightLable'];
  crossSplitFeeFlag?: boolean;
  isRecommendWarehouse?: boolean;
  otherLogistics?: CompanyRecord[];
  commonlyUsedLogistics?: CompanyRecord[];
};

/** The warehouse in which a store collects an order. */
export type StoreFacility = { facilityId: string; facilityName: string; pickedInStore?: true };

export type SettleGroup = SentStoreGroup & { stations?: LogisticsStation[]; storeFacilityInfo?: StoreFacility };

/** A settlement as its page keeps it: never changed, only replaced by the next answer. */
export type SettleData = Omit<SentSettleData, 'validGroups' | 'invalidGroups'> &
  Record<'validGroups' | 'invalidGroups', SettleGroup[]>;

const trakStation = (group: SentStoreGroup, service: ZeltrakService, collecting?: string): LogisticsStation => ({
  storeId: group.storeId ?? '',
  facilityId: service.facilityId ?? '',
  facilityName: service.facilityName ?? '',
  defaultValue: parseTrakLogisticsData(service.zeltrakRecommendLogistics),
  trakLogistics: service.zeltrakLogisticsDTOS,
  zelTrak: group.isZeltrak ?? false,
  collectionOrder: Boolean(collecting) && service.facilityId === collecting,
  freightLabel: group.freightLable,
  crossSplitFeeFlag: service.crossSplitFeeFlag ?? false,
  isRecommendWarehouse: service.isRecommendWarehouse,
});

const queltoStation = (group: SentStoreGroup, service: QueltoService): LogisticsStation => ({
  storeId: group.storeId ?? '',
  facilityId: service.facilityId ?? '',
  facilityName: service.facilityName ?? '',
  defaultValue: parseNotZeltrakLogisticsData(service.defaultLogisticsDTO),
  otherLogistics: service.queltoLogisticsDTOS,
  commonlyUsedLogistics: service.commonlyUsedLogistics,
});

/** Brings the parts of an inquiry together, whatever promotions they share. */
export const getValidGroupProductItems = (items: SettleInquiryItem[]) =>
  items.map((item) => ({
    ...item,
    productItems: item.activityProductItems.flatMap(({ productItems }) => productItems),
  }));

/** A store that collects its orders ships everything from that one warehouse. */
const withStations = (group: SentStoreGroup): SettleGroup => {
  const { zeltrakLogisticsService, queltoLogisticsService } = group;
  const inquiryItems = getValidGroupProductItems(group.inquiryItems);
  const recommended = zeltrakLogisticsService.find(({ isRecommendWarehouse }) => isRecommendWarehouse);
  const facilityId = recommended?.facilityId;
  const trakStations = zeltrakLogisticsService
    .filter((service) => !facilityId || service.facilityId === facilityId)
    .map((service) => trakStation(group, service, facilityId));
  if (!facilityId) {
    const others = queltoLogisticsService.map((service) => queltoStation(group, service));
    return { ...group, inquiryItems, stations: [...trakStations, ...others] };
  }
  const isPickedUp = trakStations.some(
    ({ isRecommendWarehouse, defaultValue: [first] }) => isRecommendWarehouse && first?.code === PICKED_INSTORE,
  );
  const storeFacilityInfo: StoreFacility = {
    facilityId,
    facilityName: recommended.facilityName ?? '',
    ...(isPickedUp && { pickedInStore: true }),
  };
  return { ...group, inquiryItems, stations: trakStations, storeFacilityInfo };
};

/** The platform's answer with the warehouses that each store ships from. */
export const getDefaultValueData = (answer: SentSettleData): SettleData => ({
  ...answer,
  validGroups: answer.validGroups.map(withStations),
});

/** The address that the goods go to; an empty record when there is none. */
export const returnSelectAddressData = (addresses?: SettlePostalAddress): Partial<SettleAddress> =>
  addresses?.postalAddresses.find(({ id }) => id === addresses.selectedPostalAddressId) ?? {};

/** The same as the address form takes it. */
export const switchAddressToLocateAddress = (addresses?: SettlePostalAddress): Partial<PostalAddress> => {
  const { defaultAddress, accurate, complete, ...address } = returnSelectAddressData(addresses);
  return {
    ...address,
    ...(defaultAddress !== undefined && { isDefaultAddress: defaultAddress }),
    ...(accurate !== undefined && { isAccurate: accurate }),
    ...(complete !== undefined && { isComplete: complete }),
  };
};
