/*
 * Sends the buyer-side order, evaluation, settlement and contract-check requests. Each function
 * makes a single call and hands the `ApiResponse` promise back untouched, so a resolved promise
 * does not by itself mean the operation succeeded. Ids and filters go through the `url` tag into
 * the path or query, and objects go unchanged as the body. Nothing here chains the calls or
 * remembers a result; any sequence is up to the caller.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/**
 * The role is fixed to `BUYER`, so this cannot ask for another role's view of the order.
 */
export const fetchOrderDetail = (orderId: string) => Http.get<ApiResponse>(url`/orders/${orderId}/detail?roleId=BUYER`);
/**
 * `reason` is an object and forms the entire body; a bare string does not fit the type.
 */
export const cancelOrder = (orderId: string, reason: object) =>
  Http.put<ApiResponse>(url`/orders/${orderId}/cancel`, reason);
/**
 * The shipment group narrows the request within the order, so both ids are required.
 */
export const getLogisticsDetail = (orderId: string, shipGroupId: string) =>
  Http.get<ApiResponse>(url`/orders/${orderId}/logistics?shipGroupId=${shipGroupId}`);
export const getOrderStatusCount = () => Http.get<ApiResponse>('/orders/status_count');
export const postEvaluations = (evaluation: object) => Http.post<ApiResponse>('/evaluations', evaluation);
export const getLevelInfo = (storeId: string) => Http.get<ApiResponse>(url`/evaluations/level_info?storeId=${storeId}`);
/**
 * The page size falls back to 20: `getOrderAppraiseList(3)` asks for `pageNum=3&pageSize=20`. The
 * page number is sent as given, with no offset applied.
 */
export const getOrderAppraiseList = (pageNum: number, pageSize = 20) =>
  Http.get<ApiResponse>(url`/evaluations/list?pageNum=${pageNum}&pageSize=${pageSize}`);
export const checkAreaLimitInfo = (request: object) => Http.post<ApiResponse>('/orders/area_filter', request);
/**
 * The path must stay letter for letter as written, since it names the endpoint.
 */
export const createOrderNew = (order: object) => Http.post<ApiResponse>('/orders/submit_vertified_order', order);
export const getOrderResult = (id: string) => Http.get<ApiResponse>(url`/orders/order_result/${id}`);
export const getSettleId = (request: object) => Http.post<ApiResponse>('/inquiry-cart/settle/v2', request);
export const getAvailableFreeMail = (request: object) =>
  Http.post<ApiResponse>('/coupons/free_mail/available', request);
/**
 * Checks by id and source with a GET; `isSignContract` posts an object to a different endpoint.
 */
export const checkSignContract = (id: string, source: string) =>
  Http.get<ApiResponse>(url`/orders/check_sign_contract/${id}?source=${source}`);
export const isSignContract = (request: object) => Http.post<ApiResponse>('/orders/sign_contract', request);
export const checkIsAuthenticated = (key: string) =>
  Http.get<ApiResponse>(url`/aggregate/unauthorized/use_times?key=${key}`);
/**
 * Sends the count it is given and does no adding itself, so the caller must supply the number to
 * store.
 */
export const updateProductViewedTimes = (productId: string, mallPriceViewTimes: number) =>
  Http.put<ApiResponse>('/aggregate/unauthorized/update_product_viewed_times', { productId, mallPriceViewTimes });
export const fetchAfterSaleEvaluateDetail = (orderId: string, storeId: string) =>
  Http.get<ApiResponse>(url`/evaluations/detail_info?orderId=${orderId}&storeId=${storeId}`);
/**
 * Same endpoint as `getLevelInfo`, with `businessType=AFTER_SALE` added to the query.
 */
export const getAfterSaleLevelInfo = (storeId: string) =>
  Http.get<ApiResponse>(url`/evaluations/level_info?storeId=${storeId}&businessType=AFTER_SALE`);
