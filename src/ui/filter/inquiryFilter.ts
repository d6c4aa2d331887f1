import { formatDate } from '#/core/format/dates';
import { createFilterGroup, DATE_TYPE, type FilterGroup } from './filterGroups';

export const INQUIRY_FILTER_TYPE = {
  DATE: '询价时间',
  CHANNEL: '保司/渠道',
  STATUS: '询价单状态',
  USER: '询价人',
  CAR_BRAND: '车辆品牌',
} as const;

export const FilterChannelIData = createFilterGroup(INQUIRY_FILTER_TYPE.CHANNEL);
export const FilterInquiryStatusData = createFilterGroup(INQUIRY_FILTER_TYPE.STATUS);
export const FilterEmployeeData = createFilterGroup(INQUIRY_FILTER_TYPE.USER);
export const FilterBrandAllData = createFilterGroup(INQUIRY_FILTER_TYPE.CAR_BRAND);

type Maybe<Value> = Value | null | undefined;
type Conditions = {
  inquiryStatus?: Maybe<{ statusId: string; statusName: string }[]>;
  inquiryUsers?: Maybe<{ userId: string; userName: string }[]>;
};

export const createFilterDataFromApi = (conditions: Maybe<Conditions>) => ({
  statusData: createFilterGroup(
    INQUIRY_FILTER_TYPE.STATUS,
    conditions?.inquiryStatus?.map(({ statusId, statusName }) => ({ id: statusId, text: statusName })),
  ),
  usersData: createFilterGroup(
    INQUIRY_FILTER_TYPE.USER,
    conditions?.inquiryUsers?.map(({ userId, userName }) => ({ id: userId, text: userName })),
  ),
});

export const createFilterBrandItemsFromApi = (brands: Maybe<{ carBrandId: string; carBrandName: string }[]>) =>
  createFilterGroup(
    INQUIRY_FILTER_TYPE.CAR_BRAND,
    brands?.map(({ carBrandId, carBrandName }) => ({ id: carBrandId, text: carBrandName })),
  );

export const createFilterChannelItemsFromApi = (channels: Maybe<{ channelId: string; displayName: string }[]>) =>
  createFilterGroup(
    INQUIRY_FILTER_TYPE.CHANNEL,
    channels?.map(({ channelId, displayName }) => ({ id: channelId, text: displayName })),
  );

export type InquiryFilterParams = {
  /** "YYYY-MM-DD", or empty. */
  startDate: string;
  endDate: string;
  statusIds: string[];
  createdBys: string[];
  carBrandIds: string[];
  channelIds: string[];
};

export const chosenIds = ({ isSelectedAll, options }: FilterGroup) =>
  isSelectedAll ? [] : options.filter(({ selected }) => selected).map(({ id }) => id || '');

/** A date of the filter as the platform takes it: "YYYY-MM-DD", or empty. */
export const dayOf = (date: string, unset: string) => (date === unset ? '' : formatDate(Number(date)));

export const getFilterSubmitParams = (
  start: string,
  end: string,
  channels: FilterGroup,
  statuses: FilterGroup,
  users: FilterGroup,
  brands: FilterGroup,
): InquiryFilterParams => ({
  startDate: dayOf(start, DATE_TYPE.START),
  endDate: dayOf(end, DATE_TYPE.END),
  statusIds: chosenIds(statuses),
  createdBys: chosenIds(users),
  carBrandIds: chosenIds(brands),
  channelIds: chosenIds(channels),
});

/** Whether the filter restricts the list. */
export const isInquiryFilterSelected = (params: Partial<InquiryFilterParams>) =>
  [params.startDate, params.endDate, params.statusIds, params.createdBys, params.carBrandIds, params.channelIds].some(
    (value) => value?.length,
  );
