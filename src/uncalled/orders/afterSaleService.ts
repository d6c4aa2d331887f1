/*
 * Gathers the requests of the after-sale process, from checking whether a return is possible to
 * filing, changing, shipping and disputing it. Functions add the ids and fixed fields an address
 * needs and return the promise of the answer, without looking at error codes. Several steps exist
 * in two versions with different addresses, and the caller picks one. The list of returns takes a
 * free filter, which getApiUrl turns into a query.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

type Value = string | number | boolean | null | undefined;
/**
 * A list under one name becomes a single query member, not a repeated one.
 */
type Query = Record<string, Value | Value[]>;

/** A path with a query; what has no value is left out, and signs that part a query are taken out of texts. */
export const getApiUrl = (path = '', query: Query = {}) => {
  const members = Object.entries(query).flatMap(([name, value]) => {
    // Null and undefined drop the whole member, while 0, false and an empty text are kept. For
    // example, { page: 0, state: null } leaves just page.
    if (value == null) return [];
    const items = Array.isArray(value) ? value : [value];
    // Signs are removed from each item before the url tag sees it, so 'a&b=c' is sent as 'abc'. An
    // empty item inside a list becomes an empty text and keeps its place. The name is written as
    // given.
    return `${name}=${url`${items.map((item) => String(item ?? '').replace(/[&=?]/g, ''))}`}`;
  });
  // With no members left the path is returned without a question mark.
  return members.length > 0 ? `${path}?${members.join('&')}` : path;
};

export const cancelAfterSale = (asId: string) => Http.post<ApiResponse>('/aftersale/close', { asId });
export const checkApplyAgain = (asId: string, orderId: string) =>
  Http.get<ApiResponse>(url`/aftersale/check/apply/again?asId=${asId}&orderId=${orderId}`);
/**
 * Takes a return id as getAfterSaleReturns does, but asks another address under the prefix, so the
 * two aren't interchangeable.
 */
export const getAfterSaleDetail = (returnId: string) =>
  Http.get<ApiResponse>(REPLACE_URL_V1 + url`/mobile/aftersales/returns/${returnId}`);
export const getAfterSaleReturns = (returnId: string) => Http.get<ApiResponse>(url`/aftersale/returns/${returnId}`);
/**
 * A second name for the same function; a change to one changes both.
 */
export const getReturnDetail = getAfterSaleReturns;
export const getAfterSaleReturnsV2 = (returnId: string) =>
  Http.get<ApiResponse>(url`/aftersale/returns/${returnId}/V2`);
/**
 * The scene is fixed here, so the caller gives just the id of the earlier application.
 */
export const getAfterSaleReapplyDetail = (originalId: string) =>
  Http.post<ApiResponse>('/aftersale/apply/detail', { originalId, sceneType: 'APPLY_AGAIN' });
/**
 * The return id goes into the path and is not added to the body.
 */
export const submitAftersaleFailInspection = (returnId: string, request: object) =>
  Http.post<ApiResponse>(REPLACE_URL_V1 + url`/mobile/aftersales/returns/${returnId}/submit_fail_inspection`, request);
/**
 * Nothing is added here, so the request must itself say which return it is about.
 */
export const submitAftersaleFailInspectionV2 = (request: object) =>
  Http.post<ApiResponse>('/aftersale/addition_remark', request);

export const getReturnList = (filter: Query) => Http.get<ApiResponse>(getApiUrl('/aftersale/returns', filter));
/**
 * Another name for getReturnList, with the same filter rules.
 */
export const getReturnDetailList = getReturnList;
export const getSideBarFilterConfig = () => Http.get<ApiResponse>('/aftersale/list_filter');
export const getSideBarFilter = () => Http.get<ApiResponse>('/aftersale/sidebar_filter');

export const getCoinAndPrice = (orderId: string, request: object) =>
  Http.post<ApiResponse>(url`/orders/aftersales_amount/${orderId}`, request);
/**
 * The same address as getCoinAndPrice with the after-sale id as a further segment, for an amount
 * tied to an existing application.
 */
export const getCoinAndPriceAgain = (orderId: string, asId: string, request: object) =>
  Http.post<ApiResponse>(url`/orders/aftersales_amount/${orderId}/${asId}`, request);
