import type { PublishedInquiry } from '#/features/inquiries/purchaseInquiryService';
import type { QuotesPriceDetail } from '#/features/inquiries/quoteRecords';

/** All that an inquiry asked for, as a new one. */
export const toReInquiry = ({ inquiryId, parts }: QuotesPriceDetail): PublishedInquiry => ({
  inquiryId: inquiryId ?? '',
  parts: parts.map(({ qualityPrices }, skuIndex) => ({
    skuIndex,
    intentionQualityIds: qualityPrices.map(({ qualityId }) => qualityId),
    inquiriedQualityIds: [],
  })),
});
