import { AxiosError, AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { cloneDeep } from 'es-toolkit/object/cloneDeep';
import { DeviceEventEmitter } from 'react-native';
import type { NativeUserInfo } from '#/core/host/userInfo';
import { createPlatform } from '../platform/createPlatform';
import type { PlatformAnswer, PlatformRequest } from '../platform/routing';
import { createBareHost, createStorage, PLATFORM } from './bareHost';

// Taken once: the host may still tell of a page when the last test is over and nothing can be loaded.
const deviceEvents = DeviceEventEmitter;

export const testStorage = createStorage();

/** The host of the tests: the preview's own, without a browser. */
export const testHost = createBareHost({
  platform: 'ios',
  storage: testStorage,
  readUser: async () => testPlatform.readUser(),
  emit: (...[name, payload]) => {
    deviceEvents.emit(name, payload);
  },
});

/** What the host was told of one kind since the test began. */
export const told = (kind: string) => testHost.log.filter((entry) => entry.kind === kind);
export const toasts = () => told('toast').map(({ text }) => text);

type Received = PlatformRequest & { headers: Record<string, unknown> };
type Interception = PlatformAnswer | Promise<PlatformAnswer> | Error | undefined;

/** How a request fails without network, after the time-out, and by a gateway that has heard nothing of the platform. */
export const noNetwork = new AxiosError('Network Error', AxiosError.ERR_NETWORK);
export const timeOut = new AxiosError('timeout', AxiosError.ECONNABORTED);
export const badGateway = new AxiosError('Status 502', AxiosError.ERR_BAD_RESPONSE, undefined, undefined, {
  status: 502,
  data: '',
} as AxiosResponse);

const readBody = (data: unknown) => {
  if (data instanceof FormData) return Object.fromEntries(data);
  return typeof data === 'string' ? JSON.parse(data) : data;
};

const login = () => testHost.getState().user.userLoginId;

const createTestPlatform = () => {
  let platform = createPlatform();
  let intercept: (request: Received) => Interception = () => undefined;
  let requests: Received[] = [];
  /** Part of a request that is carried out, but whose answer never arrives. */
  let unanswered: { part: string; failure: Error } | undefined;

  const adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    const url = new URL(config.url ?? '', PLATFORM);
    for (const [name, value] of Object.entries(config.params ?? {})) url.searchParams.set(name, String(value));
    const request: Received = {
      method: (config.method ?? 'get').toUpperCase(),
      url: url.href.replace(PLATFORM, ''),
      body: readBody(config.data),
      base: PLATFORM,
      headers: { ...config.headers },
      userLoginId: login(),
    };
    requests.push(request);
    const answer = (await intercept(request)) ?? platform.answer(request);
    if (answer instanceof Error) throw answer;
    if (unanswered && `${request.method} ${request.url}`.includes(unanswered.part)) {
      const { failure } = unanswered;
      unanswered = undefined;
      throw failure;
    }
    const response = {
      // What the app does to an answer never reaches the platform's own records.
      data: cloneDeep(answer.body),
      status: answer.status,
      statusText: '',
      headers: new AxiosHeaders(),
      config,
    } as AxiosResponse;
    if (answer.status >= 200 && answer.status < 300) return response;
    throw new AxiosError(`Status ${answer.status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };

  return {
    adapter,
    /** What the platform has received, in order. */
    received: (part = '') => requests.filter(({ method, url }) => `${method} ${url}`.includes(part)),
    /** Answers some requests in the platform's place; `undefined` leaves one to the platform. */
    intercept: (by: typeof intercept) => {
      intercept = by;
    },
    /** Loses the answer to the next such request, as 'POST /inquiries'. */
    loseAnswer: (part: string, failure: Error = timeOut) => {
      unanswered = { part, failure };
    },
    readUser: () => platform.answer({ method: 'GET', url: '/host/user', userLoginId: login() }).body as NativeUserInfo,
    reset: () => {
      platform = createPlatform();
      intercept = () => undefined;
      requests = [];
      unanswered = undefined;
    },
  };
};

export const testPlatform = createTestPlatform();
