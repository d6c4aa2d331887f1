/*
 * Wraps the HTTP calls about products: details, prices, stock, area limits, following and sharing.
 * Each function builds a path or body and returns the promise of the request, with no state or
 * error handling of its own. Paths differ in whether they start with REPLACE_URL_V1, so that
 * prefix must be kept per call. For product details the extras are joined on with "&", which works
 * because the first part already holds the "?".
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

/**
 * Asked for when getProductDetail gets no columns or an empty list; a caller's own list replaces
 * these rather than adding to them.
 */
const columns = [
  'ORIGINAL_PARTS',
  'PRICE',
  'DEFAULT_PRICE',
  'INVENTORY',
  'BRAND',
  'STORE',
  'LIST_IMAGE',
  'VEHICLES',
  'ATTRS',
  'TEXTS',
  'SALES_COUNT',
];

/**
 * Both ids are parts of the path, so their order counts: store first, then product.
 */
export const getMaxStockAmount = (storeId: string, productId: string) =>
  Http.get<{ maxStockAmount?: number }>(REPLACE_URL_V1 + url`/mobile/products/maxStockAmount/${storeId}/${productId}`);
export const getProductsInfo = (request: object) => Http.post<ApiResponse>('/products/info', request);
export const getSpecialHotSaleProductList = (pageNum: number, pageSize: number) =>
  Http.get(REPLACE_URL_V1 + url`/mobile/products/specialHotSaleProductList?pageNum=${pageNum}&pageSize=${pageSize}`);
export const getProductCategories = (id: string, type: string) =>
  Http.get(REPLACE_URL_V1 + url`/mobile/products/categories?id=${id}&type=${type}`);
export const getProductBrandStatistics = (request: object) =>
  Http.post(`${REPLACE_URL_V1}/mobile/products/brand/statistics`, request);
/**
 * The list is wrapped in an object under products, and amount is text while quantity is a number.
 */
export const checkInvoiceInventoryProducts = (
  products: {
    quantity: number;
    productId: string;
    amount: string;
    productStoreId: string;
    isCheckInventory: boolean;
  }[],
) => Http.post<ApiResponse>('/products/check_invoice_inventory', { products });
export const getProductCarModel = (productId: string) =>
  Http.get<ApiResponse>(url`/products/vehicle?productId=${productId}`);
export const getProductsPrice = (productIds: string[]) => Http.post<ApiResponse>('/products/price', { productIds });
export const checkProductsAreaLimit = (request: object) => Http.post<ApiResponse>('/products/area_limit', request);
export const checkProductInventory = (request: object) => Http.post<ApiResponse>('/products/inventory_info', request);
export const checkInquiryProductInventoryLabel = (request: object) =>
  Http.post<ApiResponse>('/products/check_product_stock', request);

/** Without columns all of them; an empty extra is left out. */
export const getProductDetail = (productId: string, restColumns: string[] = [], extras: Record<string, string> = {}) =>
  Http.get<ApiResponse>(
    [
      url`/products/product_detail?productId=${productId}&restColumns=${restColumns.length > 0 ? restColumns : columns}`,
      ...Object.entries(extras).flatMap(([name, value]) => (value ? url`${name}=${value}` : [])),
    ].join('&'),
  );
/**
 * URLSearchParams escapes names and values. Unlike the extras of getProductDetail, an empty value
 * is still sent.
 */
export const getProductDetailQuote = (parameters: Record<string, string> = {}) =>
  Http.get<ApiResponse>(`/tyre/get_spd_quote?${new URLSearchParams(parameters)}`);
export const productFollow = (productId: string, storeId: string, fromTypeId: string) =>
  Http.post<ApiResponse>('/activity/product/follow', { productId, storeId, fromTypeId });
/**
 * Takes a list, where productFollow takes a single product with its store.
 */
export const productCancelFollow = (productIds: string[], isSelectAll: boolean) =>
  Http.post<ApiResponse>('/activity/product/unfollow', { productIds, isSelectAll });
export const getTrakLogistics = (request: object) => Http.post<ApiResponse>('/logistics/zeltrak/show/v2', request);
export const sendShareRecord = (request: object) => Http.post<ApiResponse>('/products/share_record', request);
