export type FilterOption = {
  id: string;
  text: string;
  selected?: boolean;
};

/**
 * A titled group of options; its title is its key within a drawer. The all-option stands first and is chosen
 * exactly while no other one is, which is what `isSelectedAll` says.
 */
export type FilterGroup = {
  type: string;
  isSelectedAll: boolean;
  options: FilterOption[];
};

export const ALL = '全部';
export const ALL_ID = '0';
export const AllOption: Readonly<FilterOption> = { id: ALL_ID, text: ALL, selected: true };

/** What a date field of a filter holds and shows while no date is set; also the date picker's title. */
export const DATE_TYPE = { START: '开始时间', END: '结束时间' } as const;
export type DateType = (typeof DATE_TYPE)[keyof typeof DATE_TYPE];

/** A group as it stands before any choice. */
export const createFilterGroup = (type: string, options?: FilterOption[] | null): FilterGroup => ({
  type,
  isSelectedAll: true,
  options: [AllOption, ...(options ?? [])],
});

export const isAllOption = ({ id }: FilterOption) => id === ALL_ID;

/** The group after a tap on one of its options, where several can be chosen. */
export const createNewFilterData = (tapped: FilterOption, { options = [], ...group }: FilterGroup): FilterGroup => {
  const changed = options.map((option) => {
    if (isAllOption(tapped)) return { ...option, selected: false };
    return option.id === tapped.id ? { ...option, selected: !option.selected } : option;
  });
  const isSelectedAll = !changed.some((option) => option.selected && !isAllOption(option));
  return {
    ...group,
    isSelectedAll,
    options: changed.map((option) => (isAllOption(option) ? { ...option, selected: isSelectedAll } : option)),
  };
};

export const isSelectNomalAll = (...groups: FilterGroup[]) => groups.every(({ isSelectedAll }) => isSelectedAll);

/** Midnight that many days ago, as the date picker takes it: the text of its milliseconds. */
export const getDefaultStartDate = (daysAgo: number) => {
  const day = new Date();
  day.setHours(0, 0, 0, 0);
  day.setDate(day.getDate() - daysAgo);
  return String(day.getTime());
};
