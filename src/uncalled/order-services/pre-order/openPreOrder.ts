import { latestOnly, overtaken } from '#/core/async/latestOnly';
import type { Address } from '#/features/order-services/logistics/logisticsRequests';
import { isInquiryProductDisabled } from '#/features/order-services/purchase-needs/purchaseLines';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import type { PreOrder } from '#/services/preOrderRecords';
import { initPreOrderData, setSelectedAddressId } from '#/store/actions';
import { getOrUpdateAddress } from '#/store/userActions';
import { fillInLine } from './fillPreOrder';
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

/** Of two pre-orders that are opened the newer one counts, whichever the platform has made first. */
const create = latestOnly(createPreOrder);
type Opened = [preOrder: PreOrder | typeof overtaken, address: Address];

/** Has a pre-order opened for quotes while the address is looked up. */
const openForQuotes =
  (source: PreOrderSource, keepsAddress: boolean): PreOrderThunk<Promise<Opened>> =>
  async (dispatch, getState) => {
    const { selectedAddress } = getState().user as { selectedAddress?: Address };
    if (keepsAddress && selectedAddress) return [await create(source), selectedAddress];
    const [preOrder, { defaultAddress = {}, defaultAddressId }] = await Promise.all([
      create(source),
      dispatch(getOrUpdateAddress()),
    ]);
    dispatch(setSelectedAddressId(defaultAddressId));
    return [preOrder, defaultAddress];
  };

/** The user sees a pre-order before it is filled. */
const show =
  (source: PreOrderSource, [preOrder, address]: Opened): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    if (preOrder === overtaken) return;
    dispatch(initPreOrderData(preOrder));
    await dispatch(fillInLine(source, address));
  };

/** Shows a pre-order that the platform has opened already. */
const resume =
  (source: PreOrderSource, preOrder: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) =>
    dispatch(show(source, [preOrder, address ?? (await dispatch(takeDefaultAddress()))]));

/** Opens the pre-order of the quotes that are chosen of an inquiry. */
export const initPreOrder =
  (keepsAddress: boolean, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    const source = dispatch(chosenNeeds());
    if (known) return dispatch(resume(source, known, address));
    const opened = await dispatch(openForQuotes(source, keepsAddress));
    dispatch(show(source, opened));
  };

export const initPreOrderForTyreInquiry =
  (keepsAddress: boolean, source: TyreSource, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    if (known) return dispatch(resume(source, known, address));
    await dispatch(show(source, await dispatch(openForQuotes(source, keepsAddress))));
  };

const openForGoods =
  <Source extends MallSource | ProductSource>(
    source: Source,
    known?: PreOrder,
    address?: Address,
  ): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    if (known) return dispatch(resume(source, known, address));
    const receiver = address ?? (await dispatch(takeDefaultAddress()));
    const preOrder = await create(source);
    dispatch(show(source, [preOrder, receiver]));
  };

export const initPreOrderForShoppingCart = openForGoods<MallSource>;
export const initPreOrderForActivity = openForGoods<ProductSource>;
