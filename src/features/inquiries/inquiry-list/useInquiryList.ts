/*
 * Gives the generic list tab what it needs for inquiries: a way to load a page, a key for each row
 * and a lookup by creator. A query passes through loadPage to the service and comes back as rows
 * with a hasMore flag.
 */
import { dataOf } from '#/core/http/answerOf';
import type { InquiryListItem, InquiryListQuery } from '#/features/inquiries/inquiryRecords';
import { newGetInquiryList } from '#/features/inquiries/inquiryService';
import type { InquiryFilterParams } from '#/ui/filter/inquiryFilter';
import { type ListTabQuery, useListTab } from '#/ui/list-tab/useListTab';
import { inquiryFilterKind } from './inquiryFilterKind';

const PAGE_SIZE = 10;

const unnarrowed: InquiryListQuery = {
  searchContext: '',
  channelIds: [],
  carBrandIds: [],
  statusIds: [],
  createdBys: [],
};

const loadPage = async (query: ListTabQuery<InquiryFilterParams>, page: number) => {
  // What the query sets overrides the open fields. An answer without data counts as an empty last
  // page.
  const answer = await newGetInquiryList({ ...unnarrowed, ...query }, page, PAGE_SIZE);
  const { data: rows, total_page } = dataOf(answer, { data: [], total_page: 0 });
  // With total_page 3, page 2 has more and page 3 has not.
  return { rows, hasMore: page < total_page };
};

const loadLatestOf = async (createdBy: string) =>
  (await loadPage({ searchContext: '', createdBys: [createdBy] }, 1)).rows;

/** The garage's inquiries, searched by a text or narrowed by the drawer's choice. */
export const useInquiryList = () =>
  useListTab({
    filterKind: inquiryFilterKind,
    load: loadPage,
    keyOf: ({ inquiryId }: InquiryListItem) => inquiryId,
    loadLatestOf,
  });
