/*
 * Plays the native host and the platform in JavaScript, so that an app's modules and requests get
 * answers without a device. Control starts at open, which makes a platform, fills the storage,
 * signs a user in and opens the page. From then on the Networking module hands each request to
 * answer, which asks that platform and emits the reply as networking events. The user id is read
 * from the host's state at each request, so both sides agree on who is signed in.
 */
import '#preview/host/engine';
import type { MapPosition } from '#/core/host/modules';
import { buildRouteUri } from '#/core/navigation/routeUri';
import { rootProperties } from '#preview/host/rootProperties';
import { sampleUsers } from '#preview/host/sampleUser';
import { createPlatform, type Platform } from '#preview/platform/createPlatform';
import { type SamplePage, samplePages } from '#preview/samplePages';
import { createBareHost, createStorage, PLATFORM } from '#preview/testing/bareHost';

type Body = { string?: string; formData?: { fieldName: string; string?: string; uri?: string }[] };
type Request = { method: string; url: string; data: Body };
type Emit = (event: string, payload?: unknown) => void;

const bodyOf = ({ string, formData }: Body) => {
  // A part without text gives its uri, as a picked file does; of two parts with one fieldName the
  // later wins.
  if (formData) return Object.fromEntries(formData.map((part) => [part.fieldName, part.string ?? part.uri]));
  // JSON.parse throws on a missing text, so such a request gets undefined as its body.
  return string ? JSON.parse(string) : undefined;
};

const ANSWER_AFTER = 40;

/** Where the phone is: nobody is there to be asked. */
const position: MapPosition = { latitude: 23.1931, longitude: 113.3702 };

/** The host and the platform behind a phone without a screen. It runs beside the app, in the engine that both share. */
export const createStandIn = (os: 'android' | 'ios', emit: Emit) => {
  // Unset until open runs; a request before that has no platform to ask.
  let platform: Platform;
  const storage = createStorage();
  const login = () => host.getState().user.userLoginId;
  const host = createBareHost({
    platform: os,
    storage,
    emit,
    readUser: async () => platform.answer({ method: 'GET', url: '/host/user', userLoginId: login() }).body as never,
  });

  const answer = (requestId: number, { method, url, data }: Request) => {
    const request = {
      method,
      url: url.replace(PLATFORM, ''),
      body: bodyOf(data),
      base: PLATFORM,
      userLoginId: login(),
    };
    // The platform is asked at once and only the reply waits, so changes take effect in the order
    // in which requests were sent.
    const { status, body } = platform.answer(request);
    setTimeout(() => {
      // The three events share requestId and keep this order: status and headers, then the text,
      // then the end, where null and false mean no error and no timeout.
      emit('didReceiveNetworkResponse', [requestId, status, { 'Content-Type': 'application/json' }, url]);
      emit('didReceiveNetworkData', [requestId, JSON.stringify(body)]);
      emit('didCompleteNetworkResponse', [requestId, null, false]);
    }, ANSWER_AFTER);
  };

  let lastRequest = 0;
  const networking = {
    // On Android the caller brings the requestId; on iOS the module counts it up and tells it
    // through the callback.
    android: (method: string, url: string, requestId: number, _headers: unknown, data: Body) =>
      answer(requestId, { method, url, data }),
    ios: (request: Request, tellId: (requestId: number) => void) => {
      lastRequest += 1;
      // The app must know the id before events that carry it arrive.
      tellId(lastRequest);
      answer(lastRequest, request);
    },
  };

  return {
    modules: {
      ...host.modules,
      ECLocation: { requestMapLocation: async () => position },
      Networking: { sendRequest: networking[os] },
    },
    views: [...host.views],
    pages: Object.values(samplePages)
      .flat()
      .filter((page) => !('kind' in page)),
    /** Opens a page on a platform that is new; gives what its root is told. */
    open: ({ name, params = {}, user = 'owner', stored = {} }: SamplePage) => {
      // Emptied in place, since faults reads this same array.
      host.log.length = 0;
      platform = createPlatform();
      storage.clear();
      for (const [key, value] of Object.entries(stored)) storage.setItem(key, JSON.stringify(value));
      // The user changes before LOGIN_SUCCESS, so listeners that read the state find the new one.
      host.change({ user: sampleUsers[user] });
      emit('LOGIN_SUCCESS');
      const uri = buildRouteUri(name, params);
      host.open(uri);
      return rootProperties(os, { uri, params });
    },
    close: () => host.modules.ECAction?.popToTop(),
    /** Where something failed since the page was opened, as the host's log knows it. */
    faults: () =>
      host.log.filter(({ kind, level }) => kind === 'log' && level === 'error').map(({ text }) => String(text)),
  };
};
