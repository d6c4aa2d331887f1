/*
 * Collects loaded product sets under their ids until a reset empties the collection.
 */
import { actionTypes } from './actionTypes';
import type { AnyAction } from './anyAction';

/** The product sets loaded for quotes, by their id. */
export type ProductSetsState = Record<string, unknown>;

const noSets: ProductSetsState = {};

export const productSets = (state: ProductSetsState = noSets, action: AnyAction): ProductSetsState => {
  switch (action.type) {
    case actionTypes.UPDATE_PRODUCT_SETS_DATA:
      // The copy gives selectors a new reference to notice; a set that arrives again under the
      // same id replaces the earlier one.
      return { ...state, [action.productSetId as string]: action.productSet };
    case actionTypes.RESET_ALL:
      return noSets;
    default:
      return state;
  }
};
