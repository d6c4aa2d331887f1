import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import type { ProductLabel } from '#/features/order-services/settle/settleService';

/** One offered part, as kits are compared. */
export type RepeatCheckItem = Record<'quoteId' | 'partsBrandQuality' | 'brandId' | 'partsNum', string> & {
  /** The parts of a kit; empty for a part that is none. */
  products: unknown[];
};

export const getPartsItem = (
  { productId = '', qualityId = '', brandId = '', partsNum = '' }: SettleProductItem,
  label?: ProductLabel,
): RepeatCheckItem => ({
  quoteId: productId,
  partsBrandQuality: qualityId,
  brandId,
  partsNum,
  products: label?.suiteDetailInfo?.suiteDetail?.products ?? [],
});

const lettersAndDigits = (partsNum: string) => partsNum.replace(/[^a-z0-9]/gi, '').toLowerCase();

const isSameKit = (one: RepeatCheckItem, other: RepeatCheckItem) =>
  other.products.length > 0 &&
  one.brandId === other.brandId &&
  one.partsBrandQuality === other.partsBrandQuality &&
  lettersAndDigits(one.partsNum) === lettersAndDigits(other.partsNum);

/** Whether another line offers the same kit; undefined when there is no other line. */
export const getSameProductResult = (item: RepeatCheckItem, candidates: RepeatCheckItem[] = []) => {
  if (candidates.length <= 1) return undefined;
  const { products, brandId, partsBrandQuality, partsNum } = item;
  if (products.length === 0 || !brandId.trim() || !partsBrandQuality.trim() || !lettersAndDigits(partsNum))
    return false;
  return candidates.some((other) => other.quoteId !== item.quoteId && isSameKit(item, other));
};
