import type { CaseInfo } from '#/features/accident/cases/caseService';
import { checkValueIsBool, UNKNOWN } from '#/features/accident/caseTexts';

/** A phone number with its middle hidden, wherever that stands. */
export const createSecretMobile = (phone = '') =>
  phone.length < 5 ? phone : `${phone.slice(0, 4)}****${phone.slice(8)}`;

export const createCarPlateNumber = (plate?: string) => {
  if (!plate) return UNKNOWN;
  const text = plate.replace(' ', '');
  return text.length > 2 ? `${text.slice(0, 2)}·${text.slice(2)}` : text;
};

/** A fraction of 1 in per cent. */
const liabilityText = (ratio?: number | string) => {
  const share = Number(ratio);
  return share > 0 ? `${(Math.round(share * 10_000) / 100).toFixed(2)}%` : UNKNOWN;
};

type Row = { title: string; detail: string; isAddress?: boolean };

/** What is told of a case, line by line. */
export const createCaseInfoItems = (info: CaseInfo = {}): Row[] => [
  { title: '事故类型：', detail: info.accidentType === 'BOTH' ? '双方事故' : '单方事故' },
  { title: '客户类型：', detail: info.customerType || UNKNOWN },
  { title: '识别是否大案：', detail: checkValueIsBool(info.isMajorCase) },
  { title: '气囊是否弹出：', detail: checkValueIsBool(info.isAirbagDeployed) },
  { title: '是否正常行驶：', detail: checkValueIsBool(info.isDriving) },
  { title: '责任系数：', detail: liabilityText(info.liabilityRatio) },
  { title: '现场描述：', detail: info.accidentCause || UNKNOWN },
  { title: '出险地点：', detail: info.accidentLocation?.detailedAddress || UNKNOWN, isAddress: true },
];
