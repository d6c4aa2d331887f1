import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { navigateToTabs } from '#/core/navigation/hostTabs';
import { Navigation } from '#/core/navigation/Navigation';
import type { Open } from '#/core/navigation/ownPages';
import { RouteNames } from '#/core/navigation/routeNames';
import type { InquiryPriceDetail } from '#/features/inquiries/priceRecords';
import type { PriceInquiryId, PurchaseInquiryId } from '#/services/ids';

/** Opens the suppliers' quotes by a press or by an answer. A quotes page that is open already loads them again. */
export const openQuotes = <Opened>(open: Open<Opened>, intentionInquiryId: PurchaseInquiryId, fromType?: string) => {
  emitDeviceEvent(ZuEventName.REFRESH_QUOTE_DETAIL);
  return open(RouteNames.QuotesDetail, { intentionInquiryId, ...(fromType && { fromType }) });
};

/** The quotes that were asked for before, if any were. */
export const tohasInquiryPage = (intentionInquiryId?: PurchaseInquiryId, fromType?: string) => {
  if (intentionInquiryId) openQuotes(Navigation.navigate, intentionInquiryId, fromType);
  else Toast.info('您还没有已采购询价哦~');
};

/** Where part numbers are added to an inquiry that was made from part numbers. */
export const toAddPartNumbers = (inquiryId: PriceInquiryId, detail: InquiryPriceDetail) => {
  const { carBrandId: brandId, carBrandName: brandName, carBrandLogo: brandLogoUrl } = detail;
  Navigation.navigate(RouteNames.AddPartNumQuery, { inquiryId, brandInfo: { brandId, brandName, brandLogoUrl } });
};

const HISTORY_TAB = 1;

/** Back to the history of price checks, which loads anew unless it shows this inquiry as it stands. */
export const toPriceHistory = ({ isUpToDate }: { isUpToDate: boolean }) => {
  if (!isUpToDate) emitDeviceEvent(DeviceEventName.REFRESH_INQUIRY_HISTORY_TAB);
  navigateToTabs(HISTORY_TAB);
};
