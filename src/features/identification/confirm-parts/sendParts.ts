import { maxBy } from 'es-toolkit/array/maxBy';
import { sendOnce } from '#/core/async/sendOnce';
import { dataOf, needsData } from '#/core/http/answerOf';
import {
  addInquiryPriceParts,
  createInquiryPrice,
  getInquiryPriceList,
  getInquiryPriceParts,
  type NamedPart,
  type NewPriceInquiry,
} from '#/features/identification/epcService';
import type { PriceInquiryId } from '#/services/ids';

/** Parts for a new inquiry, or for the one that they are added to. */
type SentParts = NewPriceInquiry & { inquiryId?: PriceInquiryId | undefined };
type Answer = Awaited<ReturnType<typeof createInquiryPrice>>;

const isSame = (one: NamedPart, other?: NamedPart) =>
  (one.partsName ?? '') === (other?.partsName ?? '') && (one.oeCode ?? '') === (other?.oeCode ?? '');

/** The newest inquiry of a car, where parts that were sent for a new one must be found. */
const newestOf = async (vin = '') => {
  const inquiries = dataOf(await getInquiryPriceList());
  return maxBy(
    inquiries.filter((inquiry) => (inquiry.vin ?? '') === vin),
    ({ updateTime = 0 }) => updateTime,
  )?.inquiryId;
};

/** What came of parts whose answer was lost: they are the last ones of their inquiry, or all that a new one has. */
const findSent = async ({ inquiryId, vin, parts: sent }: SentParts): Promise<Answer | undefined> => {
  const found = inquiryId ?? (await newestOf(vin));
  if (!found) return undefined;
  const { parts } = dataOf(await getInquiryPriceParts(found));
  const earlier = parts.length - sent.length;
  const isThere =
    (inquiryId ? earlier >= 0 : earlier === 0) && sent.every((part, at) => isSame(part, parts[earlier + at]));
  return isThere ? { errorCode: 0, data: { inquiryId: found } } : undefined;
};

/** Sends the parts of one page, also when the answer to an earlier try was lost. */
export const createPartsSender = () =>
  sendOnce(async ({ inquiryId, ...inquiry }: SentParts, earlier) => {
    if (!inquiryId) return needsData(await createInquiryPrice(inquiry));
    const { companyAreaId, companyTeamId } = inquiry;
    const parts = inquiry.parts.filter((part) => !earlier?.request.parts.some((sent) => isSame(sent, part)));
    if (earlier && parts.length === 0) return earlier.answer;
    return needsData(await addInquiryPriceParts(inquiryId, { parts, companyAreaId, companyTeamId }));
  }, findSent);
