import { useState } from 'react';
import { DATE_PICKER_CLOSED, DatePicker } from '#/core/host/DatePicker';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useOverlay } from '#/core/page/useOverlay';
import { getInquiryFilter, getInquiryFilterBrand, getInquiryFilterChannel } from '#/features/inquiries/inquiryService';
import type { DateType, FilterOption } from '#/ui/filter/filterGroups';
import {
  createFilterBrandItemsFromApi,
  createFilterChannelItemsFromApi,
  createFilterDataFromApi,
} from '#/ui/filter/inquiryFilter';
import { chooseDate, chooseOption, clearChoice, noChoice, pickerDates } from './filterChoice';

/** What the list can be narrowed to, and what the user chooses of it. */
export const useInquiryFilter = () => {
  const [choice, setChoice] = useState(noChoice);
  const [isError, setError] = useState(false);
  const overlay = useOverlay();

  /** New options begin with nothing chosen; those that did not come leave the old ones. */
  const load = async () => {
    overlay.show();
    try {
      const [channels, conditions, brands] = await Promise.all([
        getInquiryFilterChannel(),
        getInquiryFilter(),
        getInquiryFilterBrand(),
      ]);
      const { statusData, usersData } = createFilterDataFromApi(conditions.data);
      setChoice(({ groups, ...dates }) => ({
        ...dates,
        groups: {
          ...groups,
          ...(channels.data && { channels: createFilterChannelItemsFromApi(channels.data) }),
          ...(conditions.data && { statuses: statusData, users: usersData }),
          ...(brands.data && { brands: createFilterBrandItemsFromApi(brands.data) }),
        },
      }));
      setError(!channels.data || !conditions.data);
    } catch (failure) {
      setError(true);
      handleHttpError(failure);
    }
    overlay.hide();
  };

  const pickDate = async (type: DateType) => {
    try {
      const { min, value } = pickerDates(choice, type);
      DatePicker.initDatePicker(String(Date.now()), min, value, type);
      const picked = await DatePicker.show();
      if (picked === DATE_PICKER_CLOSED) return;
      const chosen = chooseDate(choice, type, picked);
      if (typeof chosen === 'string') Toast.info(chosen);
      else setChoice(chosen);
    } catch (failure) {
      Logger.warn('选择日期失败', failure);
    }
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
