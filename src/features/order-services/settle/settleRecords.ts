import { asSent, flag, listOf, number, numberOrText, or, type Read, record, text, texts } from '#/core/format/readers';
import { logisticsCoupon, platformCoupon, storeCoupon } from '#/features/order-services/coupons/couponRecords';
import {
  defaultLogistics,
  logisticsCompany,
  pickupAddress,
  zeltrakOffer,
} from '#/features/order-services/logistics/logisticsRecords';
import { addressAreas } from '#/services/PostalAddress';

const adjustment = record({ adjustmentType: text, adjustmentValue: numberOrText });
export type Adjustment = Read<typeof adjustment>;
const adjustments = or(listOf(adjustment), []);

/** A part that is ordered. */
const productItem = record({
  settleItemId: text,
  productId: text,
  productName: text,
  quantity: or(number, 0),
  partsNum: text,
  brandId: text,
  brandName: text,
  qualityId: text,
  qualityName: text,
  facilityId: text,
  facilityName: text,
  buyerSettlePrice: numberOrText,
  sellerPrice: numberOrText,
  adjustmentedUnitPrice: numberOrText,
  /** "WHOLE_PRICE" for a price that includes the way. */
  priceType: text,
  otherFees: or(listOf(record({ feeType: text, fee: numberOrText })), []),
  freePost: text,
  adjustments,
  /** Goes back as it came. */
  aftersalePolices: asSent,
  exAttrs: record({ INQUIRY: text }),
  /** Why it can't be ordered. */
  status: record({ statusCode: text, statusDesc: text }),
});
export type SettleProductItem = Read<typeof productItem>;
const productItems = or(listOf(productItem), []);

/** Parts that share a promotion of their store, or none. */
const activityProductGroup = record({
  storeActivityItem: record({ desc: text, discountAmount: numberOrText }),
  productItems,
});
export type ActivityProductGroup = Read<typeof activityProductGroup>;

/** What is ordered of one inquiry at one store. */
const inquiryItem = record({
  inquiryId: text,
  storeId: text,
  needInvoice: text,
  itemInvoice: text,
  disabled: flag,
  settleOnLine: flag,
  productTotalAmount: numberOrText,
  productTotalQuantity: numberOrText,
  logisticsTotalAmount: numberOrText,
  productItems,
  activityProductItems: or(listOf(activityProductGroup), []),
});
export type SettleInquiryItem = Read<typeof inquiryItem>;

/** A warehouse that the platform's own logistics serves. */
const zeltrakService = record({
  storeId: text,
  facilityId: text,
  facilityName: text,
  /** The store collects the whole order here before it ships. */
  isRecommendWarehouse: or(flag, false),
  zeltrakRecommendLogistics: zeltrakOffer,
  zeltrakLogisticsDTOS: or(listOf(zeltrakOffer), []),
  /** Shared by stores whose freight is worked out together. */
  crossSplitFeeFlag: flag,
  warehouseType: text,
});
export type ZeltrakService = Read<typeof zeltrakService>;

/** A warehouse from which other companies carry. */
const queltoService = record({
  storeId: text,
  facilityId: text,
  facilityName: text,
  defaultLogisticsDTO: defaultLogistics,
  queltoLogisticsDTOS: or(listOf(logisticsCompany), []),
  commonlyUsedLogistics: or(listOf(logisticsCompany), []),
});
export type QueltoService = Read<typeof queltoService>;

/** All that is ordered at one store. */
export const storeGroup = record({
  storeId: text,
  storeName: text,
  isZeltrak: flag,
  freightLable: or(listOf(record({ freightApplyType: text, freightActivityName: text })), []),
  storeCoupons: or(listOf(storeCoupon), []),
  storeLogisticCoupons: listOf(logisticsCoupon),
  selectedLogisticCoupons: logisticsCoupon,
  zeltrakLogisticsService: or(listOf(zeltrakService), []),
  queltoLogisticsService: or(listOf(queltoService), []),
  inquiryItems: or(listOf(inquiryItem), []),
});
export type SentStoreGroup = Read<typeof storeGroup>;
const storeGroups = or(listOf(storeGroup), []);

const settleAddress = record(
  {
    id: text,
    receiverName: text,
    contactNumber: text,
    contactTel: text,
    ...addressAreas,
    address: text,
    houseNumber: text,
    actualAddress: text,
    longitude: numberOrText,
    latitude: numberOrText,
    defaultAddress: flag,
    accurate: flag,
    complete: flag,
  },
  'id',
);
export type SettleAddress = Read<typeof settleAddress>;

const settlePostalAddress = record({
  selectedPostalAddressId: text,
  postalAddresses: or(listOf(settleAddress), []),
});
export type SettlePostalAddress = Read<typeof settlePostalAddress>;

/** What an order of chosen quotes comes to, as the platform has worked it out. */
export const settleData = record(
  {
    settleId: text,
    businessGroup: text,
    businessUnit: text,
    validGroups: storeGroups,
    /** What can't be ordered. */
    invalidGroups: storeGroups,
    settleGoldCoin: record({
      selected: or(flag, false),
      deductedMax: numberOrText,
      deductedAmount: numberOrText,
      goldCoinAccount: numberOrText,
      reduceMoney: numberOrText,
    }),
    settlePlatCoupon: record({ coupons: or(listOf(platformCoupon), []) }),
    settlePostalAddress,
    /** The first is the discount card. */
    promotionActivities: or(listOf(record({ selected: or(flag, false), discountAmount: numberOrText })), []),
    totalAmount: record({
      totalAmount: numberOrText,
      productTotalAmount: numberOrText,
      logisticsTotalAmount: numberOrText,
      totalAdjustments: adjustments,
    }),
    totalCount: numberOrText,
    settleOnLine: flag,
    pickupAddressDTOS: or(listOf(pickupAddress), []),
    totalFreightLables: texts,
    code: text,
    message: text,
  },
  'settleId',
);
export type SentSettleData = Read<typeof settleData>;
