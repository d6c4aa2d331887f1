import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import type { HttpFailure } from './HttpRequest';

/** An answer of the platform that says no, or brings nothing but its message, as a failure. */
export const refusalOf = ({ errorCode, message }: Partial<ApiResponse>): HttpFailure => ({
  code: errorCode,
  refusal: message ?? '',
});

/** A success that brings nothing says neither yes nor no. */
export const nothingCame: HttpFailure = { code: ErrorCode.SUCCESS };

/** Why an answer said no: empty when it gave no reason, absent when no answer said so. */
export const reasonOf = (failure: unknown) => (failure as HttpFailure | undefined)?.refusal;

/**
 * Whether the platform has said no itself, by an answer or by its status. After any other failure it may have done what it was
 * asked for.
 */
export const wasRefused = (failure: unknown) => {
  const { code, refusal, response } = (failure ?? {}) as HttpFailure;
  const hasSaidNo = refusal !== undefined && code !== ErrorCode.SUCCESS;
  return hasSaidNo || (response?.status !== undefined && response.status < 500);
};

const endings: unknown[] = [ErrorCode.UN_AUTHORIZED, ErrorCode.UNAUTHORIZED, ErrorCode.LOGOUT];

/** Then the host speaks for itself, and nothing was said about what was asked. */
export const hasSessionEnded = (code: unknown) => endings.includes(code);
export const isToldByHost = (failure: unknown) => hasSessionEnded((failure as HttpFailure | undefined)?.code);

/** Whether nothing came through to the platform, as far as the phone can tell. */
export const isOffline = (failure: unknown) => (failure as HttpFailure | undefined)?.message === 'NETWORK_UNAVAILABLE';

/** Whether it is worth asking what has become of a change that failed. */
export const mayBeDone = (failure: unknown) => !wasRefused(failure) && !isOffline(failure);

/** An earlier answer was lost, and what is there now may have been there before. The next press sends again. */
export const nobodyKnows: HttpFailure = { message: 'Unknown whether it was done' };
