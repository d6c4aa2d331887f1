/*
 * Sends the requests that load a settlement, change it and price its logistics. Loading and
 * changing resolve to the record itself, while fees come in an envelope whose errorCode the caller
 * has to check.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { bareWith } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import type { SettleLogisticsGroup } from './cartSettle';
import type { CartSettle, SettleLogisticsFee, SettleModifyRequest, SettleModifyResult } from './cartSettleRecords';

export type SettleLogisticsFeeRequest = {
  settleGroupParams: SettleLogisticsGroup[];
  /**
   * Undefined, like the two area ids, when a coupon is applied while no address is selected.
   */
  arriveAddressId: string | undefined;
  settleId: string;
  arriveCityId: string | undefined;
  arriveCountyGeoId: string | undefined;
};

export const CARTS = `${REPLACE_URL_V1}/mobile/carts-v2`;

// The settlement and what a change comes to are answered with the bare record.
export const getSettle = (settleId: string) =>
  Http.get<CartSettle>(CARTS + url`/settle/${settleId}`).then(bareWith('storeIds'));
export const modifySettle = (change: SettleModifyRequest) =>
  Http.post<SettleModifyResult>(`${CARTS}/settle/modify`, change).then(bareWith('actualAmount'));
/**
 * feesOf in settleActions takes any errorCode but SUCCESS as no fees, so a refusal leaves the
 * known prices standing.
 */
export const countSettleLogisticsFee = (request: SettleLogisticsFeeRequest) =>
  Http.post<ApiResponse<{ fees?: SettleLogisticsFee[] | null }>>('/inquiry-cart/logistics_fee', request);