export const submitReturnLogisticsInfo = (request: object) =>
  Http.post<ApiResponse>('/aftersale/shipment_info', request);
export const submitReturnLogisticsInfoV2 = (request: object) =>
  Http.post<ApiResponse>('/aftersale/shipment_info_V2', request);

export const submitAfterSale = (request: object) => Http.post<ApiResponse>('/aftersale', request);
export const submitAfterSaleV2 = (request: object) => Http.post<ApiResponse>('/aftersale/V2', request);
export const rightsCheck = (request: object) => Http.post<ApiResponse>('/aftersale/rights_check', request);
/**
 * The type is 'RETURNS' unless the caller names another.
 */
export const warranty = (order2Aftersales: object[], type = 'RETURNS') =>
  Http.post<ApiResponse>('/aftersale/warranty', { order2Aftersales, type });
export const updateWarranty = (warrantyId: string, request: object) =>
  Http.put<ApiResponse>(url`/aftersale/warranty/${warrantyId}`, request);
/**
 * The return type is sent empty on purpose of this call's shape; callers can't set it.
 */
export const returnTypeList = (aftersaleList: object[]) =>
  Http.post<ApiResponse>('/aftersale/type_list', { aftersaleList, returnType: '' });
/**
 * The sequence ids all go with the one order id given.
 */
export const lastReturnType = (orderId: string, orderSeqIds: string[]) =>
  Http.post<ApiResponse>('/aftersale/last_type', { orderId, orderSeqIds });

/** "put" changes a return, anything else makes one. */
export const orderReturn = (request: object, method?: string) =>
  Http[method === 'put' ? 'put' : 'post']<ApiResponse>('/aftersale/order_return', request);
/**
 * The verb is compared exactly: 'put' in lower case changes a return, while 'PUT' or no method
 * posts a new one.
 */
export const orderReturnV2 = (request: object, method?: string) =>
  Http[method === 'put' ? 'put' : 'post']<ApiResponse>('/aftersale/order_return_V2', request);
export const submitComplain = (request: object) => Http.post<ApiResponse>('/aftersale/platform_intervention', request);

/**
 * This address spells isReceived in full, unlike the older form in getReturnReasonsNewV2.
 */
export const getReturnReasonsV2 = (orderId: string, orderItemSeqId: string, isReceived: boolean) =>
  Http.get<ApiResponse>(
    REPLACE_URL_V1 +
      url`/mobile/aftersales/return_reasons?orderId=${orderId}&orderItemSeqId=${orderItemSeqId}&isReceived=${isReceived}`,
  );

/**
 * The flag decides which further field is required: returnType when isNewVersion is true,
 * isReceived when it is false or left out. A request that mixes them up fails type checking.
 */
type ReasonsRequest = { orderId: string; orderItemIds: string | string[]; aftersaleType: string } & (
  | { isNewVersion: true; returnType: string }
  | { isNewVersion?: false; isReceived: boolean }
);
/** Both versions ask the same address; "isRecived" is the platform's spelling. */
export const getReturnReasonsNewV2 = (request: ReasonsRequest) => {
  // Only the shared fields are unpacked. returnType and isReceived must be read from the request
  // itself, because checking its flag is what narrows the type.
  const { orderId, orderItemIds, aftersaleType } = request;
  return Http.get<ApiResponse>(
    request.isNewVersion
      ? url`/aftersale/return_reasons_V2?orderId=${orderId}&returnType=${request.returnType}&orderItemIds=${orderItemIds}&aftersaleType=${aftersaleType}&isNewVersion=${true}`
      : url`/aftersale/return_reasons_V2?orderId=${orderId}&isRecived=${request.isReceived}&orderItemIds=${orderItemIds}&aftersaleType=${aftersaleType}`,
  );
};

export const getSellerAddress = (asId: string) => Http.get<ApiResponse>(url`/aftersale/${asId}/address`);
export const extendReturnTime = (orderId: string) => Http.post<ApiResponse>('/aftersale/extend_return', { orderId });
/**
 * The answer depends on both the id and its type, so they are sent together in the body.
 */
export const getReturnFeatureSwitch = (id: string, type: string) =>
  Http.post<ApiResponse>('/aftersale/version', { id, type });
export const getPickUpText = (request: object) => Http.post<ApiResponse>('/aftersale/pick_up/message', request);
