/*
 * Completes the carts of a pre-order with data from further requests. Each kind of source has a
 * road: a set of functions that group warehouses by store, build the logistics requests, find the
 * working day and assemble the final carts. fillBy walks the chosen road: it gets the default
 * logistics once, goes through the stores one by one, then lets the road finish and lays the
 * resulting carts over the pre-order. A failure on the way is logged and the carts stay as they
 * were.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { write } from '#/core/format/dates';
import { readInstant } from '#/core/format/instants';
import { Loading } from '#/core/host/Loading';
import { Logger } from '#/core/host/Logger';
import {
  fillStations,
  getDefaultLogisticsData,
  requestStationLogistics,
} from '#/features/order-services/logistics/defaultLogistics';
import {
  type Address,
  getStoreAndInquiryInfoForShoppingMall,
  LogisticsBusinessType,
  returnGetLogisticsParams,
  returnGetLogisticsParamsForInquiry,
  returnGetLogisticsParamsForMallCart,
  transformationAddressRequestParams,
} from '#/features/order-services/logistics/logisticsRequests';
import type { Facility } from '#/features/order-services/logistics/stations';
import type { BatchLogisticsRequest, LogisticsBusiness, PreOrder, PreOrderCart } from '#/services/preOrderRecords';
import { getPromotionGroup } from '#/uncalled/order-services/purchase-needs/cartsApi';
import { getStoreWeekday } from '#/uncalled/order-services/purchase-needs/storesApi';
import { mergePreOrder, type StoreGroup } from './mergePreOrder';
import { getChannelType, OrderConfirmFromType, OrderMappingType } from './orderKinds';
import { inLine, layOver } from './preOrderLine';
import { facilityOf } from './preOrderRequest';
import type { MallSource, NeedsSource, PreOrderSource, ProductSource, TyreSource } from './preOrderSources';
import type { HeldCart, HeldPreOrder, PreOrderThunk } from './preOrderStore';

/** A store whose warehouses are still to be asked about. */
type Group = Omit<StoreGroup, 'stations'> & { stations: Facility[] };
/**
 * What a request is built from: one warehouse, with the store, cart and delivery address it
 * belongs to.
 */
type Place = { cart: PreOrderCart; group: Group; facilityId: string; address: Address };

/** How one kind of pre-order is filled. */
type Road<Source> = {
  businessType: LogisticsBusiness;
  /**
   * Left out by the mall and product roads, which have no inquiry; the defaults are then asked for
   * without an id.
   */
  inquiryIdOf?: (source: Source) => string | undefined;
  groupsOf: (source: Source, carts: PreOrderCart[]) => Group[];
  requestOf: (source: Source, place: Place) => BatchLogisticsRequest;
  /** Gives the working day of a store, which some carts bring along. */
  weekdayOf: (cart: PreOrderCart) => Promise<Workday>;
  /**
   * Runs after all stores are done, and the carts it returns replace the held ones entirely, so it
   * must return carts it doesn't change as well.
   */
  finish: (preOrder: PreOrder, groups: StoreGroup[], source: Source) => HeldCart[] | Promise<HeldCart[]>;
};
type Workday = { todayIsWeekday?: boolean | null; nextWeekday?: number | string | null };

/**
 * The date is given just when today isn't known to be a working day: false with a next day of 8
 * May gives "05月08日", while true gives an empty text. A null for today becomes undefined.
 */
const workdayOf = ({ todayIsWeekday, nextWeekday }: Workday) => ({
  isWeekday: todayIsWeekday ?? undefined,
  weekday: todayIsWeekday || !nextWeekday ? '' : write(readInstant(nextWeekday), 'MM月DD日'),
});

/**
 * Warehouses without an id are dropped and of equal ids the first stays: a, none, a, b becomes a,
 * b. Each warehouse of a group is thus asked about once.
 */
const facilitiesOf = (facilities: Facility[]) =>
  uniqBy(
    facilities.filter(({ facilityId }) => facilityId),
    ({ facilityId }) => facilityId,
  );

const ofStore = (carts: PreOrderCart[], wanted: string) => carts.find(({ storeId }) => storeId === wanted);

/**
 * The part that needs and tyres have in common; each adds its own groupsOf. No promotions are
 * asked for here.
 */
