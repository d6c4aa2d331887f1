import { listOf, type Read } from '#/core/format/readers';
import { bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';
import { invoiceInfo } from '#/features/order-services/settle/settleService';
import type { StoreId } from '#/services/ids';

export type InvoiceInfo = Read<typeof invoiceInfo>;

/** How much is still missing until a store writes an invoice. */
export const getInvoiceAvailableInfo = (storeId: StoreId) =>
  Http.get(REPLACE_URL_V1 + url`/mobile/invoices/available-info?storeId=${storeId}`).then(
    bareAnswerOf(listOf(invoiceInfo)),
  );
