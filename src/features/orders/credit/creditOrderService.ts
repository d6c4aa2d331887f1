import { listOf, number, numberOrText, or, type Read, record, text, time } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import { goodsFields } from '#/features/inquiries/quoteRecords';
import type { FacilityId, PurchaseInquiryId, QuoteId, StoreId } from '#/services/ids';

const companyCredit = record({ availableCredit: number }, 'availableCredit');

/** In yuan. */
export type CreditOrderProduct = {
  productId: string;
  productName: string;
  quotationId: QuoteId;
  amount: number;
  quantity: number;
  storeId: StoreId;
  facilityId: FacilityId;
};
export type CreditOrderRequest = {
  /** The platform makes one order of all requests with the same id. */
  clientRequestId: string;
  intentionInquiryId: PurchaseInquiryId;
  postalAddressId: string;
  payType: 'CREDIT_PAYMENT';
  totalAmount: number;
  carModelName: string;
  carModelId: number | string;
  carBrandName: string;
  carBrandId: number | string;
  vin: string;
  products: CreditOrderProduct[];
};

const creditOrderItem = record({
  productName: text,
  quoteQualityName: text,
  amount: numberOrText,
  quantity: number,
  ...goodsFields,
});
export type CreditOrderItem = Read<typeof creditOrderItem>;

const creditOrderEntry = record(
  {
    orderId: text,
    orderDate: time,
    receiverName: text,
    cellphone: text,
    address: text,
    totalAmount: numberOrText,
    payTypeName: text,
    orderItems: or(listOf(creditOrderItem), []),
  },
  'orderId',
);
export type CreditOrderEntry = Read<typeof creditOrderEntry>;

const creditOrderDetail = record({
  carBrandLogo: text,
  carModelName: text,
  vin: text,
  orderList: or(listOf(creditOrderEntry), []),
});
export type CreditOrderDetail = Read<typeof creditOrderDetail>;

export const getPartycredit = () => Http.get<ApiResponse>('/users/partycredit').then(answerOf(companyCredit));

export const createOrder = (order: CreditOrderRequest) =>
  Http.post<ApiResponse>('/order/create', order).then(answerOf(record({ orderId: text })));

export const getOrderDetail = (orderId: string) =>
  Http.get<ApiResponse>(url`/order/detail/${orderId}`).then(answerOf(creditOrderDetail));

/** All orders that came of one inquiry. */
export const getOrderRelevancyInquiry = (inquiryId: PurchaseInquiryId) =>
  Http.get<ApiResponse>(url`/order/intention_inquiry/${inquiryId}`).then(answerOf(creditOrderDetail));
