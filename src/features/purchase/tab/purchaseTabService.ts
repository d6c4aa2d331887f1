import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import { intentionInquiryPage, orderPage } from './purchaseTabRecords';

type PageQuery = { pageNum: number; pageSize: number; endTime: string };

export const getQuiryList = ({ pageNum, pageSize, queryString, endTime }: PageQuery & { queryString: string }) =>
  Http.get<ApiResponse>(
    url`/intention_inquiry?pageNum=${pageNum}&pageSize=${pageSize}&queryString=${queryString}&endTime=${endTime}`,
  ).then(answerOf(intentionInquiryPage));

export const getOrderList = ({ pageNum, pageSize, keyword, endTime }: PageQuery & { keyword: string }) =>
  Http.get<ApiResponse>(
    url`/order/list?pageNum=${pageNum}&pageSize=${pageSize}&keyword=${keyword}&endTime=${endTime}`,
  ).then(answerOf(orderPage));
