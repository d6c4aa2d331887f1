// The platform keeps three kinds of inquiry, and an id of one kind means nothing to the requests of another; the same
// holds for a quote, its product, its store and its warehouse. An id takes its kind where it is read, and then can't
// stand for another: `text<PriceInquiryId>`.

type Id<Kind extends string> = string & { readonly idOf?: Kind };

/** An inquiry for reference prices, the first step of the road; the platform calls it `inquiryId`. */
export type PriceInquiryId = Id<'price inquiry'>;

/** An inquiry that suppliers quote for; the platform calls it `intentionInquiryId`. */
export type PurchaseInquiryId = Id<'purchase inquiry'>;

/** An inquiry of the host's own pages, which the inquiry list shows; the platform calls it `inquiryId` too. */
export type InquiryId = Id<'host inquiry'>;

/** One supplier's quote; the platform calls it `quotationProductId`, and `productId` where quotes are bought. */
export type QuoteId = Id<'quote'>;
/** What a quote is for; the platform calls it `productId`, and `mallProductId` or `inquiryProductId` beside a quote's. */
export type ProductId = Id<'product'>;
export type StoreId = Id<'store'>;
/** A warehouse of a store. */
export type FacilityId = Id<'facility'>;
