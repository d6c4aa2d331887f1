import { asSent, listOf, or, paramsOf, type Read, record, text } from '#/core/format/readers';
import type { PolicyServiceItem } from './afterSaleService';

const policy = record({ id: asSent, childList: or(listOf(record({ id: asSent })), []), scenarioId: asSent });
const labelAd = record({ labelId: text, labelType: text, labelName: text, floatingContent: text, url: text });
export type LabelAd = Read<typeof labelAd>;

/** What the host opens the page with, for a product or for an order line. */
export const readPolicyParams = paramsOf({
  afterSalePolicies: or(listOf(policy), []),
  extra: or(record({ navTitle: text, businessGroup: text, productId: text, orderId: text, orderItemSeqId: text }), {}),
  qualityChannel: text,
  qualityChannelName: or(text, ''),
  originalPictureFlag: or(record({ originalPictureFlagName: text, originalPictureFlagDescription: text }), {}),
  labelAds: or(listOf(labelAd), []),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    AfterSalePolicy: Read<typeof readPolicyParams>;
  }
}

/** The services to ask about; a policy without an id can't be asked for. */
export const toServices = (policies: Read<typeof policy>[]): PolicyServiceItem[] =>
  policies
    .filter(({ id }) => id)
    .map(({ id, childList, scenarioId }) => ({
      serviceId: id,
      childServiceIds: childList.map((child) => child.id),
      scenarioId,
    }));
