/*
 * Covers the points shop, points earning and the zizav account endpoints, together with the
 * constant sets used as request values. Every function issues a single request and returns its
 * promise, leaving response codes to the caller. Sign-in exists in several separate forms with
 * different endpoints, so the similarly named functions are not interchangeable.
 */
import { keyMirror } from '#/core/constants/keyMirror';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

export const EPointProductSortType = keyMirror('price', 'salesNumber');
export const EPointProductSortRule = keyMirror('asc', 'desc');
export const EPointProductQueryType = keyMirror('firstFour', 'enableChange');
/**
 * The keys and values differ on purpose of the request: the values are what `getZizavAuthLink`
 * accepts as `channel`. `as const` keeps them as literal types; widened to `string` they would no
 * longer fit that parameter.
 */
export const EZizavAuthLinkType = { H5: 'APP', WXMINI: 'APPLET' } as const;
export const pointRuleType = keyMirror('INQUIRY', 'ORDER');

export const isSignIn = () => Http.get<ApiResponse>('/mobile/points/signed');
export const acquirePoint = (task: object) => Http.post<ApiResponse>('/mobile/points/acquire-point', task);
/**
 * `page` is sent as `pageNum`, and no page size is sent.
 */
export const getUserPointRecordList = (page: number) =>
  Http.get<unknown>(REPLACE_URL_V1 + url`/mobile/points/user-points/records?pageNum=${page}`);
export const getCategories = () => Http.get<ApiResponse>('/point_shop/categories');
export const getPointProducts = (query: object) => Http.post<ApiResponse>('/point_shop/products', query);
/**
 * The same function under a second name. It adds no limit of its own, so the query must say which
 * products are wanted.
 */
export const getPointProductFirstFour = getPointProducts;
export const getOrderDetails = (id: string) => Http.get<ApiResponse>(url`/point_shop/orders/${id}`);
export const getInfo = () => Http.get<ApiResponse>('/points/info');
/**
 * Posts a reward type to `/points`; `onSignIn` posts a task code to another endpoint.
 */
export const onSign = () => Http.post<ApiResponse>('/points', { rewardType: 'SIGN' });
/**
 * The code here is `SIGNIN`, not the `SIGN` used by `onSign`.
 */
export const onSignIn = () => Http.post<ApiResponse>('/personal_right/points/deliver', { taskCode: 'SIGNIN' });
export const getRewardPointsList = (query: object) => Http.post<ApiResponse>('/points/reward_points/list', query);

/**
 * Sends an explicit empty object as the body, as there are no inputs.
 */
export const createZizavAccount = () => Http.post<ApiResponse>('/zizav/account', {});
/**
 * The account is sent under the query name `zizavAccount`.
 */
export const sendZizavVerifyCode = (account: string) =>
  Http.get<ApiResponse>(url`/zizav/account_verify?zizavAccount=${account}`);
export const getZizavPointInfo = () => Http.get<ApiResponse>('/zizav/point');
/**
 * The `supplierId` parameter stays in the query even when no argument is given.
 */
export const getZizavPilotInfo = (supplierId = '') =>
  Http.get<ApiResponse>(url`/zizav/pilot_info?supplierId=${supplierId}`);
export const getZizavCarousel = () => Http.get<ApiResponse>('/zizav/activity_carousel');
/**
 * Defaults apply separately: `getZizavPointProducts(2)` asks for `pageNum=2&pageSize=10`.
 */
export const getZizavPointProducts = (page = 1, size = 10) =>
  Http.get<ApiResponse>(url`/zizav/hot_sellers?pageNum=${page}&pageSize=${size}`);
export const getZizavSignStatus = () => Http.get<ApiResponse>('/zizav/sign_in_status');
/**
 * Goes out as a GET without a body, unlike `onSign` and `onSignIn`; `getZizavSignStatus` reads the
 * state from its own path.
 */
export const signInZizav = () => Http.get<ApiResponse>('/zizav/sign_in');
/**
 * `channel` takes the wire values, so pass `EZizavAuthLinkType.H5` rather than the text `H5`.
 */
export const getZizavAuthLink = (targetUrl: string, channel: 'APP' | 'APPLET') =>
  Http.post<ApiResponse>('/zizav/empower_H5_link', { targetUrl, channel });
