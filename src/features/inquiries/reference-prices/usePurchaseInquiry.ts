import { useEffect, useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { useSubmit } from '#/core/async/useSubmit';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { useIsOpen } from '#/core/page/useIsOpen';
import { publishInquiry } from '#/features/inquiries/purchaseInquiryService';
import type { PriceInquiryId } from '#/services/inquiryIds';
import { tohasInquiryPage } from './inquiryPages';
import { arePricesOld, validDays } from './priceAge';
import { isChosen, partsToPublish } from './priceChoice';
import type { useInquiryPrices } from './useInquiryPrices';

/** By then the sheet that the press came from has closed: iOS doesn't open a dialog while another one closes. */
const SHEET_CLOSES = 500;

/** The step from reference prices to suppliers' quotes, with the question that comes before the first time. */
export const usePurchaseInquiry = (inquiryId: PriceInquiryId, prices: ReturnType<typeof useInquiryPrices>) => {
  const { detail, rows, load, priceAgain, keepPublished } = prices;
  const [question, setQuestion] = useState({ isOpen: false, text: '', isAboutPrices: false });
  const opening = useRef<ReturnType<typeof Timer.setTimeout>>(undefined);
  useEffect(() => () => Timer.clearTimeout(opening.current), []);
  const isOpen = useIsOpen();

  const { submit: publish } = useSubmit(
    async () => {
      if (!rows.some(isChosen)) return;
      const { intentionInquiryId } = detail;
      const parts = partsToPublish(rows);
      const answer = await publishInquiry({ inquiryId, ...(intentionInquiryId && { intentionInquiryId }), parts });
      const { errorCode, data, message } = answer;
      if (errorCode !== ErrorCode.SUCCESS || !data) {
        Toast.info(message || '发布采购询价失败');
        return;
      }
      if (!isOpen()) return;
      if (data.intentionInquiryId) keepPublished(data.intentionInquiryId);
      tohasInquiryPage(data.intentionInquiryId);
      load();
    },
    { staysOpen: true, onFailure: () => Toast.info('发布采购询价失败') },
  );

  const askFirst = () => {
    const isAboutPrices = arePricesOld(detail);
    const text = isAboutPrices
      ? `您的配件参考价格查询时间已超过${validDays(detail)}天，确定询价将会刷新您的配件参考价信息~`
      : '确定采购后，将由专人实时为您报出准确价格~';
    Timer.clearTimeout(opening.current);
    opening.current = Timer.setTimeout(() => setQuestion({ isOpen: true, text, isAboutPrices }), SHEET_CLOSES);
  };

  return {
    question,
    closeQuestion: () => setQuestion((current) => ({ ...current, isOpen: false })),
    confirmQuestion: () => (question.isAboutPrices ? priceAgain() : publish()),
    clickPurchaseInquiry: () => (detail.intentionInquiryId ? publish() : askFirst()),
  };
};
