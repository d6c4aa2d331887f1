import type { DeviceEventName } from '#/core/events/DeviceEventName';
import { or, type Read, record, text } from '#/core/format/readers';
import { firstComplaint } from '#/features/accident/survey/form/firstComplaint';
import type { SentExternalGarage } from '#/features/accident/survey/surveyRecords';

const entered = or(text, '');

/** A garage outside the platform, as a surveyor enters it. */
export const externalGarage = record({
  garageName: entered,
  province: entered,
  city: entered,
  district: entered,
  detailAddress: entered,
  contactPerson: entered,
  contactPhone: entered,
  /** What the chosen reason reads. */
  reason: entered,
  description: entered,
});
export type ExternalGarage = Read<typeof externalGarage>;

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    [DeviceEventName.ADD_EXTERNAL_GARAGE]: ExternalGarage;
  }
}

export const noGarage: ExternalGarage = {
  garageName: '',
  province: '',
  city: '',
  district: '',
  detailAddress: '',
  contactPerson: '',
  contactPhone: '',
  reason: '',
  description: '',
};

/** What is still missing, in the user's words. */
export const complaintOf = (garage: ExternalGarage) =>
  firstComplaint(
    [!garage.garageName, '请输入门店名称'],
    [!garage.province || !garage.city || !garage.district, '请选择地址'],
    [!garage.detailAddress, '请输入详细地址'],
    [!garage.contactPerson, '请输入联系人'],
    [!garage.contactPhone, '请输入手机号'],
    [!garage.reason, '请选择原因'],
  );

// The platform knows such a garage by other names in a survey and in the other party's car. In both the fourth level of
// the area repeats the third.

export const forSurvey = (garage: ExternalGarage) => ({
  garageName: garage.garageName,
  province: garage.province,
  city: garage.city,
  county: garage.district,
  village: garage.district,
  addressDetail: garage.detailAddress,
  garageContactor: garage.contactPerson,
  garagePhone: garage.contactPhone,
  resonType: garage.reason,
  remark: garage.description,
});

export const forThirdCar = (garage: ExternalGarage) => ({
  garageName: garage.garageName,
  provinceGeoName: garage.province,
  cityGeoName: garage.city,
  countyGeoName: garage.district,
  villageGeoName: garage.district,
  addressDetail: garage.detailAddress,
  garageConnector: garage.contactPerson,
  garagePhoneNumber: garage.contactPhone,
  resonType: garage.reason,
  remark: garage.description,
});

export const fromThirdCar = (sent: SentExternalGarage): ExternalGarage => ({
  garageName: sent.garageName ?? '',
  province: sent.provinceGeoName ?? '',
  city: sent.cityGeoName ?? '',
  district: sent.countyGeoName ?? '',
  detailAddress: sent.addressDetail ?? '',
  contactPerson: sent.garageConnector ?? '',
  contactPhone: sent.garagePhoneNumber ?? '',
  reason: sent.resonType ?? '',
  description: sent.remark ?? '',
});
