/*
 * Sends requests through the whole HTTP layer to a fake platform and checks what arrives there,
 * which failures callers get and which toasts a refused submit shows.
 */
import { noNetwork, testHost, testPlatform, timeOut, toasts } from '#preview/testing/seams';
import { Http } from './Http';
import { handleSubmitError } from './handleHttpError';
import { url } from './url';

const PLATFORM = 'https://platform.test';

test('values in a path or query arrive as they are', async () => {
  testPlatform.intercept(() => ({ status: 200, body: { errorCode: 0 } }));
  await Http.get(url`/parts/${'a b/c'}?name=${'刹车片 & #1+2'}`);
  // The recorded address is relative, and `URL` can parse it only with a base.
  const received = new URL(testPlatform.received()[0]?.url ?? '', PLATFORM);
  expect(received.pathname).toBe('/parts/a%20b%2Fc');
  expect(received.searchParams.get('name')).toBe('刹车片 & #1+2');
});

// A URL parser resolves dot segments, percent-encoded ones too, so `/companies/users/..` would
// become `/companies/`. `Http` throws before anything is sent, with the status 400 of a refusal.
test.each(['.', '..', '%2e%2E'])('an id of %j leads to no other request, and counts as refused', async (id) => {
  await Http.delete(url`/companies/users/${id}`).catch(handleSubmitError);
  await Http.get(url`/inquiries/${id}/detail?platform=IOS`).catch(handleSubmitError);
  expect([testPlatform.received(), toasts()]).toEqual([[], ['请求失败', '请求失败']]);
  // In a query the same dots are plain text, so this request is the only one that arrives.
  await Http.get(url`/users/customer_managers?keyword=${id}`);
  expect(testPlatform.received()).toHaveLength(1);
});

test('the credentials go to the platform alone', async () => {
  testPlatform.intercept(() => ({ status: 200, body: {} }));
  await Http.get('/users');
  await Http.post('https://pictures.example/upload', {});
  // This host name merely begins with the platform's; whole origins are compared, so it gets no
  // token.
  await Http.get(`${PLATFORM}.evil.example/users`);
  const credentials = testPlatform.received().map(({ headers }) => headers.Authorization);
  expect(credentials).toEqual(['Bearer preview-token', undefined, undefined]);
});

test('without the credentials that it needs a request is not sent, and nobody waits for what may come of it', async () => {
  const util = testHost.modules.ECUtil as { getAccessToken: () => Promise<string> };
  // The failed token becomes a `notSent` failure, hence the toast of a refusal although nothing
  // went out.
  jest.spyOn(util, 'getAccessToken').mockRejectedValueOnce(new Error('not renewed'));
  await Http.post('/order/create', {}).catch(handleSubmitError);
  expect([testPlatform.received(), toasts()]).toEqual([[], ['请求失败']]);
});

test('options become headers and query, and any 2xx answer is handed on as it came', async () => {
  testPlatform.intercept(() => ({ status: 201, body: { errorCode: 700, message: '不行' } }));
  // `positions` is no known option, so it goes into the query.
  const answer = await Http.put('/x', { a: 1 }, { headers: { 'local-encrypt': '1' }, positions: 'TOP' });
  // A non-zero `errorCode` within a 2xx answer isn't thrown; callers must look at it themselves.
  expect(answer).toEqual({ errorCode: 700, message: '不行' });
  const [request] = testPlatform.received();
  expect(request?.headers['local-encrypt']).toBe('1');
  expect(request?.url).toBe('/x?positions=TOP');
  expect(request?.body).toEqual({ a: 1 });
});

// Status 401 outranks the code in the body: 650 is dropped for the text '401'. Other statuses pass
// on the body's numeric code.
test.each([
  ['a refused request', () => ({ status: 401, body: { errorCode: 650 } }), { code: '401' }],
  [
    "the platform's own code",
    () => ({ status: 500, body: { errorCode: 999, message: 'x' } }),
    { code: 999, message: 'x' },
  ],
  ['no network', () => noNetwork, { message: 'NETWORK_UNAVAILABLE' }],
  ['a time-out', () => timeOut, { code: 'ECONNABORTED' }],
])('%s fails with what callers compare', async (_name, answer, failure) => {
  testPlatform.intercept(answer);
  await expect(Http.get('/x')).rejects.toMatchObject(failure);
});

test('a request without an answer ends by itself', async () => {
  jest.useFakeTimers();
  // Never settles, so only the time limit can end the request.
  testPlatform.intercept(() => new Promise(() => undefined));
  const request = expect(Http.get('/x')).rejects.toMatchObject({ code: 'ECONNABORTED' });
  await jest.advanceTimersByTimeAsync(15_000);
  await request;
  jest.useRealTimers();
});
