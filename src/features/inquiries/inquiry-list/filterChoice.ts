import { mapValues } from 'es-toolkit/object/mapValues';
import { formatDate } from '#/core/format/dates';
import {
  AllOption,
  createNewFilterData,
  DATE_TYPE,
  type DateType,
  type FilterGroup,
  type FilterOption,
  getDefaultStartDate,
  isSelectNomalAll,
} from '#/ui/filter/filterGroups';
import {
  FilterBrandAllData,
  FilterChannelIData,
  FilterEmployeeData,
  FilterInquiryStatusData,
  getFilterSubmitParams,
} from '#/ui/filter/inquiryFilter';

/** What the user has chosen in the drawer. A date is the text of its milliseconds, or its `DATE_TYPE` while unset. */
export type FilterChoice = {
  startDate: string;
  endDate: string;
  groups: Record<'channels' | 'statuses' | 'users' | 'brands', FilterGroup>;
};

/** How far back the list goes unless a start is chosen, and how far it can go. */
const DAYS = 183;
const MOST_DAYS = 1095;

export const noChoice: FilterChoice = {
  startDate: DATE_TYPE.START,
  endDate: DATE_TYPE.END,
  groups: {
    channels: FilterChannelIData,
    statuses: FilterInquiryStatusData,
    users: FilterEmployeeData,
    brands: FilterBrandAllData,
  },
};

export const chooseOption = ({ groups, ...dates }: FilterChoice, option: FilterOption, type: string): FilterChoice => ({
  ...dates,
  groups: mapValues(groups, (group) => (group.type === type ? createNewFilterData(option, group) : group)),
});

export const clearChoice = ({ groups }: FilterChoice): FilterChoice => ({
  ...noChoice,
  groups: mapValues(groups, (group) => createNewFilterData(AllOption, group)),
});

export const isClear = ({ startDate, endDate, groups }: FilterChoice) =>
  startDate === DATE_TYPE.START && endDate === DATE_TYPE.END && isSelectNomalAll(...Object.values(groups));

export const toFilterParams = ({ startDate, endDate, groups }: FilterChoice) =>
  getFilterSubmitParams(startDate, endDate, groups.channels, groups.statuses, groups.users, groups.brands);

const fieldOf = (type: DateType) => (type === DATE_TYPE.START ? 'startDate' : 'endDate');

/** Where the date picker begins, and the earliest that it offers. */
export const pickerDates = (choice: FilterChoice, type: DateType) => {
  const chosen = choice[fieldOf(type)];
  const unset = type === DATE_TYPE.START ? getDefaultStartDate(DAYS) : String(Date.now());
  return { min: getDefaultStartDate(MOST_DAYS), value: chosen === type ? unset : chosen };
};

/** Puts a date in, or says why it can't be. The list is narrowed by days, so days are compared. */
export const chooseDate = (choice: FilterChoice, type: DateType, picked: string): FilterChoice | string => {
  const day = formatDate(picked);
  const today = formatDate(Date.now());
  const { startDate, endDate } = choice;
  if (day > today) return '不能大于当前时间';
  if (type === DATE_TYPE.START) {
    if (day > (endDate === DATE_TYPE.END ? today : formatDate(endDate))) return '开始时间必须小于或等于结束时间';
  } else if (day < formatDate(startDate === DATE_TYPE.START ? getDefaultStartDate(DAYS) : startDate)) {
    return '结束时间必须大于或等于开始时间';
  }
  return { ...choice, [fieldOf(type)]: picked };
};
