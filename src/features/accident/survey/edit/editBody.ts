import { type Read, record, text } from '#/core/format/readers';
import type { CarBrandValue } from '#/features/accident/survey/car/carEntry';
import { firstComplaint } from '#/features/accident/survey/form/firstComplaint';

/** What a case says beside its car. */
export const reportOtherData = record({
  province: text,
  city: text,
  district: text,
  detailAddress: text,
  contactPerson: text,
  contactPhone: text,
  reason: text,
});
export type ReportOtherData = Read<typeof reportOtherData>;
export type EditedReport = CarBrandValue & ReportOtherData;

/** The platform tells an address whole: here its area has a field of its own. */
export const belowArea = ({ province, city, district, detailAddress = '' }: ReportOtherData) =>
  [province, city, district].reduce<string>(
    (rest, name) => (name && rest.startsWith(name) ? rest.slice(name.length) : rest),
    detailAddress,
  );

/** The address as the platform is told it: its area in front, each name once, as a city can be a province. */
const wholeAddress = ({ province, city, district, detailAddress = '' }: ReportOtherData) => {
  const area = [...new Set([province, city, district])].join('');
  // Some type the area too.
  return detailAddress.startsWith(area) ? detailAddress : area + detailAddress;
};

export const complaintOf = (report: EditedReport) =>
  firstComplaint(
    [!report.carInfo.carBrandCode, '请输入车型'],
    [!report.contactPerson, '请输入联系人'],
    [!report.contactPhone, '请输入手机号'],
    [!report.province || !report.city || !report.district, '请选择地址'],
    [!report.detailAddress, '请输入详细地址'],
    [!report.reason, '请输入案情描述'],
  );

export const editBodyOf = (caseListId: string, { carInfo, ...report }: EditedReport) => ({
  caseListId,
  userName: report.contactPerson,
  userPhoneNumber: report.contactPhone,
  remark: report.reason,
  addressDetail: wholeAddress(report),
  vin: carInfo.vin ?? '',
  carBrandCode: carInfo.carBrandCode ?? '',
  carBrandName: carInfo.carBrandName ?? '',
  carBrandLogo: carInfo.carBrandLogo ?? '',
  epcModelCode: carInfo.epcModelCode ?? '',
  epcModelName: carInfo.epcModelName ?? '',
  seriesId: carInfo.seriesId ?? '',
  seriesZh: carInfo.seriesZh ?? '',
  seriesEn: carInfo.seriesEn ?? '',
  saleModelCode: carInfo.saleModelCode ?? '',
  saleModelName: carInfo.saleModelName ?? '',
  locationId: carInfo.locationId ?? '',
  locationName: carInfo.locationName ?? '',
});
export type EditBody = ReturnType<typeof editBodyOf>;
