/*
 * Adds qualities to an inquiry in such a way that a repeated press does not add them twice. A
 * press goes through `sendOnce`, which is given `append` to do the sending, `findAppended` to look
 * for an addition in the inquiry itself, and `isAdded` to tell success. `append` checks the
 * inquiry's state and its allowance before it writes. The outcome is then turned into one of the
 * callbacks, a toast or the common error handling.
 */
import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { useSubmit } from '#/core/async/useSubmit';
import { InquiryState } from '#/core/constants/enumerations';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2, handleSubmitError } from '#/core/http/handleHttpError';
import { useIsOpen } from '#/core/page/useIsOpen';
import {
  appendQualities,
  getInquiriesStatus,
  getInquiryAllowAppend,
  getInquiryDetailNew,
} from '#/features/inquiries/inquiryService';
import type { InquiryId } from '#/services/ids';

export type Quality = { qualityId: number | string; qualityName: string };
type Addition = { inquiryId: InquiryId; added: Quality[] };
/** What the inquiry asks for now. It may also have ended meanwhile, take no more qualities for a reason, or be refused. */
type Outcome = { added: Quality[] } | 'over' | { reason: string } | { refusal: ApiResponse };

/**
 * The string has to be ruled out first, since `in` throws on a string.
 */
const isAdded = (outcome: Outcome) => outcome !== 'over' && 'added' in outcome;

const FAILED = '追加询价单品质失败';

/**
 * Typed to admit undefined, so that `includes` can be asked about a status that the answer lacks.
 * Such a status is not found, and the allowance decides.
 */
const overStates: (string | undefined)[] = [InquiryState.IS_CLOSED, InquiryState.ABATE, InquiryState.RETURNED];

/**
 * The qualities of `earlier` count as added: they are left out of the request but are part of the
 * result. With DISMANTLED earlier and DISMANTLED and OTHER now, only OTHER is sent and both are
 * returned.
 */
const append = async ({ inquiryId, added }: Addition, earlier?: { request: Addition }): Promise<Outcome> => {
  const before = earlier?.request.added ?? [];
  const news = added.filter(({ qualityId }) => !before.some((quality) => quality.qualityId === qualityId));
  const done = { added: [...before, ...news] };
  // Nothing is left to send, so neither the checks nor the request are made.
  if (news.length === 0) return done;
  const { data: states } = await getInquiriesStatus([{ inquiryId }]);
  // Comes before the allowance, because an ended inquiry is told to the user differently from one
  // that takes no more.
  if (overStates.includes(states?.[0]?.inquiryStatus)) return 'over';
  const allowance = await getInquiryAllowAppend(inquiryId);
  // A successful answer without data says nothing about the allowance, so it is treated as a
  // refusal too.
  if (allowance.errorCode !== ErrorCode.SUCCESS || !allowance.data) return { refusal: allowance };
  if (!allowance.data.isAllowAppend) return { reason: allowance.data.message || FAILED };
  const answer = await appendQualities({ inquiryId, qualities: news.map(({ qualityId }) => qualityId) });
  return answer.errorCode === ErrorCode.SUCCESS ? done : { refusal: answer };
};

/**
 * Compares names, as that is what the inquiry's detail lists. All of them have to be there; if one
 * is absent the result is undefined, and the addition is not taken as done.
 */
const findAppended = async ({ inquiryId, added }: Addition): Promise<Outcome | undefined> => {
  const { qualitiesType, needs } = dataOf(await getInquiryDetailNew(inquiryId)).detail;
  // Some inquiries keep their qualities with each part.
  const known = [...qualitiesType, ...needs.flatMap((need) => need.qualitiesType)];
  return added.every(({ qualityName }) => known.includes(qualityName)) ? { added } : undefined;
};

const sayFailed = () => Toast.info(FAILED);

type Options = {
  inquiryId: InquiryId;
  onOver: () => void;
  onRefused: (reason: string) => void;
  /** Told what was added, also by an earlier press, while the page is open. */
  onDone: (added: Quality[]) => void;
};

/** Asks suppliers for further qualities of an inquiry's parts. */
export const useAppendQualities = ({ inquiryId, onOver, onRefused, onDone }: Options) => {
  const isOpen = useIsOpen();
  // Made once and kept in state: a new one for each render would lose what is known of the earlier
  // request.
  const [appendOnce] = useState(() => sendOnce({ send: append, findDone: findAppended, hasSucceeded: isAdded }));
  const { submit } = useSubmit(
    async (added: Quality[]) => {
      const outcome = await appendOnce({ inquiryId, added });
      // The string is compared first, because the `in` checks below need an object.
      if (outcome === 'over') onOver();
      else if ('refusal' in outcome) handleHttpErrorV2(outcome.refusal, sayFailed);
      else if ('reason' in outcome) onRefused(outcome.reason);
      else {
        // The toast and the event also come when the page has been left, since the inquiry did
        // change. Only `onDone`, which navigates, depends on the page being open.
        Toast.info('追加询价单品质成功');
        SharedEmitter.emit(ZuEventName.QUOTE_DETAIL);
        if (isOpen()) onDone(outcome.added);
      }
    },
    // Where the inquiry's page was not open below, the user comes back here.
    { staysOpen: true, onFailure: (failure) => handleSubmitError(failure, sayFailed) },
  );
  return submit;
};
