import { useEffect, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useSideAnswer } from '#/core/async/useSideAnswer';
import { reportBug } from '#/core/host/reportBug';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { useIsInFront } from '#/core/page/useIsInFront';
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

type Shown = { report: SurveyorCaseDetail; place: ReportPlace; areColleaguesMissing?: boolean };

/** A refusal is a failure here, too: the surveyor may be waiting for them. */
const askForColleagues = async ({ accidentCase }: SurveyorCaseDetail) =>
  successOf(dataOf(await getAccidentSurveyorTransferList(accidentCase?.insuranceCode ?? '')));

/** The report of one work order, with the colleagues who could take it over and the other party's cars. */
export const useReport = (key: ReportKey) => {
  const [shown, setShown] = useState<Shown>();
  const [wasAsked, setAsked] = useState(false);
  const [isCheckedIn, setCheckedIn] = useState(false);
  const [locate] = useState(() => latestOnly(findPosition));
  const [ask] = useState(() => latestOnly(getSurveyorCaseDetail));
  const wait = useWaiting();
  const isOpen = useIsOpen();
  const isInFront = useIsInFront();
  /** A page above that has changed the case, or could not, has a word of its own for that. */
  const isToldAbove = () => shown !== undefined && !isInFront();

  /** Gives the answer that has nothing to show. */
  const readAt = async (place: ReportPlace) => {
    const answer = await ask(key, place);
    if (answer === overtaken) return undefined;
    if (answer.errorCode !== ErrorCode.SUCCESS || !answer.data) return answer;
    setShown({ report: answer.data, place });
    return undefined;
  };
  const read = async () => {
    const position = await locate();
    if (position === overtaken || !isOpen()) return;
    if (!position) {
      if (!isToldAbove()) sayNowhere();
      return;
    }
    const complain = await readAt(position).then(
      (refusal) => refusal && (() => sayRefusal(refusal, '系统异常')),
      (failure) => () => sayFailure(failure, '系统异常，请稍后再试'),
    );
    if (!isToldAbove()) complain?.();
  };
  const load = async () => {
    await wait(read);
    setAsked(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(() => {
    load();
  }, []);
  useCaseChanges(load);

  const { report, place } = shown ?? {};
  // Asked for with each load: the cars of a case grow in number.
  const colleagues = useSideAnswer(report && canBeHandedOver(report) ? report : undefined, (asked) =>
    askForColleagues(asked).catch((failure) => {
      // A newer report has asked for them anew.
      setShown((current) => (current?.report === asked ? { ...current, areColleaguesMissing: true } : current));
      throw failure;
    }),
  );
  const thirdCars = useSideAnswer(report, ({ caseId = '' }) => getThirdCarList(caseId));

  return {
    // An answer that knows nothing of the check-in was given before it.
    report:
      report && isCheckedIn && stageOf(report) === 'clockin'
        ? { ...report, surveyorStatus: SurveyorStatus.CHECKIN }
        : report,
    isMissing: wasAsked && !report,
    load,
    /** Where it was asked for. */
    place,
    /** Reads it from there once more, so that no position has to be found, and says nothing. */
    readAgain: () => place && readAt(place).catch(reportBug),
    /** Absent until they are known. */
    colleagues: colleagues?.data,
    areColleaguesMissing: !colleagues && shown?.areColleaguesMissing === true,
    thirdCars: thirdCars?.data.list ?? [],
    /** The surveyor has checked in: the platform's report would say no more than that. */
    checkedIn: () => setCheckedIn(true),
  };
};
