import { sendOnce } from '#/core/async/sendOnce';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { refusalOf } from '#/core/http/refusals';
import type { SurveyorCaseDetail, TransferColleague } from '#/features/accident/survey/reportRecords';
import {
  getOpenWorkOrders,
  getSurveyorCaseDetail,
  type ReportPlace,
  requestAccidentSurveyorCheckin,
  requestAccidentSurveyorTransfer,
} from '#/features/accident/survey/reportService';
import { stageOf } from './useReport';

type CheckIn = Omit<Parameters<typeof requestAccidentSurveyorCheckin>[0], 'id'>;
/** A work order is checked into, or goes to a colleague. */
export type Task = { checkIn: CheckIn; colleague?: undefined } | { colleague: TransferColleague; checkIn?: undefined };
/** The report as it was on show then, and where it was asked for. */
type Handling = Task & { report: SurveyorCaseDetail; place: ReportPlace };

/** With the colleague who has the work order now. */
type Handled = ApiResponse & { taker?: TransferColleague | undefined };

/**
 * The report as it is now, or none when the order is not this surveyor's any more. Assumed: one that was handed over can't be
 * read any more, or has one more transfer in its log.
 */
const findReport = async ({ report, place }: Handling) => {
  const answer = await getSurveyorCaseDetail({ id: report.id }, place);
  if (answer.errorCode === ErrorCode.SUCCESS && answer.data) return answer.data;
  // A platform that is down refuses it too. That the order has gone is told by a list without it.
  const orders = await getOpenWorkOrders(place);
  if (orders.some(({ id, isDraft }) => !isDraft && String(id) === String(report.id))) throw refusalOf(answer);
  return undefined;
};

/** Checks into a work order or hands it over, neither of them twice. */
export const createHandlingSender = () =>
  sendOnce({
    send: async ({ report, colleague, checkIn }: Handling, earlier): Promise<Handled> => {
      // Whatever was wanted since, the order is somebody else's.
      if (earlier?.answer.taker) return earlier.answer;
      const id = String(report.id);
      if (colleague) {
        return { ...(await requestAccidentSurveyorTransfer({ id, userId: colleague.userId })), taker: colleague };
      }
      if (earlier?.request.checkIn?.checkType === checkIn.checkType) return earlier.answer;
      return requestAccidentSurveyorCheckin({ id, ...checkIn });
    },
    findDone: async (lost): Promise<Handled | undefined> => {
      const { report, colleague } = lost;
      const now = await findReport(lost);
      if (!colleague) return now && stageOf(now) !== stageOf(report) ? successOf(null) : undefined;
      const isHandedOver = !now || now.transferLogs.length > report.transferLogs.length;
      return isHandedOver ? { ...successOf(null), taker: colleague } : undefined;
    },
  });
