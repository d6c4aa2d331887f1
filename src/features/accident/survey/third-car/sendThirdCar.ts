import { sendOnce } from '#/core/async/sendOnce';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getThirdCarList } from '#/features/accident/survey/reportService';
import { createThirdCar, saveThirdCarDraft } from '#/features/accident/survey/surveyService';
import type { ThirdCarBody } from './thirdCarBody';

type Sent = { car: ThirdCarBody; isDraft: boolean };

export const isDone = ({ errorCode, data }: ApiResponse) => errorCode === ErrorCode.SUCCESS && data != null;

/**
 * Adds a car to its case, never twice, or saves it. A new one has no id yet: after a lost answer it is looked for by its
 * plate. A draft whose answer was lost may be there twice: nothing tells it surely from the draft of another car, and one
 * too many is better than one that was overwritten.
 */
export const createThirdCarSender = () =>
  sendOnce(
    async ({ car, isDraft }: Sent, earlier): Promise<ApiResponse> => {
      if (!earlier) return isDraft ? saveThirdCarDraft(car) : createThirdCar(car);
      // What has been changed since can't follow it, and must not seem to have arrived.
      emitDeviceEvent(DeviceEventName.SUBMIT_THIRD_CAR);
      return { errorCode: ErrorCode.BUSINESS_ERROR, data: null, message: '该车已提交过，之后的修改未保存' };
    },
    async ({ car: { caseId, carNumber }, isDraft }) => {
      if (isDraft) return undefined;
      const { list } = dataOf(await getThirdCarList(caseId));
      return list.some((car) => car.carNumber === carNumber) ? successOf(true) : undefined;
    },
    isDone,
  );
