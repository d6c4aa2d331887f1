import { useRef } from 'react';
import { ZuEventName } from '#/core/events/ZuEventName';
import { dataOf } from '#/core/http/answerOf';
import { openHostPage } from '#/core/navigation/hostPages';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { OrderFilterParams, OrderListItem, OrderListRequest } from '#/features/orders/ordersRecords';
import { getJyOrderList } from '#/features/orders/ordersService';
import { ListTab, type ListTabHandle } from '#/ui/list-tab/ListTab';
import { type ListTabQuery, useListTab } from '#/ui/list-tab/useListTab';
import { OrderListItemView } from './OrderListItemView';
import { orderFilterKind } from './orderFilter';

const PAGE_SIZE = 20;
const LATEST = 10;

const load = async (request: OrderListRequest) => {
  const answer = await getJyOrderList(request);
  return dataOf(answer, { data: [], total_page: 0 });
};

const loadPage = async (query: ListTabQuery<OrderFilterParams>, page: number) => {
  const { data: rows, total_page } = await load({ ...query, pageNumber: page, pageSize: PAGE_SIZE });
  return { rows, hasMore: page < total_page };
};

const loadLatestOf = async (createdBy: string) => (await load({ createdBy, pageNumber: 1, pageSize: LATEST })).data;

/** The garage's orders, to find one again and to see how far it has come. */
export const OrderListTabScreen = () => {
  const orders = useListTab({
    filterKind: orderFilterKind,
    load: loadPage,
    keyOf: ({ orderId }: OrderListItem) => orderId,
    loadLatestOf,
  });
  const tab = useRef<ListTabHandle>(null);
  useDeviceEvent(ZuEventName.UPDATE_ORDER_LIST_TAB_SCREEN, () => tab.current?.startAgain());
  useDeviceEvent(ZuEventName.UPDATE_ORDER_LIST_ITEM, (changed) => orders.updateRow(changed?.orderId));

  const onPress = (order: OrderListItem) => {
    orders.remember(order);
    openHostPage('order/orderDetail', { orderId: order.orderId });
  };

  return (
    <ListTab
      ref={tab}
      list={orders}
      title="订单列表"
      searchHint="输入 VIN码后4位/单号后4位搜索"
      emptyText="暂无订单"
      renderItem={({ item }) => <OrderListItemView item={item} onPress={onPress} />}
    />
  );
};