const quotedRoad = {
  businessType: LogisticsBusinessType.INQUIRY,
  inquiryIdOf: ({ id }: { id?: string }) => id,
  requestOf: ({ id }: { id?: string }, { cart, group, facilityId, address }: Place) =>
    returnGetLogisticsParamsForInquiry({
      cart,
      item: group,
      facilityId,
      address,
      storeId: group.storeId,
      businessType: LogisticsBusinessType.INQUIRY,
      inquiryId: id,
    }),
  weekdayOf: ({ storeId }: PreOrderCart) => getStoreWeekday(storeId),
  finish: ({ carts }: PreOrder, groups: StoreGroup[]) => mergePreOrder(carts, groups),
};

const needsRoad: Road<NeedsSource> = {
  ...quotedRoad,
  // Groups come from the needs and not from the carts, so a group may have no cart; fillBy
  // provides an empty one for that case.
  groupsOf: ({ id, needs }) =>
    needs.map((need) => ({ ...need, id, stations: facilitiesOf(need.quoteResults.map(facilityOf)) })),
};

const tyreRoad: Road<TyreSource> = {
  ...quotedRoad,
  // The items themselves serve as the warehouse list, narrowed to those of the cart's store.
  groupsOf: ({ id, items }, carts) =>
    carts.map((cart) => ({
      ...cart,
      id,
      stations: facilitiesOf(items.filter(({ storeId }) => storeId === cart.storeId)),
    })),
};

/** Lays what is kept of the stores on their carts. */
const onCarts = (carts: PreOrderCart[], groups: StoreGroup[], promotionsOf: (cart: HeldCart) => object): HeldCart[] =>
  carts.map((cart) => {
    const { stations, isWeekday, weekday } = groups.find(({ storeId }) => storeId === cart.storeId) ?? {};
    // A cart without a group keeps its own fields. Spreading undefined stations over it would
    // erase what it had.
    const filled = { ...cart, ...(stations && { stations, isWeekday, weekday }) } as HeldCart;
    return { ...filled, ...promotionsOf(filled) };
  });

const mallRoad: Road<MallSource> = {
  businessType: LogisticsBusinessType.MALL,
  groupsOf: ({ commodityStoreInfos }, carts) =>
    carts.flatMap(({ storeId }) => {
      const store = commodityStoreInfos.find(({ productStoreId }) => productStoreId === storeId);
      // An empty list makes flatMap skip the store, so its cart gets no stations but still passes
      // through finish.
      if (!store) return [];
      const facilities = store.commodityInfos.map(({ stationId, stationName = '' }) => ({
        facilityId: stationId,
        facilityName: stationName,
      }));
      return { storeId, stations: facilitiesOf(facilities) };
    }),
  requestOf: (_source, { cart, group, facilityId, address }) =>
    returnGetLogisticsParamsForMallCart(
      {
        postalAddress: transformationAddressRequestParams(address),
        supplierCompanyCode: group.storeId,
        facilities: group.stations,
      },
      facilityId,
      cart,
    ),
  weekdayOf: ({ storeId }) => getStoreWeekday(storeId),
  finish: async ({ option, carts }, groups) => {
    // Not caught here: if the promotions fail, the whole filling fails, and the logistics already
    // learnt aren't laid over either.
    const promotions = await getPromotionGroup(option);
    Logger.log('获取满减分组', promotions);
    return onCarts(carts, groups, ({ storeId }) => ({ promotionGroups: promotions[storeId] }));
  },
};

