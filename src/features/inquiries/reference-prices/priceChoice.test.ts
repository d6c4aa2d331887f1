import { getPriceDetailSections } from '#/features/inquiries/needSections';
import type { InquiryPricePart, InquiryPriceQuality } from '#/features/inquiries/priceRecords';
import { arePricesOld } from './priceAge';
import {
  afterPublishing,
  type ChoiceRow,
  keepChoices,
  partsToPublish,
  summarize,
  toggleQuality,
  toggleScarce,
} from './priceChoice';

const quality = (qualityId: string, lowestPrice?: number, highestPrice?: number, hasInquiry = false) =>
  ({ qualityId, qualityName: qualityId, lowestPrice, highestPrice, hasInquiry }) satisfies InquiryPriceQuality;
const part = (partsName: string, qualityPrices: InquiryPriceQuality[] = [], more: Partial<InquiryPricePart> = {}) => ({
  partsName,
  qualityPrices,
  ...more,
});
const rowsOf = (...parts: InquiryPricePart[]): ChoiceRow[] => getPriceDetailSections({ parts }).quoteList;
const choose = (rows: ChoiceRow[], ...places: [number, number][]) =>
  places.reduce((chosen, [index, position]) => toggleQuality(chosen, index, position), rows);
const idsToPublish = (rows: ChoiceRow[]) =>
  partsToPublish(rows).map(({ skuIndex, intentionQualityIds }) => [skuIndex, ...intentionQualityIds]);

const pads = part('刹车片', [quality('a', 100, 150), quality('b', 80, 200), quality('c', 0.1, 0.2)]);
const disc = part('刹车盘', [quality('a', 0.2, 0.3), quality('b', 300, 400, true)]);
const seal = part('密封条');

describe('the summary of a choice', () => {
  test('counts a part once and adds the widest range of each, to the cent', () => {
    expect(summarize(choose(rowsOf(pads, disc), [0, 0], [0, 1], [1, 0]))).toEqual({
      totalNumber: 2,
      selectedSectionNumber: 2,
      unpricedNumber: 0,
      lowTotalPrice: 8020,
      highestTotalPrice: 20030,
    });
    const rows = choose(rowsOf(pads, disc), [0, 2], [1, 0]);
    expect(summarize(rows)).toMatchObject({ lowTotalPrice: 30, highestTotalPrice: 50 });
    expect(summarize(choose(rows, [0, 2]))).toMatchObject({ selectedSectionNumber: 1, lowTotalPrice: 20 });
  });

  test('leaves out a price that is missing', () => {
    const rows = rowsOf(part('催化器', [quality('a', 100, undefined), quality('b', undefined, undefined)]));
    expect(summarize(choose(rows, [0, 0], [0, 1]))).toMatchObject({ lowTotalPrice: 10000, highestTotalPrice: 10000 });
  });

  test('counts a part without prices, which adds nothing', () => {
    expect(summarize(toggleScarce(rowsOf(seal), 0))).toMatchObject({ selectedSectionNumber: 1, unpricedNumber: 1 });
  });
});

test('what suppliers are asked for already, or what is still being looked for, can not be chosen', () => {
  const rows = rowsOf(disc, part('密封条', [], { isScarce: true }), part('后桥', [], { statusId: 'QUOTE' }), pads);
  const pressed = [1, 2, 3].reduce(toggleScarce, choose(rows, [0, 1], [1, 0]));
  expect(summarize(pressed).selectedSectionNumber).toBe(0);
});

describe('prices determined anew', () => {
  const chosen = toggleScarce(choose(rowsOf(pads, disc, seal), [0, 1], [1, 0]), 2);

  test('keep the choice by quality, in whatever order the qualities come', () => {
    const priced = rowsOf(part('刹车片', [quality('b', 81, 201), quality('a', 1, 2)]), disc, seal);
    expect(partsToPublish(keepChoices(priced, chosen))).toEqual([
      { skuIndex: 0, intentionQualityIds: ['b'], inquiriedQualityIds: [] },
      { skuIndex: 1, intentionQualityIds: ['a'], inquiriedQualityIds: ['b'] },
      { skuIndex: 2, intentionQualityIds: [], inquiriedQualityIds: [], isScarce: true },
    ]);
  });

  test('drop a choice that no longer fits, and count without it', () => {
    const withPrices = part('密封条', [quality('a', 1, 2)]);
    const kept = keepChoices(rowsOf(part('刹车片', [quality('a', 1, 2)]), disc, withPrices), chosen);
    expect(idsToPublish(kept)).toEqual([[1, 'a']]);
    expect(summarize(kept)).toMatchObject({ selectedSectionNumber: 1, highestTotalPrice: 30 });
    // Another part has come to stand in the place of the chosen one.
    expect(idsToPublish(keepChoices(rowsOf(part('水泵', [quality('b', 1, 2)]), seal), chosen))).toEqual([]);
  });
});

test('what was published is not sent again as a new wish', () => {
  const published = afterPublishing(toggleScarce(choose(rowsOf(pads, seal), [0, 0]), 1));
  expect(partsToPublish(published)).toEqual([{ skuIndex: 0, intentionQualityIds: [], inquiriedQualityIds: ['a'] }]);
  expect(summarize(toggleScarce(published, 1)).selectedSectionNumber).toBe(0);
});

test('prices hold for five days unless the platform says otherwise, the last moment included', () => {
  const day = 86_400_000;
  const priced = { updateTime: 0, validDayCount: 0 };
  expect([5 * day, 5 * day + 1].map((now) => arePricesOld(priced, undefined, now))).toEqual([false, true]);
  expect([undefined, 5 * day].map((pricedAt) => arePricesOld({ validDayCount: 0 }, pricedAt, 6 * day))).toEqual([
    false,
    false,
  ]);
  expect(arePricesOld({ updateTime: 0, validDayCount: 7 }, undefined, 6 * day)).toBe(false);
});
