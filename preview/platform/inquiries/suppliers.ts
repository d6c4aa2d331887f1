/*
 * Makes up the quotes for a part's qualities without any chance: store, price, stock and policy
 * all follow from the index of a quote. A quality goes through answerQuality when its quotes are
 * due and through quoteAgain at further looks. Neither changes its input. The names in
 * specialParts choose the exceptional courses.
 */
import type { QualityPrice, QuotePart, QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { specialParts } from '../identification/sampleParts';

/**
 * Twelve stores, so that even twelve quotes for one quality come from different ones.
 */
const stores = [
  '广州车配汇汽配',
  '佛山顺通汽车配件',
  '珠江汽车零部件',
  '白云区诚信汽配行',
  '深圳鹏程汽配',
  '东莞众诚汽车用品',
  '华南原厂件直营店',
  '中山车友汽配',
  '广州永福路恒达汽配',
  '惠州隆盛汽配',
  '湛江港口汽车配件有限公司南海分公司',
  '上海嘉定A&B汽配',
];
const warehouses = ['广州白云仓', '佛山南海仓', '深圳龙岗仓', '上海嘉定汽车城中心仓'];
const brands = ['', '驰安', '铂锐', '恒力达'];
const policies = [['7天无理由退货', '质保一年'], [], ['正品保障']];

type Offer = Pick<QuotePriceItem, 'source' | 'productType' | 'arrivalTime' | 'inventory'>;
/**
 * The stock differs on purpose: shown, arriving in three days, known but not shown, used up, and
 * not stated at all.
 */
const offers: Offer[] = [
  { source: 'AUTO', productType: 'FINISHED_GOODS', inventory: { availableToPromiseTotal: 12, showInvOrNo: 'Y' } },
  { source: 'MANUALLY', productType: 'DISPATCH_GOODS', arrivalTime: 3, inventory: { availableToPromiseTotal: 0 } },
  { source: 'AUTO', productType: 'FINISHED_GOODS', inventory: { availableToPromiseTotal: 7, showInvOrNo: 'N' } },
  { source: 'AUTO', productType: 'FINISHED_GOODS', inventory: { availableToPromiseTotal: 0, showInvOrNo: 'Y' } },
  { source: 'MANUALLY', productType: 'FINISHED_GOODS', inventory: {} },
];

/**
 * Starts over at the end of the list; the list must not be empty, since the cast would hide an
 * undefined value.
 */
const pick = <Value>(values: Value[], index: number) => values[index % values.length] as Value;

const quote = (part: QuotePart, quality: QualityPrice, index: number): QuotePriceItem => {
  const { inventory, ...offer } = pick(offers, index);
  // A missing or zero price counts as 100. Each further quote costs 3.3 percent of the lowest
  // price more: from 80, the first is 80 and the second 82.64.
  const lowest = quality.lowestPrice || 100;
  const sent: Omit<QuotePriceItem, 'quantity'> = {
    quotationProductId: `${part.skuId}-${quality.qualityId}-${index}`,
    productId: `PR-${part.skuId}-${index}`,
    storeId: `S${101 + (index % stores.length)}`,
    storeName: pick(stores, index),
    // Cents that don't add up to whole yuan.
    quotePrice: Math.round(lowest * (100 + 3.3 * index)) / 100,
    quoteQuality: quality.qualityName,
    brandName: String(quality.qualityId).startsWith('ORIGINAL') ? '' : pick(brands, index + 1),
    ...offer,
    inventory: { ...inventory, facilityId: `F${index % warehouses.length}`, facilityName: pick(warehouses, index) },
    afterSalePolicy: pick(policies, index).map((displayName) => ({ displayName })),
    isOrdered: false,
    ...(part.partsName === specialParts.resolvedToSeveral && {
      isMultiResolveResult: true,
      multiResolvePartsName: pick(['电子扇电机', '电子扇叶片'], index),
      multiResolvePartsNum: pick(['16363-0T030', '16361-0T040'], index),
    }),
  };
  // The quantity is the app's own.
  return sent as QuotePriceItem;
};

/**
 * Compares the beginning only, as sample parts may carry a number after the name. Other qualities
 * get 1, 2, 3, then 1 quote again by position.
 */
const quoteCount = ({ partsName }: QuotePart, position: number) =>
  partsName?.startsWith(specialParts.twelveQuotes) && position === 0 ? 12 : 1 + (position % 3);

/** What comes when a quality that suppliers were asked for is looked at again. */
export const answerQuality = (part: QuotePart, quality: QualityPrice, position: number): QualityPrice => {
  // Quotes that are already there stay as they are, so a repeated call doesn't replace them.
  if (quality.quoteStatus !== 'UNQUOTE') return quality;
  // Only the first quality is out of stock; the others are quoted as usual.
  if (part.partsName === specialParts.outOfStock && position === 0) return { ...quality, quoteStatus: 'outOfStock' };
  const quotePrices = Array.from({ length: quoteCount(part, position) }, (_, index) => quote(part, quality, index));
  return { ...quality, quoteStatus: 'QUOTE', quotePrices };
};

/**
 * Keyed by the exact part name, so a part with a number added to its name keeps its quotes.
 */
const laterQuotes: Record<string, (quotes: QuotePriceItem[]) => QuotePriceItem[]> = {
  [specialParts.priceRises]: (quotes) => quotes.map((sent) => ({ ...sent, quotePrice: sent.quotePrice + 10 })),
  // Takes away the first quote; an empty list stays empty.
  [specialParts.withdrawn]: (quotes) => quotes.slice(1),
  [specialParts.sellsOut]: (quotes) =>
    quotes.map((sent) => ({ ...sent, inventory: { ...sent.inventory, availableToPromiseTotal: 0 } })),
};

/** What has become of a quality's quotes when they are looked at once more. */
export const quoteAgain = ({ partsName }: QuotePart, quality: QualityPrice): QualityPrice => {
  const change = laterQuotes[partsName ?? ''];
  // Without a change for this part, or without quotes, the same object comes back.
  return change && quality.quotePrices ? { ...quality, quotePrices: change(quality.quotePrices) } : quality;
};
