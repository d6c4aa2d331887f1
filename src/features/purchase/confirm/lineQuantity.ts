import { afterCheck, changeLines, withAmount } from '#/features/order-services/purchase-needs/purchaseLines';
import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';
import type { StockCheck, StockCheckResult } from '#/features/order-services/purchase-needs/stockService';

type Group = Pick<PurchaseStoreGroup, 'storeId' | 'invoiceSupport' | 'invoiceNeed'>;

/** Asks whether a line can be had in another quantity. */
export const toLineCheck = (
  { productId, stockId, departureId }: PurchaseQuoteLine,
  { storeId }: Group,
  quantity: number,
  userAddressGeoId: string,
): StockCheck => ({
  storeInfos: [{ storeId, productInfos: [{ productId, quantity, facilityId: stockId || departureId }] }],
  userAddressGeoId,
});

/** The purchase in the quantities that the buyer asks for, also where the stock is still being checked. */
export const asWanted = (purchase: PurchaseConfirm) =>
  changeLines(purchase, (line, group) => {
    const { amount, wanted = amount } = line;
    return wanted === amount ? line : withAmount(line, wanted, group);
  });

/**
 * The line in the quantity that was wanted, as far as it can be had. One that had run out is there again, unless nobody
 * could say how the stock is.
 */
export const afterWanted = (
  former: PurchaseQuoteLine,
  wanted: number,
  group: Group,
  answer: StockCheckResult | undefined,
): PurchaseQuoteLine => {
  const line = { ...former, wanted: undefined };
  if (line.isQuickQuote && line.stockInfos.length === 0 && !answer) return line;
  const checked = answer?.storeInfo[0]?.data[0];
  const inWanted = withAmount({ ...line, stockInfos: line.stockInfo }, wanted, group);
  return checked ? afterCheck(inWanted, checked, group) : inWanted;
};
