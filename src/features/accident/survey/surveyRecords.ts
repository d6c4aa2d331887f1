import {
  asSent,
  flag,
  handedOn,
  listOf,
  number,
  numberOrText,
  or,
  type Read,
  record,
  text,
} from '#/core/format/readers';
import { garageInfo } from './garages/garageService';
import { caseResource } from './reportRecords';

/** What is known of the damage. The reports say yes by a 1, this has true and false. */
const situation = {
  /** "SINGLE" or "BOTH". */
  accidentType: text,
  /** In per cent. */
  liabilityRatio: numberOrText,
  bigAccident: flag,
  airbagDeployment: flag,
  normalDriving: flag,
};
const sentSurvey = record({
  ...situation,
  surveyorStatus: text,
  /** The surveyor was there. */
  onSiteSurvey: flag,
  remark: text,
  resources: or(listOf(caseResource), []),
});
export type SentSurvey = Read<typeof sentSurvey>;

export const surveyRepairInfo = record({
  surveyInfo: or(sentSurvey, { resources: [] }),
  /** The garage that the car is pushed to or that is recommended for it. */
  garageInfo,
  caseId: text,
  caseListId: text,
  createdDate: numberOrText,
  brandCode: text,
  brandName: text,
  brandLogo: text,
  model: text,
  carNumber: text,
  carOwnerName: text,
  carOwnerPhoneNo: text,
  countyGeoName: text,
  address: text,
  latitude: numberOrText,
  longitude: numberOrText,
});
export type SurveyRepairInfo = Read<typeof surveyRepairInfo>;

/** Where an accident has happened. The platform gets it back whole. */
const caseLocation = handedOn(
  record({
    addressDetail: text,
    latitude: numberOrText,
    longitude: numberOrText,
    countyGeoName: text,
  }),
);
export type CaseLocation = Read<typeof caseLocation>;

/** The insured's case that another party's car belongs to. */
export const mainCaseInfo = record({
  success: flag,
  message: text,
  address: caseLocation,
  bigAccident: flag,
  description: text,
  resourceList: or(listOf(caseResource), []),
});
export type MainCaseInfo = Read<typeof mainCaseInfo>;

export const carBrandItem = record({ brandId: text, brandName: text }, 'brandId', 'brandName');
export type CarBrandItem = Read<typeof carBrandItem>;

export const optionConfigItem = record({ optionValue: text, optionName: text, sortNo: number }, 'optionName');

/** The car that somebody has entered; each way of entering one knows other things of it. */
export const carModelChoice = record({
  vin: text,
  epcModelName: text,
  epcModelCode: text,
  saleModelCode: text,
  saleModelName: text,
  carBrandCode: text,
  carBrandName: text,
  carBrandLogo: text,
  locationId: asSent,
  locationName: text,
  seriesId: asSent,
  seriesZh: text,
  seriesEn: text,
});
export type CarModelChoice = Read<typeof carModelChoice>;

const sentExternalGarage = record({
  garageName: text,
  provinceGeoName: text,
  cityGeoName: text,
  countyGeoName: text,
  addressDetail: text,
  garageConnector: text,
  garagePhoneNumber: text,
  resonType: text,
  remark: text,
});

/** The other party's car, as it was saved. */
export const thirdCarDraft = record({
  ...situation,
  caseId: text,
  carNumber: text,
  contactName: text,
  phoneNumber: text,
  carInfo: carModelChoice,
  address: caseLocation,
  reason: text,
  description: text,
  resourceList: listOf(caseResource),
  isNoRepair: flag,
  launchReason: text,
  garageId: numberOrText,
  firstRecommended: flag,
  garageInfo,
  isExternalGarage: flag,
  externalGarage: sentExternalGarage,
});
export type ThirdCarDraft = Read<typeof thirdCarDraft>;
export type SentExternalGarage = Read<typeof sentExternalGarage>;
