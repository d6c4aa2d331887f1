import { listOf } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import { invoiceInfo } from '#/features/order-services/settle/settleService';

// Nothing calls these yet: each moves to its live neighbour with its first caller.

export const getInvoiceAvailableInfo = (storeId: string) =>
  Http.get(REPLACE_URL_V1 + url`/mobile/invoices/available-info?storeId=${storeId}`).then(
    bareAnswerOf(listOf(invoiceInfo)),
  );
export const getSmallInvoiceList = (pageNum: number, statusId: string | number, pageSize = 10) =>
  Http.get<ApiResponse>(url`/invoice/list?pageNum=${pageNum}&pageSize=${pageSize}&statusId=${statusId}`);
export const agreeSmallInvoice = (id: string) => Http.post<ApiResponse>(url`/invoice/agree/${id}`);
export const disagreeSmallInvoice = (id: string, remark: string) =>
  Http.post<ApiResponse>(url`/invoice/disagree/${id}`, { remark });
export const getInvoiceHasConfirm = () => Http.get<ApiResponse>('/invoice/had_not_confirm_invoice');
export const getSmallInvoiceDetail = (id: string) => Http.get<ApiResponse>(url`/invoice/${id}`);
