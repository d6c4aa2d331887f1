import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';

const brandQualities = ['EXTERNAL_BRAND', 'INTERNAL_BRAND'];

/** A line's quality; all parts by a brand share one name. */
export const qualityName = ({ partsBrandQualityId, partsBrandQuality }: PurchaseQuoteLine) =>
  brandQualities.includes(partsBrandQualityId) ? '品牌件' : partsBrandQuality;
