import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { carBrands } from '#/features/inquiries/inquiryRecords';
import { type OrderListRequest, orderPage } from './ordersRecords';

export const getJyOrderList = (request: OrderListRequest) =>
  Http.post<ApiResponse>('/orders/list', request).then(answerOf(orderPage));
export const getOrderFilterBrand = () => Http.get<ApiResponse>('/jy/order/brands').then(answerOf(carBrands));
