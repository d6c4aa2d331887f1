/*
 * Asks the platform about stock, labels and delivery estimates, and reduces each answer to what
 * callers use. The three requests go through one helper that unwraps a successful answer and turns
 * a refusal or a failure into undefined. The stock-out check needs no request: it compares amounts
 * the caller already has.
 */
import { MAX_INVENTORY_COUNT } from '#/core/constants/texts';
import { formatToNumber } from '#/core/format/numbers';
import { reportBug } from '#/core/host/reportBug';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import {
  getMaxQuantity,
  type SaleAttribute,
  SaleAttrType,
} from '#/features/order-services/purchase-needs/stockQuantities';
import {
  getTrakLogistics,
  checkInquiryProductInventoryLabel as requestLabels,
  checkProductInventory as requestStock,
} from './productsApi';

// None of these requests fails.

/** What a successful answer holds. */
const dataIn = <Data extends object>(request: Promise<ApiResponse>): Promise<Partial<Data> | undefined> =>
  request.then(
    ({ errorCode, data }) => (errorCode === ErrorCode.SUCCESS && data ? (data as Partial<Data>) : undefined),
    (failure) => {
      // Just rejected requests are reported; an answer with another error code gives undefined
      // silently.
      reportBug(failure);
      return undefined;
    },
  );

/** Whether all warehouses together have less than can be bought. */
export const isProductStockout = (
  places: { availableToPromiseTotal?: number | string }[] = [],
  attributes?: SaleAttribute[],
) => {
  // Amounts may be texts, and adding those unconverted would join them: 0 + '2' is '02'.
  const total = places.reduce((sum, { availableToPromiseTotal }) => sum + formatToNumber(availableToPromiseTotal), 0);
  const valueWith = (type: string) => attributes?.find(({ attrType }) => attrType === type)?.attrValue;
  // The full-sale amount wins over the sales volume, and one piece is the least when neither is
  // given.
  const least = valueWith(SaleAttrType.FULL_SALE) ?? valueWith(SaleAttrType.SALES_VOLUME) ?? 1;
  // With a least amount of '5', a total of 3 is too few and 5 is enough.
  return total < Number.parseInt(String(least), 10);
};

type MallStore = {
  storeId: string;
  storeName: string;
  productInfos: { productId: string; productName: string; attrs?: SaleAttribute[]; availableTotalQuantity?: number }[];
};

/** What of the mall's goods can't be bought as asked. */
export const checkProductInventory = async (request: object) => {
  // Undefined here means that nothing is known, which callers must tell apart from a check that
  // did not pass. A product without an available quantity is treated as having the general maximum
  // before getMaxQuantity applies its sale attributes.
  const answer = await dataIn<{ isVerificationPassed: boolean; result: MallStore[] }>(requestStock(request));
  return (
    answer && {
      isVerificationPassed: answer.isVerificationPassed,
      storeInfo: (answer.result ?? []).map(({ storeId, storeName, productInfos }) => ({
        storeId,
        storeName,
        data: productInfos.map(({ productId, productName, attrs, availableTotalQuantity = MAX_INVENTORY_COUNT }) => ({
          userNeedsItemIds: productId,
          userNeedName: productName,
          userNeedNumber: getMaxQuantity(attrs, availableTotalQuantity),
        })),
      })),
    }
  );
};

export const checkInquiryProductInventoryLabel = async (request: object) => {
  const answer = await dataIn<{ productList: unknown[] }>(requestLabels(request));
  return answer && { productList: answer.productList ?? [] };
};

/**
 * An empty list stands both for no estimates and for a failed request.
 */
export const getLogisticsService = async (request: object) =>
  (await dataIn<{ zeltrakLogisticsEtaList: unknown[] }>(getTrakLogistics(request)))?.zeltrakLogisticsEtaList ?? [];
