import { mapValues } from 'es-toolkit/object/mapValues';
import { formatDate } from '#/core/format/dates';
import {
  AllOption,
  DATE_TYPE,
  type DateType,
  type FilterGroup,
  type FilterOption,
  getDefaultStartDate,
  isSelectNomalAll,
} from './filterGroups';

export type FilterGroups = Record<'channels' | 'statuses' | 'users' | 'brands', FilterGroup>;

/** What the user has chosen in the drawer. A date is the text of its milliseconds, or its `DATE_TYPE` while unset. */
export type FilterChoice = { startDate: string; endDate: string; groups: FilterGroups };

/** Gives a group as it is after a tap on one of its options. */
export type ChooseInGroup = (tapped: FilterOption, group: FilterGroup) => FilterGroup;

/** How far back the list goes unless a start is chosen, and how far it can go. */
const DAYS = 183;
const MOST_DAYS = 1095;

export const noDates = { startDate: DATE_TYPE.START, endDate: DATE_TYPE.END } as const;

export const chooseOption = (
  { groups, ...dates }: FilterChoice,
  option: FilterOption,
  type: string,
  choose: ChooseInGroup,
): FilterChoice => ({
  ...dates,
  groups: mapValues(groups, (group) => (group.type === type ? choose(option, group) : group)),
});

export const clearChoice = ({ groups }: FilterChoice, choose: ChooseInGroup): FilterChoice => ({
  ...noDates,
  groups: mapValues(groups, (group) => choose(AllOption, group)),
});

export const isClear = ({ startDate, endDate, groups }: FilterChoice) =>
  startDate === DATE_TYPE.START && endDate === DATE_TYPE.END && isSelectNomalAll(...Object.values(groups));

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
  const { startDate, endDate } = choice;
  if (Number(picked) > Date.now()) return '不能大于当前时间';
  if (type === DATE_TYPE.START) {
    if (day > formatDate(endDate === DATE_TYPE.END ? Date.now() : endDate)) return '开始时间必须小于或等于结束时间';
  } else if (day < formatDate(startDate === DATE_TYPE.START ? getDefaultStartDate(DAYS) : startDate)) {
    return '结束时间必须大于或等于开始时间';
  }
  return { ...choice, [fieldOf(type)]: picked };
};
