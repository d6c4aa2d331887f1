import { useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { reportBug } from '#/core/host/reportBug';
import { ErrorCode } from '#/core/http/ErrorCode';
import { useWaiting } from '#/core/page/useWaiting';
import type { MainCaseInfo } from '#/features/accident/survey/surveyRecords';
import { getCaseAddressInfo } from '#/features/accident/survey/surveyService';

/** Why a number links no case; a case that is there has none. */
const faultOf = (answer: Awaited<ReturnType<typeof getCaseAddressInfo>> | undefined) => {
  if (answer?.errorCode !== ErrorCode.SUCCESS || !answer.data) return '验证案件号失败，请稍后重试';
  return answer.data.success ? undefined : answer.data.message || '案件号不存在';
};

/** Asks the platform for the case of a report number, one at a time. */
export const useCaseCheck = (onFound: (caseId: string, info: MainCaseInfo) => void) => {
  const [fault, setFault] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [ask] = useState(() => latestOnly(getCaseAddressInfo));
  const wait = useWaiting();

  const check = async (typed: string) => {
    if (isChecking) return;
    const caseId = typed.trim();
    setFault(caseId ? '' : '请输入报案号');
    if (!caseId) return;
    setChecking(true);
    const answer = await wait(() => ask(caseId)).catch(reportBug);
    if (answer === overtaken) return;
    setChecking(false);
    const complaint = faultOf(answer ?? undefined);
    if (complaint) setFault(complaint);
    else if (answer?.data) onFound(caseId, answer.data);
  };

  return {
    fault,
    isChecking,
    check,
    /** Whoever closes the dialog has linked nothing. */
    reset: () => {
      ask.cancel();
      setChecking(false);
      setFault('');
    },
  };
};
