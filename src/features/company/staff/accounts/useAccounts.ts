import { useEffect, useState } from 'react';
import { usePagedList } from '#/core/async/usePagedList';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { dataOf } from '#/core/http/answerOf';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { getVelkEmployeeList } from '#/features/company/staff/staffService';
import { type Account, VelkEmployeeItemType } from './accountRows';

const PAGE_SIZE = 20;
const MOST_APPLICANTS = 50;

const loadServing = async (page: number) => {
  const { users, totalElements: total } = dataOf(await getVelkEmployeeList('INCUMBENCY', page, PAGE_SIZE));
  const rows = users.map((user): Account => ({ kind: VelkEmployeeItemType.VelkEmployeeItemTypeDefault, user }));
  return { rows, total, hasMore: rows.length > 0 && page * PAGE_SIZE < (total ?? 0) };
};

const loadPending = async () => {
  const { users } = dataOf(await getVelkEmployeeList('APPROVE', 1, MOST_APPLICANTS));
  return users.map((user): Account => ({ kind: VelkEmployeeItemType.VelkEmployeeItemTypeApprove, user }));
};

/** With the first page come the applications: who has just been taken in must not be missing from both. */
const load = async (_query: undefined, page: number) => {
  if (page > 1) return loadServing(page);
  const [pending, serving] = await Promise.all([loadPending(), loadServing(page)]);
  return { ...serving, rows: [...pending, ...serving.rows] };
};

const keyOf = ({ kind, user }: Account) => `${kind} ${user.userLoginId}`;

/** Who serves in the garage, and who has applied to. */
export const useAccounts = () => {
  /** Nothing else is on show while the user waits for a load, and only such a load ends a failure. */
  const [view, setView] = useState<'loading' | 'failed' | 'accounts'>('loading');
  const list = usePagedList({ load, keyOf, onFailure: () => setView('failed') });

  const refresh = async () => {
    if (await list.search(undefined)) setView((current) => (current === 'failed' ? current : 'accounts'));
  };
  const loadAgain = () => {
    setView('loading');
    refresh();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(loadAgain, []);
  useDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST, refresh);

  return {
    accounts: list.rows ?? [],
    total: list.total,
    isError: view === 'failed',
    isLoading: view === 'loading',
    load: loadAgain,
    refresh,
    loadMore: list.loadMore,
    /** Somebody serves no more. */
    takeOut: (id: string) =>
      list.changeRows((rows) => rows.filter(({ kind, user }) => kind === 'Approve' || user.userLoginId !== id)),
  };
};
