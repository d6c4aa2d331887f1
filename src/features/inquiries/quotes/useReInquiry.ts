import { useSubmit } from '#/core/async/useSubmit';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useIsOpen } from '#/core/page/useIsOpen';
import { repeatInquiry } from '#/features/inquiries/publishers';
import type { QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { sayPublished, sayPublishingFailed, usePublishInquiry } from '#/features/inquiries/usePublishInquiry';
import { toReInquiry } from './toReInquiry';

/** Asks suppliers once more for all that an expired inquiry asked for, and shows the new inquiry in its place. */
export const useReInquiry = (detail: QuotesPriceDetail, navigation: Pick<NavigationProp, 'replace'>) => {
  const isOpen = useIsOpen();
  const publish = usePublishInquiry(() => repeatInquiry);
  const { submit } = useSubmit(
    async () => {
      const intentionInquiryId = await publish(toReInquiry(detail));
      // Once this page is gone, another one would be replaced.
      if (intentionInquiryId && isOpen()) navigation.replace(RouteNames.QuotesDetail, { intentionInquiryId });
      else if (intentionInquiryId) sayPublished();
      return Boolean(intentionInquiryId);
    },
    { onFailure: sayPublishingFailed },
  );
  return submit;
};
