import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { usePagedList } from '#/core/async/usePagedList';
import { useSettled } from '#/core/async/useSettled';
import { type LifecycleEvent, LifecycleEventName } from '#/core/events/LifecycleEventName';
import { ZuEventName } from '#/core/events/ZuEventName';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import { handleHttpError } from '#/core/http/handleHttpError';
import { RouteNames } from '#/core/navigation/routeNames';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { InquiryListItem, InquiryListQuery } from '#/features/inquiries/inquiryRecords';
import { newGetInquiryList } from '#/features/inquiries/inquiryService';
import type { InquiryId } from '#/services/ids';
import { type InquiryFilterParams, isInquiryFilterSelected } from '#/ui/filter/inquiryFilter';
import { getByteLen, isTooShort, removeOtherText } from '#/ui/search/searchText';
import { useInquiryFilter } from './useInquiryFilter';

const PAGE_SIZE = 10;

const unnarrowed: InquiryListQuery = {
  searchContext: '',
  channelIds: [],
  carBrandIds: [],
  statusIds: [],
  createdBys: [],
};

const loadPage = async (query: InquiryListQuery, page: number) => {
  const answer = await newGetInquiryList(query, page, PAGE_SIZE);
  const { data: rows, total_page } = dataOf({ ...answer, data: answer.data ?? { data: [], total_page: 0 } });
  return { rows, hasMore: page < total_page };
};

const sayWhy = (failure: unknown) => handleHttpError(failure, () => Toast.info('加载数据失败'));

/** The garage's inquiries, searched by a text and narrowed by the drawer's choice. */
export const useInquiryList = () => {
  const filter = useInquiryFilter();
  const list = usePagedList({ load: loadPage, keyOf: ({ inquiryId }: InquiryListItem) => inquiryId });
  const [keywords, setKeywords] = useState('');
  const [isChina, setChina] = useState(false);
  const [hasSelect, setSelect] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  // What the drawer handed over last. Read by the request that follows its change at once.
  const chosen = useRef<Partial<InquiryFilterParams>>({});
  const held = useRef('');
  const asked = useRef(unnarrowed);
  const opened = useRef<InquiryId>(undefined);

  const hold = (text: string) => {
    held.current = text;
    setKeywords(text);
  };
  const choose = (params: Partial<InquiryFilterParams>) => {
    chosen.current = params;
    setSelect(isInquiryFilterSelected(params));
  };
  const search = (searchContext: string, onFailure?: (failure: unknown) => void) => {
    asked.current = { ...unnarrowed, ...chosen.current, searchContext };
    return list.search(asked.current, onFailure);
  };

  const refresh = async () => {
    if (filter.isError) await filter.load();
    // The user may have typed meanwhile.
    if (!isTooShort(held.current)) await search(held.current);
  };

  const onSearch = useSettled((typed: string) => {
    setChina(getByteLen(typed.charAt(0)) === 2);
    filter.onReset();
    choose({});
    const cleaned = removeOtherText(typed);
    const isNew = cleaned !== held.current;
    hold(cleaned);
    if (cleaned && (isTooShort(cleaned) || !isNew)) return;
    search(cleaned, sayWhy);
  });

  /** Takes a row's newest state from the latest inquiries of its sender; one that is not among them stays as it is. */
  const updateInquiryItem = async (inquiryId?: InquiryId) => {
    const isMeant = (row: InquiryListItem) => row.inquiryId === inquiryId;
    const { createdBy } = list.rows?.find(isMeant) ?? {};
    if (!createdBy) return;
    try {
      const { rows } = await loadPage({ ...unnarrowed, createdBys: [createdBy] }, 1);
      const changed = rows.find(isMeant);
      if (changed) list.changeRows((current) => current.map((row) => (isMeant(row) ? changed : row)));
    } catch (failure) {
      reportBug(failure);
    }
  };

  const begin = useEffectEvent(async () => {
    await filter.load();
    await search('');
  });
  useEffect(() => {
    begin();
  }, []);

  useDeviceEvent<LifecycleEvent | undefined>(LifecycleEventName.NAVIGATION_APPEAR, (page) => {
    if (page?.moduleName !== RouteNames.InquiryListTab) return;
    updateInquiryItem(opened.current);
    opened.current = undefined;
    // A request that was under way when the page was covered may never be answered.
    if (list.activity === 'loading') list.search(asked.current);
  });
  useDeviceEvent<{ inquiryId?: InquiryId } | undefined>(ZuEventName.UPDATE_INQUIRY_ITEM, (changed) =>
    updateInquiryItem(changed?.inquiryId),
  );

  return {
    ...list,
    filter,
    keywords,
    isChina,
    hasSelect,
    isRefreshing,
    isError: list.activity === 'failed' || filter.isError,
    /** By the user's wish, who sees it run. */
    onRefresh: async () => {
      setRefreshing(true);
      await refresh();
      setRefreshing(false);
    },
    onSearch,
    onClearSearch: () => {
      onSearch.cancel();
      hold('');
      search('', sayWhy);
    },
    choose,
    /** The row is brought up to date when the user comes back from its page. */
    remember: ({ inquiryId }: InquiryListItem) => {
      opened.current = inquiryId;
    },
  };
};
