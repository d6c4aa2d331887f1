import { asSent, listOf, or, type Read, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/** A service that a product or an order line comes with; the ids go back as they came. */
export type PolicyServiceItem = { serviceId: unknown; childServiceIds: unknown[]; scenarioId?: unknown };

const description = record({
  key: or(text, ''),
  displayName: or(text, ''),
  explanation: or(text, ''),
  icon: asSent,
  repairDocumentUrl: or(text, ''),
  technicalInstructor: or(text, ''),
  cellPhone: or(text, ''),
});
export type IdentificationDescriptionEntry = Read<typeof description>;

/** What the services of a product mean, or, without one, those of an order line. */
export const getIdentificationDescription = (
  services: PolicyServiceItem[],
  businessGroup = '',
  productId = '',
  orderId = '',
  orderItemSeqId = '',
) =>
  Http.post<ApiResponse>(
    productId
      ? url`/aftersale/identification_description?productId=${productId}&businessGroup=${businessGroup}`
      : url`/aftersale/identification_description?orderId=${orderId}&orderItemSeqId=${orderItemSeqId}`,
    services,
  )
    .then(answerOf(listOf(description)))
    .then((answer) => ({ ...answer, data: answer.data ?? [] }));
