import { sumBy } from 'es-toolkit/math/sumBy';
import { getRealSize } from '#/core/device/size';
import { getHeaderHeight } from '#/features/inquiries/part-columns/PartCardHeader';
import { type ChoiceRow, hasPrices, type OfferedQuality } from './priceChoice';

/** Below each card. */
export const GAP = getRealSize(16);
export const SCARCE_HEIGHT = getRealSize(124);

export const qualityHeight = ({ hasInquiry }: OfferedQuality) => getRealSize(hasInquiry ? 100 : 88);

/** How high a part's card is drawn, with the gap below it. */
export const getItemHeight = (row: ChoiceRow) =>
  getHeaderHeight(row) + (hasPrices(row) ? sumBy(row.data, qualityHeight) : SCARCE_HEIGHT) + GAP;
