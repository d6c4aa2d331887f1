import { ProductType, QuoteSource } from '#/core/constants/enumerations';
import { keyMirror } from '#/core/constants/keyMirror';
import { flag, listOf, number, numberOrText, or, recordOf, text, time } from '#/core/format/readers';
import type { Sparse } from '#/core/http/ApiResponse';
import type { PriceInquiryId, PurchaseInquiryId } from '#/services/inquiryIds';

export const IInquiryStatus = keyMirror('UNQUOTE', 'QUOTE', 'ORDERED', 'EXPIRED');
export const IQuoteStatus = keyMirror('UNQUOTE', 'QUOTE', 'outOfStock');
/** Whether a part lies in stock or has to be transferred first. */
export const IQuoteArrivalType = ProductType;
/** Whether a supplier quoted by hand, or the stock did by itself. */
export const IQuoteSourceType = QuoteSource;

/** One supplier's quote, in yuan. */
export type QuotePriceItem = {
  quotationProductId: string;
  quotePrice: number;
  inventory: Sparse<{
    availableToPromiseTotal: number;
    facilityId: string;
    facilityName: string;
    /** "N" keeps the count from buyers. */
    showInvOrNo: 'Y' | 'N';
  }>;
  afterSalePolicy: { displayName: string }[];
} & Sparse<{
  productId: string;
  storeId: string;
  storeName: string;
  quoteQuality: string;
  brandName: string;
  source: keyof typeof IQuoteSourceType;
  productType: keyof typeof IQuoteArrivalType;
  /** Days until a transferred part ships. */
  arrivalTime: number;
  isOrdered: boolean;
  /** The need turned out to be several parts, of which this quote is for one. */
  isMultiResolveResult: boolean;
  multiResolvePartsName: string;
  multiResolvePartsNum: string;
}> &
  QuoteOrigin;

/** What a quote is for and how many are chosen: not sent, but written in by `getInquityDetailSections`. */
export type QuoteOrigin = { quantity: number } & Sparse<{ skuId: string; partsName: string; qualityName: string }>;

export type QualityPrice = { qualityId: string } & Sparse<{
  qualityName: string;
  /** The reference price; 0 when there is none. */
  lowestPrice: number;
  highestPrice: number;
  quoteStatus: keyof typeof IQuoteStatus;
  quotePrices: QuotePriceItem[];
}>;

export type QuotePart = { qualityPrices: QualityPrice[] } & Sparse<{
  /** At most one quote can be chosen for it. */
  skuId: string;
  partsName: string;
  oeCode: string;
  inquiryDay: string;
  isSkuOrdered: boolean;
  priceOf4s: number | string;
  buyHint: string;
}>;

/** A purchase inquiry with its quotes. The credit order reads it too, from the host's store. */
export type QuotesPriceDetail = { intentionInquiryId: PurchaseInquiryId; parts: QuotePart[] } & Sparse<{
  inquiryId: PriceInquiryId;
  intentionInquiryStatusId: keyof typeof IInquiryStatus;
  /** Until when the quotes can be ordered. */
  expiredStamp: number;
  skuOrderedNum: number;
  vin: string;
  carBrandId: string;
  carBrandLogo: string;
  carBrandName: string;
  carModelId: string;
  carModelName: string;
  updateTime: number;
}>;

/** What the credit order finds in the host's store: the chosen quotes, the same in both places. */
export type QuoteHandOver = { inquiryDetail: QuotesPriceDetail; selectedQuotes: QuotePriceItem[] };

const stock = recordOf<QuotePriceItem['inventory']>({
  availableToPromiseTotal: number,
  facilityId: text,
  facilityName: text,
  showInvOrNo: text,
});

/** Without its id or its price a quote can't be ordered. */
const quote = recordOf<QuotePriceItem>(
  {
    quotationProductId: text,
    quotePrice: number,
    inventory: or(stock, {}),
    afterSalePolicy: or(listOf(recordOf<{ displayName: string }>({ displayName: text }, 'displayName')), []),
    productId: text,
    storeId: text,
    storeName: text,
    quoteQuality: text,
    brandName: text,
    source: text,
    productType: text,
    arrivalTime: number,
    isOrdered: flag,
    isMultiResolveResult: flag,
    multiResolvePartsName: text,
    multiResolvePartsNum: text,
    quantity: or(number, 1),
    skuId: text,
    partsName: text,
    qualityName: text,
  },
  'quotationProductId',
  'quotePrice',
);

const quality = recordOf<QualityPrice>(
  {
    qualityId: text,
    qualityName: text,
    lowestPrice: number,
    highestPrice: number,
    quoteStatus: text,
    quotePrices: listOf(quote),
  },
  'qualityId',
);

const quotePart = recordOf<QuotePart>({
  qualityPrices: or(listOf(quality), []),
  skuId: text,
  partsName: text,
  oeCode: text,
  inquiryDay: text,
  isSkuOrdered: flag,
  priceOf4s: numberOrText,
  buyHint: text,
});

export const quotesDetail = recordOf<QuotesPriceDetail>({
  intentionInquiryId: or(text, ''),
  // An inquiry is repeated by the positions of its parts: one that can't be read keeps its place.
  parts: or(listOf(or(quotePart, { qualityPrices: [] })), []),
  inquiryId: text,
  intentionInquiryStatusId: text,
  expiredStamp: time,
  skuOrderedNum: number,
  vin: text,
  carBrandId: text,
  carBrandLogo: text,
  carBrandName: text,
  carModelId: text,
  carModelName: text,
  updateTime: time,
});
