import { asSent, flag, listOf, or, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import { getSelectedMaintenanceShopList } from './garages/garageService';
import type { SurveySubmission } from './survey-form/submission';
import {
  type CaseLocation,
  carBrandItem,
  mainCaseInfo,
  optionConfigItem,
  surveyRepairInfo,
  thirdCarDraft,
} from './surveyRecords';
import type { ThirdCarBody } from './third-car/thirdCarBody';

const taken = record({ success: flag, message: text });

export const getSurveyRepairInfo = (id: string) =>
  Http.get<ApiResponse>(url`/accident/survey_repair_info?id=${id}`).then(answerOf(surveyRepairInfo));
export const submitSurveyRepairInfo = (survey: SurveySubmission) =>
  Http.post<ApiResponse>('/accident/submit_survey_info', survey).then(answerOf(taken));
export const getThirdCarDraft = (id: number | string) =>
  Http.get<ApiResponse>(url`/vehicle/get_three_car_draft/${id}`)
    .then(answerOf(record({ draftContent: thirdCarDraft })))
    .then(({ data, ...answer }) => ({ ...answer, data: data?.draftContent ?? null }));
export const createThirdCar = (car: ThirdCarBody) =>
  Http.post<ApiResponse>('/vehicle/create_three_car', car).then(answerOf(asSent));
export const saveThirdCarDraft = (car: ThirdCarBody) =>
  Http.post<ApiResponse>('/vehicle/save_three_car', car).then(answerOf(asSent));
export const getOptionConfig = (type: string) =>
  Http.get<ApiResponse>(url`/public/config/select_option?type=${type}`).then(
    answerOf(record({ optionConfigList: or(listOf(optionConfigItem), []) })),
  );
export const getCaseAddressInfo = (caseId: string) =>
  Http.get<ApiResponse>(url`/vehicle/get_maincase_info?caseId=${caseId}`).then(answerOf(mainCaseInfo));
/** Without a keyword it brings all brands. */
export const getCarBrandList = (keyword: string) =>
  Http.get<ApiResponse>(url`/accident/surveyor/car_brand_list?keyword=${keyword}`).then(answerOf(listOf(carBrandItem)));

export type RepairCase = { caseId: string; brandCode: string } & Required<Pick<CaseLocation, 'latitude' | 'longitude'>>;
/** The garages of a case, the one that is recommended first among them. */
export const getFirstRepair = ({ caseId, brandCode, latitude, longitude }: RepairCase) =>
  getSelectedMaintenanceShopList({
    caseId,
    latitude: String(latitude),
    longitude: String(longitude),
    brands: [brandCode],
  });
