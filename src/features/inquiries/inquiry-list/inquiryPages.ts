/*
 * Opens the screens that an inquiry of the list leads to: its result, which is the app's own
 * detail route for two states and a call to the host for the others, and its supplement page.
 */
import { InquiryState } from '#/core/constants/enumerations';
import { ETyreTag, InquiryRouteHandler } from '#/core/host/InquiryRouteHandler';
import { Navigation } from '#/core/navigation/Navigation';
import { RouteNames } from '#/core/navigation/routeNames';
import type { InquiryListItem } from '#/features/inquiries/inquiryRecords';

/** Inquiries that ended without quotes, which this app shows itself. */
const GotoDetailStatusIds: (string | undefined)[] = [InquiryState.RETURNED, InquiryState.IS_CLOSED];

export const gotoInquiryResult = ({ inquiryId, statusId }: InquiryListItem) => {
  // An item without a statusId matches neither state and so goes to the host.
  if (GotoDetailStatusIds.includes(statusId)) Navigation.navigate(RouteNames.ZuInquiryDetail, { inquiryId });
  else InquiryRouteHandler.handleInquiryDetailWithQuery({ inquiryId, fromScreen: 'inquiryList', tyreTag: ETyreTag.N });
};

export const gotoInquiryDetail = ({ inquiryId }: InquiryListItem) =>
  Navigation.navigate(RouteNames.InquirySupplementInfo, {
    inquiryId,
    isSimpleDemand: false,
    eventName: 'INQUIRY_LIST_DECODE_RETURN_TOUCH',
  });
