import { sendOnce } from '#/core/async/sendOnce';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { SurveyorStatus } from '#/features/accident/survey/reportRecords';
import { getSurveyRepairInfo, submitSurveyRepairInfo } from '#/features/accident/survey/surveyService';

type Taken = Awaited<ReturnType<typeof submitSurveyRepairInfo>>;

export const isTaken = ({ errorCode, data }: Taken) => errorCode === ErrorCode.SUCCESS && data?.success === true;

/** Sends a survey, of which its garage is told, never twice. */
export const createSurveySender = () =>
  sendOnce({
    send: async (survey: Parameters<typeof submitSurveyRepairInfo>[0], earlier) => {
      if (!earlier) return submitSurveyRepairInfo(survey);
      // What has been changed since can't follow it, and must not seem to have arrived.
      emitDeviceEvent(DeviceEventName.SURVEY_FINISH);
      return successOf({ success: false, message: '查勘已提交过，之后的修改未保存' });
    },
    findDone: async ({ surveyorId }) => {
      const { surveyInfo } = dataOf(await getSurveyRepairInfo(surveyorId));
      return surveyInfo.surveyorStatus === SurveyorStatus.COMPLETE ? successOf({ success: true }) : undefined;
    },
    hasSucceeded: isTaken,
  });
