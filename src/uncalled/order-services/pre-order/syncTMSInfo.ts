/*
 * Sends the chosen transport of one warehouse as a LOGISTICS update of the pre-order. It leaves
 * the store alone and ignores the answer; a failed request rejects to the caller.
 */
import { Logger } from '#/core/host/Logger';
import { updatePreOrder } from '#/services/orderService';
import type { PreOrderUpdate, TransportChoice } from '#/services/preOrderRecords';

/** Tells the platform how one warehouse of a store sends its goods. */
export const syncTMSInfo = async (
  optionId: string,
  shopId: string,
  { company, companyId, location, locationId, landing, tmsFee }: TransportChoice,
  { id: facilityId, name: facilityName }: { id: string; name: string },
) => {
  // An empty or absent landing goes out as "N".
  const update = {
    updateType: 'LOGISTICS',
    company,
    companyId,
    facilityId,
    facilityName,
    location,
    locationId,
    landing: landing || 'N',
    shopId,
    tmsFee,
  };
  Logger.log('同步物流信息', update);
  await updatePreOrder(optionId, update as PreOrderUpdate);
};
