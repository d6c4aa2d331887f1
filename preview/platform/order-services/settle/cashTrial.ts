import type { PromotionTrial, PromotionTrialRequest } from '#/features/inquiries/promotionRecords';
import { onlinePrice } from '../../payment/dueOrders';
import type { Settlement } from './settleEngine';

type Settled = ReturnType<Settlement['look']>;

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
export const toCents = (yuan: number) => Math.round(yuan * 100);

/** The freight of each store, in cents. */
export const freightsOf = ({ validGroups }: Settled) =>
  validGroups.map(({ inquiryItems }) =>
    sum(inquiryItems.map(({ logisticsTotalAmount }) => toCents(logisticsTotalAmount))),
  );

/** What is left of the goods' price when all is taken off, in cents. */
export const goodsLeft = (settled: Settled) => toCents(settled.totalAmount.totalAmount) - sum(freightsOf(settled));

type Asked = PromotionTrialRequest['productItems'];

/** Whether these are the goods of a settlement as it is now. */
const isAbout = ({ validGroups }: Settled, asked: Asked) => {
  const prices = validGroups.flatMap(({ inquiryItems }) =>
    inquiryItems.flatMap((item) =>
      'activityProductItems' in item
        ? item.activityProductItems.flatMap(({ productItems }) =>
            productItems.map(({ productId, adjustmentedUnitPrice }) => `${productId} ${adjustmentedUnitPrice}`),
          )
        : [],
    ),
  );
  return prices.join() === asked.map(({ productId, baseUnitPrice }) => `${productId} ${baseUnitPrice}`).join();
};

const savingOn = (cents: number) => (Math.round(cents) - onlinePrice(cents)) / 100;

/** What paying at once saves. Prices for a piece are rounded: the whole is worked out from the settlement itself. */
export const tryCashPrice = (settlements: Iterable<Settlement>, asked: Asked): PromotionTrial => {
  const lines = asked.map(({ baseUnitPrice, productNumber }) => baseUnitPrice * productNumber * 100);
  const settled = [...settlements].map(({ look }) => look()).find((one) => isAbout(one, asked));
  const goods = settled ? goodsLeft(settled) : Math.round(sum(lines));
  return {
    trialTotalAdjustment: savingOn(goods),
    trialTotalPrice: onlinePrice(goods) / 100,
    promotionCalculateProductItems: asked.map(({ productId }, position) => ({
      productId,
      trialAdjustment: savingOn(lines[position] ?? 0),
    })),
  };
};
