import { useSideAnswer } from '#/core/async/useSideAnswer';
import { promotionMatch } from '#/features/inquiries/inquiryService';
import {
  combineAftersalePolicyParams,
  combineProductLabelParams,
  combineStoreLabelParams,
} from '#/features/order-services/settle/labelRequests';
import {
  getShowAgreement,
  requestAftersalePolicyPre,
  requestProductLabel,
  requestStoreLabel,
} from '#/features/order-services/settle/settleService';
import { BusinessGroupType } from '#/features/order-services/settle/settleTypes';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { brandIdsOf, noNotes, toCashOffer, toProductNotes, toTrialRequest } from './productNotes';

const some = <Item>(items: Item[]) => (items.length > 0 ? items : undefined);

/** What is told beside a settlement: labels, promises of the stores, offers. None of it changes what is ordered. */
export const useSides = (answer: SettleData | undefined, loaded: SettleData | undefined) => {
  const consent = useSideAnswer(answer, (settled) => getShowAgreement(brandIdsOf(settled)));
  const trial = useSideAnswer(answer, (settled) => promotionMatch(toTrialRequest(settled)));
  const storeLabels = useSideAnswer(loaded?.validGroups.length ? loaded : undefined, (settled) =>
    requestStoreLabel({ storeIds: combineStoreLabelParams(settled) }),
  );
  const productLabels = useSideAnswer(loaded, (settled) => requestProductLabel(combineProductLabelParams(settled)));

  const labels = productLabels?.data.list ?? [];
  const addressId = answer?.settlePostalAddress?.selectedPostalAddressId;
  const policyRequest =
    answer && addressId && some(labels)
      ? combineAftersalePolicyParams(addressId, labels, answer.businessGroup ?? BusinessGroupType.INQUIRY, answer)
      : undefined;
  // As text, so that it is asked again only when the address or a carrier has changed.
  const policies = useSideAnswer(policyRequest && JSON.stringify(policyRequest), (request) =>
    requestAftersalePolicyPre(JSON.parse(request)),
  );

  return {
    /** The platform asks for the buyer's consent to an account with a parts maker. */
    asksConsent: consent?.data.isShow === true,
    storeLabels: storeLabels?.data.list ?? [],
    notes: answer
      ? toProductNotes(answer, { labels, policies: policies?.data.newAfterSalePolicy ?? [], trial })
      : noNotes,
    cashOffer: answer ? toCashOffer(answer, trial) : undefined,
  };
};
