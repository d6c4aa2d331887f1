import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import { handleHttpErrorV2 } from './handleHttpError';

/** The data of a page. An answer that says no is thrown as it came. */
export const pageOf = <Data>(answer: ApiResponse<Data>): Data => {
  if (answer.errorCode === ErrorCode.SUCCESS && answer.data) return answer.data;
  throw answer;
};

/** Whether a page did not come because its answer said no. */
export const isRefusal = (failure: unknown): failure is ApiResponse =>
  typeof (failure as Partial<ApiResponse> | undefined)?.errorCode === 'number';

/** Whether its answer also said why. */
export const hasReason = (failure: unknown): failure is ApiResponse => isRefusal(failure) && Boolean(failure.message);

/** Says why a page did not come, and gives whether there were words for it; without any the list alone shows it. */
export const tellRefusal = (failure: unknown) => {
  if (!hasReason(failure)) return false;
  handleHttpErrorV2(failure);
  return true;
};
