/** Stands for what nobody has said. */
export const UNKNOWN = '--';

const yesAndNo: Partial<Record<string, string>> = { 1: '是', 0: '否' };

/** The platform's reports say yes by a 1; the survey and what is sent of it have true and false. */
export const checkValueIsBool = (value?: number) => yesAndNo[String(value)] ?? UNKNOWN;

const accidentTypes: Partial<Record<string, string>> = { BOTH: '双方事故', SINGLE: '单方事故' };
export const accidentTypeText = (type = '') => accidentTypes[type] ?? UNKNOWN;

/** A case is about the insured's own car, or about the other party's. */
export const isThirdCar = (caseMain?: number) => caseMain === 0;
