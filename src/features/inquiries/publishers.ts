import { difference } from 'es-toolkit/array/difference';
import { sortBy } from 'es-toolkit/array/sortBy';
import { union } from 'es-toolkit/array/union';
import { unionBy } from 'es-toolkit/array/unionBy';
import { type Done, sendOnce } from '#/core/async/sendOnce';
import { dataOf, needsData, successOf } from '#/core/http/answerOf';
import type { PriceInquiryId } from '#/services/ids';
import type { InquiryPriceDetail } from './priceRecords';
import {
  getInquiryPriceDetail,
  type PublishedInquiry,
  type PublishedPart,
  publishInquiry,
} from './purchaseInquiryService';

type Answer = Awaited<ReturnType<typeof publishInquiry>>;

/** Whether suppliers were asked for all that this request asks them for. */
const isPublished = ({ parts }: InquiryPriceDetail, request: PublishedInquiry) =>
  request.parts.every(({ skuIndex, intentionQualityIds, isScarce }) => {
    const part = parts[skuIndex];
    const asked = part?.qualityPrices.filter(({ hasInquiry }) => hasInquiry).map(({ qualityId }) => qualityId);
    return isScarce ? part?.isScarce : intentionQualityIds.every((qualityId) => asked?.includes(qualityId));
  });

/** What is still to be asked for, once the suppliers have been asked for `earlier`: that can't be taken back. */
const partsSince = (parts: PublishedPart[], earlier: PublishedPart[]) => {
  const unchosen = earlier.map((part) => ({ ...part, intentionQualityIds: [] }));
  const all = sortBy(
    unionBy(parts, unchosen, ({ skuIndex }) => skuIndex),
    ['skuIndex'],
  );
  return all.flatMap((part): PublishedPart[] => {
    const before = earlier.find(({ skuIndex }) => skuIndex === part.skuIndex);
    if (!before) return [part];
    if (part.isScarce && before.isScarce) return [];
    return [
      {
        ...part,
        intentionQualityIds: difference(part.intentionQualityIds, before.intentionQualityIds),
        inquiriedQualityIds: union(part.inquiriedQualityIds, before.intentionQualityIds),
      },
    ];
  });
};

const isNews = ({ intentionQualityIds, isScarce }: PublishedPart) => intentionQualityIds.length > 0 || isScarce;

/** Publishes what is chosen of an inquiry's parts. A later choice joins the purchase inquiry that came of an earlier one. */
export const createPublisher = () =>
  sendOnce({
    send: async (inquiry: PublishedInquiry, earlier?: Done<PublishedInquiry, Answer>): Promise<Answer> => {
      if (!earlier) return needsData(await publishInquiry(inquiry));
      const parts = partsSince(inquiry.parts, earlier.request.parts);
      if (!parts.some(isNews)) return earlier.answer;
      return needsData(await publishInquiry({ ...inquiry, ...earlier.answer.data, parts }));
    },
    findDone: async (lost) => {
      const detail = dataOf(await getInquiryPriceDetail(lost.inquiryId));
      const { intentionInquiryId } = detail;
      return intentionInquiryId && isPublished(detail, lost) ? successOf({ intentionInquiryId }) : undefined;
    },
  });

/** Assumed: an inquiry names the newest purchase inquiry that came of it. Else one whose answer was lost is not found. */
const newestOf = async ({ inquiryId }: PublishedInquiry) =>
  dataOf(await getInquiryPriceDetail(inquiryId)).intentionInquiryId;

/** Publishes an expired inquiry once more, which makes another purchase inquiry of it. */
export const createRepeater = () =>
  sendOnce({
    send: async (inquiry: PublishedInquiry): Promise<Answer> => needsData(await publishInquiry(inquiry)),
    lookBefore: newestOf,
    findDone: async (lost, before) => {
      const intentionInquiryId = await newestOf(lost);
      return intentionInquiryId && intentionInquiryId !== before ? successOf({ intentionInquiryId }) : undefined;
    },
  });

/** Those that may have asked without a word, by inquiry. They outlive the page, which can be opened anew to try again. */
const unanswered = new Map<PriceInquiryId, ReturnType<typeof createRepeater>>();

/** Repeats an inquiry from whichever page it is asked for. */
export const repeatInquiry = async (inquiry: PublishedInquiry) => {
  const { inquiryId } = inquiry;
  const repeat = unanswered.get(inquiryId) ?? createRepeater();
  unanswered.delete(inquiryId);
  try {
    return await repeat(inquiry);
  } finally {
    if (repeat.isUnsure()) unanswered.set(inquiryId, repeat);
  }
};
