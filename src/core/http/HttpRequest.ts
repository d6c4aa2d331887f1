import axios, { AxiosError, type AxiosResponse } from 'axios';
import { inTime } from '#/core/async/inTime';
import { EnvConfig } from '#/core/host/EnvConfig';
import { NativeUtil } from '#/core/host/NativeUtil';
import { reportBug } from '#/core/host/reportBug';

export type RequestRecord = {
  method: 'get' | 'post' | 'put' | 'patch' | 'delete';
  url: string;
  data?: unknown;
  headers: Record<string, string>;
  timeout?: number;
  'Content-Type'?: string;
  /** Sends no credentials, not even to the platform's own origin: what it asks is signed otherwise. */
  isAnonymous?: boolean;
  /** Any other member goes into the query. */
  [name: string]: unknown;
};

/** How a request fails: the platform's own code, "401", or "ECONNABORTED" after the time-out. */
export type HttpFailure = {
  code?: string | number | undefined;
  message?: string | undefined;
  /** The platform's reason, when it was its answer that said no; empty when it gave none. */
  refusal?: string | undefined;
  response?: { status?: number; statusText?: string; data?: unknown } | undefined;
};

/** What was never sent fails as if the platform had said no: nothing can have come of it. */
export const notSent = (message: string): HttpFailure => ({ message, response: { status: 400 } });

const DEFAULT_TIMEOUT = 15_000;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

const getToken = async () => {
  try {
    return await NativeUtil.getAccessToken();
  } catch (failure) {
    reportBug(failure);
    throw notSent('No token');
  }
};

/** The user's token, for the platform alone: any other server that an answer names must not see it. */
const credentialsFor = async (url: string): Promise<Record<string, string>> => {
  const platform = originOf(EnvConfig.ecServer ?? '');
  if (!platform || originOf(url) !== platform) return {};
  const token = await getToken();
  return token ? { Authorization: `Bearer ${token}` } : {};
};

const failureOf = (error: AxiosError): HttpFailure => {
  const { response } = error;
  if (!response) {
    return error.code === AxiosError.ECONNABORTED
      ? { code: error.code, message: error.message }
      : { code: error.code, message: 'NETWORK_UNAVAILABLE' };
  }
  const { status, statusText, data } = response;
  const body = (data ?? {}) as { errorCode?: number; message?: string };
  return {
    code: status === 401 ? '401' : body.errorCode,
    message: body.message ?? error.message,
    response: { status, statusText, data },
  };
};

const timeoutFailure: HttpFailure = { code: AxiosError.ECONNABORTED, message: 'timeout' };

/** One request. It always settles, by an answer, a failure or the time-out, and never repeats itself. */
export class HttpRequest {
  async request<Body>(record: RequestRecord): Promise<AxiosResponse<Body>> {
    const { method, url, data, headers, timeout, 'Content-Type': contentType, isAnonymous, ...query } = record;
    const limit = timeout ?? (Number(EnvConfig.timeout) || DEFAULT_TIMEOUT);
    const abort = new AbortController();
    const isForm = data instanceof FormData;

    const send = async () => {
      const credentials = isAnonymous ? {} : await credentialsFor(url);
      return axios.request<Body>({
        method,
        url,
        data,
        params: query,
        headers: { ...(contentType && !isForm && { 'Content-Type': contentType }), ...credentials, ...headers },
        signal: abort.signal,
      });
    };

    try {
      return await inTime(send(), limit, timeoutFailure);
    } catch (error) {
      if (error === timeoutFailure) abort.abort();
      throw axios.isAxiosError(error) ? failureOf(error) : error;
    }
  }
}
