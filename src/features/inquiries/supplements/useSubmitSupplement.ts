import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { sleep } from '#/core/async/sleep';
import { useSubmit } from '#/core/async/useSubmit';
import { tellPages } from '#/core/events/tellPages';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { dataOf, needsData } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2, handleSubmitError } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { getInquirySupplementData, submitInquirySupplementData } from '#/features/inquiries/inquiryService';
import type { SubmittedSupplement } from '#/features/inquiries/supplementRecords';
import type { EnteredPage } from './entries';
import { changedResources, hasLateChanges, isStored, resourcesSince } from './submission';
import { OVERLAY_DELAY } from './useSupplement';

type Answer = Awaited<ReturnType<typeof submitInquirySupplementData>>;

const NOTHING_NEW = '没有填写新的补充信息，请确认后再提交';

/** What was sent is no longer there to be sent again: the user has taken it back. */
const nothingArrived: Answer = { errorCode: ErrorCode.SUCCESS, data: null, message: NOTHING_NEW };

const createSender = (isSimpleDemand: boolean) =>
  sendOnce<SubmittedSupplement, Answer>({
    send: async (request, earlier) => {
      const before = earlier?.request.resourcesSupplementList ?? [];
      const resourcesSupplementList = resourcesSince(request.resourcesSupplementList, before);
      if (resourcesSupplementList.length === 0) return earlier?.answer ?? nothingArrived;
      return needsData(await submitInquirySupplementData({ ...request, resourcesSupplementList }, isSimpleDemand));
    },
    findDone: async (lost) => {
      const known = dataOf(await getInquirySupplementData(lost.inquiryId, isSimpleDemand));
      const data = { isSuccess: true, errorMessage: '' };
      return isStored(known, lost) ? { errorCode: ErrorCode.SUCCESS, data } : undefined;
    },
    hasSucceeded: ({ data }) => data?.isSuccess === true,
  });

const SUBMIT_FAILED = '提交失败';

type Options = {
  isSimpleDemand: boolean;
  navigation: Pick<NavigationProp, 'goBack'>;
  /** It came too late: a part has been ordered, or is being decoded. */
  onOrdered: (message: string) => void;
  onReceived: (message: string) => void;
  /** Brings the parts as they are by now, and keeps what was entered. */
  onRefresh: () => Promise<void>;
};

/** Sends what the user has entered. Once it has arrived the page closes. */
export const useSubmitSupplement = ({ isSimpleDemand, navigation, onOrdered, onReceived, onRefresh }: Options) => {
  const [send] = useState(() => createSender(isSimpleDemand));
  const { submit } = useSubmit(
    async (page: EnteredPage) => {
      const resourcesSupplementList = changedResources(page);
      // After a lost answer there is still something to tell: a refresh may have brought what has arrived.
      if (resourcesSupplementList.length === 0 && !send.isUnsure()) {
        Toast.info(NOTHING_NEW, 3);
        return false;
      }
      const { userName = '', companyName, company } = (await getECUserInfo()) ?? {};
      const answer = await send({
        inquiryId: page.inquiryId,
        userName,
        garageCompanyName: companyName ?? company?.companyName ?? '',
        resourcesSupplementList,
      });
      const { isSuccess, errorType, errorMessage } = (answer.errorCode === ErrorCode.SUCCESS && answer.data) || {};
      if (errorType) {
        // The next press sends the rest.
        await onRefresh();
        if (errorType === 'order') onOrdered(errorMessage || SUBMIT_FAILED);
        else onReceived(errorMessage || SUBMIT_FAILED);
      } else if (isSuccess) {
        if (hasLateChanges(page)) Toast.success('提交成功，译码中的配件除外', 3);
        else Toast.success('提交成功', 1);
        tellPages(ZuEventName.UPDATE_SUPPLEMENT_INFO);
        sleep(1000).then(() => navigation.goBack());
        return true;
      } else handleHttpErrorV2(answer, () => Toast.fail(answer.message || SUBMIT_FAILED));
      return false;
    },
    {
      overlayDelay: OVERLAY_DELAY,
      onFailure: (failure) => handleSubmitError(failure, () => Toast.fail(SUBMIT_FAILED)),
    },
  );
  return submit;
};
