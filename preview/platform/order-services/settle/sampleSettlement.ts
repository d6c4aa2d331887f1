import { createSampleAddresses } from '../../address/addresses';
import { sampleSettles, storesOf } from './orderedStores';
import { createSettlement } from './settleEngine';

/** A settlement as it is before anything is chosen, for pages and pieces that show parts of one. */
export const sampleSettlement = (settleId: string = sampleSettles.threeStores) =>
  createSettlement(settleId, storesOf(settleId) ?? [], createSampleAddresses());
