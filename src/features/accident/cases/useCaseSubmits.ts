import { useRef, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { isAnswerLost } from '#/core/http/handleHttpError';
import { type CaseKey, type FollowUpInfo, updateAccidentArrivingItem, updateAccidentPendingItem } from './caseService';

const keyOf = ({ caseNumber, caseListNumber }: CaseKey) => `${caseListNumber} ${caseNumber}`;

type Texts = { done: string; failed: string };
const followUpTexts = { done: '跟进成功', failed: '跟进操作失败' };
const arrivalTexts = { done: '车辆到店成功', failed: '车辆到店操作失败' };

/**
 * Records what a customer has said, or that the car has arrived. Each case takes one at a time, side by side with others.
 * `onDone` hears of the case that has changed, or may have.
 */
export const useCaseSubmits = (onDone: (key: CaseKey) => void) => {
  const underWay = useRef(new Set<string>());
  const [busy, setBusy] = useState<string[]>([]);

  const submit = async (
    key: CaseKey,
    texts: Texts,
    send: (by: { userName: string }) => Promise<ApiResponse<{ isSuccess?: boolean }>>,
  ) => {
    const id = keyOf(key);
    if (underWay.current.has(id)) return;
    underWay.current.add(id);
    setBusy([...underWay.current]);
    const { userName = '' } = (await getECUserInfo()) ?? {};
    await send({ userName }).then(
      ({ errorCode, data, message }) => {
        const isDone = errorCode === ErrorCode.SUCCESS && data?.isSuccess === true;
        if (isDone) Toast.info(texts.done);
        else Toast.info((errorCode !== ErrorCode.SUCCESS && message) || texts.failed);
        if (isDone) onDone(key);
      },
      (failure) => {
        reportBug(failure);
        Toast.info(texts.failed);
        if (isAnswerLost(failure)) onDone(key);
      },
    );
    underWay.current.delete(id);
    setBusy([...underWay.current]);
  };

  return {
    /** While a case is being changed there is nothing to ask about it. */
    isBusy: (key: CaseKey) => busy.includes(keyOf(key)),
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