const productRoad: Road<ProductSource> = {
  businessType: LogisticsBusinessType.MALL,
  // Such a pre-order is filled for its first cart and the single warehouse that the source names.
  groupsOf: ({ stationId, stationName = '' }, [cart]) =>
    cart ? [{ storeId: cart.storeId, stations: [{ facilityId: stationId, facilityName: stationName }] }] : [],
  requestOf: ({ productStoreId }, { cart, facilityId, address }) =>
    returnGetLogisticsParams({
      cart,
      address,
      storeId: productStoreId,
      facilityId,
      businessType: LogisticsBusinessType.MALL,
    }),
  // The cart brings its working day along, so no request is needed; without it the day counts as
  // unknown.
  weekdayOf: async ({ weekdayInfo }) => weekdayInfo ?? {},
  finish: async ({ option, carts }, groups, { origin, productStoreId }) => {
    // Here a failure costs just the promotions. The undefined result leaves promotionGroups off
    // the cart, whereas an answer that lacks this store sets an empty list.
    const promotions = await getPromotionGroup(option, getChannelType(origin)).catch((failure) => {
      Logger.warn('获取满减信息失败', failure);
      return undefined;
    });
    // Any origin other than a quotation is recorded as an activity.
    const itemOrigin = origin === OrderMappingType.QUOTATION ? origin : OrderMappingType.ACTIVITY;
    const [first, ...others] = carts;
    if (!first) return [];
    // Just the first item gets the amount and origin; later code reads the origin of a cart from
    // that item.
    const items = first.items.map((item, index) =>
      index === 0 ? { ...item, amount: item.quantity, origin: itemOrigin } : item,
    );
    // The weekday put into weekdayInfo is the formatted text from workdayOf, not the raw value
    // that came with the cart.
    const filled = onCarts([{ ...first, items }], groups, ({ weekdayInfo, weekday }) => ({
      ...(weekdayInfo && { weekdayInfo: { ...weekdayInfo, weekday } }),
      ...(promotions && { promotionGroups: promotions[productStoreId] ?? [] }),
    }));
    // The remaining carts are added back untouched, since the returned list replaces all carts.
    return [...filled, ...(others as HeldCart[])];
  },
};

const fillBy =
  <Source>(
    road: Road<Source>,
    preOrder: HeldPreOrder,
    source: Source,
    address: Address,
  ): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    const { carts, option } = preOrder;
    Loading.show();
    // Wrapped in an async function so that an error thrown while grouping or building requests
    // also ends as a rejection, handled in one place below.
    const work = async () => {
      const defaults = await getDefaultLogisticsData(
        road.businessType,
        address.id,
        getStoreAndInquiryInfoForShoppingMall(carts, road.inquiryIdOf?.(source)),
      );
      const groups: StoreGroup[] = [];
      // One store after another: the working day and warehouses of a store are awaited before the
      // next begins, which keeps the groups in order.
      for (const group of road.groupsOf(source, carts)) {
        const cart = ofStore(carts, group.storeId) ?? { storeId: group.storeId, items: [] };
        const workday = workdayOf(await road.weekdayOf(cart));
        // The callback asks for the offers at one warehouse; settleId is added last and ties each
        // request to this pre-order.
        const stations = await fillStations(group.stations, defaults, ({ facilityId }, chosen) => {
          const request = road.requestOf(source, { cart, group, facilityId, address });
          return requestStationLogistics(chosen, { ...request, settleId: option }, cart);
        });
        groups.push({ ...group, ...workday, stations });
      }
      return road.finish(preOrder, groups, source);
    };
    // The failure handler ends normally, so the loading indicator is also hidden when the work
    // fails, and the caller sees no error.
    await work().then(
      (filled) => {
        Logger.log('预生成订单结果', preOrder);
        dispatch(layOver(option, () => ({ carts: filled })));
      },
      (failure) => Logger.warn('物流满减数据失败', failure),
    );
    Loading.hide();
  };

/** Fills a pre-order with what the platform doesn't send: warehouses, their logistics, working days, promotions. */
export const fill = (preOrder: HeldPreOrder, source: PreOrderSource, address: Address) => {
  // The origin tells the sources apart: none means needs, and whatever isn't the cart or a tyre
  // inquiry takes the product road.
  switch (source.origin) {
    case undefined:
      return fillBy(needsRoad, preOrder, source, address);
    case OrderMappingType.SHOPPING_CART:
      return fillBy(mallRoad, preOrder, source, address);
    case OrderConfirmFromType.TYRE_INQUIRY:
      return fillBy(tyreRoad, preOrder, source, address);
    default:
      return fillBy(productRoad, preOrder, source, address);
  }
};
/**
 * Fills the pre-order that inLine hands over when the step runs, not one captured at the time of
 * the call.
 */
export const fillInLine = (source: PreOrderSource, address: Address) =>
  inLine((held, dispatch) => dispatch(fill(held, source, address)));
