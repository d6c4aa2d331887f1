import { formatUTCTime } from '#/core/format/instants';
import { UNKNOWN } from '#/features/accident/caseTexts';
import type { GarageLabel, SurveyorCaseDetail } from '#/features/accident/survey/reportRecords';
import { ACCENT, TextColor } from '#/theme/palette';

export const timeText = (time?: number | string) => formatUTCTime(time) || UNKNOWN;

export const personText = (name = UNKNOWN, phone = UNKNOWN) => `${name}(${phone})`;

/** The policies of a case, one to a line. */
export const policiesText = (policies: SurveyorCaseDetail['caseInsurances'] = []) =>
  policies
    .map(({ insuranceNumber = '', insuranceName = '' }) => `${insuranceNumber.trim()}(${insuranceName.trim()})`)
    .filter((policy) => policy !== '()')
    .join('\n') || UNKNOWN;

/** Who had the work order before, one hand-over to a line. */
export const concatLogContents = (logs: SurveyorCaseDetail['transferLogs'] = []) =>
  logs
    .map(({ createdDate, operateName = UNKNOWN }) => `【${formatUTCTime(createdDate)}】由【${operateName.trim()}】转入`)
    .join('\n') || UNKNOWN;

type Tag = { text: string; border: string; color: string };
const inColour = (text: string, color: string): Tag => ({ text, border: color, color });

const tagsByType: [type: string, tagOf: (value?: string) => Tag | undefined][] = [
  ['GARAGE_LEVEL', (value = UNKNOWN) => ({ text: `${value}级`, border: '#A1A1B5', color: '#545468' })],
  ['IS_FIRST_RECOMMEND', (value) => inColour(value === '1' ? '首推' : '指定', ACCENT)],
  [
    'GARAGE_RECOMMEND_TYPE',
    (value) => (value === 'SUPPLEMENT_RECOMMEND' ? inColour('补推', TextColor.COLOR_4F85FF) : undefined),
  ],
  ['EXTERNAL_GARAGE', () => inColour('外修', TextColor.RED_E51E1E)],
];

/** What kind of garage it is, its level first. */
export const garageTags = (labels: GarageLabel[]) =>
  tagsByType.flatMap(([type, tagOf]) =>
    labels.filter(({ labelType }) => labelType === type).flatMap(({ labelValue }) => tagOf(labelValue) ?? []),
  );

const withRemark = ['ASSIGN_GARAGE', 'GARAGE_ACCEPT', 'GARAGE_REJECT', 'CAR_REJECT_GARAGE'];
export const showsRemark = (logType = '') => withRemark.includes(logType);
