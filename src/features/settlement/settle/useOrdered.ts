import { useState } from 'react';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useReturnFrom } from '#/core/page/useReturnFrom';
import { untickQuotes } from '#/features/order-services/purchase-needs/purchaseActions';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { useAppDispatch } from '#/store/AppStore';
import { productsOf } from './productNotes';
import { pointToOrders } from './useLostOrder';
import { SEE_ORDER } from './useSettlement';

/** Whether the order was made, and what other pages have to know of that. */
export const useOrdered = () => {
  const [isOrdered, setOrdered] = useState(false);
  const dispatch = useAppDispatch();
  // Back from its payment, the buyer sees a button that is grey.
  useReturnFrom(ExtraRouteNames.SubmitOrderResult, () => pointToOrders(SEE_ORDER));

  return {
    isOrdered,
    noteOrdered: ({ validGroups }: SettleData) => {
      setOrdered(true);
      // Assumed: a settlement names its products by the quotes that they were sent as.
      dispatch(untickQuotes(new Set(productsOf(validGroups).map(({ productId }) => productId))));
      // It is among the orders for whoever leaves the payment for later.
      emitDeviceEvent(ZuEventName.UPDATE_ORDER_LIST_TAB_SCREEN);
    },
  };
};
