import { isEqual } from 'es-toolkit/predicate/isEqual';
import { wasRefused } from '#/core/http/handleHttpError';

/** A request whose answer was lost, and what came of it. */
export type Done<Request, Answer> = { request: Request; answer: Answer };

const isSuccess = (answer: unknown) => !(answer as { errorCode?: number } | undefined)?.errorCode;

/**
 * Wraps a request that the platform can't tell from its repeat. When its answer was lost, the next call looks first
 * whether the last request was carried out, and gives what came of that instead of sending it again; a request that has
 * changed since can build on it, until one has succeeded. If it can't be learnt the call fails, and nothing is sent.
 */
export const sendOnce = <Request, Answer>(
  send: (request: Request, earlier?: Done<Request, Answer>) => Promise<Answer>,
  findDone: (lost: Request) => Promise<Answer | undefined>,
  /** Tells an answer that says yes. */
  hasSucceeded: (answer: Answer) => boolean = isSuccess,
) => {
  let lost: { request: Request } | undefined;
  let done: Done<Request, Answer> | undefined;
  return async (request: Request): Promise<Answer> => {
    if (lost) {
      const answer = await findDone(lost.request);
      if (answer) done = { ...lost, answer };
      lost = undefined;
    }
    if (done && isEqual(done.request, request)) {
      const { answer } = done;
      done = undefined;
      return answer;
    }
    try {
      const answer = await send(request, done);
      if (hasSucceeded(answer)) done = undefined;
      return answer;
    } catch (failure) {
      if (!wasRefused(failure)) lost = { request };
      throw failure;
    }
  };
};
