import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { useSubmit } from '#/core/async/useSubmit';
import { InquiryState } from '#/core/constants/enumerations';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleSubmitError } from '#/core/http/handleHttpError';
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
/** The inquiry may have ended meanwhile, or take no more qualities for a reason. */
type Outcome = 'done' | 'failed' | 'over' | { reason: string };

const FAILED = '追加询价单品质失败';

const overStates: (string | undefined)[] = [InquiryState.IS_CLOSED, InquiryState.ABATE, InquiryState.RETURNED];

const append = async ({ inquiryId, added }: Addition, earlier?: { request: Addition }): Promise<Outcome> => {
  const qualities = added
    .map(({ qualityId }) => qualityId)
    .filter((id) => !earlier?.request.added.some(({ qualityId }) => qualityId === id));
  if (qualities.length === 0) return 'done';
  const { data: states } = await getInquiriesStatus([{ inquiryId }]);
  if (overStates.includes(states?.[0]?.inquiryStatus)) return 'over';
  const { errorCode, data: allowance } = await getInquiryAllowAppend(inquiryId);
  if (errorCode !== ErrorCode.SUCCESS || !allowance) return 'failed';
  if (!allowance.isAllowAppend) return { reason: allowance.message || FAILED };
  const answer = await appendQualities({ inquiryId, qualities });
  return answer.errorCode === ErrorCode.SUCCESS ? 'done' : 'failed';
};

const findAppended = async ({ inquiryId, added }: Addition): Promise<Outcome | undefined> => {
  const { qualitiesType, needs } = dataOf(await getInquiryDetailNew(inquiryId)).detail;
  // Some inquiries keep their qualities with each part.
  const known = [...qualitiesType, ...needs.flatMap((need) => need.qualitiesType)];
  return added.every(({ qualityName }) => known.includes(qualityName)) ? 'done' : undefined;
};

const sayFailed = () => Toast.info(FAILED);

type Options = {
  inquiryId: InquiryId;
  onOver: () => void;
  onRefused: (reason: string) => void;
  onDone: () => void;
};

/** Asks suppliers for further qualities of an inquiry's parts. */
export const useAppendQualities = ({ inquiryId, onOver, onRefused, onDone }: Options) => {
  const isOpen = useIsOpen();
  const [appendOnce] = useState(() =>
    sendOnce({ send: append, findDone: findAppended, hasSucceeded: (outcome) => outcome === 'done' }),
  );
  const { submit } = useSubmit(
    async (added: Quality[]) => {
      const outcome = await appendOnce({ inquiryId, added });
      if (outcome === 'over') onOver();
      else if (outcome === 'failed') sayFailed();
      else if (outcome !== 'done') onRefused(outcome.reason);
      else {
        Toast.info('追加询价单品质成功');
        SharedEmitter.emit(ZuEventName.QUOTE_DETAIL);
        if (isOpen()) onDone();
      }
      return outcome === 'done';
    },
    { onFailure: (failure) => handleSubmitError(failure, sayFailed) },
  );
  return submit;
};
