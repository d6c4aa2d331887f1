import { placeOf, withArrival } from '#/features/order-services/logistics/stations';
import type { PreOrderCart, PreOrderCartItem } from '#/services/preOrderRecords';
import { getOrigin } from './orderKinds';
import type { HeldCart } from './preOrderStore';

/** What is kept of a store here: its quotes, and what the platform doesn't send back. */
export type StoreGroup = Pick<
  HeldCart,
  'storeId' | 'stations' | 'isWeekday' | 'weekday' | 'weekdayInfo' | 'id' | 'promotionGroups'
> & {
  items?: object[];
  quoteResults?: object[];
};

const sumOf = (items: PreOrderCartItem[], isInvoiced: boolean) =>
  items.reduce(
    (sum, { quantity, buyerPrice, buyerBtPrice }) =>
      sum + ((isInvoiced ? buyerPrice : buyerBtPrice) as number) * 100 * quantity,
    0,
  ) / 100;

/** When the platform's own logistics brings the goods, by warehouse. */
const arrivalsOf = ({ logistics }: PreOrderCart) =>
  new Map(
    (logistics ?? []).flatMap(({ zelTrak, shopId, facilityId, deliveryTime }) =>
      zelTrak ? [[placeOf(shopId, facilityId), deliveryTime] as const] : [],
    ),
  );

/**
 * Joins the platform's carts with what is kept of their stores. A store of which nothing is kept stays as it was sent.
 * Goods of an `origin` are not quoted: the platform's own total holds.
 */
export const mergePreOrder = (carts: PreOrderCart[], groups: StoreGroup[], origin?: string): HeldCart[] =>
  carts.map((cart) => {
    const group = groups.find(({ storeId }) => storeId === cart.storeId);
    if (!group) return cart as HeldCart;
    const lines = (group.items ?? group.quoteResults ?? []) as { quoteId?: string; origin?: string }[];
    const from = origin ?? lines[0]?.origin;
    const items = cart.items.map((item) => ({
      ...lines.find(({ quoteId }) => quoteId !== undefined && quoteId === item.quotedId),
      ...item,
      ...(from && { amount: item.quantity, origin: getOrigin(from) }),
    }));
    const arrivals = arrivalsOf(cart);
    return {
      ...cart,
      items,
      ...(!from && { totalAmount: sumOf(items, cart.invoiceType === 'A') }),
      promotionGroups: cart.promotionGroups ?? group.promotionGroups,
      stations: group.stations?.map((station) =>
        withArrival(station, arrivals.get(placeOf(group.storeId, station.facilityId))),
      ),
      isWeekday: group.isWeekday,
      weekday: group.weekday,
      ...(group.weekdayInfo && { weekdayInfo: { ...group.weekdayInfo, ...cart.weekdayInfo } }),
      id: group.id,
    } as HeldCart;
  });
