import { type Cents, sumCents, timesCents, toCents, toYuan } from '#/core/format/money';
import type { QuoteHandOver, QuotePriceItem, QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import type { CreditOrderRequest } from '#/features/orders/credit/creditOrderService';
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

/** The ids of orders of which nothing was heard. They outlive the page, which can be opened anew to try again. */
const unanswered = new Map<string, string>();

/**
 * The same order keeps its id, so that the platform knows it again after a lost answer and after a second press. Only one
 * that was refused is sent as a new one.
 */
export const createRequestIds = () => {
  let placed: { order: string; id: string } | undefined;
  return {
    idOf: (content: Content) => {
      const order = JSON.stringify(content);
      if (placed?.order === order) return placed.id;
      const id = unanswered.get(order) ?? newId();
      unanswered.set(order, id);
      return id;
    },
    /** Hears what became of the order. */
    settle: (content: Content, isPlaced: boolean) => {
      const order = JSON.stringify(content);
      const id = unanswered.get(order) ?? placed?.id;
      unanswered.delete(order);
      placed = isPlaced && id ? { order, id } : undefined;
    },
  };
};
