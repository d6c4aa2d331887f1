/*
 * Asks for the extras around a finished payment or inquiry: prizes, coupons, red packets, points
 * and pop-ups. The calls are independent, and each returns its answer unread. Ids travel in
 * different forms, as lists in a body, as one text in a query or as JSON, so a value prepared for
 * one call may not fit another.
 */
import { keyMirror } from '#/core/constants/keyMirror';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/**
 * The keys also form the type of taskCodes in getOrderReceivedPoint, so a new task has to be added
 * here first.
 */
export const IOrderReceivedPointTaskCode = keyMirror('CONFIRM_RECEIVED', 'INQUIRY_ORDER', 'ORDER');
export const ShowOrderType = keyMirror('ZUBS', 'OTHER_BRAND', 'BSLUCK', 'BSPRE', 'CHUZHI');

export const getIsBindWeChat = () => Http.get<ApiResponse>('/users/is_bind_we_chat');
export const getPaymentPrizeInfo = (relationIds: string[]) =>
  Http.post<ApiResponse>('/activity_v2/gift', { relationIds });
export const getDrawPrizeInfo = (drawTicketId: string) =>
  Http.post<ApiResponse>('/activity_v2/draw/prize', { drawTicketId });
/**
 * The position is given to Http.get as a parameter object instead of being written into the
 * address.
 */
export const getActivityInfo = (positions: string) =>
  Http.get<ApiResponse>('/activity_v2/advertisement', { positions });
export const getPropagationInfo = (actionId: string) =>
  Http.get<ApiResponse>(url`/propagation/info?actionId=${actionId}`);
export const getZiZavInfo = (orderIds: string[]) => Http.post<ApiResponse>('/zizav/is_show_popup', { orderIds });
export const getCouponsInfo = (supplierItems: object[]) =>
  Http.post<ApiResponse>('/orders/coupons/pay_success', { supplierItems });
export const getRedPacketInfo = (request: object) =>
  Http.post<ApiResponse>('/activity/red_packet/inquiry_or_pay_success', request);
/**
 * Shares its address with getRedPacketInfo; the verb alone tells opening from asking.
 */
export const openRedPacket = (redPacketIds: string[]) =>
  Http.put<ApiResponse>('/activity/red_packet/inquiry_or_pay_success', { redPacketIds });
/**
 * The activity id goes in the query, and the body is an empty object.
 */
export const openCounponByActivityId = (activityId: string) =>
  Http.post<ApiResponse>(url`/coupons?activityId=${activityId}`, {});
export const getOrderReceivedPoint = (dealIds: string[], taskCodes: (keyof typeof IOrderReceivedPointTaskCode)[]) =>
  Http.post<ApiResponse>('/garage_right/point', { dealIds, taskCodes });
/**
 * Takes one text, so a caller with several orders has to join their ids beforehand.
 */
export const getRewardPopUp = (orderIds: string, ruleType: string) =>
  Http.get<ApiResponse>(url`/points/reward_pop_up?orderIds=${orderIds}&ruleType=${ruleType}`);
/**
 * The list is sent as JSON text: the ids '1' and '2' become ["1","2"] before the url tag gets
 * them.
 */
export const getshowmilepost = (orderIds: string[]) =>
  Http.get<ApiResponse>(url`/activity_v2/strict/show_milepost?orderIds=${JSON.stringify(orderIds)}`);
export const inquiryRedpacketAPI = (relationIds: string, type: string) =>
  Http.get<ApiResponse>(url`/garage_right/red_packet?relationIds=${relationIds}&type=${type}`);
export const getFirstOrderAPI = (request: object) => Http.post<ApiResponse>('/coupons/first_order', request);
