import { useEffect, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useSubmit } from '#/core/async/useSubmit';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { needsData } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { runAsync } from '#/core/http/runAsync';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { getPriceDetailSections, type NeedSection } from '#/features/inquiries/needSections';
import type { InquiryPriceDetail } from '#/features/inquiries/priceRecords';
import { freshInquiryPriceList, getInquiryPriceDetail } from '#/features/inquiries/purchaseInquiryService';
import { getCompanyIds } from '#/services/companyIds';
import type { PriceInquiryId, PurchaseInquiryId } from '#/services/inquiryIds';
import { afterPublishing, type ChoiceRow, keepChoices, toggleQuality, toggleScarce } from './priceChoice';

type Shown = { detail: InquiryPriceDetail; needList: NeedSection[]; rows: ChoiceRow[] };

const toShown = (detail: InquiryPriceDetail): Shown => {
  const { needList, quoteList } = getPriceDetailSections(detail);
  return { detail, needList, rows: quoteList };
};

const nothing: Shown = { detail: { parts: [] }, needList: [], rows: [] };

/** An inquiry with its reference prices, and the choice that the user makes among them. */
export const useInquiryPrices = (inquiryId: PriceInquiryId) => {
  const [shown, setShown] = useState(nothing);
  const [activity, setActivity] = useState<'loading' | 'idle' | 'refused' | 'failed'>('loading');
  const [ask] = useState(() => latestOnly(getInquiryPriceDetail));

  const receive = ({ errorCode, data, message }: ApiResponse<InquiryPriceDetail>) => {
    const isAnswered = errorCode === ErrorCode.SUCCESS && data;
    if (isAnswered) setShown(toShown(data));
    else if (message) Toast.info(message);
    setActivity(isAnswered ? 'idle' : 'refused');
  };

  const load = async () => {
    setActivity('loading');
    try {
      const answer = await ask(inquiryId);
      if (answer !== overtaken) receive(answer);
    } catch (reason) {
      Logger.warn('获取参考价失败', reason);
      setActivity('failed');
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(() => {
    load();
  }, []);
  useDeviceEvent(ZuEventName.REFRESH_INQUIRY_DETAIL, load);

  const changeRows = (change: (rows: ChoiceRow[]) => ChoiceRow[]) =>
    setShown((current) => ({ ...current, rows: change(current.rows) }));

  const { submit: priceAgain } = useSubmit(
    async () => {
      const companyIds = getCompanyIds(await getECUserInfo());
      const request = freshInquiryPriceList(inquiryId, companyIds).then(needsData);
      const { data } = await runAsync(request, { isShowLoading: false });
      if (!data) return;
      const priced = toShown(data);
      setShown((current) => ({ ...priced, rows: keepChoices(priced.rows, current.rows) }));
      Toast.success('刷新价格成功');
    },
    { staysOpen: true },
  );

  return {
    ...shown,
    isLoading: activity === 'loading',
    // An answer that says no leaves what is on show; where nothing is, the user needs a way to try again.
    isError: activity === 'failed' || (activity === 'refused' && shown === nothing),
    load,
    priceAgain,
    onItemSelected: (index: number, position: number) => changeRows((rows) => toggleQuality(rows, index, position)),
    onEmptyItemSelected: (index: number) => changeRows((rows) => toggleScarce(rows, index)),
    /** What was published is known at once: the next load may fail, and a second purchase inquiry must not come of it. */
    keepPublished: (intentionInquiryId: PurchaseInquiryId) =>
      setShown((current) => ({
        ...current,
        detail: { ...current.detail, intentionInquiryId },
        rows: afterPublishing(current.rows),
      })),
  };
};
