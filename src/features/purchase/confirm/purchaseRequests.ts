import { isIOS } from '#/core/device/platform';
import type { PurchaseCheck, Recommendation } from '#/features/inquiries/promotionRecords';
import { defaultFacility } from '#/features/order-services/purchase-needs/purchaseLines';
import type { PurchaseConfirm } from '#/features/order-services/purchase-needs/purchaseRecords';
import type { InquiryStatusRequest, ToSettleRequest } from '#/features/order-services/settle/settleService';
import {
  ApplicationType,
  BusinessGroupType,
  ItemInvoiceType,
  NeedInvoiceType,
  OriginSourceType,
  TerminalType,
} from '#/features/order-services/settle/settleTypes';
import { boughtLines } from './purchaseTotals';

/** Asks to settle what is bought, with the promotions that are in force. */
export const continueInquiryOrderParams = (
  purchase: PurchaseConfirm,
  { promotionMatches }: Recommendation,
): ToSettleRequest => {
  const inquiryId = purchase.id;
  const bought = boughtLines(purchase);
  const isBought = (id: string) => bought.some(({ line }) => line.quoteId === id);
  const activitiesFrom = (isStores: boolean) =>
    promotionMatches
      .filter(({ available, source }) => available && (source === 'SUPPLIER') === isStores)
      .map(({ promotionCode, storeId, selectedItems }) => ({
        activityId: promotionCode,
        sellerStoreId: storeId,
        inquiryId,
        // They may have been proposed for more than is bought by now.
        productIds: selectedItems?.map(({ quotationProductId }) => quotationProductId).filter(isBought),
      }))
      .filter(({ productIds }) => productIds?.length !== 0);
  return {
    application: isIOS() ? ApplicationType.IOS : ApplicationType.ANDROID,
    businessGroup: BusinessGroupType.INQUIRY,
    businessUnit: purchase.inquiryType,
    originSource: OriginSourceType.INQUIRY_CONFIRM,
    terminal: TerminalType.APP,
    storeActivity: { storeActivities: activitiesFrom(true) },
    inquiryActivities: activitiesFrom(false),
    toSettleItems: bought.map(({ group, line }) => ({
      facilityId: defaultFacility(line.stockInfos),
      itemInvoice: purchase.isRequireItemInvoice ? ItemInvoiceType.Y : ItemInvoiceType.N,
      productId: line.quoteId,
      needInvoice: group.invoiceNeed ? NeedInvoiceType.A : NeedInvoiceType.B,
      quantity: line.amount,
      sellerStoreId: group.storeId,
      inquiryId,
    })),
  };
};

/** Asks what has become of the quotes that the stock made itself: once for each store, and each time for all of them. */
export const continueInquiryStatusParams = (purchase: PurchaseConfirm): InquiryStatusRequest => {
  const quotationProducts = boughtLines(purchase)
    .filter(({ line }) => line.isQuickQuote)
    .map(({ line }) => ({
      quotationProductId: line.quoteId,
      defaultFacilityId: defaultFacility(line.stockInfo),
      quantity: line.amount,
    }));
  return { list: purchase.needs.map(() => ({ demandId: purchase.id, quotationProducts })) };
};

/** Asks whether the company has to approve of what is bought. */
export const toApprovalCheck = (purchase: PurchaseConfirm): PurchaseCheck => ({
  inquiryId: purchase.id,
  productInfoParams: boughtLines(purchase).map(({ group, line }) => ({
    facilityId: line.departureId,
    facilityName: line.departure,
    itemVoiceType: purchase.isRequireItemInvoice ? 'Y' : 'N',
    openInvoiceType: group.invoiceNeed ? 'YES' : 'NO',
    quantity: line.amount,
    storeId: line.storeId,
    userNeedsItemId: line.quoteId,
  })),
});
