import { type Cents, leastCents, mostCents, sumCents, toCents } from '#/core/format/money';
import type { PriceRow } from '#/features/inquiries/needSections';
import type { InquiryPriceQuality } from '#/features/inquiries/priceRecords';
import type { PublishedPart } from '#/features/inquiries/purchaseInquiryService';

export type OfferedQuality = InquiryPriceQuality & { selected?: boolean };

/** A part with what the user wants to ask suppliers for: any of its qualities, or the part itself when it has none. */
export type ChoiceRow = Omit<PriceRow, 'data'> & { data: OfferedQuality[]; isScarceSelected?: boolean };

export const hasPrices = ({ data }: Pick<ChoiceRow, 'data'>) => Boolean(data[0]?.qualityId);

const canChoose = ({ qualityId, hasInquiry }: OfferedQuality) => Boolean(qualityId) && !hasInquiry;

const canChooseScarce = (row: ChoiceRow) => !hasPrices(row) && !row.isScarce && row.statusId !== 'QUOTE';

const changeRow = (rows: ChoiceRow[], index: number, change: (row: ChoiceRow) => ChoiceRow) =>
  rows.map((row) => (row.index === index ? change(row) : row));

export const toggleQuality = (rows: ChoiceRow[], index: number, position: number) =>
  changeRow(rows, index, (row) => ({
    ...row,
    data: row.data.map((quality, place) =>
      place === position && canChoose(quality) ? { ...quality, selected: !quality.selected } : quality,
    ),
  }));

export const toggleScarce = (rows: ChoiceRow[], index: number) =>
  changeRow(rows, index, (row) => (canChooseScarce(row) ? { ...row, isScarceSelected: !row.isScarceSelected } : row));

const chosenQualities = ({ data }: ChoiceRow) => data.filter(({ selected }) => selected);

export const isChosen = (row: ChoiceRow) => Boolean(row.isScarceSelected) || chosenQualities(row).length > 0;

/** From the lowest to the highest price of a part's chosen qualities, as far as there are any. */
const rangeOf = (row: ChoiceRow): { low: Cents; high: Cents } | undefined => {
  const prices = chosenQualities(row)
    .flatMap(({ lowestPrice, highestPrice }) => [lowestPrice, highestPrice])
    .filter((price) => price != null)
    .map(toCents);
  return prices.length ? { low: leastCents(prices), high: mostCents(prices) } : undefined;
};

export type SelectedInfo = {
  /** Parts of the inquiry, and those of which something is chosen. */
  totalNumber: number;
  selectedSectionNumber: number;
  /** Chosen parts of which no price is known: the totals leave them out. */
  unpricedNumber: number;
  lowTotalPrice: Cents;
  highestTotalPrice: Cents;
};

export const summarize = (rows: ChoiceRow[]): SelectedInfo => {
  const chosen = rows.filter(isChosen);
  const ranges = chosen.map(rangeOf).filter((range) => range !== undefined);
  return {
    totalNumber: rows.length,
    selectedSectionNumber: chosen.length,
    unpricedNumber: chosen.length - ranges.length,
    lowTotalPrice: sumCents(ranges.map(({ low }) => low)),
    highestTotalPrice: sumCents(ranges.map(({ high }) => high)),
  };
};

const isSamePart = (one: ChoiceRow, other: ChoiceRow) =>
  (one.partsName ?? '') === (other.partsName ?? '') && (one.oeCode ?? '') === (other.oeCode ?? '');

/** Newly priced parts with the earlier choice, as far as it still fits: nothing else may be asked for in its place. */
export const keepChoices = (priced: ChoiceRow[], earlier: ChoiceRow[]) =>
  priced.map((row, position): ChoiceRow => {
    const before = earlier[position];
    if (!before || !isSamePart(row, before)) return row;
    const chosen = new Set(chosenQualities(before).map(({ qualityId }) => qualityId));
    return {
      ...row,
      data: row.data.map((quality) =>
        canChoose(quality) && chosen.has(quality.qualityId) ? { ...quality, selected: true } : quality,
      ),
      isScarceSelected: before.isScarceSelected && canChooseScarce(row),
    };
  });

const idsOf = (qualities: OfferedQuality[]) => qualities.map(({ qualityId }) => qualityId);

/** What suppliers are asked for, part by part, with what they were asked for before. */
export const partsToPublish = (rows: ChoiceRow[]) =>
  rows.flatMap((row, skuIndex): PublishedPart[] => {
    const intentionQualityIds = idsOf(chosenQualities(row));
    const inquiriedQualityIds = idsOf(row.data.filter(({ hasInquiry, selected }) => hasInquiry && !selected));
    if (intentionQualityIds.length || inquiriedQualityIds.length) {
      return [{ skuIndex, intentionQualityIds, inquiriedQualityIds }];
    }
    return row.isScarceSelected ? [{ skuIndex, intentionQualityIds, inquiriedQualityIds, isScarce: true }] : [];
  });

/** The rows once their choice was published: nothing of it is offered again. */
export const afterPublishing = (rows: ChoiceRow[]) =>
  rows.map(
    ({ isScarceSelected, ...row }): ChoiceRow => ({
      ...row,
      isScarce: row.isScarce || isScarceSelected,
      data: row.data.map(({ selected, ...quality }) => (selected ? { ...quality, hasInquiry: true } : quality)),
    }),
  );
