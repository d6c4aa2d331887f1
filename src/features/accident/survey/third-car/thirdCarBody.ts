import type { CarBrandValue } from '#/features/accident/survey/car/carEntry';
import { toResources, uploadComplaints } from '#/features/accident/survey/form/caseImages';
import { firstComplaint } from '#/features/accident/survey/form/firstComplaint';
import { type SurveyInfo, surveyOf, toSentRatio } from '#/features/accident/survey/form/surveyInfo';
import { forThirdCar, fromThirdCar } from '#/features/accident/survey/garages/external/externalGarage';
import { isAppointed, type PushRepair, pushedTo, reasonComplaints } from '#/features/accident/survey/repair/pushRepair';
import type { CaseLocation, ThirdCarDraft } from '#/features/accident/survey/surveyRecords';

/** The other party's car, whose it is, and the case that it belongs to. */
export type ThirdCarVehicle = CarBrandValue & {
  plateNumber: string;
  contactName: string;
  contactPhone: string;
  /** The linked case's report number; the place comes with it. */
  caseId: string;
  location: Partial<CaseLocation>;
  accidentReason: string;
};

export type ThirdCar = { vehicle: ThirdCarVehicle; survey: SurveyInfo; repair: PushRepair };

export const newThirdCar = (): ThirdCar => ({
  vehicle: {
    hasVin: true,
    carInfo: {},
    plateNumber: '',
    contactName: '',
    contactPhone: '',
    caseId: '',
    location: {},
    accidentReason: '',
  },
  survey: surveyOf({ accidentType: 'BOTH' }),
  repair: {},
});

const repairOf = (draft: ThirdCarDraft): PushRepair => {
  const { garageId, garageInfo, firstRecommended, isExternalGarage, externalGarage, launchReason, isNoRepair } = draft;
  const isNamed = garageId !== undefined || isExternalGarage === true;
  const repaierInfo = garageInfo?.garageId
    ? { ...garageInfo, firstRecommended, sent: { ...garageInfo.sent, firstRecommended } }
    : undefined;
  const externalRepaierInfo = externalGarage?.garageName ? fromThirdCar(externalGarage) : undefined;
  // A garage that is only named, and not brought, couldn't be sent.
  const hasGarage = isNamed && Boolean(repaierInfo ?? externalRepaierInfo);
  if (!hasGarage) return { selected: false, noRepair: isNoRepair, reason: launchReason };
  return { selected: true, reason: launchReason, repaierInfo, externalRepaierInfo };
};

export const fromDraft = (draft: ThirdCarDraft): ThirdCar => {
  const { carInfo = {}, description, resourceList, ...situation } = draft;
  return {
    vehicle: {
      // Who entered a brand alone goes on with the brand.
      hasVin: !carInfo.carBrandName || Boolean(carInfo.vin),
      carInfo,
      plateNumber: draft.carNumber ?? '',
      contactName: draft.contactName ?? '',
      contactPhone: draft.phoneNumber ?? '',
      caseId: draft.caseId ?? '',
      location: draft.address ?? {},
      accidentReason: draft.reason ?? '',
    },
    survey: surveyOf({ ...situation, remark: description, resources: resourceList }),
    repair: repairOf(draft),
  };
};

export const complaintOf = ({ vehicle, survey, repair }: ThirdCar) =>
  firstComplaint(
    // A character that was deleted leaves a gap.
    [!vehicle.plateNumber || vehicle.plateNumber.includes(' '), '请输入车牌号'],
    [!vehicle.contactName, '请输入联系人'],
    [!vehicle.contactPhone, '请输入手机号'],
    [!vehicle.carInfo.carBrandCode, '请输入车型或扫描VIN码'],
    [!vehicle.accidentReason, '请输入出险原因'],
    [!vehicle.caseId, '请输入报案号'],
    [!survey.liabilityRatio, '请输入责任系数'],
    [!survey.accidentType, '请选择事故类型'],
    [!survey.remark, '请输入现场描述'],
    ...uploadComplaints(survey.images),
    [!repair.noRepair && !repair.selected, '请选择维修厂或者不推修'],
    ...reasonComplaints(repair),
  );

/** A draft needs something that it can be told by. */
export const complaintOfDraft = ({ vehicle, survey }: ThirdCar) =>
  firstComplaint(
    [!vehicle.contactName && !vehicle.caseId && !vehicle.plateNumber, '请至少填写联系人、关联案件或车牌号中的一项'],
    ...uploadComplaints(survey.images),
  );

/** What the platform is sent of the car, finished or not. */
export const thirdCarBodyOf = (threeId: number | string | undefined, { vehicle, survey, repair }: ThirdCar) => {
  const { images, remark, ...situation } = survey;
  const { garage, external } = pushedTo(repair);
  return {
    threeId,
    carNumber: vehicle.plateNumber,
    contactName: vehicle.contactName,
    phoneNumber: vehicle.contactPhone,
    carInfo: vehicle.carInfo,
    address: vehicle.location.sent ?? {},
    reason: vehicle.accidentReason,
    caseId: vehicle.caseId,
    ...situation,
    liabilityRatio: toSentRatio(survey.liabilityRatio),
    description: remark,
    resourceList: toResources(images),
    isNoRepair: repair.noRepair,
    launchReason: repair.noRepair || isAppointed(repair) ? repair.reason : undefined,
    garageId: garage?.garageId,
    firstRecommended: garage?.firstRecommended,
    garageInfo: garage?.sent,
    isExternalGarage: garage || external ? !garage : undefined,
    externalGarage: external && !garage ? forThirdCar(external) : undefined,
  };
};
export type ThirdCarBody = ReturnType<typeof thirdCarBodyOf>;
