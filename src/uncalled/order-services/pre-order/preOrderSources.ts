import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';
import type { OrderConfirmFromType, OrderMappingType } from './orderKinds';

type Amount = number | string | null;
type Common = {
  /** The inquiry, where there is one. */
  id?: string;
  inquiryType?: string;
};

type MallItem = {
  stationId: string;
  stationName?: string;
  quantity: number;
  productId: string;
  taxRate?: unknown;
  objectId?: string;
  promotions?: unknown;
  presents?: unknown;
};
/** The mall's cart, store by store. */
export type MallSource = Common & {
  origin: typeof OrderMappingType.SHOPPING_CART;
  commodityStoreInfos: { productStoreId: string; afterSalePolicys?: unknown; commodityInfos: MallItem[] }[];
};

/** One product, from wherever it is offered. */
export type ProductSource = Common &
  MallItem & {
    origin: Exclude<(typeof OrderMappingType)[keyof typeof OrderMappingType], 'shoppingCart'>;
    productStoreId: string;
    /** The group-buying, and the quotation, that it belongs to. */
    groupBuying?: string;
    quoteId?: string;
  } & Partial<Record<'price' | 'atPrice' | 'btPrice' | 'buyerPrice' | 'buyerAtPrice' | 'buyerBtPrice', Amount>>;

type TyreItem = {
  storeId: string;
  facilityId: string;
  facilityName: string;
  count: number;
  sourceId: string;
  quotationProductId: string;
  partsName?: string | null;
  partsNum?: string | null;
  quotedType?: string;
  stockUpType?: string;
  stockUpTime?: unknown;
  price?: Amount;
  atPrice?: Amount;
  btPrice?: Amount;
  openInvoiceType?: unknown;
  afterSalePolicys?: unknown;
  taxRate?: unknown;
  promotions?: unknown;
  createdBy?: unknown;
};
export type TyreSource = Common & {
  origin: typeof OrderConfirmFromType.TYRE_INQUIRY;
  id: string;
  priceType: 'A' | 'B';
  items: TyreItem[];
};

type Line = Pick<
  PurchaseQuoteLine,
  | 'quoteId'
  | 'productId'
  | 'partsName'
  | 'partsNum'
  | 'productType'
  | 'arrivalTime'
  | 'amount'
  | 'isQuickQuote'
  | 'stockInfos'
  | 'departureId'
  | 'departure'
  | 'price'
  | 'btPrice'
  | 'afterSalePolicys'
  | 'partItemType'
> & {
  taxRate?: unknown;
  sellerPrice?: Amount;
  sellerBtPrice?: Amount;
  /** What packing it in a box costs: with an invoice, and without one. As the supplier wrote it. */
  atBoxFee?: Amount;
  btBoxFee?: Amount;
  quotedUserId?: unknown;
  quotedUserName?: unknown;
  quotedUserTel?: unknown;
};
type Promotion = { promotionId?: string; promotionType?: unknown; promotionName?: unknown };
type Need = Pick<PurchaseStoreGroup, 'storeId' | 'invoiceNeed' | 'invoiceSupport'> & {
  promotions?: Promotion[] | null;
  selectedPromotionId?: string;
  quoteResults: Line[];
};
/** The chosen quotes of one inquiry, store by store. */
export type NeedsSource = Common &
  Pick<PurchaseConfirm, 'isNeedWholePrice' | 'isRequireItemInvoice'> & { origin?: undefined; needs: Need[] };

export type PreOrderSource = MallSource | ProductSource | TyreSource | NeedsSource;
