import { COMMON } from '#/core/constants/texts';
import { Loading } from '#/core/host/Loading';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from './handleHttpError';

type Options = { isShowLoading?: boolean; isToastErrorMessage?: boolean };
type Result<Data> = { data: Data | null; errorMessage: string | null };

const readAnswer = <Data>(answer: ApiResponse<Data>, showsMessage: boolean): Result<Data> => {
  const { errorCode, data, message } = answer;
  if (errorCode === ErrorCode.SUCCESS && data) return { data, errorMessage: null };
  if (showsMessage) handleHttpErrorV2(answer);
  return { data: null, errorMessage: message || null };
};

/**
 * Waits for an answer under the overlay and says what went wrong. An answer without data is no success.
 * Once started it never fails.
 */
export const runAsync = <Data>(
  request: Promise<ApiResponse<Data>>,
  { isShowLoading = true, isToastErrorMessage = true }: Options = {},
): Promise<Result<Data>> => {
  if (typeof request?.then !== 'function') throw new Error('请传入 Promise 数据类型');
  if (isShowLoading) Loading.show();
  return request
    .then((answer) => readAnswer(answer, isToastErrorMessage))
    .catch((failure): Result<Data> => {
      handleHttpError(failure, () => Toast.fail(COMMON.toastDefaultError));
      return { data: null, errorMessage: null };
    })
    .finally(() => {
      if (isShowLoading) Loading.hide();
    });
};
