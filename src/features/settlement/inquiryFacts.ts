import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import type { ProductNotes } from './settle/productNotes';

/** An inquiry without an id of its own is known by its first part's; for display and remarks, never for the platform. */
export const inquiryIdOf = ({ inquiryId, productItems: [first] }: SettleInquiryItem) =>
  inquiryId || first?.exAttrs?.INQUIRY || '';

export const carInfoOf = ({ productItems: [first] }: SettleInquiryItem, notes: ProductNotes) => {
  const { engineType, carModelName } = notes.get(first?.productId ?? '') ?? {};
  return engineType || carModelName || '--';
};
