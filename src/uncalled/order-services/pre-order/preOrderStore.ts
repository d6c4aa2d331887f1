import type { ThunkAction } from '@reduxjs/toolkit';
import type { Station } from '#/features/order-services/logistics/stations';
import type { PreOrderCart, PreOrderCoupon } from '#/services/preOrderRecords';
import type { RootState } from '#/store/AppStore';
import { actionTypes } from '#/store/actionTypes';
import type { AnyAction } from '#/store/anyAction';

// The pre-order is the host's to open. The app's own store doesn't hold it, so that it adds nothing to the start.

/** One store's part, with what the platform doesn't send back. */
export type HeldCart = PreOrderCart & {
  stations?: Station[] | undefined;
  isWeekday?: boolean | undefined;
  /** The store's next working day; empty when it works today. */
  weekday?: string;
  promotionGroups?: unknown[];
  /** The inquiry. */
  id?: string | undefined;
};
export const changeStations = (
  carts: HeldCart[],
  storeId: string,
  change: (station: Station, cart: HeldCart) => Station,
): HeldCart[] =>
  carts.map((cart) =>
    cart.storeId === storeId ? { ...cart, stations: cart.stations?.map((station) => change(station, cart)) } : cart,
  );

export type StoreMessage = { productStoreId: string; orderNote: string };
export type HeldPreOrder = {
  option: string;
  carts: HeldCart[];
  couponId?: string | undefined;
  recommendCoupon?: unknown;
  useGoldCoin?: boolean;
  messageList?: StoreMessage[] | undefined;
  invoiceChangeCartIndex?: number;
  [field: string]: unknown;
};
type Coupon = PreOrderCoupon & { isSelected?: boolean };
export type AvailableCoupons = { coupons: Coupon[]; couponsAvailable?: boolean; [field: string]: unknown };

/** The buyer's logistics records, page by page. */
export type LogisticsListObject = {
  /** The ids of the records, in their order. */
  concordance: string[];
  logisticsEntities: Record<string, unknown>;
  isLast: boolean;
  refreshing: boolean;
};
export const noRecords: LogisticsListObject = {
  concordance: [],
  logisticsEntities: {},
  isLast: false,
  refreshing: false,
};

const preOrder = (state: HeldPreOrder | null = null, action: AnyAction): HeldPreOrder | null => {
  switch (action.type) {
    case actionTypes.INIT_PRE_ORDER:
      return action.preOrder as HeldPreOrder;
    case actionTypes.UPDATE_PRE_ORDER:
      return { ...state, ...(action.preOrder as HeldPreOrder) };
    default:
      return state;
  }
};

const availableCoupons = (state: AvailableCoupons | null = null, action: AnyAction) =>
  action.type === actionTypes.UPDATE_AVAILABLE_COUPONS ? (action.availableCoupons as AvailableCoupons) : state;

const logisticsListObject = (state = noRecords, { type, ...fields }: AnyAction): LogisticsListObject => {
  if (type !== actionTypes.UPDATE_LOGISTICS_LIST) return state;
  const next = fields as LogisticsListObject;
  // Nothing starts the list over, unless it is the last page; anything else is a further one.
  return next.concordance.length === 0 && !next.isLast
    ? next
    : {
        ...next,
        concordance: [...state.concordance, ...next.concordance],
        logisticsEntities: { ...state.logisticsEntities, ...next.logisticsEntities },
      };
};

export const preOrderReducers = { preOrder, availableCoupons, logisticsListObject };

export type PreOrderState = RootState & {
  preOrder: HeldPreOrder;
  availableCoupons: AvailableCoupons;
  logisticsListObject: LogisticsListObject;
};
export type PreOrderThunk<Result> = ThunkAction<Result, PreOrderState, unknown, AnyAction>;
