/*
 * Takes the user from chosen reference prices to the suppliers' quotes. Where the detail already
 * holds an intentionInquiryId, a press publishes at once; otherwise a question opens first, and
 * confirming it either publishes or, when the prices have grown old, determines them anew. A
 * successful publish is written back through keepPublished, so the next press takes the direct
 * way.
 */
import { useEffect, useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { useSubmit } from '#/core/async/useSubmit';
import { useArrival } from '#/core/page/useArrival';
import { createPublisher } from '#/features/inquiries/publishers';
import { sayPublished, sayPublishingFailed, usePublishInquiry } from '#/features/inquiries/usePublishInquiry';
import type { PriceInquiryId } from '#/services/ids';
import { openQuotes } from './inquiryPages';
import { arePricesOld, validDays } from './priceAge';
import { isChosen, partsToPublish } from './priceChoice';
import type { useInquiryPrices } from './useInquiryPrices';

/** By then the sheet that the press came from has closed: iOS doesn't open a dialog while another one closes. */
const SHEET_CLOSES = 500;

/** The step from reference prices to suppliers' quotes, with the question that comes before the first time. */
export const usePurchaseInquiry = (inquiryId: PriceInquiryId, prices: ReturnType<typeof useInquiryPrices>) => {
  const { detail, rows, load, pricedAt, priceAgain, keepPublished } = prices;
  // The kind of question is kept beside its text, so confirming answers the question that was
  // shown, even if the prices have changed since.
  const [question, setQuestion] = useState({ isOpen: false, text: '', isAboutPrices: false });
  // Survives renders, so that a second press can replace the pending timer and leaving the page
  // can clear it.
  const opening = useRef<ReturnType<typeof Timer.setTimeout>>(undefined);
  useEffect(() => () => Timer.clearTimeout(opening.current), []);
  const arrive = useArrival();

  const publishInquiry = usePublishInquiry(createPublisher);
  const { submit: publish } = useSubmit(
    async () => {
      if (!rows.some(isChosen)) return;
      // Spreading a missing id adds no field: a first publish goes out without intentionInquiryId,
      // a repeated one names the inquiry that exists.
      const known = detail.intentionInquiryId && { intentionInquiryId: detail.intentionInquiryId };
      const published = await publishInquiry({ inquiryId, ...known, parts: partsToPublish(rows) });
      if (!published) return;
      keepPublished(published);
      if (await openQuotes(arrive, published)) load();
      else sayPublished();
    },
    { staysOpen: true, onFailure: sayPublishingFailed },
  );

  const askFirst = () => {
    const isAboutPrices = arePricesOld(detail, pricedAt);
    const text = isAboutPrices
      ? `您的配件参考价格查询时间已超过${validDays(detail)}天，确定询价将会刷新您的配件参考价信息~`
      : '确定采购后，将由专人实时为您报出准确价格~';
    Timer.clearTimeout(opening.current);
    opening.current = Timer.setTimeout(() => setQuestion({ isOpen: true, text, isAboutPrices }), SHEET_CLOSES);
  };

  return {
    question,
    closeQuestion: () => setQuestion((current) => ({ ...current, isOpen: false })),
    // Determining prices anew doesn't publish. The user has to press again, and pricedAt then
    // counts towards the age of the prices.
    confirmQuestion: () => (question.isAboutPrices ? priceAgain() : publish()),
    clickPurchaseInquiry: () => (detail.intentionInquiryId ? publish() : askFirst()),
  };
};
