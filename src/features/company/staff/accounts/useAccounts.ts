import { useEffect, useState } from 'react';
import { usePagedList } from '#/core/async/usePagedList';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { dataOf } from '#/core/http/answerOf';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { type CompanyUser, getVelkEmployeeList } from '#/features/company/staff/staffService';

const PAGE_SIZE = 20;
const MOST_APPLICANTS = 50;

const keyOf = ({ userLoginId }: CompanyUser) => userLoginId;

const loadServing = async (_query: undefined, page: number) => {
  const { users: rows, totalElements: total } = dataOf(await getVelkEmployeeList('INCUMBENCY', page, PAGE_SIZE));
  return { rows, total, hasMore: rows.length > 0 && page * PAGE_SIZE < (total ?? 0) };
};

const loadPending = async () => {
  const { users: rows } = dataOf(await getVelkEmployeeList('APPROVE', 1, MOST_APPLICANTS));
  return { rows, hasMore: false };
};

/** Who serves in the garage, and who has applied to. One is not shown without the other. */
export const useAccounts = () => {
  const pending = usePagedList({ load: loadPending, keyOf });
  const serving = usePagedList({ load: loadServing, keyOf });
  /** The user waits for the load that is under way: nothing else is on show. */
  const [isAwaited, setAwaited] = useState(true);
  const lists = [pending, serving];

  const load = (awaited: boolean) => {
    setAwaited(awaited);
    for (const list of lists) list.search(undefined);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(() => load(true), []);
  const refresh = () => load(false);
  useDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST, refresh);

  return {
    pending: pending.rows ?? [],
    serving: serving.rows ?? [],
    total: serving.total,
    isError: lists.some(({ activity }) => activity === 'failed'),
    isLoading: lists.some(({ rows, activity }) => (rows ? isAwaited && activity === 'loading' : activity !== 'failed')),
    load: () => load(true),
    refresh,
    loadMore: serving.loadMore,
  };
};
