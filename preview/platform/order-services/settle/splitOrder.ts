import type { NewOrder } from '../../orders/orderBook';
import { onlinePrice } from '../../payment/dueOrders';
import { freightsOf, goodsLeft, sum, toCents } from './cashTrial';
import type { Settlement } from './settleEngine';

/** An amount in shares like these; the last takes what is left over. */
const shareOut = (whole: number, weights: number[]) => {
  let rest = whole;
  return weights.map((weight, position) => {
    const share = position === weights.length - 1 ? rest : Math.round((whole * weight) / sum(weights));
    rest -= share;
    return share;
  });
};

/** An order for each store. It pays its own freight, and its share of what is left of the goods' price. */
export const splitOrder = ({ stores, look }: Settlement): NewOrder[] => {
  const settled = look();
  const freights = freightsOf(settled);
  const goods = goodsLeft(settled);
  const weights = settled.validGroups.map(({ inquiryItems }) =>
    sum(inquiryItems.map(({ productTotalAmount }) => toCents(productTotalAmount))),
  );
  const shares = shareOut(goods, weights);
  const onlineShares = shareOut(onlinePrice(goods), weights);
  return settled.validGroups.map(({ storeId, storeName }, position) => {
    const freight = freights[position] ?? 0;
    const lines = stores.find((store) => store.storeId === storeId)?.lines.filter(({ unavailable }) => !unavailable);
    return {
      storeId,
      storeName,
      amount: (shares[position] ?? 0) + freight,
      online: (onlineShares[position] ?? 0) + freight,
      inquiryId: lines?.[0]?.inquiryId,
      productNameList: lines?.map(({ productName }) => productName) ?? [],
    };
  });
};
