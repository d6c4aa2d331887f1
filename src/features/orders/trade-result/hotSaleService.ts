import { listOf, numberOrText, or, type Read, record, text, texts } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';

const hotSaleProduct = record({
  productId: or(text, ''),
  imageUri: or(text, ''),
  productName: or(text, ''),
  partNumber: or(text, ''),
  originalParts: texts,
  price: or(numberOrText, '--'),
});
export type HotSaleProduct = Read<typeof hotSaleProduct>;

/** What sells best on the platform right now. */
export const getHotSaleList = () =>
  Http.get<ApiResponse>('/products/hot_sale_list').then(
    answerOf(record({ hotSaleProductList: or(listOf(hotSaleProduct), []) })),
  );
