// The platform keeps three kinds of inquiry, and an id of one kind means nothing to the requests of another.
// Ids from a page's parameters are plain texts: they take their kind where they are read.

/** An inquiry for reference prices, the first step of the road; the platform calls it `inquiryId`. */
export type PriceInquiryId = string & { readonly inquiry?: 'price' };

/** An inquiry that suppliers quote for; the platform calls it `intentionInquiryId`. */
export type PurchaseInquiryId = string & { readonly inquiry?: 'purchase' };

/** An inquiry of the host's own pages, which the inquiry list shows; the platform calls it `inquiryId` too. */
export type InquiryId = string & { readonly inquiry?: 'host' };
