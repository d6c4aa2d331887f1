import { unionBy } from 'es-toolkit/array/unionBy';
import { type Cents, formatCents, sumCents, timesCents, toCents } from '#/core/format/money';
import {
  IInquiryStatus,
  IQuoteStatus,
  type QualityPrice,
  type QuoteHandOver,
  type QuotePriceItem,
  type QuotesPriceDetail,
} from '#/features/inquiries/quoteRecords';
import { isSoldOut } from './quoteStock';

/** The quotes that a quality offers: none before suppliers have answered. */
export const quotesOf = ({ quoteStatus, quotePrices }: QualityPrice) =>
  quoteStatus === IQuoteStatus.QUOTE ? (quotePrices ?? []) : [];

export const isExpired = ({ intentionInquiryStatusId }: QuotesPriceDetail) =>
  intentionInquiryStatusId === IInquiryStatus.EXPIRED;

const isSame = (one: QuotePriceItem) => (other: QuotePriceItem) => one.quotationProductId === other.quotationProductId;

/** Chooses a quote in place of any other for its part, or gives it up when it is the chosen one. */
export const toggleQuote = (selectedQuotes: QuotePriceItem[], quote: QuotePriceItem) => {
  if (!quote.skuId) return selectedQuotes;
  const others = selectedQuotes.filter(({ skuId }) => skuId !== quote.skuId);
  return selectedQuotes.some(isSame(quote)) ? others : [...others, { ...quote, quantity: 1 }];
};

/** A quantity of 0 gives the quote up. */
export const changeQuantity = (selectedQuotes: QuotePriceItem[], quote: QuotePriceItem, quantity: number) =>
  selectedQuotes
    .map((chosen) => (isSame(quote)(chosen) ? { ...chosen, quantity } : chosen))
    .filter((chosen) => chosen.quantity > 0);

export type SelectSummary = {
  seletedCount: number;
  /** The parts of the inquiry, also those without quotes. */
  totalCount: number;
  selectedAmount: Cents;
};

export const summarize = (selectedQuotes: QuotePriceItem[], totalCount: number): SelectSummary => ({
  seletedCount: selectedQuotes.length,
  totalCount,
  selectedAmount: sumCents(selectedQuotes.map(({ quotePrice, quantity }) => timesCents(toCents(quotePrice), quantity))),
});

/** Something that the user has to know of a part whose quote was chosen. */
export type ChoiceChange = { skuId: QuotePriceItem['skuId']; text: string };

export type Choice = {
  /** In the order in which they were chosen. */
  selectedQuotes: QuotePriceItem[];
  /** What became of chosen quotes while they were loaded anew, until the user has dealt with it. */
  changes: ChoiceChange[];
};

const hasRunOut = ({ parts }: QuotesPriceDetail, { skuId, qualityName }: QuotePriceItem) =>
  parts
    .filter((part) => part.skuId === skuId)
    .flatMap(({ qualityPrices }) => qualityPrices)
    .some((quality) => quality.qualityName === qualityName && quality.quoteStatus === IQuoteStatus.outOfStock);

const priceChange = (before: QuotePriceItem, now: QuotePriceItem) => {
  const [old, current] = [toCents(before.quotePrice), toCents(now.quotePrice)];
  return old === current ? undefined : `单价由¥${formatCents(old)}变为¥${formatCents(current)}`;
};

/**
 * The earlier choice among quotes that were loaded anew, with its quantities. A quote that can't be chosen any more is
 * left out, never replaced; what has changed is said, of each part the latest.
 */
export const keepChoice = ({ selectedQuotes, changes: earlier }: Choice, detail: QuotesPriceDetail): Choice => {
  if (isExpired(detail)) {
    const isConcerned = selectedQuotes.length + earlier.length > 0;
    return { selectedQuotes: [], changes: isConcerned ? [{ skuId: '', text: '询价已过期，所选报价已失效' }] : [] };
  }
  const offered = detail.parts.flatMap(({ qualityPrices }) => qualityPrices).flatMap(quotesOf);
  const kept: QuotePriceItem[] = [];
  const changes: ChoiceChange[] = [];
  for (const before of selectedQuotes) {
    const now = offered.find(isSame(before));
    const isOut = now ? isSoldOut(now) : hasRunOut(detail, before);
    if (now && !isOut) kept.push({ ...now, quantity: before.quantity });
    const lost = isOut ? '所选报价已无货，请重新选择' : '所选报价已失效，请重新选择';
    const change = now && !isOut ? priceChange(before, now) : lost;
    if (change) changes.push({ skuId: before.skuId, text: `${before.partsName ?? ''}：${change}` });
  }
  return { selectedQuotes: kept, changes: unionBy(changes, earlier, ({ skuId }) => skuId) };
};

/** What the order is made of. It takes the ids from the chosen quotes, but their prices and quantities from the inquiry. */
export const toHandOver = (inquiry: QuotesPriceDetail, selectedQuotes: QuotePriceItem[]): QuoteHandOver => {
  const asChosen = (quote: QuotePriceItem) => selectedQuotes.find(isSame(quote)) ?? quote;
  const parts = inquiry.parts.map((part) => ({
    ...part,
    qualityPrices: part.qualityPrices.map((quality) => ({
      ...quality,
      ...(quality.quotePrices && { quotePrices: quality.quotePrices.map(asChosen) }),
    })),
  }));
  return { inquiryDetail: { ...inquiry, parts }, selectedQuotes };
};
