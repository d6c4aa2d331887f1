import { useAnswer } from '#/core/async/useAnswer';
import { isIOS } from '#/core/device/platform';
import { tellPages } from '#/core/events/tellPages';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useOverlay } from '#/core/page/useOverlay';
import { getInquirySupplementData } from '#/features/inquiries/inquiryService';
import type { InquiryId } from '#/services/ids';
import { standIns } from '#/ui/states/standIns';
import { type Change, changeNeed, searchSupplementListResource } from './entries';

/** On iOS a dialog may still be closing when the overlay is due. */
export const OVERLAY_DELAY = isIOS() ? 100 : 0;

/** What the decoders of an inquiry want to know, and what the user has entered of it. */
export const useSupplement = (inquiryId: InquiryId, isSimpleDemand: boolean) => {
  const answer = useAnswer(() => getInquirySupplementData(inquiryId, isSimpleDemand), {
    toShown: searchSupplementListResource,
    onRefusal: () => undefined,
  });
  const overlay = useOverlay(OVERLAY_DELAY);
  const isOpen = useIsOpen();
  return {
    page: answer.shown,
    isLoading: answer.isLoading,
    load: answer.load,
    /** Asks for what is new, and keeps all that was entered. */
    refresh: async () => {
      overlay.show();
      const isNew = await answer.load();
      overlay.hide();
      if (isNew) tellPages(ZuEventName.REFRESH_SUPPLEMENT_DATA);
      else if (isOpen()) Toast.info(standIns.failed.title);
    },
    onChange: (needId: string, change: Change) => answer.change((page) => changeNeed(page, needId, change)),
  };
};
