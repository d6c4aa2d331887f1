import { isEqual } from 'es-toolkit/predicate/isEqual';
import { wasRefused } from '#/core/http/handleHttpError';

/** A request whose answer was lost, and what came of it. */
export type Done<Request, Answer> = { request: Request; answer: Answer };

/**
 * Wraps a request that the platform can't tell from its repeat. When its answer was lost, the next call looks first
 * whether the last request was carried out, and gives what came of that instead of sending it again; a request that has
 * changed since can build on it. If it can't be learnt the call fails, and nothing is sent.
 */
export const sendOnce = <Request, Answer>(
  send: (request: Request, earlier?: Done<Request, Answer>) => Promise<Answer>,
  findDone: (lost: Request) => Promise<Answer | undefined>,
) => {
  let lost: { request: Request } | undefined;
  return async (request: Request): Promise<Answer> => {
    const answer = lost && (await findDone(lost.request));
    const earlier = lost && answer && { ...lost, answer };
    if (earlier && isEqual(earlier.request, request)) {
      lost = undefined;
      return earlier.answer;
    }
    try {
      const given = await send(request, earlier);
      lost = undefined;
      return given;
    } catch (failure) {
      lost = wasRefused(failure) ? undefined : { request };
      throw failure;
    }
  };
};
