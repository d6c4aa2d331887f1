import { useState } from 'react';
import { useAnswer } from '#/core/async/useAnswer';
import { useSubmit } from '#/core/async/useSubmit';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { needsData } from '#/core/http/answerOf';
import { runAsync } from '#/core/http/runAsync';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { getPriceDetailSections, type NeedSection } from '#/features/inquiries/needSections';
import type { InquiryPriceDetail } from '#/features/inquiries/priceRecords';
import { freshInquiryPriceList, getInquiryPriceDetail } from '#/features/inquiries/purchaseInquiryService';
import { getCompanyIds } from '#/services/companyIds';
import type { PriceInquiryId, PurchaseInquiryId } from '#/services/ids';
import { afterPublishing, type ChoiceRow, keepChoices, toggleQuality, toggleScarce } from './priceChoice';

type Shown = { detail: InquiryPriceDetail; needList: NeedSection[]; rows: ChoiceRow[] };

const toShown = (detail: InquiryPriceDetail, earlier?: Shown): Shown => {
  const { needList, quoteList } = getPriceDetailSections(detail);
  return { detail, needList, rows: keepChoices(quoteList, earlier?.rows ?? []) };
};

const nothing: Shown = { detail: { parts: [] }, needList: [], rows: [] };

/** An inquiry with its reference prices, and the choice that the user makes among them. */
export const useInquiryPrices = (inquiryId: PriceInquiryId) => {
  const {
    shown = nothing,
    activity,
    isLoading,
    load,
    change,
  } = useAnswer(() => getInquiryPriceDetail(inquiryId), {
    toShown,
  });
  useDeviceEvent(ZuEventName.REFRESH_INQUIRY_DETAIL, load);

  /** When the prices were determined anew on this page, by the phone's own clock. */
  const [pricedAt, setPricedAt] = useState<number>();

  const changeRows = (by: (rows: ChoiceRow[]) => ChoiceRow[]) =>
    change((current) => ({ ...current, rows: by(current.rows) }));

  const { submit: priceAgain } = useSubmit(
    async () => {
      const companyIds = getCompanyIds(await getECUserInfo());
      const request = freshInquiryPriceList(inquiryId, companyIds).then(needsData);
      const { data } = await runAsync(request, { isShowLoading: false });
      if (!data) return;
      change((current) => toShown(data, current));
      setPricedAt(Date.now());
      Toast.success('刷新价格成功');
    },
    { staysOpen: true },
  );

  return {
    ...shown,
    isLoading,
    // An answer that says no leaves what is on show; where nothing is, the user needs a way to try again.
    isError: activity === 'failed' || (activity === 'refused' && shown === nothing),
    load,
    /** Loads everything, and begins a new choice. */
    startAnew: async () => {
      if (await load()) change(({ detail }) => toShown(detail));
    },
    pricedAt,
    priceAgain,
    onItemSelected: (index: number, position: number) => changeRows((rows) => toggleQuality(rows, index, position)),
    onEmptyItemSelected: (index: number) => changeRows((rows) => toggleScarce(rows, index)),
    /** What was published is known at once: the next load may fail, and a second purchase inquiry must not come of it. */
    keepPublished: (intentionInquiryId: PurchaseInquiryId) =>
      change((current) => ({
        ...current,
        detail: { ...current.detail, intentionInquiryId },
        rows: afterPublishing(current.rows),
      })),
  };
};
