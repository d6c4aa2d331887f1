import { useRef } from 'react';
import type { useRecord } from '#/core/async/useRecord';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { useWaiting } from '#/core/page/useWaiting';
import type { SurveyInfo } from '#/features/accident/survey/form/surveyInfo';
import type { MainCaseInfo } from '#/features/accident/survey/surveyRecords';
import { getCaseAddressInfo } from '#/features/accident/survey/surveyService';
import { type Brought, broughtBy, withCase } from './caseLink';
import type { ThirdCarVehicle } from './thirdCarBody';

type Options = {
  vehicle: ReturnType<typeof useRecord<ThirdCarVehicle>>;
  survey: ReturnType<typeof useRecord<SurveyInfo>>;
  /** The case that a saved car was linked to. */
  savedCaseId: string;
  /** Hears whether it is another case than before. */
  onLinked: (isOther: boolean) => void;
};

/** The case that the car belongs to. Its place and what it says of the damage come into the form, and go with it. */
export const useCaseLink = ({ vehicle, survey, savedCaseId, onLinked }: Options) => {
  const wait = useWaiting();
  const brought = useRef<Brought>(undefined);
  const linking = useRef<Promise<void>>(undefined);

  /** A saved car comes without what its case has brought: that is asked for once another case takes its place. */
  const findBrought = async () => {
    if (!savedCaseId || brought.current) return brought.current;
    const { data } = await wait(() => getCaseAddressInfo(savedCaseId));
    if (data) return broughtBy(data);
    // Nobody can tell any more what has come from it.
    Toast.info('请核对现场描述和照片');
    return undefined;
  };
  const link = async (caseId: string, info: MainCaseInfo) => {
    const isOther = caseId !== vehicle.read().caseId;
    // Who confirms the number that stands there already keeps what was written since.
    if (isOther) {
      const last = await findBrought();
      const linked = withCase(survey.read(), info, last);
      brought.current = linked.brought;
      survey.change(linked.survey);
    }
    vehicle.change({ caseId, location: info.address ?? {} });
    onLinked(isOther);
  };

  return {
    linkCase: (caseId: string, info: MainCaseInfo) => {
      linking.current = link(caseId, info).catch((failure) => {
        reportBug(failure);
        Toast.info('验证案件号失败，请稍后重试');
      });
    },
    /** Ends once the form has what the case says. */
    linked: () => linking.current,
  };
};
