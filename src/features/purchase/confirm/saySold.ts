import { Toast } from '#/core/host/Toast';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import type { SoldIn } from '#/features/order-services/purchase-needs/stockQuantities';

type Lines = { line: PurchaseQuoteLine }[];

const inWords = ({ min, unit }: SoldIn) => (unit > 1 ? `整箱销售，每箱${unit}件` : `${min}件起订`);

/** Says of each line that isn't sold in its quantity how it is, and names the parts of which there were more `before`. */
export const saySold = (lines: Lines, before: Lines = []) => {
  const said = lines.flatMap(({ line: { needsName, soldIn } }) => (soldIn ? `${needsName}${inWords(soldIn)}` : []));
  const amounts = new Map(lines.map(({ line }) => [line.quoteId, line.amount]));
  const short = before.filter(({ line }) => (amounts.get(line.quoteId) ?? 0) < line.amount);
  if (short.length > 0) said.push(`以下商品库存不足或已下架：${short.map(({ line }) => line.needsName).join('、')}`);
  if (said.length > 0) Toast.info(said.join('\n'), 3);
};
