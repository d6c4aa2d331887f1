/*
 * Learns the default logistics of an order and turns them into chains of choices that run from a
 * company down to a departure. getDefaultLogisticsData comes first: its result says either that
 * the store ships everything itself, or which default each warehouse has. fillStations takes that
 * result and asks what the warehouses offer only in the second case. Failed requests are logged
 * and become empty results, so they don't reject. Once a chain is chosen,
 * returnContinueLogisticsParams flattens it into the fields of a pre-order.
 */
import { keyMirror } from '#/core/constants/keyMirror';
import { OrderConstans } from '#/core/constants/orders';
import { Logger } from '#/core/host/Logger';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getBatchLogistics, getOrderDefaultLogistics as requestDefaultLogistics } from '#/services/orderService';
import type {
  BatchLogisticsRequest,
  DefaultLogistics,
  DefaultLogisticsRequest,
  LogisticsBusiness,
  PreOrderCart,
} from '#/services/preOrderRecords';
import { type Facility, type LogisticsChoice, levelsOf, placeOf, type Station } from './stations';

/** The default choice of each warehouse. */
export type Defaults = Partial<Record<string, { defaultValue: LogisticsChoice[] }>>;

/** The store ships by itself. */
const merchantShipping: LogisticsChoice = {
  displayLogisticsCompanyCode: OrderConstans.StoreRecomandCode,
  displayLogisticsCompanyName: '商家发运',
  title: '商家发运',
  code: OrderConstans.StoreRecomandCode,
  isSetRecommend: true,
};

/**
 * Gives a chain of a single level, since these logistics have no transport, place or departure to
 * settle. The one code fills the option's own code, the company code and zeltrakService alike.
 */
export const parseTrakLogisticsData = (known: DefaultLogistics): LogisticsChoice[] => {
  const { logisticsCompanyCode: code, logisticsCompanyName: name } = known;
  // Without a company code there is no default, and the empty chain says so.
  if (!code) return [];
  return [
    {
      title: name,
      code,
      displayLogisticsCompanyName: name,
      displayLogisticsCompanyCode: code,
      zeltrakService: code,
      zelTrak: known.isZelTrak,
      zeltrakArrivalTime: known.deliveryTime,
      logisticsFee: known.logisticsFee,
    },
  ];
};

/** From the company down to the departure, as far as it is settled. */
export const parseNotZeltrakLogisticsData = (known: DefaultLogistics): LogisticsChoice[] => {
  const { logisticsCompanyCode, logisticsCompanyName, transportationCode, transportationName } = known;
  const { logisticsLocationCode, displayLocation, displayShiftName, lineShiftName, departureTime } = known;
  // The four levels are built first, even from undefined values. Which of them enter the chain is
  // decided only in the returned list.
  const company = {
    title: logisticsCompanyName,
    code: logisticsCompanyCode,
    displayLogisticsCompanyName: logisticsCompanyName,
    displayLogisticsCompanyCode: logisticsCompanyCode,
  };
  const transport = { title: transportationName, code: transportationCode, transportationName, transportationCode };
  const place = {
    title: displayLocation,
    code: logisticsLocationCode,
    displayLocation,
    logisticsLocationName: known.logisticsLocationName,
    logisticsLocationCode,
    deliverType: known.deliverType,
    landingLogisticsLocationCode: known.landingLogisticsLocationCode,
    landingLogisticsLocationName: known.landingLogisticsLocationName,
  };
  // The departure has no code of its own here, so its shown name serves as title and code. Two
  // departures with the same name can't be told apart by code.
  const shift = { title: displayShiftName, code: displayShiftName, displayShiftName, lineShiftName, departureTime };
  // Each level depends on its own code, and a departure also needs a place. With company DB,
  // transport ROAD, no place code and the shift name 12:30, the chain is DB, ROAD and the shift is
  // dropped.
  return [
    ...(logisticsCompanyCode ? [company] : []),
    ...(transportationCode ? [transport] : []),
    ...(logisticsLocationCode ? [place] : []),
    ...(logisticsLocationCode && displayShiftName ? [shift] : []),
  ];
};

/**
 * getOrderDefaultLogistics answers with RECOMMEND, which comes with `logistics`, or NOTRECOMMEND,
 * which comes with `logisticsMap`.
 */
export const DefaultLogisticsType = keyMirror('RECOMMEND', 'TRAK', 'OTHER', 'NOTRECOMMEND');

/** What holds unless the buyer chooses: the store ships all of it, or each warehouse has its own. */
export const getOrderDefaultLogistics = async (request: DefaultLogisticsRequest) => {
  // A rejected request turns into undefined here and then takes the same way as an answer without
  // success.
  const answer = await requestDefaultLogistics(request).catch((failure) => {
    Logger.warn('获取默认物流失败', failure);
    return undefined;
  });
  // A failed request, another error code and a missing list all end as an empty list, and the
  // function then returns undefined.
  const known = (answer?.errorCode === ErrorCode.SUCCESS && answer.data?.defaultLogisticsList) || [];
  if (known.length === 0) return undefined;
  // One flagged record is enough: the whole order gets the store's own shipping, and the defaults
  // in the other records are not used.
  if (known.some(({ isSetRecommendLogistics }) => isSetRecommendLogistics)) {
    return { type: DefaultLogisticsType.RECOMMEND, logistics: [merchantShipping] };
  }
  // The key joins store and warehouse through placeOf, and requestBatchLogisticsData must build it
  // the same way to find the entry. If two records share a key, the later one stays.
  const logisticsMap: Defaults = Object.fromEntries(
    known.map((one) => [
      placeOf(one.storeId, one.facilityId),
      { defaultValue: one.isZelTrak ? parseTrakLogisticsData(one) : parseNotZeltrakLogisticsData(one) },
    ]),
  );
  return { type: DefaultLogisticsType.NOTRECOMMEND, logisticsMap };
};

