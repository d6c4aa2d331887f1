import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { needsData } from '#/core/http/answerOf';
import { runAsync } from '#/core/http/runAsync';
import { Navigation } from '#/core/navigation/Navigation';
import { RouteNames } from '#/core/navigation/routeNames';
import { useIsOpen } from '#/core/page/useIsOpen';
import { addInquiryPriceParts, createInquiryPrice } from '#/features/identification/epcService';
import type { ConfirmPartsParams, NeededPart } from '#/features/identification/NeededPart';
import { getCompanyIds } from '#/services/companyIds';
import type { PartRow } from './partRows';
import { faultOf, partsToSend } from './submission';

/** Asks for the reference prices of the parts: in a new inquiry, or in the one that they are added to. */
export const useSubmitParts = (params: ConfirmPartsParams) => {
  const { inquiryId, isSearchByOeCode = false, vin, carBrandId, carBrandName, carModelId, carModelName } = params;

  const isOpen = useIsOpen();

  const send = async (parts: NeededPart[]) => {
    const added = { parts, ...getCompanyIds(await getECUserInfo()) };
    const car = { vin, carBrandId, carBrandName, carModelId, carModelName };
    const request = inquiryId ? addInquiryPriceParts(inquiryId, added) : createInquiryPrice({ ...car, ...added });
    const { data } = await runAsync(request.then(needsData), { isShowLoading: false });
    if (!data) throw new Error('No inquiry came back');
    if (inquiryId) {
      emitDeviceEvent(ZuEventName.REFRESH_INQUIRY_DETAIL);
      if (isOpen()) await Navigation.backToRouter(RouteNames.InquiryDetail);
    } else if (!isOpen()) {
      // Who has left the page finds the inquiry in the history.
      emitDeviceEvent(DeviceEventName.REFRESH_INQUIRY_HISTORY_TAB);
    } else {
      Navigation.navigate(RouteNames.InquiryDetail, { inquiryId: data.inquiryId });
    }
  };
  // What went wrong has been said by then.
  const { submit, isSubmitting } = useSubmit(send, { onFailure: () => undefined });

  return {
    isSubmitting,
    submit: (rows: PartRow[]) => {
      const parts = partsToSend(rows);
      const fault = faultOf(parts, isSearchByOeCode);
      if (fault) Toast.info(fault.text, fault.seconds);
      else submit(parts);
    },
  };
};
