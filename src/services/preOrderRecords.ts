/*
 * Describes the records exchanged with the platform while an order is prepared: asking for
 * logistics, opening a provisional order, changing it, and reading its coupons and transport
 * choices. These are types alone, so nothing remains at run time and an answer is not checked
 * against them. Requests list their required fields plainly, while several answers wrap theirs in
 * `Sparse` or admit unknown extra ones, so a value has to be narrowed before use. One product
 * shape feeds both logistics requests, and changes to a provisional order form a union told apart
 * by `updateType`.
 */
import type { Sparse } from '#/core/http/ApiResponse';

/**
 * The value is a letter and not a boolean: 'N' is truthy as well, so it has to be compared with
 * 'Y'.
 */
export type ItemAttribute = { attributeType: string; attributeValue: 'Y' | 'N' };

/**
 * The batch request takes this shape as it stands; the default request drops `productId` and
 * `itemTotalAmount` and adds `id` and `facilityId`. A field added here therefore appears in both
 * requests.
 */
type LogisticsProduct = {
  productId: string;
  quantity: number;
  productPrice: number;
  itemTotalAmount?: number;
  invoiceType?: 'A' | 'B';
  itemAttrs: ItemAttribute[];
  userNeedsItemId?: string;
  inquiryId?: string;
  itemId?: string;
};

export type LogisticsBusiness = 'MALL' | 'INQUIRY';

/** Asks for the logistics of the flagged shipping station; the store's other stations come along. */
export type BatchLogisticsRequest = {
  facilityInfoList: {
    postalAddress: Record<string, unknown>;
    originSource: 'buyer';
    supplierCompanyCode: string;
    facilityId: string;
    storeId: string;
    facilityFlag: boolean;
    businessType: LogisticsBusiness;
    products: LogisticsProduct[];
  }[];
  settleId?: string;
};

/** A logistics company with the choices below it. */
export type LogisticsCompany = Sparse<{
  displayLogisticsCompanyCode: string;
  displayLogisticsCompanyName: string;
  /**
   * Fees may arrive as text, so convert them before adding: '5' + 3 gives '53' and not 8.
   */
  logisticsFee: number | string;
  remainFee: number | string;
}> & { [field: string]: unknown };

export type BatchLogistics = Sparse<
  Record<'otherLogistics' | 'commonlyUsedLogistics' | 'trakLogistics', LogisticsCompany[]>
>;

export type DefaultLogisticsRequest = {
  businessType: LogisticsBusiness;
  postalAddressId: string;
  /**
   * Products are grouped by store here and name their station themselves, whereas the batch
   * request has one group for a station and keeps `facilityId` on the group.
   */
  storeAndInquiryInfo: {
    storeId: string;
    products: (Omit<LogisticsProduct, 'productId' | 'itemTotalAmount'> & { id: string; facilityId: string })[];
  }[];
};

/**
 * The two ids stand outside `Sparse`, so a default can be matched to its store and station without
 * a check.
 */
export type DefaultLogistics = { storeId: string; facilityId: string } & Sparse<
  {
    isSetRecommendLogistics: boolean;
    isZelTrak: boolean;
    logisticsFee: number | string;
  } & Record<
    | 'logisticsCompanyCode'
    | 'logisticsCompanyName'
    | 'deliveryTime'
    | 'transportationCode'
    | 'transportationName'
    | 'logisticsLocationCode'
    | 'logisticsLocationName'
    | 'displayLocation'
    | 'deliverType'
    | 'landingLogisticsLocationCode'
    | 'landingLogisticsLocationName'
    | 'displayShiftName'
    | 'lineShiftName'
    | 'departureTime',
    string
  >
>;

export type PreOrderRequest = {
  cartFromEnum: 'VELKIOS' | 'VELKANDROID';
  inquiryId?: string;
  items: object[];
  openInvoiceConfig: object[];
  /**
   * The literal type makes the field mandatory with this one value; a request with false does not
   * compile.
   */
  isZeltrak: true;
  cartChannelEnum: string;
  groupBuyingId?: string;
  quotationId?: string;
};

/**
 * Because of the index signature, a name that is not listed, such as another spelling of
 * `choiceFaclityId`, still compiles and reads as unknown.
 */
export type PreOrderCartItem = { quantity: number } & Sparse<{
  quotedId: string;
  productId: string;
  productName: string;
  choiceFaclityId: string;
  price: number;
  buyerPrice: number;
  buyerBtPrice: number;
}> & { [field: string]: unknown };

/** One store's part of a pre-order. "A" is with invoice, "B" without. */
export type PreOrderCart = {
  storeId: string;
  items: PreOrderCartItem[];
  invoiceType?: 'A' | 'B' | null;
  logistics?: Sparse<{ zelTrak: boolean; shopId: string; facilityId: string; deliveryTime: string }>[] | null;
  weekdayInfo?: Sparse<{ todayIsWeekday: boolean; nextWeekday: string }> | null;
  [field: string]: unknown;
};

/** A provisional order that the platform keeps until it is submitted; `option` is its id. */
export type PreOrder = { option: string; carts: PreOrderCart[]; [field: string]: unknown };

/**
 * Shared by the 'LOGISTICS' change and the entries of a 'FREE_MAIL' change, so a station is
 * described alike in both.
 */
type StationUpdate = {
  facilityId: string;
  facilityName: string;
  shopId: string;
  contactMechId?: string;
  geoId?: string;
  [field: string]: unknown;
};

/**
 * Testing `updateType` narrows the record to the fields of that change: after 'GOLDCOIN' there is
 * `useGoldCoin`, and 'STORE_COUPON' demands a `shopId` where 'COUPON' has none.
 */
export type PreOrderUpdate =
  | { updateType: 'STORE_COUPON'; couponIds: string[]; shopId: string }
  | { updateType: 'COUPON'; couponIds: string[]; cartChannelEnum?: string }
  | { updateType: 'GOLDCOIN'; useGoldCoin: boolean }
  | ({ updateType: 'LOGISTICS' } & StationUpdate)
  | { updateType: 'ADDRESS' | 'INQUIRY_ADDRESS'; addressId: string }
  | { updateType: 'FREE_MAIL'; freeMailLogisticsList: ({ updateType: 'FREE_MAIL' } & StationUpdate)[] }
  | {
      updateType: 'INVOICETYPE';
      shopId: string;
      /**
       * Takes the same two letters as `invoiceType` of a cart, under another name.
       */
      priceType: 'A' | 'B';
      geoId: string;
      addressId: string;
      arriveAddressId?: string;
    }
  | { updateType: 'ORDER_CACHE' };

export type PreOrderCoupon = { id: string } & Sparse<{
  available: boolean;
  /**
   * Tell text from list before using `includes`: on a text it also matches a part, so
   * 'ABC'.includes('AB') is true, while ['ABC'].includes('AB') is false.
   */
  availableChannel: string | string[];
  payment: number | string;
}>;

export type TransportChoice = Sparse<{
  /** 1 for the one that holds unless the user chooses another. */
  isDefault: number;
  company: string;
  companyId: string;
  location: string;
  locationId: string;
  landing: string;
  tmsFee: number | string;
}>;

export type LogisticsRecord = { recordId: string; [field: string]: unknown };
