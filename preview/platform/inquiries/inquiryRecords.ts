/*
 * Keeps the inquiries of a session and moves them from reference prices to suppliers' quotes. A
 * price inquiry is created with parts, may get more parts or new prices, and is then published,
 * which puts chosen qualities into a purchase inquiry. From there on, looking at the purchase
 * inquiry is what moves it: quotes come with the second look and may change with later ones. Both
 * kinds of inquiry know a part by its `skuId`, so that id has to stay the same throughout.
 */
import dayjs from 'dayjs';
import type { NewPriceInquiry } from '#/features/identification/epcService';
import type { NeededPart } from '#/features/identification/NeededPart';
import type { InquiryPriceDetail, InquiryPriceQuality } from '#/features/inquiries/priceRecords';
import type { PublishedInquiry } from '#/features/inquiries/purchaseInquiryService';
import type { QuotePart, QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import type { PriceInquiryId, PurchaseInquiryId } from '#/services/ids';
import { brandLogo } from '../identification/sampleCars';
import { type PricedPart, pricePart } from './pricing';
import { answerQuality, quoteAgain } from './suppliers';

export type PriceInquiry = Omit<InquiryPriceDetail, 'parts'> & {
  inquiryId: PriceInquiryId;
  updateTime: number;
  carModelId?: number | string | undefined;
  parts: PricedPart[];
};

/** A purchase inquiry, and when suppliers were first asked. */
export type PurchaseInquiry = QuotesPriceDetail & { askedTime: number };

const dayOf = (time: number) => dayjs(time).format('M月D日');

/**
 * Two days in milliseconds, counted from the moment the quotes arrive.
 */
const QUOTES_HOLD = 2 * 86_400_000;

/**
 * Leaves out what belongs to reference prices. The qualities start empty and are filled by `ask`
 * with those that were chosen.
 */
const toQuotePart = ({ qualityPrices, isScarce, statusId, ...part }: PricedPart): QuotePart => ({
  ...part,
  isSkuOrdered: false,
  qualityPrices: [],
});

/** Asks suppliers for qualities of a part, or for the part as it is when it has no reference price. */
const ask = (purchase: QuotesPriceDetail, part: PricedPart, qualityIds: InquiryPriceQuality['qualityId'][]) => {
  let asked = purchase.parts.find(({ skuId }) => skuId === part.skuId);
  if (!asked) {
    asked = toQuotePart(part);
    purchase.parts.push(asked);
  }
  // Without reference prices the loop below has nothing to do, and the part stands in the purchase
  // inquiry without qualities.
  part.isScarce = part.qualityPrices.length === 0;
  for (const quality of part.qualityPrices.filter(({ qualityId }) => qualityIds.includes(qualityId))) {
    // Changes the price inquiry's own record, so its detail shows what has been asked for.
    quality.hasInquiry = true;
    const { hasInquiry, ...price } = quality;
    // A quality that was asked for earlier keeps its entry along with its quotes; asking again
    // adds no second one.
    if (asked.qualityPrices.every(({ qualityId }) => qualityId !== quality.qualityId)) {
      asked.qualityPrices.push({ ...price, quoteStatus: 'UNQUOTE' });
    }
  }
};

/** The inquiries of one session, on their way from reference prices to quotes. */
export const createInquiryRecords = () => {
  const prices = new Map<PriceInquiryId, PriceInquiry>();
  const purchases = new Map<PurchaseInquiryId, PurchaseInquiry>();
  /** The purchase inquiries that were looked at since suppliers were last asked. */
  const seen = new Set<PurchaseInquiryId>();

  const addParts = (inquiry: PriceInquiry, parts: NeededPart[], time = Date.now()) => {
    const inquiryDay = dayOf(time);
    for (const part of parts) {
      // The number of parts so far makes the id: the third part of XJ1004 is XJ1004-2, also when
      // it is added later. This stays unique because parts are added at the end and not removed.
      inquiry.parts.push(pricePart(part, `${inquiry.inquiryId}-${inquiry.parts.length}`, { inquiryDay }));
    }
    inquiry.updateTime = time;
  };

  const create = (asked: Partial<NewPriceInquiry>, id?: PriceInquiryId, time?: number) => {
    const { vin, carBrandId, carBrandName, carModelId, carModelName, parts = [] } = asked;
    // Counts on from the inquiries held: with three in the map the next is XJ1004. Removing one
    // would make an id come up twice.
    const inquiryId = id ?? `XJ${1001 + prices.size}`;
    const car = { vin, carBrandId, carBrandName, carBrandLogo: brandLogo(carBrandId ?? ''), carModelId, carModelName };
    const inquiry: PriceInquiry = { inquiryId, updateTime: 0, ...car, parts: [] };
    prices.set(inquiryId, inquiry);
    // Needed even without parts, as it also replaces the update time of 0.
    addParts(inquiry, parts, time);
    return inquiry;
  };

  const priceAgain = (inquiry: PriceInquiry) => {
    inquiry.updateTime = Date.now();
    const options = { inquiryDay: dayOf(inquiry.updateTime), isAgain: true };
    // Keeps the ids, so purchase inquiries still find their parts. The parts are new objects,
    // whose marks of what was asked start at false.
    inquiry.parts = inquiry.parts.map((part) => pricePart(part, part.skuId, options));
  };

  const createPurchase = (inquiry: PriceInquiry, intentionInquiryId: PurchaseInquiryId) => {
    const { parts, validDayCount, ...header } = inquiry;
    const purchase: PurchaseInquiry = {
      ...header,
      intentionInquiryId,
      skuOrderedNum: 0,
      expiredStamp: 0,
      parts: [],
      askedTime: Date.now(),
    };
    purchases.set(intentionInquiryId, purchase);
    // From now on the price inquiry points to this purchase inquiry, and a later publication
    // without an id repeats it.
    inquiry.intentionInquiryId = intentionInquiryId;
    return purchase;
  };

  const publish = (inquiry: PriceInquiry, { intentionInquiryId, parts }: Omit<PublishedInquiry, 'inquiryId'>) => {
    // Published once more without naming its purchase inquiry, an expired one is repeated: positions are those there.
    const repeated = intentionInquiryId ? undefined : purchases.get(inquiry.intentionInquiryId ?? '');
    // Has to follow the lookup of `repeated`, since creating a purchase inquiry overwrites the
    // link which that lookup reads. An id that isn't known also leads to a new inquiry, with a
    // number of its own.
    const purchase = purchases.get(intentionInquiryId ?? '') ?? createPurchase(inquiry, `CG${2001 + purchases.size}`);
    for (const { skuIndex, intentionQualityIds, isScarce } of parts) {
      // A position is turned into an id, then into the current part. If the repeated inquiry held
      // just XJ1001-2, position 0 means that part and not XJ1001-0. A position out of range finds
      // nothing and is skipped.
      const meant = (repeated ?? inquiry).parts[skuIndex]?.skuId;
      const part = inquiry.parts.find(({ skuId }) => skuId === meant);
      // A part without chosen qualities is passed over, unless it is scarce or belongs to a
      // repeated inquiry.
      if (part && (repeated || isScarce || intentionQualityIds.length > 0)) ask(purchase, part, intentionQualityIds);
    }
    purchase.intentionInquiryStatusId = 'UNQUOTE';
    purchase.updateTime = Date.now();
    // Otherwise the very next look would count as the second one and bring the quotes at once.
    seen.delete(purchase.intentionInquiryId);
    return purchase;
  };

  /** Suppliers have answered when a purchase inquiry is looked at for the second time. */
  const look = (id: PurchaseInquiryId) => {
    const purchase = purchases.get(id);
    // The first look merely marks the inquiry as seen, the second brings the quotes, and later
    // ones let suppliers change them. The branches exclude each other, so quotes don't change in
    // the look that brings them. Other states, such as EXPIRED, stay as they are.
    if (purchase?.intentionInquiryStatusId === 'UNQUOTE' && seen.has(id)) {
      purchase.intentionInquiryStatusId = 'QUOTE';
      purchase.expiredStamp = Date.now() + QUOTES_HOLD;
      for (const part of purchase.parts) {
        part.qualityPrices = part.qualityPrices.map((quality, index) => answerQuality(part, quality, index));
      }
    } else if (purchase?.intentionInquiryStatusId === 'QUOTE') {
      for (const part of purchase.parts) {
        part.qualityPrices = part.qualityPrices.map((quality) => quoteAgain(part, quality));
      }
    }
    seen.add(id);
    return purchase;
  };

  return { prices, purchases, create, addParts, priceAgain, publish, look };
};

export type InquiryRecords = ReturnType<typeof createInquiryRecords>;
