import { type Done, sendOnce } from '#/core/async/sendOnce';
import { dataOf, needsData } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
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

/** What is there later and was not then has arrived. */
type Seen = { partCount: number; inquiries: (PriceInquiryId | '')[] };
const nothing: Seen = { partCount: 0, inquiries: [] };

const look = async ({ inquiryId, vin }: Target): Promise<Seen> =>
  inquiryId
    ? { partCount: dataOf(await getInquiryPriceParts(inquiryId)).parts.length, inquiries: [] }
    : { partCount: 0, inquiries: await inquiriesOf(vin) };

type Earlier = Done<SentParts, Answer> | undefined;

/** What is still to be sent, and the inquiry that it joins, if there is one. */
const restOf = ({ inquiryId, parts }: SentParts, earlier: Earlier) => {
  const arrived = earlier?.request.parts ?? [];
  // A new inquiry that has arrived is gone on with, unless one of its parts is no longer wanted.
  const begun = arrived.every(isAmong(parts)) ? earlier?.answer.data?.inquiryId : undefined;
  const to = inquiryId ?? begun;
  return { to, parts: to ? parts.filter((part) => !isAmong(arrived)(part)) : parts };
};

const findSent = async (lost: SentParts, before = nothing, earlier?: Earlier): Promise<Answer | undefined> => {
  const { to, parts: sent } = restOf(lost, earlier);
  const found = to ?? (await inquiriesOf(lost.vin)).find((id) => !before.inquiries.includes(id));
  if (!found) return undefined;
  const { parts } = dataOf(await getInquiryPriceParts(found));
  const first = parts.length - sent.length;
  const isThere =
    (to ? first >= before.partCount : first === 0) && sent.every((part, at) => isSame(part, parts[first + at]));
  return isThere ? { errorCode: ErrorCode.SUCCESS, data: { inquiryId: found } } : undefined;
};

const send = async (wanted: SentParts, earlier?: Earlier): Promise<Answer> => {
  const { to, parts } = restOf(wanted, earlier);
  const { inquiryId, ...inquiry } = wanted;
  if (!to) return needsData(await createInquiryPrice(inquiry));
  if (earlier && parts.length === 0) return earlier.answer;
  const { companyAreaId, companyTeamId } = inquiry;
  return needsData(await addInquiryPriceParts(to, { parts, companyAreaId, companyTeamId }));
};

/** Sends the parts of one page, also when the answer to an earlier try was lost. */
export const createPartsSender = (target: Target) => {
  let early: Promise<Seen> | undefined;
  const lookBefore = () => {
    const seen = early ?? look(target);
    early = undefined;
    return seen;
  };
  return {
    send: sendOnce({ send, lookBefore, findDone: findSent }),
    /** Looks early, so that the first press has nothing to wait for. */
    prepare: () => {
      early = look(target);
      // Then the press looks again.
      early.catch(() => {
        early = undefined;
      });
    },
  };
};
