import { sendOnce } from '#/core/async/sendOnce';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getThirdCarList } from '#/features/accident/survey/reportService';
import { createThirdCar, saveThirdCarDraft } from '#/features/accident/survey/surveyService';
import type { ThirdCarBody } from './thirdCarBody';

export const isDone = ({ errorCode, data }: ApiResponse) => errorCode === ErrorCode.SUCCESS && data != null;

/** Adds a car to its case, never twice: a new one has no id yet, so after a lost answer it is looked for by its plate. */
export const createThirdCarSender = () =>
  sendOnce(
    async ({ car, isDraft }: { car: ThirdCarBody; isDraft: boolean }, earlier): Promise<ApiResponse> => {
      if (!earlier) return isDraft ? saveThirdCarDraft(car) : createThirdCar(car);
      // What has been changed since can't follow it, and must not seem to have arrived.
      emitDeviceEvent(DeviceEventName.SUBMIT_THIRD_CAR);
      return { errorCode: ErrorCode.BUSINESS_ERROR, data: null, message: '该车已提交过，之后的修改未保存' };
    },
    async ({ car: { caseId, carNumber }, isDraft }): Promise<ApiResponse | undefined> => {
      if (isDraft) return undefined;
      const { list } = dataOf(await getThirdCarList(caseId));
      return list.some((car) => car.carNumber === carNumber)
        ? { errorCode: ErrorCode.SUCCESS, data: true, message: '' }
        : undefined;
    },
    isDone,
  );
