import { useState } from 'react';
import { DATE_PICKER_CLOSED, DatePicker } from '#/core/host/DatePicker';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useOverlay } from '#/core/page/useOverlay';
import {
  type ChooseInGroup,
  chooseDate,
  chooseOption,
  clearChoice,
  type FilterChoice,
  type FilterGroups,
  noDates,
  pickerDates,
} from './filterChoice';
import type { DateType, FilterOption } from './filterGroups';

/** What a list can be narrowed by, and what its request takes of that. */
export type FilterKind<Params> = {
  /** As they are until the platform has given their options. */
  groups: FilterGroups;
  /** The groups of options that the platform gives, with nothing chosen; those that did not come are left out. */
  loadGroups: () => Promise<Partial<FilterGroups>>;
  choose: ChooseInGroup;
  toParams: (choice: FilterChoice) => Params;
  isSelected: (params: Partial<Params>) => boolean;
};

/** Without its brands a filter is of use. */
const isIncomplete = ({ channels, users }: Partial<FilterGroups>) => !channels || !users;

const askForDate = async (type: DateType, { min, value }: ReturnType<typeof pickerDates>) => {
  try {
    DatePicker.initDatePicker(String(Date.now()), min, value, type);
    return await DatePicker.show();
  } catch (failure) {
    Logger.warn('选择时间失败', failure);
    return DATE_PICKER_CLOSED;
  }
};

/** What a list can be narrowed to, and what the user chooses of it. */
export const useListFilter = <Params>({ groups: unloaded, loadGroups, choose, toParams }: FilterKind<Params>) => {
  const [choice, setChoice] = useState<FilterChoice>({ ...noDates, groups: unloaded });
  const [isError, setError] = useState(false);
  const overlay = useOverlay();

  const load = async () => {
    overlay.show();
    try {
      const loaded = await loadGroups();
      setChoice(({ groups, ...dates }) => ({ ...dates, groups: { ...groups, ...loaded } }));
      setError(isIncomplete(loaded));
    } catch (failure) {
      setError(true);
      handleHttpError(failure);
    }
    overlay.hide();
  };

  const pickDate = async (type: DateType) => {
    const picked = await askForDate(type, pickerDates(choice, type));
    if (picked === DATE_PICKER_CLOSED) return;
    const chosen = chooseDate(choice, type, picked);
    if (typeof chosen === 'string') Toast.info(chosen);
    else setChoice(chosen);
  };

  return {
    choice,
    params: toParams(choice),
    isError,
    load,
    pickDate,
    onSelect: (option: FilterOption, type: string) =>
      setChoice((current) => chooseOption(current, option, type, choose)),
    onReset: () => setChoice((current) => clearChoice(current, choose)),
  };
};

export type ListFilter<Params> = ReturnType<typeof useListFilter<Params>>;
