import { useEffect, useEffectEvent, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { getInvoiceAvailableInfo, type InvoiceInfo } from '#/features/order-services/invoice/invoiceService';
import type { StoreId } from '#/services/ids';

/** How much is still missing until each store writes an invoice. A store of which nothing is known has no entry. */
export const useInvoiceInfos = (storeIds: StoreId[]) => {
  const [infos, setInfos] = useState<Partial<Record<StoreId, InvoiceInfo>>>({});
  const [asked] = useState(() => new Set<StoreId>());
  const stores = storeIds.join();

  const ask = useEffectEvent(() => {
    for (const storeId of storeIds.filter((id) => !asked.has(id))) {
      asked.add(storeId);
      getInvoiceAvailableInfo(storeId).then(([info]) => {
        if (info) setInfos((current) => ({ ...current, [storeId]: info }));
      }, reportBug);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked when there are other stores
  useEffect(() => ask(), [stores]);
  return infos;
};
