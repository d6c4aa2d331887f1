import { useSubmit } from '#/core/async/useSubmit';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useIsOpen } from '#/core/page/useIsOpen';
import { publishInquiry } from '#/features/inquiries/purchaseInquiryService';
import type { QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { toReInquiry } from './toReInquiry';

/** Asks suppliers once more for all that an expired inquiry asked for, and shows the new inquiry in its place. */
export const useReInquiry = (detail: QuotesPriceDetail, navigation: Pick<NavigationProp, 'replace'>) => {
  const isOpen = useIsOpen();
  const publish = async () => {
    const answer = await publishInquiry(toReInquiry(detail)).catch(() => undefined);
    const published = answer?.errorCode === ErrorCode.SUCCESS ? answer.data : undefined;
    if (published?.intentionInquiryId) {
      // Once this page is gone, another one would be replaced.
      if (isOpen()) navigation.replace(RouteNames.QuotesDetail, { intentionInquiryId: published.intentionInquiryId });
      return;
    }
    Toast.info(published ? '您还没有已采购询价哦~' : answer?.message || '发布采购询价失败');
    throw new Error('No inquiry came back');
  };
  // What went wrong has been said by then.
  const { submit } = useSubmit(publish, { onFailure: () => undefined });
  return submit;
};
