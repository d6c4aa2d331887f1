/*
 * Builds the bodies of the requests that work out or submit a settlement, each repeating what is
 * chosen so far. continueRefreshPreOrder joins the order-wide fields, the entries per store and
 * the store coupons, and the update builders lay one change over its result. Changes of invoice,
 * logistics or freight coupon go down into the entry parsers, because they concern single entries;
 * the others replace a top-level field after the spread. Submitting uses the same helpers but
 * takes the valid groups alone. The state passed in is only read.
 */
import { isIOS } from '#/core/device/platform';
import { toCents, toYuan } from '#/core/format/money';
import {
  type CouponEntry,
  type FreightCouponChange,
  type InvoiceChange,
  type InvoiceEntry,
  type LogisticsChange,
  type ProductEntry,
  parseInvoicesParams,
  parseLogisticCoupons,
  parseProductsParams,
  parseQueltoLogisticsServices,
  parseZeltrakServices,
  type QueltoEntry,
  type ZeltrakEntry,
} from './settleEntries';
import { ApplicationType, TerminalType } from './settleTypes';
import type { SettleData, SettleGroup } from './settleView';

type Logistics = {
  queltoLogistics: QueltoEntry[];
  zeltrakServices: ZeltrakEntry[];
  logisticCoupons: CouponEntry[];
};

/** What changes together with the logistics of a warehouse. */
export type ChangedLogistics = {
  /**
   * One entry for the store whose coupon changes, or an empty list where the selection holds no
   * entry for that store.
   */
  logisticCoupon?: CouponEntry | CouponEntry[];
  zeltrakService?: ZeltrakEntry;
};

/** All that is chosen in a settlement, one change applied. */
export type SettleSelection = {
  settleId: string;
  application: 'IOS' | 'ANDROID';
  terminal: 'APP';
  goldCoinUsed: boolean;
  strictSelectionCardUsed: boolean;
  postalAddressId: string;
  choicePlatmallCouponIds: string[];
  invoices: InvoiceEntry[];
  products: ProductEntry[];
  /** Empty: the platform chooses anew. */
  logistics: Partial<Logistics>;
  /**
   * Missing when no store uses a coupon, but an empty list once
   * continueUpdatePreOrderParamsForStoreCoupons has taken the last one away.
   */
  storeCoupons?: CouponEntry[];
  changeProductLogisticsRequest?: ChangedLogistics;
};

export type BuyerRemark = { storeId: string; inquiryId: string; remark: string };
export type InquiryChannel = { channelId?: string; channelName?: string; licensePlate?: string };

export type SettleSubmitRequest = Omit<SettleSelection, 'changeProductLogisticsRequest'> & {
  businessGroup?: string;
  businessUnit?: string;
  /** Made anew for each submit. */
  clientRequestId: string;
  totalAmount: number;
  buyerRemarks: BuyerRemark[];
} & Required<InquiryChannel>;

type Changes = { invoice?: InvoiceChange; logistics?: LogisticsChange; coupon?: FreightCouponChange };

/**
 * False without a change too. Together with the isZeltrak test in returnOtherParams it hands a
 * logistics change to one of the two parsers and undefined to the other, so a place that both
 * kinds serve is changed in one list only.
 */
const isOrdinary = (change?: LogisticsChange) => change !== undefined && !change.isZeltrak;

/** What is chosen for each store: invoices, parts and logistics. */
const returnOtherParams = (
  groups: SettleGroup[],
  { invoice, logistics, coupon }: Changes = {},
): Pick<SettleSelection, 'invoices' | 'products' | 'logistics'> => {
  // Without groups logistics is a bare object, the form that leaves the choice to the platform;
  // with groups its three lists are there even when empty.
  if (groups.length === 0) return { invoices: [], products: [], logistics: {} };
  // Freight coupons are read from these groups too, so a store without a zeltrak warehouse sends
  // no coupon entry, even when the change names it.
  const zeltrakGroups = groups.filter(({ zeltrakLogisticsService }) => zeltrakLogisticsService.length > 0);
  return {
    invoices: groups.flatMap(({ storeId = '', inquiryItems }) => parseInvoicesParams(storeId, inquiryItems, invoice)),
    products: groups.flatMap(({ storeId = '', inquiryItems }) => parseProductsParams(storeId, inquiryItems)),
    logistics: {
      queltoLogistics: groups.flatMap(({ queltoLogisticsService }) =>
        parseQueltoLogisticsServices(queltoLogisticsService, isOrdinary(logistics) ? logistics : undefined),
      ),
      zeltrakServices: zeltrakGroups.flatMap(({ storeId = '', zeltrakLogisticsService }) =>
        parseZeltrakServices(zeltrakLogisticsService, storeId, logistics?.isZeltrak ? logistics : undefined),
      ),
      logisticCoupons: zeltrakGroups.flatMap((group) => parseLogisticCoupons(group, coupon)),
    },
  };
};

const usedStoreCoupons = (groups: SettleGroup[]): CouponEntry[] =>
  groups.flatMap(({ storeId, storeCoupons }) => {
    // The first selected coupon decides: if it lacks an id the store sends none, whatever follows
    // it in the list.
    const couponId = storeCoupons.find(({ selected }) => selected)?.id;
    return storeId && couponId ? [{ storeId, couponId }] : [];
  });

/**
 * Gives an object to spread, so that the key itself is missing when no coupon is used.
 */
