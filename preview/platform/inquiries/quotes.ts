/*
 * Publishes a purchase inquiry from a price inquiry and reads purchase inquiries back. An id that
 * finds nothing gets the same refusal on both routes.
 */
import { ErrorCode } from '#/core/http/ErrorCode';
import type { PublishedInquiry } from '#/features/inquiries/purchaseInquiryService';
import { ok, type Routes, refused } from '../routing';
import type { InquiryRecords } from './inquiryRecords';

const unknownInquiry = refused(ErrorCode.NOT_EXIST_INQUIRY_ID, '采购询价单不存在');

export const quoteRoutes = ({ prices, publish, look }: InquiryRecords): Routes => ({
  'POST /inquiries': ({ body }) => {
    const request = body as PublishedInquiry;
    const inquiry = prices.get(request.inquiryId);
    if (!inquiry) return unknownInquiry;
    return ok({ intentionInquiryId: publish(inquiry, request).intentionInquiryId });
  },
  'GET /quote/:id': ({ params: { id = '' } }) => {
    // A look is no plain read: quotes that were asked for arrive with it.
    const purchase = look(id);
    return purchase ? ok(purchase) : unknownInquiry;
  },
});
