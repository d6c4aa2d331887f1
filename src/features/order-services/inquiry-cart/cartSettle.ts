/*
 * Turns one settlement into the next without changing the one it is given, and builds the groups
 * by which logistics fees are asked for. modifySettleService and countSettleLogisticsFeeService
 * write new data into stores, inquiries and lines, then end in statisticsPriceService, so that the
 * totals follow from what was just written. groupSettleLogistics reads the same records the other
 * way, into a request. Its settleGroupId links the two: an answered fee finds its inquiry by that
 * id.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { write } from '#/core/format/dates';
import { readInstant } from '#/core/format/instants';
import { number } from '#/core/format/readers';
import { levelsOf, placeOf, type Station, withArrival } from '#/features/order-services/logistics/stations';
import type {
  CartSettle,
  CartSettleInquiry,
  CartSettleItem,
  CartSettleStore,
  LogisticsPriceItem,
  PayMethod,
  SettleLogisticsFee,
  SettleModifyResult,
} from './cartSettleRecords';

/**
 * Goes by the id lists, not by the records: an id without a record is skipped, and a store that is
 * no longer in storeIds doesn't count, even if settleStoreItems still has it.
 */
const inquiriesOf = ({ storeIds, settleStoreItems }: CartSettle) =>
  storeIds.flatMap((storeId) => {
    const store = settleStoreItems[storeId];
    return store ? store.inquiryIds.flatMap((id) => store.settleInquiryItems[id] ?? []) : [];
  });

/**
 * Reaches every record in settleStoreItems, whether or not storeIds names it, and copies the
 * levels above, so that holders of the old settlement see no change.
 */
const changeStores = (
  settle: CartSettle,
  change: (store: CartSettleStore, storeId: string) => CartSettleStore,
): CartSettle => ({ ...settle, settleStoreItems: mapValues(settle.settleStoreItems, change) });

/**
 * The record is partial, so an entry may be undefined; it is passed on as it is, because spreading
 * it would make an inquiry without lines.
 */
const changeInquiries = (settle: CartSettle, change: (inquiry: CartSettleInquiry) => CartSettleInquiry) =>
  changeStores(settle, (store) => ({
    ...store,
    settleInquiryItems: mapValues(store.settleInquiryItems, (inquiry) => inquiry && change(inquiry)),
  }));

/** What the settlement comes to, and its logistics. */
export const statisticsPriceService = (settle: CartSettle): CartSettle => {
  // Added as hundredths because yuan don't add up exactly in floating point: 0.1 and 0.2 become 10
  // and 20, then 0.3 and not 0.30000000000000004. An inquiry without a price counts as 0.
  const hundredths = inquiriesOf(settle).reduce(
    (sum, { orderLogisticsPrice = 0 }) => sum + orderLogisticsPrice * 100,
    0,
  );
  const totalLogisticsPrice = hundredths / 100;
  // Goods for 100 and four inquiries at 5 make 120. Both totals are worked out anew from the
  // inquiries, so applying this twice adds nothing.
  return { ...settle, totalLogisticsPrice, amountPrice: settle.actualAmount + Math.abs(totalLogisticsPrice) };
};

