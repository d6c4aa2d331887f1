import { isEqual } from 'es-toolkit/predicate/isEqual';
import { NO_CENTS, sumCents, toCents, toYuan } from '#/core/format/money';
import { leadingNumber } from '#/core/format/numbers';
import type { PromotionTrial, PromotionTrialRequest } from '#/features/inquiries/promotionRecords';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import type { ProductLabel } from '#/features/order-services/settle/settleService';
import type { SettleData, SettleGroup } from '#/features/order-services/settle/settleView';
import { getPartsItem, getSameProductResult } from '#/features/settlement/product/repeatedKits';

export const productsOf = (groups: SettleGroup[]): SettleProductItem[] =>
  groups.flatMap(({ inquiryItems }) => inquiryItems).flatMap(({ productItems }) => productItems);

export const brandIdsOf = ({ validGroups }: SettleData) =>
  productsOf(validGroups).flatMap(({ brandId }) => brandId || []);

export const toTrialRequest = ({ businessGroup, businessUnit, validGroups }: SettleData): PromotionTrialRequest => ({
  businessGroup,
  businessUnit,
  productItems: productsOf(validGroups).flatMap(({ productId, quantity: productNumber, adjustmentedUnitPrice }) => {
    const baseUnitPrice = leadingNumber(adjustmentedUnitPrice) || 0;
    return productId && productNumber && baseUnitPrice ? { baseUnitPrice, productId, productNumber } : [];
  }),
});

/** What paying at once would save, and the settlement for which that was worked out. */
export type Trial = { subject: SettleData; data: PromotionTrial };

export const noTrial: PromotionTrial = {
  trialTotalAdjustment: 0,
  trialTotalPrice: 0,
  promotionCalculateProductItems: [],
};

/** The offer to pay at once: nothing until it was worked out for what is on show. */
export const toCashOffer = (answer: SettleData, trial?: Trial) => {
  const { trialTotalAdjustment, trialTotalPrice } = trial?.data ?? {};
  if (trial?.subject !== answer || !trialTotalAdjustment || !trialTotalPrice) return { discount: 0, total: 0 };
  const freight = answer.totalAmount ? toCents(answer.totalAmount.logisticsTotalAmount) : NO_CENTS;
  return { discount: trialTotalAdjustment, total: toYuan(sumCents([toCents(trialTotalPrice), freight])) };
};

/** All that is said about a part beside what it costs. */
export type ProductNote = Partial<ProductLabel> & {
  /** Goes to the host as it came. */
  newAfterSalePolicy: unknown[];
  /** What paying at once would take off. */
  trialAdjustment: number | string;
  /** The same kit stands in the order once more. */
  isRepeated: boolean;
};
export type ProductNotes = ReadonlyMap<string, ProductNote>;

export const noNotes: ProductNotes = new Map();
export const noNote: ProductNote = { newAfterSalePolicy: [], trialAdjustment: 0, isRepeated: false };

/** An amount holds for the stores that have not changed since it was worked out. */
const trialAmounts = ({ validGroups }: SettleData, { subject, data }: Trial) => {
  const isSaved = data.trialTotalAdjustment !== 0 && data.trialTotalPrice !== 0;
  const unchanged = validGroups.filter((group) => subject.validGroups.includes(group));
  const ids = new Set(productsOf(unchanged).map(({ productId }) => productId));
  return new Map(
    data.promotionCalculateProductItems.flatMap(({ productId, trialAdjustment = 0 }) =>
      isSaved && ids.has(productId) ? [[productId, trialAdjustment] as const] : [],
    ),
  );
};

type Sides = {
  labels: ProductLabel[];
  policies: { productId: string; policyList: unknown[] }[];
  trial: Trial | undefined;
};

export const toProductNotes = (answer: SettleData, { labels, policies, trial }: Sides): ProductNotes => {
  const valid = productsOf(answer.validGroups);
  const amounts = trial && trialAmounts(answer, trial);
  const labelOf = new Map(labels.map((label) => [label.productId, label]));
  const policiesOf = new Map(policies.map(({ productId, policyList }) => [productId, policyList]));
  const candidates = labels.flatMap((label) => {
    const product = valid.find(({ productId }) => productId === label.productId);
    return product ? getPartsItem(product, label) : [];
  });
  return new Map(
    [...valid, ...productsOf(answer.invalidGroups)].map((product) => {
      const { productId = '' } = product;
      const label = labelOf.get(productId);
      const note: ProductNote = {
        ...label,
        newAfterSalePolicy: policiesOf.get(productId) ?? [],
        trialAdjustment: amounts?.get(productId) ?? 0,
        isRepeated: getSameProductResult(getPartsItem(product, label), candidates) === true,
      };
      return [productId, note];
    }),
  );
};

/** New notes in which the parts of which nothing else is said keep theirs: only what differs is drawn anew. */
export const keepEqualNotes = (newest: ProductNotes, kept: ProductNotes): ProductNotes => {
  const notes = new Map(
    [...newest].map(([productId, note]) => {
      const before = kept.get(productId);
      return [productId, before && isEqual(before, note) ? before : note];
    }),
  );
  const isSame = notes.size === kept.size && [...notes].every(([productId, note]) => kept.get(productId) === note);
  return isSame ? kept : notes;
};