/**
 * Flattens the two kinds of answer into one shape. When no default could be learnt, isRecommend is
 * false and both other fields are undefined, so fillStations still asks for the offers of each
 * warehouse.
 */
export const getDefaultLogisticsData = async (
  businessType: LogisticsBusiness,
  postalAddressId: string | undefined,
  storeAndInquiryInfo: DefaultLogisticsRequest['storeAndInquiryInfo'],
) => {
  // The cast only satisfies the type. An undefined address id is passed on as undefined.
  const result = await getOrderDefaultLogistics({
    businessType,
    postalAddressId: postalAddressId as string,
    storeAndInquiryInfo,
  });
  return {
    isRecommend: result?.logistics !== undefined,
    recommendDefaultValue: result?.logistics,
    logisticsShowData: result?.logisticsMap,
  };
};
/**
 * Derived from the function, so fillStations follows any change to what it returns.
 */
type DefaultData = Awaited<ReturnType<typeof getDefaultLogisticsData>>;

/**
 * Failed requests share this one object and its arrays, so they must not be changed in place, or
 * later failures would show the change.
 */
const nothing = { defaultValue: [], otherLogistics: [], commonlyUsedLogistics: [], trakLogistics: [] };

/** What there is to choose from at the warehouse that is asked about; nothing when it can't be learnt. */
export const requestBatchLogisticsData = async (
  defaults: Defaults | undefined,
  request: BatchLogisticsRequest,
): Promise<Pick<Station, 'defaultValue' | 'otherLogistics' | 'commonlyUsedLogistics' | 'trakLogistics'>> => {
  const answer = await getBatchLogistics(request).catch((failure) => {
    Logger.warn('获取物流信息失败', failure);
    return undefined;
  });
  // An answer without success or without data counts as nothing to choose from. The warehouse's
  // default is left out too, even if it is known.
  if (answer?.errorCode !== ErrorCode.SUCCESS || !answer.data) return nothing;
  const { otherLogistics, commonlyUsedLogistics, trakLogistics } = answer.data;
  // The request can list several warehouses, and facilityFlag marks the one that the question is
  // about. The first marked one is taken.
  const asked = request.facilityInfoList.find(({ facilityFlag }) => facilityFlag);
  // The default is found only if supplierCompanyCode and facilityId give the same key that storeId
  // and facilityId gave in the map. Otherwise the list is empty.
  const defaultValue = defaults?.[placeOf(asked?.supplierCompanyCode, asked?.facilityId)]?.defaultValue ?? [];
  return { defaultValue, otherLogistics, commonlyUsedLogistics, trakLogistics };
};

/** The same for a store of a pre-order: only the warehouses that its goods come from are told. */
export const requestStationLogistics = (
  defaults: Defaults | undefined,
  request: BatchLogisticsRequest,
  cart?: PreOrderCart,
) =>
  requestBatchLogisticsData(defaults, {
    ...request,
    facilityInfoList: request.facilityInfoList.filter(
      ({ facilityFlag, facilityId }) =>
        facilityFlag || cart?.items.some(({ choiceFaclityId }) => choiceFaclityId === facilityId),
    ),
  });

/** A store's warehouses with their logistics. Where the store ships by itself nothing else is asked for. */
export const fillStations = (
  facilities: Facility[],
  { isRecommend, recommendDefaultValue, logisticsShowData }: DefaultData,
  ask: (facility: Facility, defaults: Defaults | undefined) => ReturnType<typeof requestBatchLogisticsData>,
): Promise<Station[]> =>
  Promise.all(
    facilities.map(async ({ facilityId, facilityName }) =>
      isRecommend
        ? {
            facilityId,
            facilityName,
            defaultValue: recommendDefaultValue,
            otherLogistics: [],
            commonlyUsedLogistics: [],
            hasDepartureTime: false,
          }
        : { facilityId, facilityName, ...(await ask({ facilityId, facilityName }, logisticsShowData)) },
    ),
  );

/** What a pre-order is told of a chosen chain. */
export const returnContinueLogisticsParams = <Base extends object>(base: Base, chain: LogisticsChoice[]) => {
  // A level that is absent adds no fields, so what `base` holds for it stays, while a present
  // level overwrites it. A chain with only a company sets companyId and company and leaves a
  // transportationCode in `base` as it was.
  const { company, transport, place, shift } = levelsOf(chain);
  return {
    ...base,
    ...(company && {
      companyId: company.displayLogisticsCompanyCode,
      company: company.displayLogisticsCompanyName,
      ...(company.zelTrak && { isZeltrak: company.zelTrak, zeltrakService: company.displayLogisticsCompanyCode }),
    }),
    ...(transport && {
      transportationCode: transport.transportationCode,
      transportationName: transport.transportationName,
    }),
    ...(place && {
      locationId: place.logisticsLocationCode,
      location: place.logisticsLocationName,
      displayLocation: place.displayLocation,
      landingLogisticsLocationCode: place.landingLogisticCompanyCode,
      landingLogisticsLocationName: place.landingLogisticCompanyName,
      deliverType: place.deliverType,
    }),
    ...(shift && {
      departureTime: shift.departureTime,
      lineShiftName: shift.lineShiftName,
      displayShiftName: shift.displayShiftName,
    }),
  };
};