/** Takes over what a change has come to. */
export const modifySettleService = (
  settle: CartSettle,
  result: SettleModifyResult,
  paymentTypes?: PayMethod[],
): CartSettle => {
  const { settleItemCalculations, couponSettle } = result;
  // Matches lines by settleItemId. A line that the result doesn't mention keeps its object and its
  // earlier price.
  const recount = (item: CartSettleItem): CartSettleItem => {
    const counted = settleItemCalculations?.find(({ settleItemId }) => settleItemId === item.settleItemId);
    return counted ? { ...item, adjustments: counted.adjustments, buyerSettlePrice: counted.buyerSettlePrice } : item;
  };
  // The totals come last because they read the actualAmount set here. Amounts that the result
  // leaves out become undefined and don't keep their old value. A missing couponSettle, however,
  // keeps the coupon's id and only deselects it.
  return statisticsPriceService({
    ...changeInquiries(settle, (inquiry) => ({
      ...inquiry,
      settleProductsItems: inquiry.settleProductsItems.map(recount),
    })),
    paymentsSettle: { ...settle.paymentsSettle, ...(paymentTypes && { choosePaymentTypes: paymentTypes }) },
    couponSettle: couponSettle ?? { ...settle.couponSettle, selected: false },
    goldCoinSettle: result.goldCoinSettle,
    actualAmount: result.actualAmount,
    couponAmount: result.couponAmount,
    flowDiscountAmount: result.flowDiscountAmount,
    goldCoinAvailableAmount: result.goldCoinAvailableAmount,
    payonelineDiscountAmount: result.payonelineDiscountAmount,
  });
};

/** When the platform's own logistics brings the goods; nothing when it doesn't say. */
export const arrivalText = (preSignDate: unknown) =>
  preSignDate ? `预计${write(readInstant(preSignDate as string), 'HH:mm')}送达` : '';

/**
 * Keyed by store and warehouse together, since the fees of several stores arrive in one list. If
 * two prices share a key, the later one wins.
 */
const arrivalsOf = (fees: SettleLogisticsFee[]) =>
  new Map(
    fees
      .flatMap(({ logisticsPriceItems }) => logisticsPriceItems ?? [])
      .filter(({ isZelTrak, preSignDate }) => isZelTrak && preSignDate)
      .map(({ storeId, facilityId, preSignDate }) => [placeOf(storeId, facilityId), arrivalText(preSignDate)]),
  );

/** Takes over what logistics cost. An inquiry without a fee keeps what it had. */
export const countSettleLogisticsFeeService = (
  settle: CartSettle,
  fees: SettleLogisticsFee[],
  hasArrivals: boolean,
): CartSettle => {
  // With hasArrivals off the map is empty, so withArrival gets undefined for each station,
  // whatever dates the fees bring.
  const arrivals = hasArrivals ? arrivalsOf(fees) : new Map<string, string>();
  // A store without stations gets no stations key at all: spreading undefined adds nothing.
  const arriving = changeStores(settle, (store, storeId) => ({
    ...store,
    ...(store.stations && {
      stations: store.stations.map((station) =>
        withArrival(station, arrivals.get(placeOf(storeId, station.facilityId))),
      ),
    }),
  }));
  // orderLogisticsPrice stands after the spread so that the number read from totalFee wins over a
  // field of that name; an unreadable total keeps the old price. freePost is written on every
  // count, and is empty when no fee names the line.
  const priced = changeInquiries(arriving, (inquiry) => {
    const fee = fees.find(({ settleGroupId }) => settleGroupId === inquiry.settleGroupId);
    return {
      ...inquiry,
      ...(fee?.logisticsPrice && {
        ...fee.logisticsPrice,
        orderLogisticsPrice: number(fee.logisticsPrice.totalFee) ?? inquiry.orderLogisticsPrice,
        logisticsPriceItems: fee.logisticsPriceItems,
      }),
      settleProductsItems: inquiry.settleProductsItems.map((item) => ({
        ...item,
        freePost: fee?.logisticsItems?.find(({ id }) => id === item.settleItemId)?.freePost ?? '',
      })),
    };
  });
  // True as well for an empty list of fees, as after a refused request.
  const noAllPublish = !fees.some(({ logisticsPrice }) => logisticsPrice?.isSettleOnLine);
  return statisticsPriceService({ ...priced, noAllPublish });
};

