import { useState } from 'react';
import { useSideAnswer } from '#/core/async/useSideAnswer';
import { ErrorCode } from '#/core/http/ErrorCode';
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
import {
  brandIdsOf,
  keepEqualNotes,
  noNotes,
  noTrial,
  toCashOffer,
  toProductNotes,
  toTrialRequest,
} from './productNotes';

const none: never[] = [];

/** When nothing is known to be saved, nothing is: what was worked out for an earlier choice must not stay. */
const tryCashPrice = (settled: SettleData) => {
  const nothing = { errorCode: ErrorCode.SUCCESS, data: noTrial };
  return promotionMatch(toTrialRequest(settled)).then(
    (answer) => (answer.errorCode === ErrorCode.SUCCESS && answer.data ? answer : nothing),
    () => nothing,
  );
};

/** What is told beside a settlement: labels, promises of the stores, offers. None of it changes what is ordered. */
export const useSides = (answer: SettleData | undefined, loaded: SettleData | undefined) => {
  const consent = useSideAnswer(answer, (settled) => getShowAgreement(brandIdsOf(settled)));
  const trial = useSideAnswer(answer, tryCashPrice);
  const storeLabels = useSideAnswer(loaded?.validGroups.length ? loaded : undefined, (settled) =>
    requestStoreLabel({ storeIds: combineStoreLabelParams(settled) }),
  );
  const productLabels = useSideAnswer(loaded, (settled) => requestProductLabel(combineProductLabelParams(settled)));

  const labels = productLabels?.data.list ?? none;
  const addressId = answer?.settlePostalAddress?.selectedPostalAddressId;
  const policyRequest =
    answer && addressId && labels.length > 0
      ? combineAftersalePolicyParams(addressId, labels, answer.businessGroup ?? BusinessGroupType.INQUIRY, answer)
      : undefined;
  // As text, so that it is asked again only when the address or a carrier has changed.
  const policies = useSideAnswer(
    policyRequest && JSON.stringify(policyRequest),
    (request) => requestAftersalePolicyPre(JSON.parse(request)),
    // Parts that are not named keep what was promised; when none is named, nothing is.
    (known, { newAfterSalePolicy: newest }) => ({
      newAfterSalePolicy: newest.length > 0 ? [...(known?.newAfterSalePolicy ?? []), ...newest] : [],
    }),
  );

  const newest = answer
    ? toProductNotes(answer, { labels, policies: policies?.data.newAfterSalePolicy ?? none, trial })
    : noNotes;
  const [kept, setKept] = useState(noNotes);
  const notes = keepEqualNotes(newest, kept);
  if (notes !== kept) setKept(notes);

  return {
    /** The platform asks for the buyer's consent to an account with a parts maker. */
    asksConsent: consent?.data.isShow === true,
    storeLabels: storeLabels?.data.list ?? none,
    notes,
    cashOffer: answer ? toCashOffer(answer, trial) : undefined,
  };
};
