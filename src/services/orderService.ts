import { record, text, texts } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, bareWith } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import type {
  BatchLogistics,
  BatchLogisticsRequest,
  DefaultLogistics,
  DefaultLogisticsRequest,
  LogisticsRecord,
  PreOrder,
  PreOrderCoupon,
  PreOrderRequest,
  PreOrderUpdate,
  TransportChoice,
} from './preOrderRecords';

export const checkOrderPayable = (orderIds: string[]) =>
  Http.post<ApiResponse>('/orders/check_order_payable', { orderIds }).then(
    answerOf(record({ payableOrderIds: texts, unpayableOrderIds: texts })),
  );
/** The orders that are paid at once have a name in common. */
export const getPaymentGroupId = (orderIds: string[]) =>
  Http.post<ApiResponse>('/payments/payment_group_id', { orderIds }).then(
    answerOf(record({ paymentGroupId: text }, 'paymentGroupId')),
  );

export const getOrderDefaultLogistics = (request: DefaultLogisticsRequest) =>
  Http.post<ApiResponse<{ defaultLogisticsList?: DefaultLogistics[] | null }>>('/orders/logistics_default', request);
export const getBatchLogistics = (request: BatchLogisticsRequest) =>
  Http.post<ApiResponse<BatchLogistics>>('/orders/available_Logistics_list', request);

// The requests of the pre-order answer with the bare record.
export const createPreOrder = (request: PreOrderRequest) =>
  Http.post<PreOrder>(`${REPLACE_URL_V1}/mobile/orders/pre_orders`, request).then(bareWith('carts'));
export const updatePreOrder = (optionId: string, update: PreOrderUpdate) =>
  Http.put<PreOrder>(REPLACE_URL_V1 + url`/mobile/orders/pre_orders/${optionId}`, update).then(bareWith('carts'));
export const getCouponsList = (optionId: string) =>
  Http.get<{ coupons?: PreOrderCoupon[] | null }>(REPLACE_URL_V1 + url`/mobile/orders/coupons?optionId=${optionId}`);
export const getTMSInfo = (productStoreId: string, contactMechId: string, facilityId: string) =>
  Http.get<TransportChoice[]>(
    url`/mobile/orders/tms?productStoreId=${productStoreId}&contactMechId=${contactMechId}&facilityId=${facilityId}`,
  );
export const getLogisticsList = (pageNumber: number) =>
  Http.get<{ content?: LogisticsRecord[] | null; last?: boolean }>(
    REPLACE_URL_V1 + url`/mobile/orders/logistic-list?pageNumber=${pageNumber}&pageSize=20`,
  );

export const createOrder = (order: object) => Http.post<ApiResponse>('/orders/order', order);
export const getOrderList = (request: object) => Http.post<ApiResponse>('/orders', request);
