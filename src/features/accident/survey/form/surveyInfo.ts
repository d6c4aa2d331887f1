import type { SentSurvey } from '#/features/accident/survey/surveyRecords';
import { type CaseImage, toImages } from './caseImages';

/** What a surveyor records of one car of an accident. */
export type SurveyInfo = {
  /** "SINGLE" or "BOTH", or nothing while it is not chosen. */
  accidentType: string;
  /** The car's share of the liability, in per cent. */
  liabilityRatio: number | string;
  bigAccident: boolean;
  airbagDeployment: boolean;
  normalDriving: boolean;
  remark: string;
  images: CaseImage[];
};

export const surveyOf = (sent: Partial<SentSurvey>): SurveyInfo => ({
  accidentType: sent.accidentType ?? '',
  liabilityRatio: sent.liabilityRatio ?? '',
  bigAccident: sent.bigAccident ?? false,
  airbagDeployment: sent.airbagDeployment ?? false,
  normalDriving: sent.normalDriving ?? false,
  remark: sent.remark ?? '',
  images: toImages(sent.resources ?? []),
});

/** The share as the platform is told it: a point that nothing follows is none. */
export const toSentRatio = (ratio: SurveyInfo['liabilityRatio']) =>
  typeof ratio === 'string' ? ratio.replace(/\.$/, '') : ratio;

const WHOLE = 100;
const DECIMALS = 2;

/** A share as it was typed, never more than the whole and with two decimals at most. */
export const cleanRatio = (typed: string) => {
  const text = typed.replace(/[^\d.]/g, '').replace(/\.{2,}/g, '.');
  if (text === '.') return '0.';
  const [units = '', decimals = ''] = text.split('.');
  if (Number(units) >= WHOLE) return String(WHOLE);
  return decimals ? `${units}.${decimals.slice(0, DECIMALS)}` : text;
};
