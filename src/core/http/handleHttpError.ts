import { COMMON } from '#/core/constants/texts';
import { Logger } from '#/core/host/Logger';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import type { HttpFailure } from './HttpRequest';
import { hasSessionEnded, isOffline, isToldByHost, nobodyKnows, reasonOf, wasRefused } from './refusals';

/** Says why a request failed, once; `fallback` speaks in place of the general message. */
export const handleHttpError = (failure: unknown, fallback?: () => void) => {
  reportBug(failure);
  const { code, refusal, response } = (failure ?? {}) as HttpFailure;
  if (isToldByHost(failure)) return;
  if (code === ErrorCode.SERVER_ERROR && !refusal) {
    Toast.info('系统繁忙');
  } else if (isOffline(failure)) {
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

/** Says what a refusing answer says; `fallback` speaks in its place. */
export const handleHttpErrorV2 = ({ errorCode, message }: ApiResponse, fallback?: () => void) => {
  if (hasSessionEnded(errorCode)) return;
  if (fallback) fallback();
  else Toast.info(message || '请求失败');
};

/** Says what a refusing answer says, or `otherwise` when it gives no reason. */
export const sayRefusal = (answer: ApiResponse, otherwise: string, seconds?: number) =>
  handleHttpErrorV2(answer, () => Toast.info(answer.message || otherwise, seconds));

/** Says why a request failed, for a page that has words of its own for what no answer explains. */
export const sayFailure = (failure: unknown, otherwise: string, seconds?: number) => {
  reportBug(failure);
  if (isToldByHost(failure)) return;
  Toast.info(reasonOf(failure) || (failure === nobodyKnows ? COMMON.nobodyKnows : otherwise), seconds);
};

/** Says why a page did not come, and gives whether there were words for it; without any the list alone shows it. */
export const tellRefusal = (failure: unknown) => {
  if (!reasonOf(failure)) return false;
  handleHttpError(failure);
  return true;
};

/** For a request that changes something: a lost answer is no refusal, and is not told as one. */
export const handleSubmitError = (failure: unknown, fallback?: () => void) => {
  if (wasRefused(failure) || reasonOf(failure) || isOffline(failure)) {
    handleHttpError(failure, fallback);
    return;
  }
  reportBug(failure);
  Toast.info(failure === nobodyKnows ? COMMON.nobodyKnows : COMMON.lostAnswer, 3);
};
