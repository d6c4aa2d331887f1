import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { navigateToTabs } from '#/core/navigation/hostTabs';
import { Navigation } from '#/core/navigation/Navigation';
import { RouteNames } from '#/core/navigation/routeNames';
import type { QuotesPriceDetail } from '#/features/inquiries/quoteRecords';

const PURCHASE_TAB = 2;

/** The list of purchase inquiries, which loads anew. */
export const toPurchaseInquiries = () => {
  emitDeviceEvent(DeviceEventName.SWITCH_ORDER_LIST_TAB, { index: 0 });
  navigateToTabs(PURCHASE_TAB);
};

export const toOrderedParts = ({ intentionInquiryId, skuOrderedNum }: QuotesPriceDetail) => {
  if (skuOrderedNum) Navigation.navigate(RouteNames.OrderDetail, { intentionInquiryId });
  else Toast.info('本单没有已下单配件哦~');
};

/** The reference prices, where parts are added: the page that is open below, else a new one. */
export const goInquiryDetail = async ({ inquiryId, updateTime }: QuotesPriceDetail) => {
  emitDeviceEvent(ZuEventName.REFRESH_INQUIRY_DETAIL);
  const pages = await Navigation.getStacks();
  if (pages.some(({ moduleName }) => moduleName === RouteNames.InquiryDetail)) {
    await Navigation.backToRouter(RouteNames.InquiryDetail);
  } else {
    Navigation.navigate(RouteNames.InquiryDetail, { inquiryId, isFromPurchaseQuote: true, updateTime });
  }
};
