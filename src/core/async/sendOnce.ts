import { isEqual } from 'es-toolkit/predicate/isEqual';
import { isOffline, nobodyKnows, wasRefused } from '#/core/http/refusals';
import { inTime } from './inTime';

/** A request whose answer was lost, and what came of it. */
export type Done<Request, Answer> = { request: Request; answer: Answer };

type Way<Request, Answer, Seen> = {
  /** Told of what has arrived since the last success: a request that has changed can build on it. */
  send: (request: Request, earlier?: Done<Request, Answer>) => Promise<Answer>;
  /**
   * What is there before anything is sent, where only that tells an arrival from something older. It may fail, or take too
   * long: it matters after a lost answer alone.
   */
  lookBefore?: (request: Request) => Promise<Seen>;
  /** How long a press waits for that, in milliseconds. */
  patience?: number;
  /**
   * What came of a request, as it was sent: `earlier` is what it built on. `before` is absent when the look before has failed:
   * then whatever matches is given, new or old. Where a second one does no harm it may fail with `nobodyKnows`, and the next
   * call sends.
   */
  findDone: (lost: Request, before: Seen | undefined, earlier?: Done<Request, Answer>) => Promise<Answer | undefined>;
  /** Tells an answer that says yes. */
  hasSucceeded?: (answer: Answer) => boolean;
};

const isSuccess = (answer: unknown) => !(answer as { errorCode?: number } | undefined)?.errorCode;

/**
 * Wraps a request that the platform can't tell from its repeat. When its answer was lost, the next call looks first
 * whether the last request was carried out, and gives what came of that instead of sending it again; a request that has
 * changed since can build on it, until one has succeeded. If it can't be learnt the call fails, and nothing is sent.
 */
export const sendOnce = <Request, Answer, Seen = never>({
  send,
  lookBefore,
  patience = 1000,
  findDone,
  hasSucceeded = isSuccess,
}: Way<Request, Answer, Seen>) => {
  let lost: { request: Request } | undefined;
  let done: Done<Request, Answer> | undefined;
  /** Stays through all tries of one request: each of them may still arrive. */
  let before: { request: Request; seen: Seen } | undefined;

  const findLost = async (request: Request) => {
    const answer = await findDone(request, before?.seen, done).catch((failure) => {
      if (failure === nobodyKnows) lost = undefined;
      throw failure;
    });
    lost = undefined;
    if (!answer) return;
    if (lookBefore && !before) throw nobodyKnows;
    done = { request, answer };
  };

  /** Gives whether there was no network for it. */
  const look = async (request: Request) => {
    try {
      if (lookBefore) before = { request, seen: await inTime(lookBefore(request), patience) };
      return false;
    } catch (failure) {
      return isOffline(failure);
    }
  };

  /** Tells once what came of this very request. */
  const takeDone = (request: Request) => {
    if (!done || !isEqual(done.request, request)) return undefined;
    const { answer } = done;
    done = undefined;
    return answer;
  };

  const once = async (request: Request): Promise<Answer> => {
    const isNew = !lost && !done;
    if (lost) await findLost(lost.request);
    const known = takeDone(request);
    if (known) return known;
    if (isNew || !isEqual(before?.request, request)) before = undefined;
    const wasOffline = !before && (await look(request));
    try {
      const answer = await send(request, done);
      if (hasSucceeded(answer)) done = undefined;
      return answer;
    } catch (failure) {
      // Without network before and after, it has not left the phone.
      if (!wasRefused(failure) && !(isNew && wasOffline && isOffline(failure))) lost = { request };
      throw failure;
    }
  };
  /** Whether something may have been done of which the caller has not heard. */
  const isUnsure = () => Boolean(lost || done);
  /** What came of this request, if its answer was lost and anything did; it sends nothing. */
  const learn = async (request: Request) => {
    if (!lost || !isEqual(lost.request, request)) return undefined;
    await findLost(request);
    return takeDone(request);
  };
  return Object.assign(once, { isUnsure, learn });
};
