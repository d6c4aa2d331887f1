import { sendOnce } from '#/core/async/sendOnce';
import { tooLate, type WithWord } from '#/core/async/tooLate';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { SurveyorStatus } from '#/features/accident/survey/reportRecords';
import { getSurveyRepairInfo, submitSurveyRepairInfo } from '#/features/accident/survey/surveyService';

type Taken = WithWord<Awaited<ReturnType<typeof submitSurveyRepairInfo>>>;

export const isTaken = ({ errorCode, data }: Taken) => errorCode === ErrorCode.SUCCESS && data?.success === true;

/** Sends a survey, of which its garage is told, never twice. */
export const createSurveySender = () =>
  sendOnce({
    send: async (survey: Parameters<typeof submitSurveyRepairInfo>[0], earlier): Promise<Taken> =>
      earlier ? tooLate(earlier, '查勘已提交过，之后的修改未保存') : submitSurveyRepairInfo(survey),
    findDone: async ({ surveyorId }): Promise<Taken | undefined> => {
      const { surveyInfo } = dataOf(await getSurveyRepairInfo(surveyorId));
      return surveyInfo.surveyorStatus === SurveyorStatus.COMPLETE ? successOf({ success: true }) : undefined;
    },
    hasSucceeded: isTaken,
  });
