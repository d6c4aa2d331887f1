import { IQuoteArrivalType, IQuoteSourceType, type QuotePriceItem } from '#/features/inquiries/quoteRecords';

type Stock = Pick<QuotePriceItem, 'source' | 'productType' | 'arrivalTime' | 'inventory'>;

const isByHand = ({ source }: Stock) => source === IQuoteSourceType.MANUALLY;

/** Only a quote that the stock made by itself runs out: a supplier who quotes by hand stands by it. */
export const isSoldOut = (quote: Stock) => !isByHand(quote) && (quote.inventory.availableToPromiseTotal ?? 0) <= 0;

/** What is said of a quote's stock, and whether the part has yet to come. */
export const stockOf = (quote: Stock): { text: string; isAwaited?: boolean } => {
  const { productType, arrivalTime, inventory } = quote;
  if (isByHand(quote) && productType === IQuoteArrivalType.DISPATCH_GOODS) {
    return { text: arrivalTime == null ? '调货' : `调货${arrivalTime}天发`, isAwaited: true };
  }
  if (isSoldOut(quote)) return { text: '已售罄' };
  const isCountKept = isByHand(quote) || inventory.showInvOrNo === 'N';
  return { text: isCountKept ? '有货' : String(inventory.availableToPromiseTotal) };
};
