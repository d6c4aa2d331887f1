import { type Cents, sumCents, timesCents, toCents, toYuan } from '#/core/format/money';
import type { QuoteHandOver, QuotePriceItem, QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import type { CreditOrderRequest } from '#/features/orders/credit/creditOrderService';
import type { PurchaseInquiryId } from '#/services/ids';
import type { PostalAddress } from '#/services/PostalAddress';

export type CreditOrder = {
  address: PostalAddress | undefined;
  car: QuotesPriceDetail | undefined;
  lines: QuotePriceItem[];
  /** Unknown until it could be read. */
  credit: Cents | undefined;
};

/** The chosen quotes in the order of the inquiry, not in that of the choice. */
export const toLines = ({ inquiryDetail, selectedQuotes }: QuoteHandOver) => {
  const chosen = new Set(selectedQuotes.map(({ quotationProductId }) => quotationProductId));
  return inquiryDetail.parts
    .flatMap(({ qualityPrices }) => qualityPrices)
    .flatMap(({ quotePrices }) => quotePrices ?? [])
    .filter(({ quotationProductId }) => chosen.has(quotationProductId));
};

export const totalOf = (lines: QuotePriceItem[]) =>
  sumCents(lines.map(({ quotePrice, quantity }) => timesCents(toCents(quotePrice), quantity)));

/** Only a credit that was read can be too small. */
export const isShort = ({ credit, lines }: CreditOrder) => credit !== undefined && credit < totalOf(lines);

const TEN_THOUSAND = 10_000;

export const writeCredit = (credit: Cents | undefined) => {
  if (credit === undefined) return '--';
  const yuan = toYuan(credit);
  return yuan >= TEN_THOUSAND ? `${Math.floor(yuan / TEN_THOUSAND)}万+` : yuan.toFixed(2);
};

let last = 0;
const newId = () => {
  last = Math.max(Date.now(), last + 1);
  return String(last);
};

type Content = Omit<CreditOrderRequest, 'clientRequestId'>;

export const toContent = ({ address, car, lines }: CreditOrder): Content => ({
  intentionInquiryId: car?.intentionInquiryId ?? '',
  postalAddressId: address?.id ?? '',
  payType: 'CREDIT_PAYMENT',
  totalAmount: toYuan(totalOf(lines)),
  carModelName: car?.carModelName ?? '',
  carModelId: car?.carModelId ?? '',
  carBrandName: car?.carBrandName ?? '',
  carBrandId: car?.carBrandId ?? '',
  vin: car?.vin ?? '',
  products: lines.map((line) => ({
    productId: line.skuId ?? '',
    productName: line.partsName ?? '',
    quotationId: line.quotationProductId,
    amount: line.quotePrice,
    quantity: line.quantity,
    storeId: line.storeId ?? '',
    facilityId: line.inventory.facilityId ?? '',
  })),
});

/** One order, however often it is sent: the platform makes one of all that comes under its id. */
type Attempt = { id: string; sent: string[] };

/** The quotes of which the platform may have made the order: those of each try. */
export const quotesIn = ({ sent }: Attempt) =>
  sent.flatMap((order) => (JSON.parse(order) as Content).products.map(({ quotationId }) => quotationId));

/** The orders of which nothing was heard, by inquiry. They outlive the page, which can be opened anew to try again. */
const unanswered = new Map<PurchaseInquiryId, Attempt>();

/** Whether an order of the inquiry may have been placed without a word. */
export const isUnsure = (inquiryId: PurchaseInquiryId) => unanswered.has(inquiryId);

/** Whether the platform may have made the order of something else than was sent last. */
export const mayDiffer = ({ sent }: Attempt) => new Set(sent).size > 1;

/**
 * Keeps an inquiry from being ordered twice. After a lost answer the next order goes out under the same id, whatever was
 * changed since: if the first one has been placed, the platform answers with it. A second press on a placed order finds it
 * again, and only what was refused is sent as a new one.
 */
export const createAttempts = () => {
  let placed: Attempt | undefined;
  return {
    begin: (content: Content): Attempt => {
      const order = JSON.stringify(content);
      if (placed?.sent.at(-1) === order) return placed;
      const { id, sent } = unanswered.get(content.intentionInquiryId) ?? { id: newId(), sent: [] };
      const attempt = { id, sent: [...sent, order] };
      unanswered.set(content.intentionInquiryId, attempt);
      return attempt;
    },
    /** Hears what became of it. A refusal says nothing of an earlier try, whose answer was lost. */
    end: ({ intentionInquiryId }: Content, attempt: Attempt, isPlaced: boolean) => {
      placed = isPlaced ? attempt : undefined;
      if (isPlaced || attempt.sent.length === 1) unanswered.delete(intentionInquiryId);
    },
  };
};
