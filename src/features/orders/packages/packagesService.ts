import { listOf, number, or, type Read, record, text, texts } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, needsData } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

const orderPackage = record(
  {
    shipGroupId: text,
    shipGroupName: or(text, ''),
    statusName: or(text, ''),
    logisticsCompany: or(text, ''),
    logisticsNumber: or(text, ''),
    latestLogistics: or(text, ''),
    productNames: texts,
    quantity: or(number, 0),
  },
  'shipGroupId',
);
export type OrderPackage = Read<typeof orderPackage>;
export type OrderPackages = { orderId: string; packages: OrderPackage[] };

/** The packages that an order ships in. */
export const getOrderPackages = (orderId: string) =>
  Http.get<ApiResponse>(url`/orders/${orderId}/packages`)
    .then(answerOf(record({ orderId: or(text, orderId), packages: or(listOf(orderPackage), []) })))
    .then(needsData);
