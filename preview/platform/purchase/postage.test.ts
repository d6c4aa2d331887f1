import { dataOf } from '#/core/http/answerOf';
import { getCalculationInfo } from '#/features/inquiries/inquiryService';
import { requestInquiryPreOrderData, submitInquiryPreOrder } from '#/features/order-services/settle/settleService';
import { sampleSentInquiries } from '../inquiries/sampleSentInquiries';

const inquiryId = sampleSentInquiries.toBuy;

test.each([
  [1, 8],
  [8, 0],
])('the postage of %i pieces is what was said before they are settled', async (quantity, postage) => {
  const item = { inquiryId, quantity, facilityId: 'F1' };
  const { inquiryFreights } = dataOf(
    await getCalculationInfo({
      productItems: [
        { ...item, productId: `${inquiryId}-Q00`, mallProductId: 'PR-00', storeId: 'S101', baseUnitPrice: 123.35 },
      ],
      promotionItems: [],
      businessGroup: 'INQUIRY',
      businessUnit: '',
      inquiryId,
      arriveAddressId: undefined,
    }),
  );
  const { settleId = '' } = dataOf(
    await submitInquiryPreOrder({
      application: 'IOS',
      businessGroup: 'INQUIRY',
      businessUnit: '',
      originSource: 'INQUIRY_CONFIRM',
      terminal: 'APP',
      storeActivity: { storeActivities: [] },
      inquiryActivities: [],
      toSettleItems: [
        { ...item, itemInvoice: 'N', productId: `${inquiryId}-Q00`, needInvoice: 'A', sellerStoreId: 'S101' },
      ],
    }),
  );
  const { totalAmount } = dataOf(await requestInquiryPreOrderData({ type: 'INIT', settlePayload: { settleId } }));
  expect([inquiryFreights[0]?.payFeeAmount, totalAmount?.logisticsTotalAmount]).toEqual([postage, postage]);
});
