import { useEffect, useRef, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useSideAnswer } from '#/core/async/useSideAnswer';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayRefusal } from '#/core/http/handleHttpError';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useWaiting } from '#/core/page/useWaiting';
import { findPosition, sayNowhere } from '#/features/accident/survey/findPosition';
import { type SurveyorCaseDetail, SurveyorStatus } from '#/features/accident/survey/reportRecords';
import {
  getAccidentSurveyorTransferList,
  getSurveyorCaseDetail,
  getThirdCarList,
  type ReportKey,
  type ReportPlace,
} from '#/features/accident/survey/reportService';
import { useCaseChanges } from '#/features/accident/survey/useCaseChanges';

/** What the surveyor can do next. */
export const stageOf = ({ surveyorStatus }: Partial<SurveyorCaseDetail>) => {
  if (surveyorStatus === SurveyorStatus.COMPLETE) return 'completed';
  if (surveyorStatus === SurveyorStatus.RETURN_ASSIGN_GARAGE) return 'reject';
  return surveyorStatus === SurveyorStatus.CHECKIN ? 'checkin' : 'clockin';
};

const canBeHandedOver = (report: SurveyorCaseDetail) => ['clockin', 'checkin'].includes(stageOf(report));

/** The report of one work order, with the colleagues who could take it over and the other party's cars. */
export const useReport = (key: ReportKey) => {
  const [report, setReport] = useState<SurveyorCaseDetail>();
  const [isCheckedIn, setCheckedIn] = useState(false);
  const [locate] = useState(() => latestOnly(findPosition));
  const [ask] = useState(() => latestOnly(getSurveyorCaseDetail));
  const wait = useWaiting();
  const isOpen = useIsOpen();
  /** Where the report on show was asked for. */
  const place = useRef<ReportPlace>(undefined);

  const readAt = (position: ReportPlace) =>
    ask(key, position).then(
      (answer) => {
        if (answer === overtaken) return false;
        if (answer.errorCode === ErrorCode.SUCCESS && answer.data) {
          setReport(answer.data);
          return true;
        }
        sayRefusal(answer, '系统异常');
        return false;
      },
      (failure) => {
        reportBug(failure);
        Toast.info('系统异常，请稍后再试');
        return false;
      },
    );
  const read = async () => {
    const position = await locate();
    if (position === overtaken || !isOpen()) return;
    if (!position) {
      sayNowhere();
      return;
    }
    place.current = position;
    await readAt(position);
  };
  const load = () => wait(read);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(() => {
    load();
  }, []);
  useCaseChanges(load);

  // Asked for with each load: the cars of a case grow in number.
  const colleagues = useSideAnswer(report && canBeHandedOver(report) ? report : undefined, ({ accidentCase }) =>
    getAccidentSurveyorTransferList(accidentCase?.insuranceCode ?? ''),
  );
  const thirdCars = useSideAnswer(report, ({ caseId = '' }) => getThirdCarList(caseId));

  return {
    // An answer that knows nothing of the check-in was given before it.
    report:
      report && isCheckedIn && stageOf(report) === 'clockin'
        ? { ...report, surveyorStatus: SurveyorStatus.CHECKIN }
        : report,
    /** Reads it from where it was read before, so that no position has to be found. */
    readAgain: async () => place.current !== undefined && readAt(place.current),
    colleagues: colleagues?.data ?? [],
    thirdCars: thirdCars?.data.list ?? [],
    /** The surveyor has checked in: the platform's report would say no more than that. */
    checkedIn: () => setCheckedIn(true),
  };
};
