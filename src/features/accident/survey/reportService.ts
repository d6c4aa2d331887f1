import { allRows } from '#/core/async/allRows';
import { asSent, listOf, number, or, record } from '#/core/format/readers';
import type { MapPosition } from '#/core/host/modules';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, dataOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { EditBody } from './edit/editBody';
import { relatedThirdCar, surveyorCaseDetail, transferColleague, workOrder } from './reportRecords';

export type ReportPlace = Pick<MapPosition, 'latitude' | 'longitude'>;
/** A report is asked for by its work order, or by its car's entry in the case. */
export type ReportKey = { id?: string | number | undefined; caseListId?: string | undefined };

/** A query without the names that have no value. */
const queryOf = (values: Record<string, string | number | undefined>) =>
  Object.entries(values)
    .flatMap(([name, value]) => (value === undefined ? [] : [url`${name}=${value}`]))
    .join('&');

export const getWorkOrderList = (
  statusType: 'UNCOMPLETE' | 'COMPLETE',
  { latitude, longitude }: ReportPlace,
  pageNum: number,
  pageSize: number,
) =>
  Http.get<ApiResponse>(
    `/accident/surveyor_case_list?${queryOf({ pageNum, pageSize, latitude, longitude, statusType })}`,
  ).then(answerOf(record({ total: or(number, 0), result: or(listOf(workOrder), []) })));
/** All that the surveyor still has to do. */
export const getOpenWorkOrders = (place: ReportPlace) =>
  allRows(20, async (page, pageSize) => {
    const answer = await getWorkOrderList('UNCOMPLETE', place, page, pageSize);
    const { result: rows, total } = dataOf(answer, { result: [], total: 0 });
    return { rows, total };
  });
export const getSurveyorCaseDetail = ({ id, caseListId }: ReportKey, { longitude, latitude }: ReportPlace) =>
  Http.get<ApiResponse>(`/accident/surveyor_case_detail?${queryOf({ id, caseListId, longitude, latitude })}`).then(
    answerOf(surveyorCaseDetail),
  );
export const getAccidentSurveyorTransferList = (insuranceCode: string) =>
  Http.get<ApiResponse>(url`/accident/surveyor/transfer/list?insuranceCode=${insuranceCode}`).then(
    answerOf(listOf(transferColleague), []),
  );
export const requestAccidentSurveyorTransfer = (transfer: { id: string; userId: string | number }) =>
  Http.post<ApiResponse>('/accident/surveyor/transfer', transfer).then(answerOf(asSent));
export const requestAccidentSurveyorCheckin = (checkin: { id: string; checkType: 'onsite' | 'remote' } & ReportPlace) =>
  Http.post<ApiResponse>('/accident/surveyor/checkin', checkin).then(answerOf(asSent));
export const getThirdCarList = (caseId: string) =>
  Http.get<ApiResponse>(url`/vehicle/get_three_car_list?caseId=${caseId}`).then(
    answerOf(record({ list: or(listOf(relatedThirdCar), []) }), { list: [] }),
  );
export const postSurveyEditCase = (edited: EditBody) =>
  Http.post<ApiResponse>('/accident/survey_edit_case', edited).then(answerOf(asSent));
