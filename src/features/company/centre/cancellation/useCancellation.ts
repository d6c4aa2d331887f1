import { useState } from 'react';
import { useAnswer } from '#/core/async/useAnswer';
import { useSubmit } from '#/core/async/useSubmit';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { isToldByHost } from '#/core/http/refusals';
import { createPerferences, getPerferences } from '#/services/preferenceService';
import { disableUser, getDisableReasons } from '#/services/userService';

const APPLIED_KEY = 'ACCOUNT_CANCELLATION_APPLIED_KEY';
const applied = { key: APPLIED_KEY, name: '是否提交注销申请', value: 'true' };
const TOLD = 2;

/** Whether the user has asked for it already, and else the reasons to choose from. */
const loadState = async () => {
  const { perferences } = dataOf(await getPerferences(APPLIED_KEY));
  const isApplied = perferences.length > 0;
  const reasons = isApplied ? [] : dataOf(await getDisableReasons()).reasons;
  return { errorCode: ErrorCode.SUCCESS, data: { isApplied, reasons } };
};

/** Lets the next opening of the page know. The request stands without it. */
const remember = () =>
  createPerferences(applied)
    .catch(() => createPerferences(applied))
    .catch((failure) => Logger.warn('存储注销申请失败', failure));

const sayFailed = () => Toast.info('注销失败，请重试', TOLD);

/** Asks the platform to cancel the user's account. */
export const useCancellation = () => {
  const { shown, isError, load } = useAnswer(loadState);
  const [hasFiled, setFiled] = useState(false);

  const { submit: file } = useSubmit(
    async (reason: string) => {
      const { userLoginName, companyName = '', cellphone = '', userName = '' } = (await getECUserInfo()) ?? {};
      if (!userLoginName) throw new Error('Nobody is signed in');
      const answer = await disableUser({ companyName, cellphone, userName, reason });
      if (answer.errorCode !== ErrorCode.SUCCESS) {
        handleHttpErrorV2(answer, sayFailed);
        return;
      }
      setFiled(true);
      remember();
    },
    {
      staysOpen: true,
      onFailure: (failure) => {
        if (!isToldByHost(failure)) sayFailed();
      },
    },
  );
  return { reasons: shown?.reasons, isApplied: hasFiled || shown?.isApplied === true, isError, load, file };
};
