/*
 * Thin wrappers over the HTTP client for the inquiry cart and for settling a cart; none handles a
 * failure, so that is left to the caller.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { CARTS } from '#/features/order-services/inquiry-cart/cartSettleService';

export const getInquiryCart = () => Http.get(`${CARTS}/inquiry`);
export const deleteInquiryCartItem = (cartItemIds: string[]) => Http.post(`${CARTS}/inquiry/delete`, { cartItemIds });
/**
 * This path isn't built from CARTS, so a change to that prefix doesn't move it. The same holds for
 * newSubmitSettle.
 */
export const getInquiryCartQuantity = () => Http.get<ApiResponse>('/inquiry-cart/count');
export const updateInquiryCartItem = (item: object) => Http.post(`${CARTS}/inquiry/item`, item);
export const updateInquiryInvoice = (invoice: object) => Http.put(`${CARTS}/inquiry/item-invoice-type`, invoice);
export const createCartSettleId = (cart: object) => Http.post(`${CARTS}/settle`, cart);
export const getSettleCoupons = (request: object) => Http.post(`${CARTS}/settle/coupons`, request);
export const submitSettle = (settle: object) => Http.post(`${CARTS}/settle/submit`, settle);
export const newSubmitSettle = (settle: object) => Http.post<ApiResponse>('/inquiry-cart/settle/buy/submit', settle);
