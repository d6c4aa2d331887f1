import { sendOnce } from '#/core/async/sendOnce';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { findPosition } from '#/features/accident/survey/findPosition';
import { getThirdCarList, getWorkOrderList } from '#/features/accident/survey/reportService';
import { createThirdCar, getThirdCarDraft, saveThirdCarDraft } from '#/features/accident/survey/surveyService';
import { fromDraft, type ThirdCarBody, thirdCarBodyOf } from './thirdCarBody';

type Sent = { car: ThirdCarBody; isDraft: boolean };

export const isDone = ({ errorCode, data }: ApiResponse) => errorCode === ErrorCode.SUCCESS && data != null;

const done = (data: unknown): ApiResponse => ({ errorCode: ErrorCode.SUCCESS, data, message: '' });

const textOf = (car: ThirdCarBody) => JSON.stringify({ ...car, threeId: undefined });

/** The id of a new draft that says just what this one does. A second one is no harm, so that it need not be found. */
const findDraft = async (lost: ThirdCarBody) => {
  const position = await findPosition();
  if (!position) return undefined;
  const { data } = await getWorkOrderList('UNCOMPLETE', position, 1, 20);
  for (const { id, isDraft, accidentCase } of data?.result ?? []) {
    if (!isDraft || (accidentCase?.carNumber ?? '') !== lost.carNumber) continue;
    const draft = (await getThirdCarDraft(id)).data?.draftContent;
    if (draft && textOf(thirdCarBodyOf(undefined, fromDraft(draft))) === textOf(lost)) return id;
  }
  return undefined;
};

const findCar = async ({ caseId, carNumber }: ThirdCarBody) => {
  const { list } = dataOf(await getThirdCarList(caseId));
  return list.find((car) => car.carNumber === carNumber)?.caseListId;
};

/**
 * Saves a car or adds it to its case, never twice: a new one has no id yet, so after a lost answer it is looked for by what
 * it says.
 */
export const createThirdCarSender = () =>
  sendOnce(
    async ({ car, isDraft }: Sent, earlier): Promise<ApiResponse> => {
      if (earlier && !earlier.request.isDraft) {
        // What has been changed since can't follow it, and must not seem to have arrived.
        emitDeviceEvent(DeviceEventName.SUBMIT_THIRD_CAR);
        return { errorCode: ErrorCode.BUSINESS_ERROR, data: null, message: '该车已提交过，之后的修改未保存' };
      }
      const known = earlier ? { ...car, threeId: earlier.answer.data as string } : car;
      return isDraft ? saveThirdCarDraft(known) : createThirdCar(known);
    },
    async ({ car, isDraft }) => {
      if (isDraft && car.threeId !== undefined) return undefined;
      const id = await (isDraft ? findDraft(car).catch(() => undefined) : findCar(car));
      return id === undefined ? undefined : done(id);
    },
    isDone,
  );
