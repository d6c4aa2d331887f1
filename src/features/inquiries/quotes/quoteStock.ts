import { IQuoteArrivalType, IQuoteSourceType, type QuotePriceItem } from '#/features/inquiries/quoteRecords';

export type Stock = Pick<QuotePriceItem, 'source' | 'productType' | 'arrivalTime' | 'inventory'>;

export const isByHand = ({ source }: Stock) => source === IQuoteSourceType.MANUALLY;

/** Whether the supplier has yet to fetch the part. */
export const isShowDispatch = (quote: Stock) =>
  isByHand(quote) && quote.productType === IQuoteArrivalType.DISPATCH_GOODS;

export const dispatchText = ({ arrivalTime }: Stock) => (arrivalTime == null ? '调货' : `调货${arrivalTime}天发`);

/** Only a quote that the stock made by itself runs out: a supplier who quotes by hand stands by it. */
export const isSoldOut = (quote: Stock) => !isByHand(quote) && (quote.inventory.availableToPromiseTotal ?? 0) <= 0;

/** What is said of a quote's stock, and whether the part has yet to come. */
export const stockOf = (quote: Stock): { text: string; isAwaited?: boolean } => {
  const { inventory } = quote;
  if (isShowDispatch(quote)) return { text: dispatchText(quote), isAwaited: true };
  if (isSoldOut(quote)) return { text: '已售罄' };
  const isCountKept = isByHand(quote) || inventory.showInvOrNo === 'N';
  return { text: isCountKept ? '有货' : String(inventory.availableToPromiseTotal) };
};
