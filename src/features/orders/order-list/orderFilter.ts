import { ErrorCode } from '#/core/http/ErrorCode';
import { getInquiryFilter, getInquiryFilterChannel } from '#/features/inquiries/inquiryService';
import { OrderStatus, OrderStatusText } from '#/features/orders/orderStatus';
import type { OrderFilterParams } from '#/features/orders/ordersRecords';
import { getOrderFilterBrand } from '#/features/orders/ordersService';
import type { ChooseInGroup, FilterChoice } from '#/ui/filter/filterChoice';
import { createFilterGroup, DATE_TYPE, type FilterGroup, isAllOption } from '#/ui/filter/filterGroups';
import {
  chosenIds,
  createFilterBrandItemsFromApi,
  createFilterChannelItemsFromApi,
  dayOf,
  FilterBrandAllData,
  FilterChannelIData,
} from '#/ui/filter/inquiryFilter';
import type { FilterKind } from '#/ui/filter/useListFilter';

export const ORDER_FILTER_TYPE = { STATUS: '订单状态', USER: '下单人' } as const;

const offeredStatuses = [
  OrderStatus.ORDER_WAIT_PAYED,
  OrderStatus.ORDER_APPROVED,
  OrderStatus.ORDER_SENT,
  OrderStatus.ORDER_COMPLETED,
  OrderStatus.ORDER_CANCELLED,
];
const FilterOrderStatusData = createFilterGroup(
  ORDER_FILTER_TYPE.STATUS,
  offeredStatuses.map((id) => ({ id, text: OrderStatusText[id] })),
);

/** The group after a tap on one of its options, where one can be chosen at most. */
export const createOrderNewFilterData: ChooseInGroup = (tapped, group) => {
  const isChosen = !isAllOption(tapped) && !tapped.selected;
  return {
    ...group,
    isSelectedAll: !isChosen,
    options: group.options.map((option) => ({
      ...option,
      selected: isAllOption(option) ? !isChosen : isChosen && option.id === tapped.id,
    })),
  };
};

const getOptionsId = (group: FilterGroup) => chosenIds(group).at(-1) ?? '';

export const getFilterSubmitParams = ({ startDate, endDate, groups }: FilterChoice): OrderFilterParams => ({
  orderTimeBegin: dayOf(startDate, DATE_TYPE.START),
  orderTimeEnd: dayOf(endDate, DATE_TYPE.END),
  statusId: getOptionsId(groups.statuses),
  createdBy: getOptionsId(groups.users),
  carBrandId: getOptionsId(groups.brands),
  channelId: getOptionsId(groups.channels),
});

const loadGroups = async () => {
  const [channels, conditions, brands] = await Promise.all([
    getInquiryFilterChannel(),
    getInquiryFilter(),
    getOrderFilterBrand(),
  ]);
  const hasChannels = channels.errorCode === ErrorCode.SUCCESS;
  const hasConditions = conditions.errorCode === ErrorCode.SUCCESS;
  const users = conditions.data?.inquiryUsers?.map(({ userId, userName }) => ({ id: userId, text: userName }));
  return {
    ...(hasChannels && { channels: createFilterChannelItemsFromApi(channels.data) }),
    ...(hasConditions && { users: createFilterGroup(ORDER_FILTER_TYPE.USER, users) }),
    // Otherwise all three are asked for again.
    ...(hasChannels && hasConditions && { brands: createFilterBrandItemsFromApi(brands.data) }),
  };
};

export const orderFilterKind: FilterKind<OrderFilterParams> = {
  groups: {
    channels: FilterChannelIData,
    statuses: FilterOrderStatusData,
    users: createFilterGroup(ORDER_FILTER_TYPE.USER),
    brands: FilterBrandAllData,
  },
  loadGroups,
  choose: createOrderNewFilterData,
  toParams: getFilterSubmitParams,
  isSelected: (params) => Object.values(params).some(Boolean),
};
