import type { HostQuote } from '#/features/order-services/purchase-needs/purchaseRecords';

const brandQualities = ['EXTERNAL_BRAND', 'INTERNAL_BRAND'];

/** A quote's quality; all parts by a brand share one name. */
export const qualityName = ({ partsBrandQualityId, partsBrandQuality }: HostQuote) =>
  brandQualities.includes(partsBrandQualityId) ? '品牌件' : partsBrandQuality;