const returnStoreCouponParams = (groups: SettleGroup[]) => {
  const storeCoupons = usedStoreCoupons(groups);
  return storeCoupons.length > 0 ? { storeCoupons } : {};
};

/** What is chosen for the order as a whole. */
const returnCommonParams = (state: SettleData) => ({
  settleId: state.settleId,
  application: isIOS() ? ApplicationType.IOS : ApplicationType.ANDROID,
  terminal: TerminalType.APP,
  goldCoinUsed: state.settleGoldCoin?.selected ?? false,
  strictSelectionCardUsed: state.promotionActivities[0]?.selected ?? false,
  postalAddressId: state.settlePostalAddress?.selectedPostalAddressId ?? '',
  choicePlatmallCouponIds: (state.settlePlatCoupon?.coupons ?? []).flatMap(({ id, selected }) =>
    selected && id ? [id] : [],
  ),
});

/** The settlement as it stands. */
export const continueRefreshPreOrder = (state: SettleData, changes?: Changes): SettleSelection => ({
  ...returnCommonParams(state),
  ...returnOtherParams([...state.validGroups, ...state.invalidGroups], changes),
  ...returnStoreCouponParams(state.validGroups),
});

/**
 * The new flag has to come after the spread, which already carries the old one; the builders below
 * that replace a field depend on the same order.
 */
export const continueUpdatePreOrderParamsForGoldCoin = (goldCoinUsed: boolean, state: SettleData) => ({
  ...continueRefreshPreOrder(state),
  goldCoinUsed,
});

export const continueUpdatePreOrderParamsForDiscountCard = (strictSelectionCardUsed: boolean, state: SettleData) => ({
  ...continueRefreshPreOrder(state),
  strictSelectionCardUsed,
});

/**
 * Drops whatever the store used before adding the new coupon, so the store never has two. With A
 * used at S1 and B at S2, selecting C for S1 sends B at S2 and C at S1; unselecting at S1 sends B
 * alone, whichever couponId is passed.
 */
export const continueUpdatePreOrderParamsForStoreCoupons = (
  selected: boolean,
  storeId: string,
  couponId: string,
  state: SettleData,
) => ({
  ...continueRefreshPreOrder(state),
  storeCoupons: [
    ...usedStoreCoupons(state.validGroups).filter((used) => used.storeId !== storeId),
    ...(selected ? [{ couponId, storeId }] : []),
  ],
});

/** An order takes one coupon of the platform. */
export const continueUpdatePreOrderParamsForCoupons = (selected: boolean, couponId: string, state: SettleData) => ({
  ...continueRefreshPreOrder(state),
  choicePlatmallCouponIds: selected ? [couponId] : [],
});

/** Goods that go elsewhere travel otherwise: the platform chooses the logistics anew. */
export const continueUpdatePreOrderParamsForAddress = (
  postalAddressId: string,
  state: SettleData,
): SettleSelection => ({ ...continueRefreshPreOrder(state), postalAddressId, logistics: {} });

export const continueUpdatePreOrderParamsForInvoice = (invoice: InvoiceChange, state: SettleData) =>
  continueRefreshPreOrder(state, { invoice });

/**
 * The change is told twice: laid over its entry in logistics, and as the request that the caller
 * has prepared. The second matters for a zeltrak warehouse without logistics in force, which gets
 * no entry in the list.
 */
export const continueUpdatePreOrderParamsForLogisitc = (
  logistics: LogisticsChange,
  state: SettleData,
  changeProductLogisticsRequest: ChangedLogistics,
) => ({ ...continueRefreshPreOrder(state, { logistics }), changeProductLogisticsRequest });

/**
 * With C1 in use, choosing C1 again without isCancelCoupon set gives the store an entry with an
 * empty couponId, and that entry is what logisticCoupon then carries. A change without a
 * logisticsCouponId sends an empty change request instead.
 */
export const continueUpdatePreOrderParamsForLogisticsCoupon = (
  coupon: FreightCouponChange,
  state: SettleData,
): SettleSelection => {
  // Valid groups come first in the selection, so their entry is the one found when a store stands
  // among the invalid ones as well.
  const selection = continueRefreshPreOrder(state, { coupon });
  const changed = selection.logistics.logisticCoupons?.find(({ storeId }) => storeId === coupon.storeId);
  return {
    ...selection,
    changeProductLogisticsRequest: coupon.logisticsCouponId ? { logisticCoupon: changed ?? [] } : {},
  };
};

/**
 * Invalid groups are left out here, though a refresh repeats them. The request id joins settleId
 * and the current milliseconds, so "S1" at 1700000000000 gives "S11700000000000"; a repeat that
 * must keep its id has to reuse the built object. Missing channel fields become empty strings,
 * since the request requires all three.
 */
export const continueSubmitOrderParams = (
  state: SettleData,
  buyerRemarks: BuyerRemark[],
  { channelId = '', channelName = '', licensePlate = '' }: InquiryChannel,
): SettleSubmitRequest => ({
  ...returnCommonParams(state),
  ...(state.businessGroup !== undefined && { businessGroup: state.businessGroup }),
  ...(state.businessUnit !== undefined && { businessUnit: state.businessUnit }),
  clientRequestId: `${state.settleId}${Date.now()}`,
  ...returnOtherParams(state.validGroups),
  ...returnStoreCouponParams(state.validGroups),
  totalAmount: toYuan(toCents(state.totalAmount?.totalAmount)),
  buyerRemarks,
  channelId,
  channelName,
  licensePlate,
});
