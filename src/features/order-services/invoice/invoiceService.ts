import { flag, listOf, numberOrText, type Read, record } from '#/core/format/readers';
import { bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

/** From which amount on a store makes out invoices; "null" stands for none. */
const invoiceAvailability = record({ limitAmount: numberOrText, avaiAmount: numberOrText, show: flag });
export type InvoiceAvailability = Read<typeof invoiceAvailability>;

export const getInvoiceAvailableInfo = (storeId: string) =>
  Http.get(REPLACE_URL_V1 + url`/mobile/invoices/available-info?storeId=${storeId}`).then(
    bareAnswerOf(listOf(invoiceAvailability)),
  );
