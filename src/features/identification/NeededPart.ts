import { asSent, flag, listOf, numberOrText, paramsOf, type Read, record, text } from '#/core/format/readers';
import type { PriceInquiryId } from '#/services/ids';

export const neededPart = record({
  /** What the user asked for. Of the page alone. */
  userNeedName: text,
  /** Whether it arrived recognised. Of the page alone. */
  isDecodeSuccess: flag,
  /** Of the page alone. */
  bombPics: asSent,
  partsName: text,
  oeCode: text,
  /** Whether the name is one of the catalogue's, for `flag` to read. */
  isStandard: asSent,
  priceOf4s: numberOrText,
  buyHint: text,
  /** `stdNameCode` after a search by part number, `categoryCode` after a match on `ConfirmParts`. */
  categoryId: numberOrText,
});

/**
 * A part to ask prices for: one of the parts that `ConfirmParts` opens with, a row of that page, and, without the
 * fields of the page alone, a part of the request. Fields that it arrives with besides these travel on unchanged.
 */
export type NeededPart = Read<typeof neededPart> & { [field: string]: unknown };

/** What `ConfirmParts` opens with. */
export const readConfirmParts = paramsOf({
  /** The inquiry to add the parts to; without it a new one is made. */
  inquiryId: text<PriceInquiryId>,
  /** The parts are part numbers, not names. */
  isSearchByOeCode: flag,
  vin: text,
  carBrandId: numberOrText,
  carBrandName: text,
  carModelId: numberOrText,
  carModelName: text,
  parts: listOf(neededPart),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    ConfirmParts: Read<typeof readConfirmParts>;
  }
}
export type ConfirmPartsParams = ReturnType<typeof readConfirmParts>;
