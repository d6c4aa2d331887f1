import { flag, listOf, number, numberOrText, or, recordOf, text, time } from '#/core/format/readers';
import type { Sparse } from '#/core/http/ApiResponse';
import type { PurchaseInquiryId } from '#/services/inquiryIds';

/** The reference prices of one quality of a part, in yuan. */
export type InquiryPriceQuality = { qualityId: string } & Sparse<{
  qualityName: string;
  lowestPrice: number;
  highestPrice: number;
  /** Suppliers have been asked for it. */
  hasInquiry: boolean;
}>;

export type InquiryPricePart = { qualityPrices: InquiryPriceQuality[] } & Sparse<{
  partsName: string;
  oeCode: string;
  /** The day of the price check, by which parts are grouped. */
  inquiryDay: string;
  priceOf4s: number | string;
  buyHint: string;
  /** "QUOTE" while the prices of a part without any are still being looked for. */
  statusId: string;
  /** Suppliers have been asked for the part, though it has no reference price. */
  isScarce: boolean;
}>;

/** An inquiry for reference prices. One made from part numbers has no VIN and no car model. */
export type InquiryPriceDetail = { parts: InquiryPricePart[] } & Sparse<{
  /** The purchase inquiry that was published from it. */
  intentionInquiryId: PurchaseInquiryId;
  /** When the prices were last determined; they hold for `validDayCount` days. */
  updateTime: number;
  validDayCount: number;
  vin: string;
  carBrandId: string;
  carBrandName: string;
  carBrandLogo: string;
  carModelName: string;
}>;

const priceQuality = recordOf<InquiryPriceQuality>(
  { qualityId: text, qualityName: text, lowestPrice: number, highestPrice: number, hasInquiry: flag },
  'qualityId',
);

const pricePart = recordOf<InquiryPricePart>({
  qualityPrices: or(listOf(priceQuality), []),
  partsName: text,
  oeCode: text,
  inquiryDay: text,
  priceOf4s: numberOrText,
  buyHint: text,
  statusId: text,
  isScarce: flag,
});

export const priceDetail = recordOf<InquiryPriceDetail>({
  // Suppliers are asked by a part's position: one that can't be read keeps its place.
  parts: or(listOf(or(pricePart, { qualityPrices: [] })), []),
  intentionInquiryId: text,
  updateTime: time,
  validDayCount: number,
  vin: text,
  carBrandId: text,
  carBrandName: text,
  carBrandLogo: text,
  carModelName: text,
});
