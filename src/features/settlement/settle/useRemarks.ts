import { useState } from 'react';
import type { BuyerRemark } from '#/features/order-services/settle/settleRequests';

/** What the buyer tells a store, by inquiry. */
type StoreRemarks = Partial<Record<string, string>>;

/** What the buyer tells the stores. It lives beside the settlement, whatever is changed there. */
export const useRemarks = () => {
  const [remarks, setRemarks] = useState<Partial<Record<string, StoreRemarks>>>({});
  return {
    remarks,
    onBuyerRemarkChange: ({ storeId, inquiryId, remark }: BuyerRemark) =>
      setRemarks((current) => ({ ...current, [storeId]: { ...current[storeId], [inquiryId]: remark } })),
    remarksToSend: Object.entries(remarks).flatMap(([storeId, ofStore = {}]) =>
      Object.entries(ofStore).flatMap(([inquiryId, remark]): BuyerRemark[] =>
        remark ? [{ storeId, inquiryId, remark }] : [],
      ),
    ),
  };
};
