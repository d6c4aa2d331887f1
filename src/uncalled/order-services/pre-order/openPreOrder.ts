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

type Receiver = {
  address: Address;
  /** Set when it was looked up: it is selected then. */
  selectedId?: string;
};
type Opened = Receiver & { preOrder: PreOrder };

/** The address that the buyer's orders go to. */
const findReceiver = (): PreOrderThunk<Promise<Receiver>> => async (dispatch) => {
  const { defaultAddress: address = {}, defaultAddressId } = await dispatch(getOrUpdateAddress());
  return { address, selectedId: address.id ?? defaultAddressId };
};

/** Has a pre-order opened for quotes while the address is looked up. */
const openForQuotes =
  (source: PreOrderSource, keepsAddress: boolean): PreOrderThunk<Promise<Opened>> =>
  async (dispatch, getState) => {
    const { selectedAddress } = getState().user as { selectedAddress?: Address };
    const [preOrder, receiver] = await Promise.all([
      createPreOrder(source),
      keepsAddress && selectedAddress ? { address: selectedAddress } : dispatch(findReceiver()),
    ]);
    return { ...receiver, preOrder };
  };

/** Takes the given address, or else looks it up, before there is a pre-order. */
const openAt =
  (address: Address | undefined, make: () => PreOrder | Promise<PreOrder>): PreOrderThunk<Promise<Opened>> =>
  async (dispatch) => {
    const receiver = address ? { address } : await dispatch(findReceiver());
    return { ...receiver, preOrder: await make() };
  };

/** Of two pre-orders that are opened the newer one counts, with its address, whichever is there first. */
const newest = latestOnly((opening: Promise<Opened>) => opening);

/** The user sees a pre-order before it is filled. */
const show =
  (source: PreOrderSource, opening: Promise<Opened>, waits: boolean): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    const opened = await newest(opening);
    if (opened === overtaken) return;
    const { preOrder, address, selectedId } = opened;
    if (selectedId) dispatch(setSelectedAddressId(selectedId));
    dispatch(initPreOrderData(preOrder));
    const filling = dispatch(fillInLine(source, address));
    if (waits) await filling;
  };

/** Opens the pre-order of the quotes that are chosen of an inquiry, or shows one that the platform has opened already. */
export const initPreOrder =
  (keepsAddress: boolean, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  async (dispatch) => {
    const source = dispatch(chosenNeeds());
    const opening = dispatch(known ? openAt(address, () => known) : openForQuotes(source, keepsAddress));
    await dispatch(show(source, opening, Boolean(known)));
  };

export const initPreOrderForTyreInquiry =
  (keepsAddress: boolean, source: TyreSource, known?: PreOrder, address?: Address): PreOrderThunk<Promise<void>> =>
  (dispatch) => {
    const opening = dispatch(known ? openAt(address, () => known) : openForQuotes(source, keepsAddress));
    return dispatch(show(source, opening, true));
  };

const openForGoods =
  <Source extends MallSource | ProductSource>(
    source: Source,
    known?: PreOrder,
    address?: Address,
  ): PreOrderThunk<Promise<void>> =>
  (dispatch) => {
    const opening = dispatch(openAt(address, () => known ?? createPreOrder(source)));
    return dispatch(show(source, opening, Boolean(known)));
  };

export const initPreOrderForShoppingCart = openForGoods<MallSource>;
export const initPreOrderForActivity = openForGoods<ProductSource>;
