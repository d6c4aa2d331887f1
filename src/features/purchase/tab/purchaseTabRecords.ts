import { flag, listOf, number, or, type Read, record, text, texts, time } from '#/core/format/readers';
import type { IInquiryStatus } from '#/features/inquiries/quoteRecords';
import type { PurchaseInquiryId } from '#/services/ids';

export type QueryStatus = keyof typeof IInquiryStatus;

/** What every page of both lists says of the pages after it. */
const more = {
  hasNextPage: or(flag, false),
  /** The time at which the first page was taken: with it, further pages come from the same list. */
  endTime: or(text, ''),
};
/** A last page that is not named does not limit. */
const lastPage = or(number, Number.POSITIVE_INFINITY);

const intentionInquiry = record({
  id: text<PurchaseInquiryId>,
  carPicture: text,
  carModelName: text,
  vin: text,
  state: text<QueryStatus>,
  stateDesc: text,
  parts: texts,
  inquirydata: time,
});
export type IntentionInquiry = Read<typeof intentionInquiry>;
export const intentionInquiryPage = record({ ...more, result: or(listOf(intentionInquiry), []), total: lastPage });

const orderRow = record({
  orderId: text,
  carBrandLogo: text,
  carModelName: text,
  vin: text,
  productsName: text,
  /** How many kinds of parts. */
  productsNum: number,
  totalAmount: number,
  updateTime: time,
});
export type OrderRow = Read<typeof orderRow>;
export const orderPage = record({ ...more, content: or(listOf(orderRow), []), totalPages: lastPage });
