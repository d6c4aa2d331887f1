import type { InquiryId } from '#/services/ids';
import type { Thunk } from '#/store/AppStore';
import type { ProductSet } from './masterDataService';
import { fetchProductSet, productSetActions } from './productSetActions';
import { getInquiryConciseDetails } from './spareInquiryService';

// Actions that are agreed on and that nothing dispatches yet: each moves to its live neighbour with its first caller.

const vinOf = async (inquiryId: InquiryId) => (await getInquiryConciseDetails(inquiryId)).data?.vin ?? '';

export const updateProductSetsByInquiryId =
  (inquiryId: InquiryId, productSetId: string): Thunk<Promise<void>> =>
  async (dispatch) =>
    dispatch(productSetActions.updateProductSets(await vinOf(inquiryId), productSetId));
export const getProductSetsByInquiryId =
  (inquiryId: InquiryId, productSetId: string): Thunk<Promise<ProductSet>> =>
  async () =>
    fetchProductSet(await vinOf(inquiryId), productSetId);
