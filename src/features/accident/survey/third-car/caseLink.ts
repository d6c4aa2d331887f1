import { toImages } from '#/features/accident/survey/form/caseImages';
import type { SurveyInfo } from '#/features/accident/survey/form/surveyInfo';
import type { MainCaseInfo } from '#/features/accident/survey/surveyRecords';

type Texts = Pick<SurveyInfo, 'bigAccident' | 'remark'>;

/** What a linked case has brought into a survey. It goes with the case. */
export type Brought = Texts & {
  urls: string[];
  /** What stood there before. */
  before: Texts;
};

const urlsOf = ({ resourceList }: MainCaseInfo) => resourceList.map(({ resourceValue }) => resourceValue);

/** The survey of a saved car doesn't say what came from its case: the case itself does. */
export const broughtBy = (info: MainCaseInfo): Brought => ({
  bigAccident: info.bigAccident ?? false,
  remark: info.description ?? '',
  urls: urlsOf(info),
  before: { bigAccident: false, remark: '' },
});

const back = <Value>(now: Value, brought: Value, before: Value) => (now === brought ? before : now);

/**
 * Lays over a survey what a case has, in place of what the last one brought. What the surveyor has said stays where the
 * case says nothing, and the surveyor's own pictures always do.
 */
export const withCase = (survey: SurveyInfo, info: MainCaseInfo, last?: Brought) => {
  const before: Texts = last
    ? {
        bigAccident: back(survey.bigAccident, last.bigAccident, last.before.bigAccident),
        remark: back(survey.remark, last.remark, last.before.remark),
      }
    : survey;
  const urls = urlsOf(info);
  const texts = { bigAccident: info.bigAccident ?? before.bigAccident, remark: info.description || before.remark };
  const gone = [...urls, ...(last?.urls ?? [])];
  const images = [...toImages(info.resourceList), ...survey.images.filter(({ url }) => !gone.includes(url))];
  return {
    survey: { ...texts, images },
    brought: { ...texts, urls, before: { bigAccident: before.bigAccident, remark: before.remark } } satisfies Brought,
  };
};
