import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import { openHostPage } from '#/core/navigation/hostPages';
import { navigateToGarageTabs } from '#/core/navigation/hostTabs';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { BATTERY_CHECK, memberChannels, type OrderToPay } from './cashierParams';

const ORDERS_TAB = 2;
const ORDER_DETAIL = 'order/orderDetail';

type Navigation = Pick<NavigationProp, 'getStacks' | 'backToRouter' | 'replace'>;

/** Back to the order that was to be paid, or to all orders. */
export const leaveCashier = async ({ getStacks, backToRouter }: Navigation) => {
  const pages = await getStacks();
  if (pages.length > 2 && pages.at(-2)?.moduleName === ORDER_DETAIL) {
    await backToRouter(ORDER_DETAIL, 'native');
    return;
  }
  emitDeviceEvent(ZuEventName.UPDATE_ORDER_LIST_TAB_SCREEN);
  navigateToGarageTabs(ORDERS_TAB);
};

/** Shows an order that can't be paid any more, in the cashier's place. */
export const seeOrder = (order: OrderToPay | undefined, navigation: Navigation) => {
  if (!order) return leaveCashier(navigation);
  const { orderId, channel } = order;
  const { replace } = navigation;
  if (memberChannels.includes(channel)) return replace('MemberOrderDetail', { orderId });
  if (channel === BATTERY_CHECK) return replace('BatteryHistoryList');
  return openHostPage(channel === 'PRESELL_ORDER' ? 'preSell/orderDetail' : ORDER_DETAIL, { orderId }, replace);
};
