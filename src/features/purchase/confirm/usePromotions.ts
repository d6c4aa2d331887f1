import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { latestOfEach } from '#/core/async/latestOfEach';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { reportBug } from '#/core/host/reportBug';
import { dataOf } from '#/core/http/answerOf';
import { useIsOpen } from '#/core/page/useIsOpen';
import { getCalculationInfo } from '#/features/inquiries/inquiryService';
import type { InquiryFreight, Recommendation, Summaries } from '#/features/inquiries/promotionRecords';
import {
  changeLines,
  findLine,
  isInquiryProductDisabled,
} from '#/features/order-services/purchase-needs/purchaseLines';
import type { QuoteId } from '#/services/ids';
import {
  nameMatches,
  type Pick,
  toCalculation,
  toLineCalculation,
  updateSelectedSKUPromotion,
  updateUnSelectedSKUPromotion,
  withOffers,
} from './promotionChoice';
import { quantitiesOf } from './purchaseTotals';
import type { PurchaseStore } from './usePurchaseStore';

type Calculated = {
  /** The lines and quantities that were asked for last. */
  askedFor: string;
  promotionDetail: Recommendation;
  summaries: Partial<Summaries>;
  inquiryFreights: InquiryFreight[];
};

const nothing: Calculated = {
  askedFor: '',
  promotionDetail: { promotionMatches: [] },
  summaries: {},
  inquiryFreights: [],
};

const calculate = async (...request: Parameters<typeof getCalculationInfo>) =>
  dataOf(await getCalculationInfo(...request));

/** Which promotions are in force, and what the purchase comes to with them. */
export const usePromotions = ({ purchase, read, change }: PurchaseStore) => {
  const [calculated, setCalculated] = useState(nothing);
  const [calculateAll] = useState(() => latestOnly(calculate));
  const [calculateOne] = useState(() =>
    latestOfEach<QuoteId, Parameters<typeof calculate>, Awaited<ReturnType<typeof calculate>>>(calculate),
  );
  const newest = useRef<Promise<void>>(undefined);
  const inForce = useRef(nothing.promotionDetail);
  const isOpen = useIsOpen();

  const runAll = async (pick?: Pick) => {
    const asked = read();
    const askedFor = quantitiesOf(asked);
    if (!askedFor) {
      calculateAll.cancel();
      inForce.current = nothing.promotionDetail;
      setCalculated(nothing);
      return;
    }
    setCalculated((current) => ({ ...current, askedFor }));
    const answer = await calculateAll(toCalculation(asked, pick)).catch(reportBug);
    if (answer === overtaken || !isOpen()) return;
    // Something was changed meanwhile, and nothing was asked for it: this answer is about another purchase.
    if (!answer || quantitiesOf(read()) !== askedFor) {
      setCalculated((current) => ({ ...current, summaries: {} }));
      return;
    }
    const offered = withOffers(read(), answer);
    const promotionDetail = nameMatches(offered, answer.recommend);
    change((current) => updateSelectedSKUPromotion(withOffers(current, answer), promotionDetail));
    inForce.current = promotionDetail;
    setCalculated({
      askedFor,
      promotionDetail,
      summaries: answer.summaries ?? {},
      inquiryFreights: answer.productItems.length > 0 ? answer.inquiryFreights : [],
    });
  };

  /** Works out everything that is bought. */
  const fetchPurchaseDiscountCalculation = (pick?: Pick) => {
    newest.current = runAll(pick);
    return newest.current;
  };

  /** Learns what a line that isn't ticked could use. */
  const runOne = async (quoteId: QuoteId, code?: string) => {
    const found = findLine(read(), quoteId);
    if (!found || isInquiryProductDisabled(found.line)) return false;
    const answer = await calculateOne(quoteId, toLineCalculation(read(), found, code)).catch(reportBug);
    if (!answer || answer === overtaken || !isOpen()) return false;
    change((current) => withOffers(current, answer));
    return true;
  };

  const isTicked = (quoteId: QuoteId) => findLine(read(), quoteId)?.line.selected;

  const resetPromotionList = useEffectEvent(() =>
    change((current) => changeLines(current, (line) => ({ ...line, promotionList: [] }))),
  );
  useEffect(() => () => resetPromotionList(), []);

  // What the platform has worked out holds for the lines and quantities that it was asked for, and for no others.
  const isValid = calculated.askedFor === quantitiesOf(purchase);

  return {
    promotionDetail: calculated.promotionDetail,
    summaries: isValid ? calculated.summaries : nothing.summaries,
    inquiryFreights: calculated.inquiryFreights,
    fetchPurchaseDiscountCalculation,
    /** After a change of what is ticked, or of one line's quantity. */
    getRecommendPromotionDetail: (quoteId?: QuoteId) => {
      if (quoteId !== undefined && !isTicked(quoteId)) runOne(quoteId);
      // Assumed: without a city of delivery the platform has no promotions to propose.
      else if (read().defaultAddress.cityGeoId) fetchPurchaseDiscountCalculation();
    },
    modifySKUPromotion: async (quoteId: QuoteId, code: string) => {
      const pick = { quoteId, code };
      if (isTicked(quoteId)) await fetchPurchaseDiscountCalculation(pick);
      else if (await runOne(quoteId, code)) change((current) => updateUnSelectedSKUPromotion(current, pick));
    },
    /** The promotions in force, once nothing is being worked out any more. */
    getPromotionsInForce: async () => {
      for (let last: typeof newest.current; last !== newest.current; ) {
        last = newest.current;
        await last;
      }
      return inForce.current;
    },
  };
};
