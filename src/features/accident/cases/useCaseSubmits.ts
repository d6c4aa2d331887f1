import { useShared } from '#/core/async/createShared';
import { createUnderWay } from '#/core/async/createUnderWay';
import { Toast } from '#/core/host/Toast';
import { useUserInfo } from '#/core/host/userInfo';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { wasRefused } from '#/core/http/refusals';
import { type ByWhom, createCaseSenders, isDone, type Submitted } from './caseSenders';
import { type CaseKey, type FollowUpInfo, keyOfCase } from './caseService';

type Senders = ReturnType<typeof createCaseSenders>;

// These are for all pages: a case is followed up from its own page and from the list.
const underWay = createUnderWay();
/** Of the cases that are being changed, or may have been without anybody having seen it. */
const sendersOf = new Map<string, Senders>();

type Texts = { done: string; failed: string };
const followUpTexts = { done: '跟进成功', failed: '跟进操作失败' };
const arrivalTexts = { done: '车辆到店成功', failed: '车辆到店操作失败' };

/**
 * Records what a customer has said, or that the car has arrived. Each case takes one at a time, side by side with others.
 * `onDone` hears of the case that has changed, or may have when the answer was lost; until it has tried to bring that onto
 * the screen, the case takes nothing else. It gives whether it is there.
 */
export const useCaseSubmits = (onDone: (key: CaseKey, isSure: boolean) => Promise<boolean> | undefined) => {
  const { userName = '' } = useUserInfo().userInfo;
  const busy = useShared(underWay.subjects, (ids) => ids);

  const submit = async (key: CaseKey, texts: Texts, send: (senders: Senders, by: ByWhom) => Promise<Submitted>) => {
    const id = keyOfCase(key);
    if (underWay.of(id)) return;
    const senders = sendersOf.get(id) ?? createCaseSenders(key);
    sendersOf.set(id, senders);
    const change = send(senders, { userName }).then(
      (answer) => {
        if (isDone(answer)) {
          if (answer.word) Toast.info(answer.word, 3);
          else Toast.info(texts.done);
          return onDone(key, true);
        }
        if (answer.errorCode === ErrorCode.SUCCESS) Toast.info(texts.failed);
        else sayRefusal(answer, texts.failed);
        return undefined;
      },
      (failure) => {
        sayFailure(failure, texts.failed);
        return wasRefused(failure) ? undefined : onDone(key, false);
      },
    );
    const isShown = await underWay.follow(id, change);
    // Whoever sees what has become of it means the next one as another.
    if (isShown || !senders.isUnsure()) sendersOf.delete(id);
  };

  return {
    /** While a case is being changed there is nothing to ask about it. */
    isBusy: (key: CaseKey) => busy.includes(keyOfCase(key)),
    /** Ends with what another page has begun to change. */
    othersDone: (key: CaseKey) => underWay.of(keyOfCase(key)),
    /** The user sees what has become of the last change: the next one is meant as another. */
    seen: (key: CaseKey) => {
      if (!underWay.of(keyOfCase(key))) sendersOf.delete(keyOfCase(key));
    },
    followUp: (key: CaseKey, info: FollowUpInfo) =>
      submit(key, followUpTexts, ({ followUp }, by) => followUp({ ...info, ...by })),
    arrive: (key: CaseKey) => submit(key, arrivalTexts, ({ arrive }, by) => arrive(by)),
  };
};
