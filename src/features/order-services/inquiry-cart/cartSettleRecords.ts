import type { Facility, Station } from '#/features/order-services/logistics/stations';
import type { EPayMethodType } from '#/services/payMethods';

export type PayMethod = keyof typeof EPayMethodType;

/** A line of the inquiry cart that is about to be ordered. */
export type CartSettleItem = {
  settleItemId: string;
  /** The product. */
  originalId: string;
  userNeedsItemId: string;
  /** Its warehouse, which it knows by name alone. */
  facilityName: string;
  quantity: number;
  price: number;
  buyerPrice: number;
  isLandedPrice?: boolean;
  isItemInvoice?: boolean;
  adjustments?: unknown[];
  buyerSettlePrice?: number;
  /** How its postage is free; empty when it is not. */
  freePost?: unknown;
};

/** What the way from one warehouse costs, and when the goods arrive. */
export type LogisticsPriceItem = {
  storeId?: string;
  facilityId: string;
  isZelTrak?: boolean;
  preSignDate?: number | string | null;
} & Partial<
  Record<
    'deliveryType' | 'deliveryVehicle' | 'shiftStr' | 'distance' | 'timeEfficiency' | 'feeAmount' | 'subsidyAmount',
    unknown
  >
>;

export type CartSettleInquiry = {
  inquiryId: string;
  invoiceType?: string;
  /** The fees that are counted for it. */
  settleGroupId?: string;
  facilityIds: string[];
  note?: string;
  settleProductsItems: CartSettleItem[];
  /** In yuan. */
  orderLogisticsPrice?: number;
  logisticsPriceItems?: LogisticsPriceItem[] | null;
  [field: string]: unknown;
};

export type CartSettleStore = {
  inquiryIds: string[];
  settleInquiryItems: Partial<Record<string, CartSettleInquiry>>;
  facilitys?: Facility[] | null;
  stations?: Station[];
  supplierCompanyId?: string;
  isExpand?: boolean;
  logisticsCouponId?: string;
  logisticsCouponType?: string;
};

/** The settlement of several inquiries at once. Amounts are in yuan. */
export type CartSettle = {
  settleId: string;
  storeIds: string[];
  settleStoreItems: Record<string, CartSettleStore>;
  /** What the goods come to, without logistics. */
  actualAmount: number;
  totalLogisticsPrice?: number;
  amountPrice?: number;
  couponSettle?: { selected?: boolean; canUsed?: boolean; couponId?: string };
  goldCoinSettle?: { selected?: boolean };
  /** How it is paid, and what the chosen credit can cover. */
  paymentsSettle?: { choosePaymentTypes?: PayMethod[] | null; account?: number };
  couponAmount?: number;
  flowDiscountAmount?: number;
  goldCoinAvailableAmount?: number;
  payonelineDiscountAmount?: number;
  /** No fee is settled online. */
  noAllPublish?: boolean;
};

export type SettleModifyRequest = {
  settleId: string;
  couponId: string;
  goldCoinUsed: boolean;
  paymentTypes?: PayMethod[];
};

export type SettleModifyResult = Pick<
  CartSettle,
  | 'couponSettle'
  | 'goldCoinSettle'
  | 'actualAmount'
  | 'couponAmount'
  | 'flowDiscountAmount'
  | 'goldCoinAvailableAmount'
  | 'payonelineDiscountAmount'
> & {
  settleItemCalculations?: Pick<CartSettleItem, 'settleItemId' | 'adjustments' | 'buyerSettlePrice'>[] | null;
};

export type SettleLogisticsFee = {
  settleGroupId: string;
  logisticsPrice?: { totalFee?: number | string; isSettleOnLine?: boolean; [field: string]: unknown } | null;
  logisticsPriceItems?: LogisticsPriceItem[] | null;
  logisticsItems?: { id: string; freePost?: unknown }[] | null;
};
