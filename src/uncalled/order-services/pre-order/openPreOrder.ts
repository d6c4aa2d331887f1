import type { Address } from '#/features/order-services/logistics/logisticsRequests';
import { isInquiryProductDisabled } from '#/features/order-services/purchase-needs/purchaseLines';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import type { PreOrder } from '#/services/preOrderRecords';
import { initPreOrderData, setSelectedAddressId } from '#/store/actions';
import { getOrUpdateAddress } from '#/store/userActions';
import { fill, mallRoad, needsRoad, productRoad, type Road, tyreRoad } from './fillPreOrder';
import { createPreOrder } from './preOrderRequest';
import type { MallSource, NeedsSource, PreOrderSource, ProductSource, TyreSource } from './preOrderSources';
import type { PreOrderThunk } from './preOrderStore';

/** The quotes of the purchase in progress that are chosen and can still be bought. */
export const chosenNeeds = (): PreOrderThunk<NeedsSource> => (_dispatch, getState) => {
  const purchase = getState().purchaseConfirm as unknown as NeedsSource;
  const isWanted = (line: object) => {
    const quote = line as PurchaseQuoteLine;
    return quote.selected && !isInquiryProductDisabled(quote);
  };
  const needs = purchase.needs
    .map((need) => ({
      ...need,
      quoteResults: need.quoteResults.filter(isWanted).map((line) => ({ ...line, amount: line.amount || 1 })),
    }))
    .filter(({ quoteResults }) => quoteResults.length > 0);
  return { ...purchase, origin: undefined, needs };
};

/** The address that the buyer's orders go to. */
const takeDefaultAddress = (): PreOrderThunk<Promise<Address>> => async (dispatch) => {
  const { defaultAddress = {}, defaultAddressId } = await dispatch(getOrUpdateAddress());
  dispatch(setSelectedAddressId(defaultAddress.id ?? defaultAddressId));
  return defaultAddress;
};

/** Fills a pre-order that the platform has opened already, as after a change of its address. */
const resume =
  <Source>(road: Road<Source>, source: Source, preOrder: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    const receiver = address ?? (await dispatch(takeDefaultAddress()));
    dispatch(initPreOrderData(preOrder));
    await dispatch(fill(road, preOrder, source, receiver));
  };

/** Has a pre-order opened for quotes while the address is looked up. Gives what it is filled with. */
const openForQuotes =
  (source: PreOrderSource, keepsAddress: boolean): PreOrderThunk<Promise<[PreOrder, Address]>> =>
  async (dispatch, getState) => {
    const { selectedAddress } = getState().user as { selectedAddress?: Address };
    if (keepsAddress && selectedAddress) return [await createPreOrder(source), selectedAddress];
    const [preOrder, { defaultAddress = {}, defaultAddressId }] = await Promise.all([
      createPreOrder(source),
      dispatch(getOrUpdateAddress()),
    ]);
    dispatch(setSelectedAddressId(defaultAddressId));
    return [preOrder, defaultAddress];
  };

/** Opens the pre-order of the quotes that are chosen of an inquiry. The user sees it before it is filled. */
export const initPreOrder =
  (keepsAddress: boolean, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    const source = dispatch(chosenNeeds());
    if (known) return dispatch(resume(needsRoad, source, known, address));
    const [preOrder, receiver] = await dispatch(openForQuotes(source, keepsAddress));
    dispatch(initPreOrderData(preOrder));
    dispatch(fill(needsRoad, preOrder, source, receiver));
  };

export const initPreOrderForTyreInquiry =
  (keepsAddress: boolean, source: TyreSource, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    if (known) return dispatch(resume(tyreRoad, source, known, address));
    const [preOrder, receiver] = await dispatch(openForQuotes(source, keepsAddress));
    dispatch(initPreOrderData(preOrder));
    await dispatch(fill(tyreRoad, preOrder, source, receiver));
  };

const openForGoods =
  <Source extends MallSource | ProductSource>(road: Road<Source>) =>
  (source: Source, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    if (known) return dispatch(resume(road, source, known, address));
    const receiver = address ?? (await dispatch(takeDefaultAddress()));
    const preOrder = await createPreOrder(source);
    dispatch(initPreOrderData(preOrder));
    dispatch(fill(road, preOrder, source, receiver));
  };

export const initPreOrderForShoppingCart = openForGoods(mallRoad);
export const initPreOrderForActivity = openForGoods(productRoad);
