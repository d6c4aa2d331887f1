import { flag, listOf, number, numberOrText, or, type Read, record, text, time } from '#/core/format/readers';
import type { PurchaseInquiryId } from '#/services/ids';

/** The reference prices of one quality of a part, in yuan. */
const priceQuality = record(
  {
    qualityId: numberOrText,
    qualityName: text,
    lowestPrice: number,
    highestPrice: number,
    /** Suppliers have been asked for it. */
    hasInquiry: flag,
  },
  'qualityId',
);
export type InquiryPriceQuality = Read<typeof priceQuality>;

const pricePart = record({
  qualityPrices: or(listOf(priceQuality), []),
  partsName: text,
  oeCode: text,
  /** The day of the price check, by which parts are grouped. */
  inquiryDay: text,
  priceOf4s: numberOrText,
  buyHint: text,
  /** "QUOTE" while the prices of a part without any are still being looked for. */
  statusId: text,
  /** Suppliers have been asked for the part, though it has no reference price. */
  isScarce: flag,
});
export type InquiryPricePart = Read<typeof pricePart>;

/** An inquiry for reference prices. One made from part numbers has no VIN and no car model. */
export const priceDetail = record({
  // Suppliers are asked by a part's position: one that can't be read keeps its place.
  parts: or(listOf(or(pricePart, { qualityPrices: [] })), []),
  /** The purchase inquiry that was published from it. */
  intentionInquiryId: text<PurchaseInquiryId>,
  /** When the prices were last determined; they hold for `validDayCount` days. */
  updateTime: time,
  validDayCount: number,
  vin: text,
  carBrandId: numberOrText,
  carBrandName: text,
  carBrandLogo: text,
  carModelName: text,
});
export type InquiryPriceDetail = Read<typeof priceDetail>;
