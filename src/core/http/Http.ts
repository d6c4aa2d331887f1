/*
 * Makes one record of a call's method, path, body and options, sends it through `HttpClient` and
 * returns the body of the answer alone. Relative paths get the platform's server in front, while
 * absolute addresses stay as they are.
 */
import { EnvConfig } from '#/core/host/EnvConfig';
import { HttpClient } from './HttpClient';
import { notSent, type RequestRecord } from './HttpRequest';
import { leadsElsewhere } from './url';

export type RequestOptions = {
  headers?: Record<string, string>;
  timeout?: number;
  'Content-Type'?: string;
  /**
   * A member not named in `RequestRecord` ends up in the query: `{ positions: 'TOP' }` adds
   * `?positions=TOP`.
   */
  [name: string]: unknown;
};

const isAbsolute = (url: string) => url.includes('https://') || url.includes('http://');

const request = async <Body>(record: Omit<RequestRecord, 'headers'> & RequestOptions) => {
  const { method, url: path, headers, ...rest } = record as RequestRecord;
  // Tested before the server is put in front and before anything is sent; callers see it as a
  // refusal with status 400.
  if (leadsElsewhere(path)) throw notSent('Not a path to ask');
  const url = isAbsolute(path) ? path : `${EnvConfig.ecServer ?? ''}${path}`;
  // Spreading makes a fresh object, empty when the caller gave no headers.
  const response = await HttpClient.request<Body>({ ...rest, method, url, headers: { ...headers } });
  return response.data;
};

/**
 * The way to the platform. It hands on what came: the envelope or, from some paths, the bare record;
 * the type of each request says which.
 */
export const Http = {
  get: <Body>(url: string, options: RequestOptions = {}) => request<Body>({ method: 'get', url, ...options }),
  delete: <Body>(url: string, options: RequestOptions = {}) => request<Body>({ method: 'delete', url, ...options }),
  put: <Body>(url: string, data?: unknown, options: RequestOptions = {}) =>
    request<Body>({ method: 'put', url, data, ...options }),
  patch: <Body>(url: string, data?: unknown, options: RequestOptions = {}) =>
    request<Body>({ method: 'patch', url, data, ...options }),
  post: <Body>(url: string, data?: unknown, options: RequestOptions = {}) =>
    request<Body>({ method: 'post', url, data, ...options }),
  request,
};
