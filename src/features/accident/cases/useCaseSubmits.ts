import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { useUserInfo } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayRefusal } from '#/core/http/handleHttpError';
import { wasRefused } from '#/core/http/refusals';
import {
  type CaseKey,
  type FollowUpInfo,
  keyOfCase,
  updateAccidentArrivingItem,
  updateAccidentPendingItem,
} from './caseService';

/** What is being changed, for all pages: a case is followed up from its own page and from the list. */
const underWay = new Map<string, Promise<unknown>>();

type Texts = { done: string; failed: string };
const followUpTexts = { done: '跟进成功', failed: '跟进操作失败' };
const arrivalTexts = { done: '车辆到店成功', failed: '车辆到店操作失败' };

/**
 * Records what a customer has said, or that the car has arrived. Each case takes one at a time, side by side with others.
 * `onDone` hears of the case that has changed, or may have when the answer was lost; until it has brought that onto the
 * screen, the case takes nothing else.
 */
export const useCaseSubmits = (onDone: (key: CaseKey, isSure: boolean) => unknown) => {
  const { userName = '' } = useUserInfo().userInfo;

  const submit = async (
    key: CaseKey,
    texts: Texts,
    send: (by: { userName: string }) => Promise<ApiResponse<{ isSuccess?: boolean }>>,
  ) => {
    const id = keyOfCase(key);
    if (underWay.has(id)) return;
    const change = send({ userName }).then(
      (answer) => {
        const isAnswered = answer.errorCode === ErrorCode.SUCCESS;
        const isDone = isAnswered && answer.data?.isSuccess === true;
        if (!isAnswered) sayRefusal(answer, texts.failed);
        else Toast.info(isDone ? texts.done : texts.failed);
        return isDone ? onDone(key, true) : undefined;
      },
      (failure) => {
        reportBug(failure);
        Toast.info(texts.failed);
        return wasRefused(failure) ? undefined : onDone(key, false);
      },
    );
    underWay.set(id, change);
    await change;
    underWay.delete(id);
  };

  return {
    /** While a case is being changed there is nothing to ask about it. */
    isBusy: (key: CaseKey) => underWay.has(keyOfCase(key)),
    /** Ends with what another page has begun to change. */
    othersDone: (key: CaseKey) => underWay.get(keyOfCase(key)),
    followUp: ({ caseNumber, caseListNumber }: CaseKey, info: FollowUpInfo) =>
      submit({ caseNumber, caseListNumber }, followUpTexts, (by) =>
        updateAccidentPendingItem({ ...info, caseNumber, caseListNumber, ...by }),
      ),
    arrive: ({ caseNumber, caseListNumber }: CaseKey) =>
      submit({ caseNumber, caseListNumber }, arrivalTexts, (by) =>
        updateAccidentArrivingItem({ caseNumber, caseListNumber, ...by }),
      ),
  };
};
