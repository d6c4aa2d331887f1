import { flag, listOf, numberOrText, paramsOf, recordOf, text } from '#/core/format/readers';
import type { PriceInquiryId } from '#/services/inquiryIds';

/**
 * A part to ask prices for: one of the parts that `ConfirmParts` opens with, a row of that page, and, without the
 * fields of the page alone, a part of the request. Fields that it arrives with besides these travel on unchanged.
 */
export type NeededPart = {
  /** What the user asked for. Of the page alone. */
  userNeedName?: string;
  /** Whether it arrived recognised. Of the page alone. */
  isDecodeSuccess?: boolean;
  /** Of the page alone. */
  bombPics?: unknown[];
  partsName?: string | null;
  oeCode?: string | null;
  isStandard?: boolean;
  priceOf4s?: number | string | null;
  buyHint?: string | null;
  /** `stdNameCode` after a search by part number, `categoryCode` after a match on `ConfirmParts`. */
  categoryId?: string | null;
  [field: string]: unknown;
};

/** What `ConfirmParts` opens with. */
export type ConfirmPartsParams = {
  /** The inquiry to add the parts to; without it a new one is made. */
  inquiryId?: PriceInquiryId;
  /** The parts are part numbers, not names. */
  isSearchByOeCode?: boolean;
  vin?: string;
  carBrandId?: string;
  carBrandName?: string;
  carModelId?: string;
  carModelName?: string;
  parts?: NeededPart[];
};

export const neededPart = recordOf<NeededPart>({
  userNeedName: text,
  isDecodeSuccess: flag,
  bombPics: listOf((picture) => picture),
  partsName: text,
  oeCode: text,
  isStandard: flag,
  priceOf4s: numberOrText,
  buyHint: text,
  categoryId: text,
});

export const readConfirmParts = paramsOf<ConfirmPartsParams>({
  inquiryId: text,
  isSearchByOeCode: flag,
  vin: text,
  carBrandId: text,
  carBrandName: text,
  carModelId: text,
  carModelName: text,
  parts: listOf(neededPart),
});
