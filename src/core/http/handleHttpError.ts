import { COMMON } from '#/core/constants/texts';
import { Logger } from '#/core/host/Logger';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import type { HttpFailure } from './HttpRequest';

/** Says why a request failed, once; `fallback` speaks in place of the general message. */
export const handleHttpError = (failure: unknown, fallback?: () => void) => {
  reportBug(failure);
  const { code, message, refusal, response } = (failure ?? {}) as HttpFailure;
  if (code === ErrorCode.UN_AUTHORIZED || code === ErrorCode.UNAUTHORIZED) return;
  if (code === ErrorCode.SERVER_ERROR && !refusal) {
    Toast.info('系统繁忙');
  } else if (message === 'NETWORK_UNAVAILABLE') {
    Logger.warn('网络不可用');
    Toast.info('网络不可用，请检查网络设置');
  } else if (code === 'ECONNABORTED') {
    Logger.warn('接口请求超时');
    Toast.info('网络超时');
  } else if (response?.statusText === 'REFRESH_TOKEN_FAIL') {
    Logger.warn('REFRESH_TOKEN_FAIL', response);
  } else if (refusal) {
    Toast.info(refusal);
  } else if (fallback) {
    fallback();
  } else {
    Logger.warn('接口请求失败', failure);
    Toast.info('请求失败');
  }
};

/** Says what a refusing answer says. When the session has ended the host speaks for itself. */
export const handleHttpErrorV2 = ({ errorCode, message }: ApiResponse, fallback?: () => void) => {
  if (errorCode === ErrorCode.LOGOUT || errorCode === ErrorCode.UNAUTHORIZED) return;
  if (fallback) fallback();
  else Toast.info(message || '请求失败');
};

/** Whether the platform has said no itself. After any other failure it may have done what it was asked for. */
export const wasRefused = (failure: unknown) => {
  const status = (failure as HttpFailure | undefined)?.response?.status;
  return status !== undefined && status < 500;
};

/** For a request that changes something: a lost answer is no refusal, and is not told as one. */
export const handleSubmitError = (failure: unknown, fallback?: () => void) => {
  if (wasRefused(failure) || (failure as HttpFailure | undefined)?.message === 'NETWORK_UNAVAILABLE') {
    handleHttpError(failure, fallback);
    return;
  }
  reportBug(failure);
  Toast.info(COMMON.lostAnswer, 3);
};
