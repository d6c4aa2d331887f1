import type { LogisticsCoupon } from '#/features/order-services/coupons/couponRecords';
import type { LogisticsOption } from '#/features/order-services/logistics/logisticsOptions';
import type { DefaultLogistics } from '#/features/order-services/logistics/logisticsRecords';
import type { QueltoService, SettleInquiryItem, ZeltrakService } from './settleRecords';
import { NeedInvoiceType } from './settleTypes';
import type { SettleGroup } from './settleView';

// What is chosen, entry by entry, as every request of a settlement repeats it. A change lies over the one entry that it
// concerns: the settlement itself is only read.

export type InvoiceEntry = { storeId: string; inquiryId?: string; needInvoice: string };
export type ProductEntry = Record<'settleItemId' | 'productId' | 'facilityId' | 'storeId', string> & {
  quantity: number;
};
export type ZeltrakEntry = {
  storeId: string;
  facilityId: string;
  logisticsCompanyCode: string;
  centralizeFlag: boolean;
  warehouseType?: string;
};
export type QueltoEntry = { storeId: string; facilityId: string; logisticsCompanyCode: string } & Partial<
  Pick<
    DefaultLogistics,
    | 'transportationCode'
    | 'logisticsLocationCode'
    | 'landingLogisticsLocationCode'
    | 'deliverType'
    | 'departureTime'
    | 'lineShiftCode'
    | 'displayShiftName'
  >
>;
/** An empty id: the store uses none. */
export type CouponEntry = { storeId: string; couponId: string };

export type InvoiceChange = { storeId: string; inquiryId: string; needInvoice: string };
export type LogisticsChange = {
  storeId: string;
  facilityId: string;
  defaultValue: LogisticsOption[];
  logisticsCompanyCode: string;
  isZeltrak: boolean;
};
export type FreightCouponChange = { storeId: string; logisticsCouponId: string; isCancelCoupon?: boolean };

type Place = { storeId?: string; facilityId?: string };
const isAt = (one: Place | undefined, other: Place) =>
  one !== undefined && one.storeId === other.storeId && one.facilityId === other.facilityId;

export const parseInvoicesParams = (
  storeId: string,
  items: SettleInquiryItem[],
  change?: InvoiceChange,
): InvoiceEntry[] =>
  items.map(({ inquiryId, needInvoice }) => {
    // What has no inquiry follows its store.
    const isChanged = change?.storeId === storeId && (!inquiryId || change.inquiryId === inquiryId);
    const wanted = isChanged ? change.needInvoice : needInvoice;
    return { storeId, ...(inquiryId && { inquiryId }), needInvoice: wanted || NeedInvoiceType.B };
  });

export const parseProductsParams = (storeId: string, items: SettleInquiryItem[]): ProductEntry[] =>
  items
    .flatMap(({ productItems }) => productItems)
    .map(({ settleItemId = '', productId = '', quantity, facilityId = '' }) => ({
      settleItemId,
      productId,
      quantity,
      facilityId,
      storeId,
    }));

/** A warehouse without logistics in force sends none, even when some were just chosen: they travel with the change. */
export const parseZeltrakServices = (
  services: ZeltrakService[],
  storeId: string,
  change?: LogisticsChange,
): ZeltrakEntry[] =>
  services.flatMap((service) => {
    const inForce = service.zeltrakRecommendLogistics?.displayLogisticsCompaniesCode;
    if (!inForce) return [];
    return {
      storeId: (change && service.storeId) || storeId,
      facilityId: service.facilityId ?? '',
      logisticsCompanyCode: isAt(change, service) && change ? change.logisticsCompanyCode : inForce,
      centralizeFlag: service.isRecommendWarehouse,
      ...(service.warehouseType !== undefined && { warehouseType: service.warehouseType }),
    };
  });

/** Folds a chosen chain into one entry; what its levels lack is left out. */
export const returnContinueLogisticsParams = ({
  storeId,
  facilityId,
  defaultValue: chain,
  logisticsCompanyCode,
}: Omit<LogisticsChange, 'isZeltrak'>): QueltoEntry => {
  const firstWith = (field: keyof LogisticsOption) => chain.find((option) => option[field]);
  const company = firstWith('displayLogisticsCompaniesCode');
  const transport = firstWith('transportationCode');
  const place = firstWith('logisticsLocationCode');
  const departure = firstWith('displayShiftName');
  const entry = {
    storeId,
    facilityId,
    logisticsCompanyCode: company?.displayLogisticsCompaniesCode || logisticsCompanyCode,
    transportationCode: transport?.transportationCode,
    logisticsLocationCode: place?.logisticsLocationCode,
    landingLogisticsLocationCode: place?.landingLogisticCompanyCode,
    deliverType: place?.deliverType,
    departureTime: departure?.departureTime,
    lineShiftCode: departure && (departure.lineShiftCode || departure.code),
    displayShiftName: departure?.displayShiftName,
  };
  return Object.fromEntries(Object.entries(entry).filter(([, value]) => value !== undefined)) as QueltoEntry;
};

const toQueltoEntry = (known: DefaultLogistics): QueltoEntry => ({
  storeId: known.storeId ?? '',
  facilityId: known.facilityId ?? '',
  logisticsCompanyCode: known.logisticsCompanyCode ?? '',
  transportationCode: known.transportationCode ?? '',
  logisticsLocationCode: known.logisticsLocationCode ?? '',
  landingLogisticsLocationCode: known.landingLogisticsLocationCode ?? '',
  deliverType: known.deliverType ?? '',
  departureTime: known.departureTime || '',
  lineShiftCode: known.lineShiftCode ?? '',
  displayShiftName: known.displayShiftName ?? '',
});

export const parseQueltoLogisticsServices = (services: QueltoService[], change?: LogisticsChange): QueltoEntry[] =>
  services.flatMap((service) => {
    const inForce = service.defaultLogisticsDTO;
    if (change && isAt(change, inForce ?? service)) return returnContinueLogisticsParams(change);
    return inForce ? toQueltoEntry(inForce) : [];
  });

/** A coupon that another store uses stands in this store's list too. */
const isUsedBy = ({ selected, storeId }: LogisticsCoupon, ownStoreId: string) =>
  selected === true && (!storeId || storeId === ownStoreId);

/** The freight coupon that a store is to use; empty for none. */
const wantedCoupon = (coupons: LogisticsCoupon[], inUse: string, change: FreightCouponChange) => {
  const { logisticsCouponId: chosen, isCancelCoupon } = change;
  if (isCancelCoupon) return '';
  if (!chosen) return inUse;
  // Chosen again it is given up, unless the user has said to keep it.
  if (chosen === inUse) return isCancelCoupon === false ? inUse : '';
  return coupons.some(({ logisticsCouponId }) => logisticsCouponId === chosen) ? chosen : '';
};

export const parseLogisticCoupons = (
  { storeId = '', storeLogisticCoupons = [] }: SettleGroup,
  change?: FreightCouponChange,
): CouponEntry[] => {
  const inUse = storeLogisticCoupons.find((coupon) => isUsedBy(coupon, storeId))?.logisticsCouponId ?? '';
  const couponId = change?.storeId === storeId ? wantedCoupon(storeLogisticCoupons, inUse, change) : inUse;
  // That a store uses none is said only when coupons are what changes.
  return couponId || (change && storeId) ? [{ storeId, couponId }] : [];
};
