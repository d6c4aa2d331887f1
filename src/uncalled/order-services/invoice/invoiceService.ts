/*
 * Requests that list, read, agree to or refuse invoices, each returning the client's result
 * without handling failures.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/**
 * The page size comes last so that callers can leave it out and get 10 invoices a page.
 */
export const getSmallInvoiceList = (pageNum: number, statusId: string | number, pageSize = 10) =>
  Http.get<ApiResponse>(url`/invoice/list?pageNum=${pageNum}&pageSize=${pageSize}&statusId=${statusId}`);
export const agreeSmallInvoice = (id: string) => Http.post<ApiResponse>(url`/invoice/agree/${id}`);
export const disagreeSmallInvoice = (id: string, remark: string) =>
  Http.post<ApiResponse>(url`/invoice/disagree/${id}`, { remark });
export const getInvoiceHasConfirm = () => Http.get<ApiResponse>('/invoice/had_not_confirm_invoice');
export const getSmallInvoiceDetail = (id: string) => Http.get<ApiResponse>(url`/invoice/${id}`);
