/*
 * Names the kinds of adjustment and turns a settlement's adjustments into the reductions shown to
 * the buyer. The object `promotions` does double duty: its keys decide what is summed as
 * promotion, and its entries give AdjustmentMap the names.
 */
import { keyMirror } from '#/core/constants/keyMirror';
import { type Cents, NO_CENTS, sumCents, toCents, type Yuan } from '#/core/format/money';
import type { Adjustment } from '#/features/order-services/settle/settleRecords';

export const AdjustmentType = keyMirror(
  'FLOW',
  'PAY_ONLINE',
  'COUPON',
  'GOLDCOIN',
  'STORE_COUPON',
  'STORE_PROMOTION_FULLOFF',
  'STORE_PROMOTION_FULLDISCOUNT',
  'STORE_PROMOTION_PRE_FULLOFF',
  'INQUIRY_FULLOFF',
  'STORE_CUSTOMIZE_INQ_FULLOFF',
  'STORE_CUSTOMIZE_INQ_COMBO',
  'NAIL_BOX',
  'SCRIBING_PRICE',
  'STRICT_SELECTION_CARD',
);

const promotion = '商家促销';
const promotions = {
  STORE_PROMOTION_FULLOFF: promotion,
  INQUIRY_FULLOFF: promotion,
  STORE_PROMOTION_PRE_FULLOFF: promotion,
  STORE_PROMOTION_FULLDISCOUNT: promotion,
  STORE_CUSTOMIZE_INQ_FULLOFF: promotion,
  STORE_CUSTOMIZE_INQ_COMBO: promotion,
};

/** What a part's own adjustments are called; one without a name is not shown. */
export const AdjustmentMap: Partial<Record<string, string>> = {
  PAY_ONLINE: '现付优惠',
  COUPON: '优惠券抵用',
  GOLDCOIN: '金币抵用',
  STORE_COUPON: '商家优惠券',
  ...promotions,
  STRICT_SELECTION_CARD: '严选折扣卡',
};

/**
 * Amounts stay in cents, so sums carry no floating-point error until they are shown.
 */
export type Reduction = { title: string; amount: Cents /** Its parts follow. */; hasParts?: true; isPart?: true };

/** What is taken off a settlement, kind by kind, so that it adds up to what is to be paid. */
export const toReductions = (adjustments: Adjustment[], goldCoins?: Yuan): Reduction[] => {
  // Kinds that are asked for nowhere below, such as FLOW or NAIL_BOX, enter no line.
  const ofKinds = (...kinds: string[]) =>
    sumCents(
      adjustments
        .filter(({ adjustmentType = '' }) => kinds.includes(adjustmentType))
        .map(({ adjustmentValue }) => toCents(adjustmentValue)),
    );
  const card = ofKinds(AdjustmentType.STRICT_SELECTION_CARD);
  const coupon = ofKinds(AdjustmentType.COUPON);
  // The order is the order on screen, and the two parts must directly follow their heading. Card
  // and coupon count in the heading and again as parts, so adding up the whole list would count
  // them twice.
  const all: Reduction[] = [
    { title: promotion, amount: ofKinds(...Object.keys(promotions)) },
    { title: '商家优惠', amount: ofKinds(AdjustmentType.STORE_COUPON) },
    { title: '栩岚优惠', amount: sumCents([card, coupon]), hasParts: true },
    { title: '严选折扣卡', amount: card, isPart: true },
    { title: '栩岚优惠券', amount: coupon, isPart: true },
    { title: '金币抵用', amount: goldCoins === undefined ? NO_CENTS : toCents(goldCoins) },
    { title: '现付优惠', amount: ofKinds(AdjustmentType.PAY_ONLINE) },
  ];
  // Drops empty kinds. The heading goes when both of its parts are 0 and stays when one is left.
  return all.filter(({ amount }) => amount > 0);
};
