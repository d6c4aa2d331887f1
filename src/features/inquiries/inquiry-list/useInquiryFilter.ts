/*
 * Loads the options of the list's filter and keeps what is chosen of them, with the two held
 * together in one choice state. Nothing loads by itself: whoever uses the hook calls load, which
 * fetches the groups and merges them into the choice. Picks, dates and resets then turn that
 * choice into a new one through the helpers of filterChoice.
 */
import { useState } from 'react';
import { DATE_PICKER_CLOSED, DatePicker } from '#/core/host/DatePicker';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useOverlay } from '#/core/page/useOverlay';
import { getInquiryFilter, getInquiryFilterBrand, getInquiryFilterChannel } from '#/features/inquiries/inquiryService';
import type { DateType, FilterOption } from '#/ui/filter/filterGroups';
import {
  createFilterBrandItemsFromApi,
  createFilterChannelItemsFromApi,
  createFilterDataFromApi,
} from '#/ui/filter/inquiryFilter';
import { chooseDate, chooseOption, clearChoice, type FilterChoice, noChoice, pickerDates } from './filterChoice';

type Groups = Partial<FilterChoice['groups']>;

/** Nothing to choose from is an answer too. */
const isGiven = ({ errorCode }: ApiResponse) => errorCode === ErrorCode.SUCCESS;

/** The groups of options that the platform gives, with nothing chosen; those that did not come are left out. */
const loadGroups = async (): Promise<Groups> => {
  // The requests run side by side. One that rejects makes the whole call reject, so load keeps
  // none of the groups; one that answers with another errorCode costs only its own group.
  const [channels, conditions, brands] = await Promise.all([
    getInquiryFilterChannel(),
    getInquiryFilter(),
    getInquiryFilterBrand(),
  ]);
  const { statusData, usersData } = createFilterDataFromApi(conditions.data);
  // Spreading false adds no key, so a group that did not come is absent rather than undefined. The
  // merge in load relies on that to keep an older group of the same name.
  return {
    ...(isGiven(channels) && { channels: createFilterChannelItemsFromApi(channels.data) }),
    ...(isGiven(conditions) && { statuses: statusData, users: usersData }),
    ...(isGiven(brands) && { brands: createFilterBrandItemsFromApi(brands.data) }),
  };
};

/**
 * Brands may be missing without an error; users come and go with the statuses.
 */
const isIncomplete = ({ channels, statuses }: Groups) => !channels || !statuses;

const askForDate = async (type: DateType, { min, value }: ReturnType<typeof pickerDates>) => {
  try {
    // The picker is set up before it is shown, with bounds worked out from the present choice.
    DatePicker.initDatePicker(String(Date.now()), min, value, type);
    return await DatePicker.show();
  } catch (failure) {
    Logger.warn('选择日期失败', failure);
    return DATE_PICKER_CLOSED;
  }
};

/** What the list can be narrowed to, and what the user chooses of it. */
export const useInquiryFilter = () => {
  const [choice, setChoice] = useState(noChoice);
  const [isError, setError] = useState(false);
  const overlay = useOverlay();

  const load = async () => {
    overlay.show();
    try {
      const loaded = await loadGroups();
      // Fresh groups replace those of the same name, dates stay as they are.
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
    // A picker that failed gives the same value as one that was closed, so both leave the choice
    // alone.
    if (picked === DATE_PICKER_CLOSED) return;
    // A string is a message for the user, in place of a new choice.
    const chosen = chooseDate(choice, type, picked);
    if (typeof chosen === 'string') Toast.info(chosen);
    else setChoice(chosen);
  };

  return {
    choice,
    isError,
    load,
    pickDate,
    onSelect: (option: FilterOption, type: string) => setChoice((current) => chooseOption(current, option, type)),
    onReset: () => setChoice(clearChoice),
  };
};
