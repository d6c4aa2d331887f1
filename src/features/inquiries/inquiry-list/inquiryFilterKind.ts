/*
 * Describes the inquiry list's filter to the common filter code: the groups to begin with, how to
 * load the real ones, how an option is chosen, and how the choice becomes query params.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getInquiryFilter, getInquiryFilterBrand, getInquiryFilterChannel } from '#/features/inquiries/inquiryService';
import { createNewFilterData } from '#/ui/filter/filterGroups';
import {
  createFilterBrandItemsFromApi,
  createFilterChannelItemsFromApi,
  createFilterDataFromApi,
  FilterBrandAllData,
  FilterChannelIData,
  FilterEmployeeData,
  FilterInquiryStatusData,
  getFilterSubmitParams,
  type InquiryFilterParams,
  isInquiryFilterSelected,
} from '#/ui/filter/inquiryFilter';
import type { FilterKind } from '#/ui/filter/useListFilter';

/** Nothing to choose from is an answer too. */
const isGiven = ({ errorCode }: ApiResponse) => errorCode === ErrorCode.SUCCESS;

/**
 * Returns only the groups whose request succeeded. Spreading `false` adds no key, so a refused
 * group is absent rather than empty. If a request rejects, `Promise.all` rejects as a whole.
 */
const loadGroups = async () => {
  const [channels, conditions, brands] = await Promise.all([
    getInquiryFilterChannel(),
    getInquiryFilter(),
    getInquiryFilterBrand(),
  ]);
  // Runs before the answer is checked, so it is also given the data of a refusal; the result is
  // then dropped below. One answer fills two groups, statuses and users.
  const { statusData, usersData } = createFilterDataFromApi(conditions.data);
  return {
    ...(isGiven(channels) && { channels: createFilterChannelItemsFromApi(channels.data) }),
    ...(isGiven(conditions) && { statuses: statusData, users: usersData }),
    ...(isGiven(brands) && { brands: createFilterBrandItemsFromApi(brands.data) }),
  };
};

/** The inquiry list's filter: of each group several options can be chosen. */
export const inquiryFilterKind: FilterKind<InquiryFilterParams> = {
  groups: {
    channels: FilterChannelIData,
    statuses: FilterInquiryStatusData,
    users: FilterEmployeeData,
    brands: FilterBrandAllData,
  },
  loadGroups,
  choose: createNewFilterData,
  // The groups are passed by position, so their order matters here.
  toParams: ({ startDate, endDate, groups }) =>
    getFilterSubmitParams(startDate, endDate, groups.channels, groups.statuses, groups.users, groups.brands),
  isSelected: isInquiryFilterSelected,
};
