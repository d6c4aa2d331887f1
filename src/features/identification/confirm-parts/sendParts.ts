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
type Target = Pick<SentParts, 'inquiryId' | 'vin'>;

const isSame = (one: NamedPart, other?: NamedPart) =>
  (one.partsName ?? '') === (other?.partsName ?? '') && (one.oeCode ?? '') === (other?.oeCode ?? '');
const isAmong = (parts: NamedPart[]) => (part: NamedPart) => parts.some((other) => isSame(part, other));

const inquiriesOf = async (vin = '') =>
  dataOf(await getInquiryPriceList())
    .filter((inquiry) => (inquiry.vin ?? '') === vin)
    .map(({ inquiryId }) => inquiryId);

/** What the platform held before anything was sent: what is there later and was not then has arrived. */
const lookBefore = async ({ inquiryId, vin }: Target) =>
  inquiryId
    ? { partCount: dataOf(await getInquiryPriceParts(inquiryId)).parts.length, inquiries: [] }
    : { partCount: 0, inquiries: await inquiriesOf(vin) };

/** Sends the parts of one page, also when the answer to an earlier try was lost. */
export const createPartsSender = (target: Target) => {
  let before: ReturnType<typeof lookBefore> | undefined;
  /** Called early, it keeps nobody waiting. */
  const prepare = () => {
    before ??= lookBefore(target).catch((failure) => {
      before = undefined;
      throw failure;
    });
    return before;
  };

  const findSent = async ({ inquiryId, vin, parts: sent }: SentParts): Promise<Answer | undefined> => {
    const { partCount, inquiries } = await prepare();
    const found = inquiryId ?? (await inquiriesOf(vin)).find((id) => !inquiries.includes(id));
    if (!found) return undefined;
    const { parts } = dataOf(await getInquiryPriceParts(found));
    const earlier = parts.length - sent.length;
    const isThere =
      (inquiryId ? earlier >= partCount : earlier === 0) && sent.every((part, at) => isSame(part, parts[earlier + at]));
    return isThere ? { errorCode: 0, data: { inquiryId: found } } : undefined;
  };

  const send = sendOnce<SentParts, Answer>(async ({ inquiryId, ...inquiry }, earlier) => {
    await prepare();
    const arrived = earlier?.request.parts ?? [];
    // A new inquiry that has arrived is gone on with, unless one of its parts is no longer wanted.
    const begun = arrived.every(isAmong(inquiry.parts)) ? earlier?.answer.data?.inquiryId : undefined;
    const to = inquiryId ?? begun;
    if (!to) return needsData(await createInquiryPrice(inquiry));
    const { companyAreaId, companyTeamId } = inquiry;
    const parts = inquiry.parts.filter((part) => !isAmong(arrived)(part));
    if (earlier && parts.length === 0) return earlier.answer;
    return needsData(await addInquiryPriceParts(to, { parts, companyAreaId, companyTeamId }));
  }, findSent);

  return { send, prepare };
};
