/*
 * Wraps the HTTP calls for the buyer's cart, its promotions and supplier coupons. Most paths grow
 * from one base, and the mall channel applies where a caller names no other. Nothing is kept here,
 * and answers go back as they come.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

type CartItem = { facilityId: string; productId: string; selected: boolean; quantity: number };

const CARTS = `${REPLACE_URL_V1}/mobile/carts`;
const MALL = 'PLATMALL';

export const addCarts = (request: object) => Http.post(CARTS, request);
export const getCartsList = () => Http.get(CARTS + url`?channel=${MALL}`);
export const removeCart = (cartItemIds: string[] = [], channel = MALL) =>
  Http.delete(CARTS + url`?channel=${channel}&cartItemIds=${cartItemIds}`);
/**
 * Picks the four fields by name, so that a caller can pass a fuller cart item without sending the
 * rest. The channel is fixed to the mall.
 */
export const updateCart = (cartItemId: string, { facilityId, productId, selected, quantity }: CartItem) =>
  Http.put(CARTS + url`/${cartItemId}?channel=${MALL}`, { facilityId, productId, selected, quantity });
export const getCartProductCount = (channel = MALL) => Http.get(CARTS + url`/product_count?channel=${channel}`);
/**
 * Without a promotionId, an empty one is still sent.
 */
export const modifyCartPromotionGroup = (objectId: string, promotionId = '', channel = MALL) =>
  Http.post(`${CARTS}/promotions`, { objectId, promotionId, channel });
export const modifyCartPromotionSelectedStatus = (selectMap: Record<string, boolean>, channel = MALL) =>
  Http.post(`${CARTS}/product_items/selected_status`, { selectMap, channel });
/**
 * Built without the shared base, so a change to CARTS doesn't reach it.
 */
export const getSupplierCoupons = (id: string, option: string) =>
  Http.get<ApiResponse>(url`/mobile/carts/${id}/coupons?option=${option}`);
/** The promotions of each store, by its id. */
export const getPromotionGroup = (option = '', channel = MALL) =>
  Http.get<Record<string, unknown[]>>(CARTS + url`/promotions_group?channel=${channel}&option=${option}`);
