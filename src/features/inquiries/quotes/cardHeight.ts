import { sumBy } from 'es-toolkit/math/sumBy';
import { getRealSize } from '#/core/device/size';
import type { QuoteRow } from '#/features/inquiries/needSections';
import { getHeaderHeight } from '#/features/inquiries/part-columns/PartCardHeader';
import type { QualityPrice, QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { quotesOf } from './quoteChoice';

/** Below each card, and inside it below the last quote. */
export const GAP = getRealSize(16);
export const SCARCE_HEIGHT = getRealSize(124);
/** A quality's own line, and the room above it. */
export const QUALITY_HEIGHT = getRealSize(72);
export const QUALITY_GAP = getRealSize(16);
export const NO_QUOTES_HEIGHT = getRealSize(80);

/** A part without any quality stands in the inquiry as it is. */
export const hasQualities = ({ data }: Pick<QuoteRow, 'data'>) => Boolean(data[0]?.qualityId);

export const quoteHeight = ({ isMultiResolveResult, afterSalePolicy }: QuotePriceItem) => {
  if (isMultiResolveResult) return getRealSize(190);
  return getRealSize(afterSalePolicy.length ? 160 : 120);
};

const qualityHeight = (quality: QualityPrice) =>
  QUALITY_GAP + QUALITY_HEIGHT + (sumBy(quotesOf(quality), quoteHeight) || NO_QUOTES_HEIGHT);

/** How high a part's card is drawn, with the gap below it. */
export const getItemHeight = (row: QuoteRow) =>
  getHeaderHeight(row) + (hasQualities(row) ? sumBy(row.data, qualityHeight) : SCARCE_HEIGHT) + 2 * GAP;
