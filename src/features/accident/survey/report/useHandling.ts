import { useRef } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayRefusal } from '#/core/http/handleHttpError';
import { wasRefused } from '#/core/http/refusals';
import { useIsInFront } from '#/core/page/useIsInFront';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useWaiting } from '#/core/page/useWaiting';
import { askPosition } from '#/features/accident/survey/findPosition';
import type { SurveyorCaseDetail, TransferColleague } from '#/features/accident/survey/reportRecords';
import {
  requestAccidentSurveyorCheckin,
  requestAccidentSurveyorTransfer,
} from '#/features/accident/survey/reportService';

const FAILED = '系统异常，请稍后再试';
const sayFailed = (failure: unknown) => {
  reportBug(failure);
  Toast.info(FAILED);
};
const isDone = (answer: ApiResponse) => {
  const isSuccess = answer.errorCode === ErrorCode.SUCCESS;
  if (isSuccess) Toast.info('操作成功');
  else sayRefusal(answer, FAILED);
  return isSuccess;
};

/** The platform's word for a coordinate that the phone did not tell. */
const UNKNOWN_COORDINATE = -1;

type Options = {
  report: SurveyorCaseDetail | undefined;
  onCheckedIn: () => void;
  /** Gives whether the report could be read. */
  readAgain: () => Promise<boolean>;
  goBack: () => void;
};

/**
 * What a surveyor does with a work order: check in, on the spot or from afar, or hand it to a colleague. One thing at a
 * time; and after a lost answer, which may have done it, nothing is sent before the report has been read again.
 */
export const useHandling = ({ report, onCheckedIn, readAgain, goBack }: Options) => {
  const wait = useWaiting();
  const isOpen = useIsOpen();
  const isInFront = useIsInFront();
  const isUnsure = useRef(false);
  const id = report?.id;

  const lookUp = async () => {
    isUnsure.current = true;
    isUnsure.current = !(await readAgain());
  };
  const { submit } = useSubmit(
    (act: () => Promise<void>) => {
      if (isUnsure.current) return lookUp();
      return act().catch((failure) => {
        sayFailed(failure);
        return wasRefused(failure) ? undefined : lookUp();
      });
    },
    { overlay: false, staysOpen: true },
  );

  const recordCheckIn = async (checkType: 'onsite' | 'remote') => {
    const position = await askPosition();
    // Who has left while the phone was looking has not checked in.
    if (!isOpen()) return;
    if (!position) {
      Toast.info('定位失败');
      return;
    }
    if (id === undefined) {
      Toast.info(FAILED);
      return;
    }
    const place = {
      longitude: position.longitude || UNKNOWN_COORDINATE,
      latitude: position.latitude || UNKNOWN_COORDINATE,
    };
    if (isDone(await requestAccidentSurveyorCheckin({ id: String(id), checkType, ...place }))) onCheckedIn();
  };
  const transfer = async ({ userId }: TransferColleague) => {
    if (id === undefined) {
      Toast.info(FAILED);
      return;
    }
    if (!isDone(await requestAccidentSurveyorTransfer({ id: String(id), userId }))) return;
    emitDeviceEvent(DeviceEventName.TRANSFER_WORKMATE_SUCCESS);
    SharedEmitter.emit(ZuEventName.TRANSFER_WORKMATE_SUCCESS);
    // Whoever has opened another page meanwhile stays there.
    if (isInFront()) goBack();
  };

  return {
    checkIn: (checkType: 'onsite' | 'remote') => submit(() => wait(() => recordCheckIn(checkType))),
    handOver: (colleague: TransferColleague) => submit(() => transfer(colleague)),
  };
};
