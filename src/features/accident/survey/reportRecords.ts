import { flag, listOf, number, numberOrText, or, type Read, record, text } from '#/core/format/readers';

/** How far a surveyor is with a work order; any other value: nobody has checked in yet. */
export const SurveyorStatus = {
  CHECKIN: 'CHECKIN',
  COMPLETE: 'COMPLETE',
  /** The garage that the car was pushed to has turned it down. */
  RETURN_ASSIGN_GARAGE: 'RETURN_ASSIGN_GARAGE',
} as const;

const accidentCase = record({
  /** 1 is the insured's own car, 0 the other party's. */
  caseMain: number,
  createdDate: numberOrText,
  carNumber: text,
  vin: text,
  remark: text,
  insuranceCode: text,
  /** Who took the report. */
  reporterName: text,
  reporterPhoneNumber: text,
});
const caseVehicle = record({ carBrandCode: text, carBrandName: text, carOwnerName: text, carOwnerPhoneNo: text });
const caseAddress = record({
  provinceGeoName: text,
  cityGeoName: text,
  countyGeoName: text,
  villageGeoName: text,
  addressDetail: text,
  latitude: number,
  longitude: number,
});

const workOrderFields = {
  /** Goes back as it came. */
  id: numberOrText,
  /** The report number of the case. */
  caseId: text,
  /** The other party's car, saved and not sent yet. */
  isDraft: flag,
  surveyorStatus: text,
  brandLogo: text,
  model: text,
  /** In kilometres from where the surveyor is. */
  distance: number,
  accidentCase,
  caseVehicle,
  caseAddress,
};
export const workOrder = record(workOrderFields, 'id');
export type WorkOrder = Read<typeof workOrder>;

/** A picture by its kind "IMAGE", a video by any other. */
export const caseResource = record({ resourceValue: text, resourceName: text }, 'resourceValue');
export type CaseResource = Read<typeof caseResource>;

const label = record({ labelType: text, labelValue: text });
export type GarageLabel = Read<typeof label>;
const repairLog = record({
  logType: text,
  createdDate: numberOrText,
  logContent: text,
  garageName: text,
  labels: or(listOf(label), []),
  operateName: text,
  remark: text,
});
export type RepairLog = Read<typeof repairLog>;

export const surveyorCaseDetail = record({
  ...workOrderFields,
  /** This car's entry in the case. */
  caseListId: text,
  createdDate: numberOrText,
  createdByName: text,
  createdByPhoneNumber: text,
  transferLogs: or(listOf(record({ createdDate: numberOrText, operateName: text })), []),
  surveyorUserName: text,
  surveyorPhoneNumber: text,
  liabilityDetail: record({
    accidentType: text,
    bigAccident: number,
    airbagDeployment: number,
    normalDriving: number,
    /** In per cent. */
    liabilityRatio: numberOrText,
    remark: text,
  }),
  resources: or(listOf(caseResource), []),
  caseInsurances: or(listOf(record({ insuranceNumber: text, insuranceName: text })), []),
  repairLogs: or(listOf(repairLog), []),
});
export type SurveyorCaseDetail = Read<typeof surveyorCaseDetail>;

export const transferColleague = record(
  { userId: numberOrText, userName: text, cellphone: text, avatar: text },
  'userId',
);
export type TransferColleague = Read<typeof transferColleague>;
export const relatedThirdCar = record(
  { caseListId: text, brandLogo: text, carNumber: text, modelName: text },
  'caseListId',
);
export type RelatedThirdCar = Read<typeof relatedThirdCar>;
