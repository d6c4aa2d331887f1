import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import { handleHttpErrorV2 } from './handleHttpError';

/** The data of a page. An answer that says no is thrown as it came. */
export const pageOf = <Data>(answer: ApiResponse<Data>): Data => {
  if (answer.errorCode === ErrorCode.SUCCESS && answer.data) return answer.data;
  throw answer;
};

/** Says what a refusing answer says; any other failure is only shown. Gives whether it was refused. */
export const tellRefusal = (failure: unknown) => {
  const wasRefused = typeof (failure as Partial<ApiResponse> | undefined)?.errorCode === 'number';
  if (wasRefused) handleHttpErrorV2(failure as ApiResponse);
  return wasRefused;
};
