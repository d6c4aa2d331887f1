/*
 * Asks the server for VIN checks, inquiry examples and award counts, and posts usage reports.
 * Query values go through the `url` tag; reports travel as the request body as given.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/**
 * `inquiryService` exports the same name for a `maindata_v2` path, so the import decides which
 * check runs.
 */
export const checkIfCanGoToEpcScreen = (vin: string) =>
  Http.get<ApiResponse>(url`/maindata/vin_check_result?vin=${vin}`);
export const getInquiryExample = (key: string) => Http.get<ApiResponse>(url`/inquiries/example?key=${key}`);
export const reportUsageTimes = (report: object) => Http.post<ApiResponse>('/inquiries/report_usage_times', report);
export const reportAwardTimes = (report: object) => Http.post<ApiResponse>('/inquiries/report_award_times', report);
export const getAwardUseAgeTimes = ({ type, phone }: { type: string; phone: string }) =>
  Http.get<ApiResponse>(url`/inquiries/toolkit_times?type=${type}&phone=${phone}`);
