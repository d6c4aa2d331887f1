import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { wasRefused } from '#/core/http/handleHttpError';
import { useIsInFront } from '#/core/page/useIsInFront';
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
const isDone = ({ errorCode, message }: ApiResponse) => {
  Toast.info(errorCode === ErrorCode.SUCCESS ? '操作成功' : message || FAILED);
  return errorCode === ErrorCode.SUCCESS;
};

/** The platform's word for a coordinate that the phone did not tell. */
const UNKNOWN_COORDINATE = -1;

type Options = {
  report: SurveyorCaseDetail | undefined;
  onCheckedIn: () => void;
  reload: () => Promise<void>;
  goBack: () => void;
};

/** What a surveyor does with a work order: check in, on the spot or from afar, or hand it to a colleague. */
export const useHandling = ({ report, onCheckedIn, reload, goBack }: Options) => {
  const isInFront = useIsInFront();
  const kept = { staysOpen: true, onFailure: sayFailed };

  const { submit: checkIn } = useSubmit(async (checkType: 'onsite' | 'remote') => {
    const position = await askPosition();
    if (!position) {
      Toast.info('定位失败');
      return;
    }
    if (report?.id === undefined) {
      Toast.info(FAILED);
      return;
    }
    const place = {
      longitude: position.longitude || UNKNOWN_COORDINATE,
      latitude: position.latitude || UNKNOWN_COORDINATE,
    };
    const request = { id: String(report.id), checkType, ...place };
    try {
      if (isDone(await requestAccidentSurveyorCheckin(request))) onCheckedIn();
    } catch (failure) {
      sayFailed(failure);
      // It may be recorded: the report knows, and until then nobody checks in again.
      if (!wasRefused(failure)) await reload();
    }
  }, kept);

  const { submit: handOver } = useSubmit(
    async ({ userId }: TransferColleague) => {
      if (report?.id === undefined) {
        Toast.info(FAILED);
        return;
      }
      if (!isDone(await requestAccidentSurveyorTransfer({ id: String(report.id), userId }))) return;
      emitDeviceEvent(DeviceEventName.TRANSFER_WORKMATE_SUCCESS);
      SharedEmitter.emit(ZuEventName.TRANSFER_WORKMATE_SUCCESS);
      // Whoever has opened another page meanwhile stays there.
      if (isInFront()) goBack();
    },
    { ...kept, overlay: false },
  );

  return { checkIn, handOver };
};
