/*
 * Answers requests about price inquiries: lists and creates them, adds parts, reads one or prices
 * it anew. The records that are passed in hold the state.
 */
import { ErrorCode } from '#/core/http/ErrorCode';
import type { AddedParts, InquiryPriceListEntry, NewPriceInquiry } from '#/features/identification/epcService';
import { type Call, ok, type Routes, refused } from '../routing';
import type { InquiryRecords, PriceInquiry } from './inquiryRecords';

/**
 * The list shows no parts, only their names joined into one text.
 */
const toListEntry = ({ parts, ...inquiry }: PriceInquiry): InquiryPriceListEntry => ({
  ...inquiry,
  partsName: parts.map(({ partsName }) => partsName).join('，'),
});

export const referencePriceRoutes = ({ prices, create, addParts, priceAgain }: InquiryRecords): Routes => {
  // Wraps an answer that needs an existing inquiry, so that a missing or unknown id is refused
  // before anything is changed.
  const withInquiry =
    (answer: (inquiry: PriceInquiry, call: Call) => unknown) =>
    (call: Call): unknown => {
      const inquiry = prices.get(call.params.id ?? '');
      return inquiry ? answer(inquiry, call) : refused(ErrorCode.NOT_EXIST_INQUIRY_ID, '询价单不存在');
    };
  return {
    'GET /inquiry_price/inquiries': () =>
      ok([...prices.values()].map(toListEntry).sort((one, other) => (other.updateTime ?? 0) - (one.updateTime ?? 0))),
    'POST /inquiry_price': ({ body }) => ok({ inquiryId: create(body as Partial<NewPriceInquiry>).inquiryId }),
    'PUT /inquiry_price/add/:id': withInquiry((inquiry, { body }) => {
      addParts(inquiry, (body as AddedParts).parts);
      return ok({ inquiryId: inquiry.inquiryId });
    }),
    'GET /inquiry_price/:id': withInquiry(ok),
    'PUT /inquiry_price/:id': withInquiry((inquiry) => {
      // The answer carries the same object that was priced, so pricing has to come first.
      priceAgain(inquiry);
      return ok(inquiry);
    }),
  };
};
