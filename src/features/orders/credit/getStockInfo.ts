import { dispatchText, isByHand, isShowDispatch, type Stock } from '#/features/inquiries/quotes/quoteStock';

/** What an order line says of its stock. Unlike a quote it can be short of goods without being withdrawn. */
export const getStockInfo = (goods: Stock) => {
  if (isShowDispatch(goods)) return dispatchText(goods);
  if (isByHand(goods)) return '有货';
  const { availableToPromiseTotal: count, showInvOrNo } = goods.inventory;
  if (count === 0) return '缺货';
  return count !== undefined && count > 0 && showInvOrNo === 'Y' ? String(count) : '有货';
};
