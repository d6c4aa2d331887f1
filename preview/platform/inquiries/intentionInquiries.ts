/*
 * Lists the purchase inquiries of the session by page, as rows for the app. It reads the records
 * directly and not through `look`, so opening the list doesn't bring quotes any closer.
 */
import { pageOf } from '../listPages';
import { ok, type Routes } from '../routing';
import type { InquiryRecords, PurchaseInquiry } from './inquiryRecords';

const stateTexts: Record<string, string> = { UNQUOTE: '报价中', QUOTE: '已报价', ORDERED: '已下单', EXPIRED: '已过期' };

/**
 * `index` is the place on the page, not in the whole list: the second row gets its time as text,
 * the first and third as a number.
 */
const toRow = (purchase: PurchaseInquiry, index: number) => {
  const { intentionInquiryId, intentionInquiryStatusId = '', vin, carBrandLogo, askedTime, parts } = purchase;
  // A state that this app doesn't know yet.
  const isNew = intentionInquiryId.endsWith('66');
  return {
    id: intentionInquiryId,
    carPicture: carBrandLogo ?? null,
    carModelName: purchase.carModelName ?? null,
    vin: vin ?? null,
    state: isNew ? 'AUDITING' : intentionInquiryStatusId,
    stateDesc: isNew ? '审核中' : stateTexts[intentionInquiryStatusId],
    parts: parts.map(({ partsName }) => partsName ?? null),
    // The platform sends times as numbers and as texts.
    inquirydata: index % 2 ? String(askedTime) : askedTime,
  };
};

export const intentionInquiryRoutes = ({ purchases }: InquiryRecords): Routes => ({
  'GET /intention_inquiry': ({ query }) => {
    // Takes the inquiries in the order in which they were added, and offers id and VIN to the
    // search.
    const { rows, more, total } = pageOf([...purchases.values()], query.queryString, query, {
      timeOf: ({ askedTime }) => askedTime,
      searched: ({ intentionInquiryId, vin }) => [intentionInquiryId, vin],
    });
    return ok({ result: rows.map(toRow), total, ...more });
  },
});
