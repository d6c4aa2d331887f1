import { settleData } from '#/features/order-services/settle/settleRecords';
import type { ProductLabel } from '#/features/order-services/settle/settleService';
import { getDefaultValueData, type SettleData } from '#/features/order-services/settle/settleView';
import { sampleSettles } from '#preview/platform/order-services/settle/orderedStores';
import { sampleSettlement } from '#preview/platform/order-services/settle/sampleSettlement';
import { toOrderRows } from './orderRows';
import { keepEqualNotes, toCashOffer, toProductNotes, toTrialRequest } from './productNotes';
import { refresh } from './settleChanges';
import { keepEqualGroups, toStoreRows } from './storeRows';

const view = (sent: unknown) => getDefaultValueData(settleData(sent) as Parameters<typeof getDefaultValueData>[0]);

test('a store that a new answer leaves as it was keeps its record, and its parts what is said of them', async () => {
  const settlement = sampleSettlement(sampleSettles.twentyStores);
  const before = view(settlement.look());
  const request = await refresh(before);
  const selection = request?.settlePayload as Parameters<typeof settlement.apply>[1];
  selection.invoices = selection.invoices.map((entry, place) => (place === 3 ? { ...entry, needInvoice: 'B' } : entry));
  settlement.apply('INVOICE', selection);
  const after = keepEqualGroups(view(settlement.look()), before);
  const isNew = (group: object, place: number) => group !== before.validGroups[place];
  expect(after.validGroups.filter(isNew).map(({ storeId }) => storeId)).toEqual(['S204']);

  const { productItems } = toTrialRequest(before);
  const data = {
    trialTotalAdjustment: 30,
    trialTotalPrice: 2000,
    promotionCalculateProductItems: productItems.map(({ productId }) => ({ productId, trialAdjustment: 3 })),
  };
  const notesFor = (answer: SettleData) =>
    toProductNotes(answer, { labels: [], policies: [], trial: { subject: before, data } });
  const kept = notesFor(before);
  expect(keepEqualNotes(notesFor(before), kept)).toBe(kept);
  const newest = [...keepEqualNotes(notesFor(after), kept)].filter(([id, note]) => note !== kept.get(id));
  expect(newest.map(([id]) => id)).toEqual(Array.from({ length: 10 }, (_, place) => `PS204-${place}`));
});

test('a store whose goods can be had in part has a row for each, numbered apart', () => {
  const rows = toStoreRows(view(sampleSettlement().look()));
  expect(rows.map(({ key, inquiriesBefore }) => [key, inquiriesBefore])).toEqual([
    ['valid-S101', 0],
    ['valid-S102', 2],
    ['valid-S103', 3],
    ['invalid-S103', 0],
  ]);
});

test('an unfolded part is a row of its own, under the promotion that it shares', () => {
  const stores = toStoreRows(view(sampleSettlement().look()));
  const rows = toOrderRows(stores, ['valid-S101', 'invalid-S103']);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
  expect(rows.map(({ kind }) => kind).join(' ')).toBe(
    [
      'store inquiry activity part part inquiryEnd inquiry part inquiryEnd storeEnd',
      'store inquiry inquiryEnd storeEnd',
      'store inquiry inquiryEnd storeEnd totals',
      'unavailable store inquiry part storeEnd',
    ].join(' '),
  );
});

const settledWith = (changes: Partial<SettleData>) => ({ ...view(sampleSettlement().look()), ...changes });

test('what paying at once saves is never told for another choice', () => {
  const before = settledWith({});
  const [first, ...others] = before.validGroups;
  const after = { ...before, validGroups: [{ ...first, storeName: 'changed' }, ...others] } as SettleData;
  const { productItems } = toTrialRequest(before);
  const trial = {
    subject: before,
    data: {
      trialTotalAdjustment: 30,
      trialTotalPrice: 2000.1,
      promotionCalculateProductItems: productItems.map(({ productId }) => ({ productId, trialAdjustment: 3 })),
    },
  };
  const savings = (answer: SettleData) =>
    [...toProductNotes(answer, { labels: [], policies: [], trial })].flatMap(([id, { trialAdjustment }]) =>
      trialAdjustment ? id : [],
    );
  expect([toCashOffer(before, trial), toCashOffer(after, trial)]).toEqual([
    { discount: 30, total: 2016.1 },
    { discount: 0, total: 0 },
  ]);
  expect([savings(before).length, savings(after)]).toEqual([6, ['PS102-3', 'PS102-4', 'PS103-5']]);
});

test('a kit that stands in the order twice is marked in both places', () => {
  const products = [{ partName: '刹车片', partCodeTrim: '1' }];
  const label = (productId: string, isSuite = true) =>
    ({ productId, ...(isSuite && { suiteDetailInfo: { suiteDetail: { products } } }) }) as ProductLabel;
  const answer = settledWith({});
  const kit = { brandId: 'B1', qualityId: 'Q1' };
  const numbers = ['AB-12 c', 'ab12C', 'AB-12 c', 'AB-13'];
  const all = answer.validGroups.flatMap((group) => group.inquiryItems.flatMap(({ productItems }) => productItems));
  all.forEach((product, place) => {
    Object.assign(product, kit, { partsNum: numbers[place] ?? '' });
  });
  const ids = all.map(({ productId = '' }) => productId);
  // The third has the same number and is no kit.
  const labels = ids.map((id, place) => label(id, place !== 2));
  const notes = toProductNotes(answer, { labels, policies: [], trial: undefined });
  expect(ids.filter((id) => notes.get(id)?.isRepeated)).toEqual(ids.slice(0, 2));
});
