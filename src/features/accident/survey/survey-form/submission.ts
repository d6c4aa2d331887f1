import { toResources, uploadComplaints } from '#/features/accident/survey/form/caseImages';
import { firstComplaint } from '#/features/accident/survey/form/firstComplaint';
import { type SurveyInfo, toSentRatio } from '#/features/accident/survey/form/surveyInfo';
import { forSurvey } from '#/features/accident/survey/garages/external/externalGarage';
import {
  isAppointed,
  isLocked,
  type PushRepair,
  pushedTo,
  reasonComplaints,
} from '#/features/accident/survey/repair/pushRepair';
import type { SurveyRepairInfo } from '#/features/accident/survey/surveyRecords';

/** What is still missing of a survey, in the user's words. */
export const complaintOf = (survey: SurveyInfo, repair: PushRepair) =>
  firstComplaint(
    [!survey.accidentType, '请选择事故类型'],
    [!survey.liabilityRatio, '请输入责任系数'],
    [!survey.remark, '请输入现场描述'],
    ...uploadComplaints(survey.images),
    [survey.images.length === 0, '请上传至少一张图片'],
    [!repair.noRepair && !repair.selected && !isLocked(repair), '请选择维修厂或者不推修'],
    ...reasonComplaints(repair),
  );

type Survey = {
  id: string;
  /** What the form began with. */
  info: SurveyRepairInfo;
  survey: SurveyInfo;
  repair: PushRepair;
};

/** What the platform is sent of a survey, and of where the car goes. */
export const submissionOf = ({ id, info, survey, repair }: Survey) => {
  const { images, ...situation } = survey;
  const { garage, external } = pushedTo(repair);
  return {
    surveyorId: id,
    surveyorStatus: info.surveyInfo.surveyorStatus,
    caseId: info.caseId ?? '',
    caseListId: info.caseListId ?? '',
    ...situation,
    liabilityRatio: toSentRatio(survey.liabilityRatio),
    resources: toResources(images),
    garageId: garage?.garageId,
    externalGarage: external && forSurvey(external),
    garageInfo: garage && { ...garage.sent, launchReason: isAppointed(repair) ? repair.reason : '' },
    isNoRepair: repair.noRepair,
    launchReason: repair.noRepair ? repair.reason : undefined,
  };
};
export type SurveySubmission = ReturnType<typeof submissionOf>;
