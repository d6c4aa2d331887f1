import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleSubmitError } from '#/core/http/handleHttpError';
import type { PurchaseInquiryId } from '#/services/ids';
import type { InquiryPriceDetail } from './priceRecords';
import { getInquiryPriceDetail, type PublishedInquiry, publishInquiry } from './purchaseInquiryService';

const PUBLISHING_FAILED = '发布采购询价失败';

/** Whether suppliers were asked for all that this request asks them for. */
const isPublished = ({ parts }: InquiryPriceDetail, request: PublishedInquiry) =>
  request.parts.every(({ skuIndex, intentionQualityIds, isScarce }) => {
    const part = parts[skuIndex];
    const asked = part?.qualityPrices.filter(({ hasInquiry }) => hasInquiry).map(({ qualityId }) => qualityId);
    return isScarce ? part?.isScarce : intentionQualityIds.every((qualityId) => asked?.includes(qualityId));
  });

/** `repeated` is the expired purchase inquiry that is asked for once more. */
type Request = { inquiry: PublishedInquiry; repeated?: PurchaseInquiryId };
type Published = Awaited<ReturnType<typeof publishInquiry>>;

/** What came of a request whose answer was lost. An inquiry that was repeated has another purchase inquiry since. */
const findPublished = async ({ inquiry, repeated }: Request): Promise<Published | undefined> => {
  const detail = dataOf(await getInquiryPriceDetail(inquiry.inquiryId));
  const { intentionInquiryId } = detail;
  const isDone = repeated ? intentionInquiryId !== repeated : isPublished(detail, inquiry);
  return intentionInquiryId && isDone ? { errorCode: ErrorCode.SUCCESS, data: { intentionInquiryId } } : undefined;
};

const createPublisher = () =>
  sendOnce(({ inquiry }: Request, earlier) => publishInquiry({ ...inquiry, ...earlier?.answer.data }), findPublished);

/** Asks suppliers for quotes, and gives the purchase inquiry that came of it. Says why when none did. */
export const usePublishInquiry = () => {
  const [publish] = useState(createPublisher);
  return async (request: Request) => {
    const { errorCode, data, message } = await publish(request);
    if (errorCode !== ErrorCode.SUCCESS || !data) Toast.info(message || PUBLISHING_FAILED);
    else if (!data.intentionInquiryId) Toast.info('您还没有已采购询价哦~');
    return data?.intentionInquiryId;
  };
};

export const sayPublishingFailed = (failure: unknown) =>
  handleSubmitError(failure, () => Toast.info(PUBLISHING_FAILED));
