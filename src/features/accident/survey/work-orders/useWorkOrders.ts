import { useEffect } from 'react';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { pageOf } from '#/core/http/answerOf';
import { tellRefusal } from '#/core/http/handleHttpError';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { needPosition } from '#/features/accident/survey/findPosition';
import type { WorkOrder } from '#/features/accident/survey/reportRecords';
import { getWorkOrderList } from '#/features/accident/survey/reportService';
import { useCaseChanges } from '#/features/accident/survey/useCaseChanges';
import { useSurveyorList } from '#/features/accident/survey/useSurveyorList';

export const IWorkOrderStatus = { TODO: '待办', COMPLETE: '已完成' } as const;
export type WorkOrderStatus = (typeof IWorkOrderStatus)[keyof typeof IWorkOrderStatus];

const PAGE_SIZE = 20;

const load = async (status: WorkOrderStatus, page: number) => {
  const position = await needPosition();
  const statusType = status === IWorkOrderStatus.COMPLETE ? 'COMPLETE' : 'UNCOMPLETE';
  const { total, result: rows } = pageOf(await getWorkOrderList(statusType, position, page, PAGE_SIZE));
  SharedEmitter.emit(ZuEventName.UPDATE_WORKORDERLIST_SUCCESS);
  return { rows, hasMore: rows.length > 0 && page * PAGE_SIZE < total };
};

/** The other party's cars have a series of ids of their own as long as they are drafts. */
const keyOf = ({ isDraft, id }: WorkOrder) => `${isDraft === true} ${id}`;

/** The surveyor's work orders of one state, the nearest first. */
export const useWorkOrders = (status: WorkOrderStatus) => {
  const list = useSurveyorList({ load, keyOf, tell: tellRefusal });
  const refresh = () => list.search(status);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the list opens
  useEffect(() => {
    refresh();
  }, []);
  useCaseChanges(refresh);
  useDeviceEvent(DeviceEventName.TRANSFER_WORKMATE_SUCCESS, refresh);
  return { list, refresh };
};
