/*
 * Loads a kit and either stores it or hands it back. `fetchProductSet` does the shared work of
 * unwrapping the answer and rejecting an empty one; the thunks differ in where the VIN comes from
 * and whether the result is dispatched.
 */
import type { InquiryId } from '#/services/ids';
import type { Thunk } from '#/store/AppStore';
import { updateProductSetsData } from '#/store/actions';
import { getInquiryConciseDetails } from './inquiryService';
import { getProductSets, type ProductSet } from './masterDataService';

export const fetchProductSet = async (vin: string, productSetId: string): Promise<ProductSet> => {
  const answer = await getProductSets(vin, productSetId);
  // A bare record has `products` at its top level; an envelope keeps the record under `data`.
  const productSet = 'products' in answer ? answer : answer.data;
  // What is stored is never asked for again, so a refusal must not be.
  if (!productSet?.products) throw new Error(`No product set ${productSetId}`);
  return productSet;
};

export const productSetActions = {
  updateProductSets:
    (vin: string, productSetId: string): Thunk<Promise<void>> =>
    async (dispatch) => {
      // The fetch is awaited before the dispatch, so a failure rejects the thunk and leaves the
      // store unchanged.
      dispatch(updateProductSetsData(productSetId, await fetchProductSet(vin, productSetId)));
    },
};

/**
 * A missing VIN becomes an empty string, and the kit is still requested with it.
 */
const vinOf = async (inquiryId: InquiryId) => (await getInquiryConciseDetails(inquiryId)).data?.vin ?? '';

export const updateProductSetsByInquiryId =
  (inquiryId: InquiryId, productSetId: string): Thunk<Promise<void>> =>
  async (dispatch) =>
    dispatch(productSetActions.updateProductSets(await vinOf(inquiryId), productSetId));
/**
 * Returns the kit without dispatching, so the store does not learn of it.
 */
export const getProductSetsByInquiryId =
  (inquiryId: InquiryId, productSetId: string): Thunk<Promise<ProductSet>> =>
  async () =>
    fetchProductSet(await vinOf(inquiryId), productSetId);
