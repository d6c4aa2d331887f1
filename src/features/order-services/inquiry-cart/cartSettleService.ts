import type { ApiResponse } from '#/core/http/ApiResponse';
import { bareWith } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import type { SettleLogisticsGroup } from './cartSettle';
import type { CartSettle, SettleLogisticsFee, SettleModifyRequest, SettleModifyResult } from './cartSettleRecords';

export type SettleLogisticsFeeRequest = {
  settleGroupParams: SettleLogisticsGroup[];
  arriveAddressId: string | undefined;
  settleId: string;
  arriveCityId: string | undefined;
  arriveCountyGeoId: string | undefined;
};

const CARTS = `${REPLACE_URL_V1}/mobile/carts-v2`;

export const getInquiryCart = () => Http.get(`${CARTS}/inquiry`);
export const deleteInquiryCartItem = (cartItemIds: string[]) => Http.post(`${CARTS}/inquiry/delete`, { cartItemIds });
export const getInquiryCartQuantity = () => Http.get<ApiResponse>('/inquiry-cart/count');
export const updateInquiryCartItem = (item: object) => Http.post(`${CARTS}/inquiry/item`, item);
export const updateInquiryInvoice = (invoice: object) => Http.put(`${CARTS}/inquiry/item-invoice-type`, invoice);
export const createCartSettleId = (cart: object) => Http.post(`${CARTS}/settle`, cart);
// The settlement and what a change comes to are answered with the bare record.
export const getSettle = (settleId: string) =>
  Http.get<CartSettle>(CARTS + url`/settle/${settleId}`).then(bareWith('storeIds'));
export const modifySettle = (change: SettleModifyRequest) =>
  Http.post<SettleModifyResult>(`${CARTS}/settle/modify`, change).then(bareWith('actualAmount'));
export const countSettleLogisticsFee = (request: SettleLogisticsFeeRequest) =>
  Http.post<ApiResponse<{ fees?: SettleLogisticsFee[] | null }>>('/inquiry-cart/logistics_fee', request);
export const getSettleCoupons = (request: object) => Http.post(`${CARTS}/settle/coupons`, request);
export const submitSettle = (settle: object) => Http.post(`${CARTS}/settle/submit`, settle);
export const newSubmitSettle = (settle: object) => Http.post<ApiResponse>('/inquiry-cart/settle/buy/submit', settle);
