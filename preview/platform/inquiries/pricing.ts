/*
 * Works out the reference prices of a part from its dealer's price in the catalogue. The part's
 * group settles how many qualities it has, and a few special parts go without prices. Nothing is
 * random, so the same question gets the same prices.
 */
import type { NeededPart } from '#/features/identification/NeededPart';
import type { InquiryPricePart, InquiryPriceQuality } from '#/features/inquiries/priceRecords';
import { findPart, type SamplePart, specialParts } from '../identification/sampleParts';

/** What a quality costs, as shares of the dealer's price. */
const qualities = [
  { qualityId: 'ORIGINAL', qualityName: '原厂件', lowest: 0.82, highest: 0.95 },
  { qualityId: 'ORIGINAL_BARE', qualityName: '原厂无包装件', lowest: 0.7, highest: 0.78 },
  { qualityId: 'SUPPORTING', qualityName: '配套厂件', lowest: 0.52, highest: 0.6 },
  { qualityId: 'INTERNATIONAL', qualityName: '国际品牌件', lowest: 0.41, highest: 0.5 },
  { qualityId: 'DOMESTIC', qualityName: '国内品牌件', lowest: 0.22, highest: 0.3 },
  { qualityId: 'DISMANTLED', qualityName: '拆车件', lowest: 0.15, highest: 0.15 },
];

const { scarce, scarceAtFirst, pending, priceMissing } = specialParts;
/**
 * Applied to the catalogue's price and not to the last one, so pricing again several times raises
 * it by 3% once.
 */
const RISE = 1.03;

type Options = { inquiryDay: string; isAgain?: boolean };

/**
 * Rounds to half a yuan: 326.36 becomes 326.5.
 */
const inHalves = (price: number) => Math.round(price * 2) / 2;

const pricesOf = (part: SamplePart, { isAgain }: Options): InquiryPriceQuality[] => {
  if (part.name === scarce || part.name === pending || (part.name === scarceAtFirst && !isAgain)) return [];
  const dealersPrice = part.priceOf4s * (isAgain ? RISE : 1);
  // Gives two to six qualities, from the top of the list: group 43512 leaves 2 when divided by 5
  // and gets four.
  return qualities.slice(0, 2 + (Number(part.group) % 5)).map(({ qualityId, qualityName, lowest, highest }, index) => ({
    qualityId,
    qualityName,
    lowestPrice: inHalves(dealersPrice * lowest),
    highestPrice: part.name === priceMissing && index === 1 ? undefined : inHalves(dealersPrice * highest),
    hasInquiry: false,
  }));
};

export type PricedPart = InquiryPricePart & { skuId: string };

/** A part with its reference prices; one that the catalogue doesn't know has none. */
export const pricePart = (needed: NeededPart, skuId: string, options: Options): PricedPart => {
  // For an unknown part the dealer's price that came with the request is kept.
  const known = findPart(needed);
  return {
    skuId,
    partsName: needed.partsName,
    oeCode: needed.oeCode,
    inquiryDay: options.inquiryDay,
    priceOf4s: known?.priceOf4s ?? needed.priceOf4s,
    buyHint: needed.buyHint,
    statusId: known?.name === pending ? 'QUOTE' : undefined,
    isScarce: false,
    qualityPrices: known ? pricesOf(known, options) : [],
  };
};
