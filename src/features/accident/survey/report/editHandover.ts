import type { SurveyorCaseDetail } from '#/features/accident/survey/reportRecords';

/** What the page that corrects a report is opened with. */
export const editHandover = (report: Partial<SurveyorCaseDetail>) => {
  const { caseListId, caseId, brandLogo, model, accidentCase = {}, caseVehicle = {}, caseAddress = {} } = report;
  const { vin, carNumber } = accidentCase;
  const { carOwnerName, carOwnerPhoneNo, carBrandCode, carBrandName } = caseVehicle;
  return {
    caseListId,
    caseId,
    carInfo: {
      hasVin: Boolean(vin),
      carInfo: {
        vin,
        carBrandCode,
        carBrandName,
        carBrandLogo: brandLogo,
        saleModelName: model,
        carNumber,
        carOwnerName,
        carOwnerPhoneNo,
      },
    },
    otherData: {
      province: caseAddress.provinceGeoName,
      city: caseAddress.cityGeoName,
      district: caseAddress.countyGeoName,
      detailAddress: caseAddress.addressDetail,
      contactPerson: carOwnerName,
      contactPhone: carOwnerPhoneNo,
      reason: accidentCase.remark,
    },
  };
};
