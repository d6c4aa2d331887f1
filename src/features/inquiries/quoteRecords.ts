import { ProductType, QuoteSource } from '#/core/constants/enumerations';
import { keyMirror } from '#/core/constants/keyMirror';
import { flag, listOf, number, numberOrText, or, type Read, record, text, time } from '#/core/format/readers';
import type { FacilityId, PriceInquiryId, ProductId, PurchaseInquiryId, QuoteId, StoreId } from '#/services/ids';

export const IInquiryStatus = keyMirror('UNQUOTE', 'QUOTE', 'ORDERED', 'EXPIRED');
export const IQuoteStatus = keyMirror('UNQUOTE', 'QUOTE', 'outOfStock');
/** Whether a part lies in stock or has to be transferred first. */
export const IQuoteArrivalType = ProductType;
/** Whether a supplier quoted by hand, or the stock did by itself. */
export const IQuoteSourceType = QuoteSource;

const stock = record({
  availableToPromiseTotal: number,
  facilityId: text<FacilityId>,
  facilityName: text,
  /** "N" keeps the count from buyers. */
  showInvOrNo: text<'Y' | 'N'>,
});

/** What says whether and from where goods come, and what is promised for them afterwards. */
export const goodsFields = {
  inventory: or(stock, {}),
  afterSalePolicy: or(listOf(record({ displayName: text }, 'displayName')), []),
  source: text<keyof typeof IQuoteSourceType>,
  productType: text<keyof typeof IQuoteArrivalType>,
  /** Days until a transferred part ships. */
  arrivalTime: number,
};

/** One supplier's quote, in yuan. Without its id or its price it can't be ordered. */
const quote = record(
  {
    quotationProductId: text<QuoteId>,
    quotePrice: number,
    ...goodsFields,
    productId: text<ProductId>,
    storeId: text<StoreId>,
    storeName: text,
    quoteQuality: text,
    brandName: text,
    isOrdered: flag,
    /** The need turned out to be several parts, of which this quote is for one. */
    isMultiResolveResult: flag,
    multiResolvePartsName: text,
    multiResolvePartsNum: text,
    // What the quote is for and how many are chosen: not sent, but written in as the page takes it over.
    quantity: or(number, 1),
    skuId: text,
    partsName: text,
    qualityName: text,
  },
  'quotationProductId',
  'quotePrice',
);
export type QuotePriceItem = Read<typeof quote>;

const quality = record(
  {
    qualityId: numberOrText,
    qualityName: text,
    /** The reference price; 0 when there is none. */
    lowestPrice: number,
    highestPrice: number,
    quoteStatus: text<keyof typeof IQuoteStatus>,
    quotePrices: listOf(quote),
  },
  'qualityId',
);
export type QualityPrice = Read<typeof quality>;

const quotePart = record({
  qualityPrices: or(listOf(quality), []),
  /** At most one quote can be chosen for it. */
  skuId: text,
  partsName: text,
  oeCode: text,
  inquiryDay: text,
  isSkuOrdered: flag,
  priceOf4s: numberOrText,
  buyHint: text,
});
export type QuotePart = Read<typeof quotePart>;

/** A purchase inquiry with its quotes. The credit order reads it too, from the host's store. */
export const quotesDetail = record({
  intentionInquiryId: or(text<PurchaseInquiryId>, ''),
  // An inquiry is repeated by the positions of its parts: one that can't be read keeps its place.
  parts: or(listOf(or(quotePart, { qualityPrices: [] })), []),
  inquiryId: text<PriceInquiryId>,
  intentionInquiryStatusId: text<keyof typeof IInquiryStatus>,
  /** Until when the quotes can be ordered. */
  expiredStamp: time,
  skuOrderedNum: number,
  vin: text,
  carBrandId: numberOrText,
  carBrandLogo: text,
  carBrandName: text,
  carModelId: numberOrText,
  carModelName: text,
  updateTime: time,
});
export type QuotesPriceDetail = Read<typeof quotesDetail>;

/** What the credit order finds in the host's store: the chosen quotes, the same in both places. */
export const quoteHandOver = record(
  {
    inquiryDetail: quotesDetail,
    selectedQuotes: or(listOf(quote), []),
    /** Who has chosen them. */
    userLoginId: text,
  },
  'inquiryDetail',
);
export type QuoteHandOver = Read<typeof quoteHandOver>;