/** What is chosen at a warehouse, as its fee is asked for. */
const choiceOf = ({ defaultValue = [] }: Partial<Station>) => {
  // Each level that is found adds its own fields; one that isn't chosen leaves its keys out of the
  // request.
  const { company, transport, place, shift } = levelsOf(defaultValue);
  // withFreightCoupon puts the coupon on the entry marked zelTrak. An id emptied there is falsy,
  // so neither coupon key is sent.
  const coupon = defaultValue.find(({ zelTrak }) => zelTrak);
  return {
    ...(company && {
      logisticsCompanyCode: company.displayLogisticsCompanyCode,
      logisticsCompanyName: company.displayLogisticsCompanyName,
    }),
    ...(transport && {
      transportationCode: transport.transportationCode,
      transportationName: transport.transportationName,
    }),
    ...(place && {
      logisticsLocationCode: place.logisticsLocationCode,
      logisticsLocationName: place.logisticsLocationName,
      landingLogisticsLocationCode: place.landingLogisticCompanyCode,
      landingLogisticsLocationName: place.landingLogisticCompanyName,
      displayLocation: place.displayLocation,
      deliverType: place.deliverType,
    }),
    ...(shift && {
      departureTime: shift.departureTime,
      lineShiftName: shift.lineShiftName,
      displayShiftName: shift.displayShiftName,
    }),
    ...(coupon?.logisticsCouponId && {
      logisticsCouponId: coupon.logisticsCouponId,
      logisticsCouponType: coupon.logisticsCouponType,
    }),
  };
};

/**
 * The arrival goes out as the raw preSignDate, not as the text that arrivalText makes of it.
 */
const detailsOf = (price: LogisticsPriceItem) => ({
  zelTrak: price.isZelTrak,
  zeltrakService: price.deliveryType,
  zeltrakCarModel: price.deliveryVehicle,
  zeltrakLineShiftCode: price.shiftStr,
  zeltrakDistance: price.distance,
  zeltrakTimeEfficiency: price.timeEfficiency,
  zeltrakArrivalTime: price.preSignDate,
  feeAmount: price.feeAmount,
  subsidyAmount: price.subsidyAmount,
});

/** The settlement as its logistics are priced: by inquiry, the last store first. */
export const groupSettleLogistics = ({ storeIds, settleStoreItems }: CartSettle, hasDetails = false) =>
  [...storeIds].reverse().flatMap((storeId) => {
    // A store id without a record falls back to empty lists and gives no groups. The ids are
    // copied before they are reversed, because reverse works in place and would turn the
    // settlement's own list around.
    const {
      inquiryIds = [],
      settleInquiryItems = {},
      stations = [],
      supplierCompanyId,
    } = settleStoreItems[storeId] ?? {};
    return inquiryIds.flatMap((inquiryId) => {
      const inquiry = settleInquiryItems[inquiryId];
      if (!inquiry) return [];
      // The details need both hasDetails and a price for this warehouse. Otherwise only the
      // zelTrak flag is given, taken from the station's choice and false without a station.
      const locationOf = (facilityId: string) => {
        const station = stations.find((one) => one.facilityId === facilityId);
        const price = inquiry.logisticsPriceItems?.find((one) => one.facilityId === facilityId);
        return {
          facilityId,
          ...(station && choiceOf(station)),
          ...(hasDetails && price
            ? detailsOf(price)
            : { zelTrak: station?.defaultValue?.some(({ zelTrak }) => zelTrak) ?? false }),
        };
      };
      // One group for each inquiry, such as S2-I1. The fee that answers it is looked up by the
      // settleGroupId held on the inquiry, so the two ids have to agree.
      return {
        storeId,
        itemIds: inquiry.settleProductsItems.map(({ settleItemId }) => settleItemId),
        settleGroupId: placeOf(storeId, inquiryId),
        note: inquiry.note ?? '',
        logisticsLocations: inquiry.facilityIds.map(locationOf),
        supplierCompanyId,
      };
    });
  });
export type SettleLogisticsGroup = ReturnType<typeof groupSettleLogistics>[number];

/**
 * Used on a settlement that has just been loaded, before its totals are counted.
 */
export const initProductExpand = (settle: CartSettle) =>
  changeStores(settle, (store) => ({ ...store, isExpand: false }));
