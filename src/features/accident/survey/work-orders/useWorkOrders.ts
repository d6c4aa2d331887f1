import { useEffect, useState } from 'react';
import { usePagedList } from '#/core/async/usePagedList';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { pageOf, tellRefusal } from '#/core/http/pageOf';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { findPosition, sayNowhere } from '#/features/accident/survey/findPosition';
import type { WorkOrder } from '#/features/accident/survey/reportRecords';
import { getWorkOrderList } from '#/features/accident/survey/reportService';
import { useCaseChanges } from '#/features/accident/survey/useCaseChanges';
import { useMoreAtEnd } from '#/ui/page/useMoreAtEnd';

export const IWorkOrderStatus = { TODO: '待办', COMPLETE: '已完成' } as const;
export type WorkOrderStatus = (typeof IWorkOrderStatus)[keyof typeof IWorkOrderStatus];

const PAGE_SIZE = 20;

/** Without a position nothing is asked for. */
const nowhere = new Error('No position');
/** Says why a page did not come, as far as there are words for it. */
const tell = (failure: unknown) => {
  if (failure !== nowhere) return tellRefusal(failure) && Boolean((failure as ApiResponse).message);
  sayNowhere();
  return true;
};

const load = async (status: WorkOrderStatus, page: number) => {
  const position = await findPosition();
  if (!position) throw nowhere;
  const statusType = status === IWorkOrderStatus.COMPLETE ? 'COMPLETE' : 'UNCOMPLETE';
  const { total, result: rows } = pageOf(await getWorkOrderList(statusType, position, page, PAGE_SIZE));
  SharedEmitter.emit(ZuEventName.UPDATE_WORKORDERLIST_SUCCESS);
  return { rows, hasMore: rows.length > 0 && page * PAGE_SIZE < total };
};

/** The other party's cars have a series of ids of their own as long as they are drafts. */
const keyOf = ({ isDraft, id }: WorkOrder) => `${isDraft === true} ${id}`;

/** The surveyor's work orders of one state, the nearest first. */
export const useWorkOrders = (status: WorkOrderStatus) => {
  const list = usePagedList({ load, keyOf, onMoreFailure: tell });
  const [hasFailed, setFailed] = useState(false);
  /** The rows on show are those of before: further ones would leave a gap. */
  const [isOld, setOld] = useState(false);

  const refresh = async () => {
    const isShown = await list.search(status, (failure) => {
      const wasTold = tell(failure);
      // Without a position everything stays as it is.
      if (failure !== nowhere) setFailed(!wasTold);
      setOld(true);
    });
    if (!isShown) return;
    setFailed(false);
    setOld(false);
  };
  const loadMore = () => {
    // Only the user loads them anew: the end of a short list is reached again with each attempt.
    if (!isOld) list.loadMore();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the list opens
  useEffect(() => {
    refresh();
  }, []);
  useCaseChanges(refresh);
  useDeviceEvent(DeviceEventName.TRANSFER_WORKMATE_SUCCESS, refresh);

  return {
    rows: list.rows ?? [],
    hasMore: list.hasMore,
    hasFailed,
    isRefreshing: list.activity === 'loading' || (list.activity === 'idle' && !list.rows),
    /** Given when the next page did not come. */
    retryMore: list.activity === 'failed' && list.hasMore ? (isOld ? refresh : list.loadMore) : undefined,
    atEnd: useMoreAtEnd(list.activity, loadMore),
    keyOf,
    refresh,
  };
};
