/*
 * Exercises the user's thunks against a simulated host and platform: signing out, changing users,
 * addresses, certification, agreements, joining a company and the phone number. A test prepares
 * the host's user, replaces chosen answers, dispatches a thunk and compares its result with the
 * store, the host's record and the recorded requests. Two themes recur: a failed request leaves
 * what was known in place, and an answer that comes too late does not overwrite newer state. Every
 * test starts from the same host user and a cleared store.
 */
import { waitFor } from '@testing-library/react-native';
import { onDeviceEvent } from '#/core/events/deviceEvents';
import { newcomer, sampleUser } from '#preview/host/sampleUser';
import { sampleCodes } from '#preview/platform/company/company';
import { holdBack } from '#preview/testing/holdBack';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { AppStore } from './AppStore';
import { resetAll, updateUser } from './actions';
import { clearAddress, updateLocation } from './mallHome';
import * as userActions from './userActions';

const { dispatch, getState } = AppStore;
/**
 * Read anew at each call, because reducers replace the state object and a kept one would go stale.
 */
const user = () => getState().user;

/** Answers the requests whose method and path hold this text in the platform's place. */
const answer = (part: string, body: unknown) =>
  testPlatform.intercept(({ method, url }) => {
    // Undefined leaves the request to the platform's usual answer. The method is part of the
    // searched text, so 'PUT' catches changes and lets reads through, and '' catches everything.
    if (!`${method} ${url}`.includes(part)) return undefined;
    // An error stands for a failed connection; any other body arrives with status 200, since a
    // refusal is told by the `errorCode` inside it.
    return body instanceof Error ? body : { status: 200, body };
  });

const refused = { errorCode: 700, data: null, message: '不行' };
const failures: [string, unknown][] = [
  ['refused', refused],
  ['unreachable', noNetwork],
];

// The store outlives a single test. `resetAll` does not touch the mall's location, hence the
// separate `clearAddress`.
beforeEach(() => {
  testHost.change({ user: sampleUser, isLoading: false });
  dispatch(resetAll());
  dispatch(clearAddress());
});

describe('signing out', () => {
  // Signing out reaches the host after a delay, which the fake timers let the test step over.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // When `logined` is false, the store keeps its addresses, yet the host is told all the same.
  test.each([
    ['empties the store at once, then tells the host', true, []],
    ['tells the host too when nobody seems signed in', false, [{ id: 'A' }]],
  ])('%s', async (_name, logined, addressList) => {
    const closed = jest.fn();
    const subscription = onDeviceEvent('LOGIN_CLOSE', closed);
    dispatch(updateUser({ logined, addressList: [{ id: 'A' }] }));
    await dispatch(userActions.logout());
    expect(user().addressList).toEqual(addressList);
    // Directly after the thunk the host has heard nothing; the call follows within the next 300
    // milliseconds.
    expect(told('logout')).toEqual([]);
    await jest.advanceTimersByTimeAsync(300);
    expect(told('logout')).toHaveLength(1);
    expect(closed).toHaveBeenCalledTimes(1);
    subscription.remove();
  });
});

// The first half fills the store for one user; the host then switches to another while every
// request fails, so whatever remains could come from the former user alone.
test('whoever signs in next finds nothing of the former user, even without network', async () => {
  await dispatch(userActions.getECUserInfo());
  await dispatch(userActions.getOrUpdateAddress());
  await dispatch(userActions.updateQualificationInfo());
  dispatch(updateLocation({ address: '大源北路 88 号' }));
  expect(user()).toMatchObject({ cellphone: '13800138000', qualificationInfo: { isQualified: true } });

  testHost.change({ user: { userLoginId: '13900139000', userName: '何志远' } });
  answer('', noNetwork);
  // `isLoaded: false` marks the empty list as a failure to load and not as the platform's answer.
  expect(await dispatch(userActions.getOrUpdateAddress())).toEqual({
    addressList: [],
    defaultAddressId: '0',
    defaultAddress: {},
    isLoaded: false,
  });
  await dispatch(userActions.getECUserInfo());
  expect(user()).toMatchObject({ userName: '何志远', qualificationInfo: {} });
  expect(user()).not.toHaveProperty('cellphone');
  // The address chosen in the mall belongs to the former user as well and has to go with the rest.
  expect(getState().mallHome.location?.address).not.toBe('大源北路 88 号');
});

// The columns are a name, a part of the address whose answer is held back, and the thunk that asks
// for it.
test.each([
  ['addresses', 'post_addresses', () => dispatch(userActions.getOrUpdateAddress())],
  ['certification', 'certification-status', () => dispatch(userActions.updateUserAuthenticatedStatus())],
  ['agreements', 'agreements', () => dispatch(userActions.updateQualificationInfo())],
])('%s that were asked for the former user are not kept for the next', async (_name, part, ask) => {
  const release = holdBack(part);
  const asked = ask();
  // The request must be on its way before the user changes; otherwise it would already be made for
  // the next user and the test would prove nothing.
  await waitFor(() => expect(testPlatform.received(part).length).toBeGreaterThan(0));
  testHost.change({ user: { userLoginId: '13900139000' } });
  release();
  await asked;
  expect(user()).toMatchObject({ userLoginId: '13900139000', addressList: [], qualificationInfo: {} });
  // The field is absent and not false, which shows that the late answer was dropped whole.
  expect(user()).not.toHaveProperty('isAuthenticated');
});

// The store says signed in while the host has no user; the host's word decides.
test('a host without a user counts as signed out', async () => {
  dispatch(updateUser({ logined: true }));
  testHost.change({ user: {} });
  expect(await dispatch(userActions.getECUserInfo())).toEqual({});
  expect(user().logined).toBe(false);
});

describe('the receiver addresses', () => {
  const ids = () => user().addressList.map(({ id }) => id);

  test('without a default one the first becomes it, here and on the platform', async () => {
    answer('post_addresses', { errorCode: 0, data: [{ id: 'A1003' }, { id: 'A1002' }] });
    const addresses = await dispatch(userActions.getOrUpdateAddress());
    expect(addresses).toMatchObject({ defaultAddressId: 'A1003', defaultAddress: { isDefaultAddress: true } });
    // The first entry receives the flag, while the second keeps its original form, since a missing
    // flag already counts as false.
    expect(user().addressList).toEqual([{ id: 'A1003', isDefaultAddress: true }, { id: 'A1002' }]);
    // The platform may hear of the new default after the load has resolved, so the check waits for
    // the request.
    await waitFor(() =>
      expect(testPlatform.received('PUT /terminal-v1/mobile/addresses/A1003/default')).toHaveLength(1),
    );
  });

  test.each(failures)('stay as they were known when the request is %s', async (_name, failure) => {
    const known = await dispatch(userActions.getOrUpdateAddress());
    expect(known.addressList.length).toBeGreaterThan(1);
    answer('post_addresses', failure);
    // The known addresses are returned again, with `isLoaded` as the sign that they are not fresh.
    expect(await dispatch(userActions.getOrUpdateAddress())).toEqual({ ...known, isLoaded: false });
    expect(ids()).toEqual(known.addressList.map(({ id }) => id));
    // This answer takes precedence over the failing one set before. An empty list is a success, so
    // here the known addresses must go and the default id returns to '0'.
    answer('post_addresses', { errorCode: 0, data: [] });
    await dispatch(userActions.getOrUpdateAddress());
    expect([ids(), user().defaultAddressId]).toEqual([[], '0']);
  });

  // The first request is held back, the second fails at once, and then the first is released. Its
  // addresses are not taken over, because a newer load has been started since, and both calls
  // report `isLoaded: false`.
  test('an earlier load that is answered last does not hide that the newest has failed', async () => {
    const release = holdBack('post_addresses');
    const earlier = dispatch(userActions.getOrUpdateAddress());
    await waitFor(() => expect(testPlatform.received('post_addresses')).toHaveLength(1));
    answer('post_addresses', noNetwork);
    expect(await dispatch(userActions.getOrUpdateAddress())).toMatchObject({ isLoaded: false });
    release();
    expect(await earlier).toMatchObject({ isLoaded: false, addressList: [] });
  });

  test('the default moves in the store and on the platform', async () => {
    await dispatch(userActions.getOrUpdateAddress());
    await dispatch(userActions.setDefaultAddress({ id: 'A1002', isNeedToast: true }));
    expect([user().defaultAddressId, toasts()]).toEqual(['A1002', ['设置成功']]);
    // Loading again reads the platform's own record, which shows that the move was not made in the
    // store alone.
    expect(await dispatch(userActions.getOrUpdateAddress())).toMatchObject({ defaultAddressId: 'A1002' });
  });

  // The third column is the message the user sees, '设置失败' unless given. After the end of the
  // session the list is empty, so this thunk adds no message of its own.
  test.each<[string, unknown, string[]?]>([
    ...failures,
    ['answered without success', { success: false }],
    ['answered by a gateway', '<html>Bad gateway</html>'],
    ['asked for after the end of the session', { errorCode: 655, message: '请重新登录' }, []],
  ])('the default stays when moving it is %s', async (_name, failure, said = ['设置失败']) => {
    await dispatch(userActions.getOrUpdateAddress());
    // Only the change is made to fail; the addresses were loaded before with their usual answer.
    answer('PUT', failure);
    await dispatch(userActions.setDefaultAddress({ id: 'A1002' }));
    expect([user().defaultAddressId, toasts()]).toEqual(['A1001', said]);
    // The loading indicator has to be taken down on the failing path too, or it would stay over
    // the page.
    expect(testHost.getState().isLoading).toBe(false);
  });
});

describe('the certification state', () => {
  test('is written into both records of the user', async () => {
    // Starting from false makes sure that the true in both records comes from the platform's
    // answer.
    testHost.change({ user: { ...sampleUser, isAuthenticated: false } });
    expect(await dispatch(userActions.updateUserAuthenticatedStatus())).toEqual({ isAuthenticated: true });
    expect([user().isAuthenticated, testHost.getState().user.isAuthenticated]).toEqual([true, true]);
  });

  test.each(failures)('stays when the request is %s', async (_name, failure) => {
    dispatch(updateUser({ isAuthenticated: true }));
    answer('certification-status', failure);
    // Undefined tells a failed request apart from an answer that says the user is not certified.
    expect(await dispatch(userActions.updateUserAuthenticatedStatus())).toBeUndefined();
    expect([user().isAuthenticated, testHost.getState().user.isAuthenticated]).toEqual([true, true]);
  });

  // The agreements are put together from two requests. First `sign_state` fails and the other is
  // answered, then the roles are swapped; in both cases the failing half keeps its former fields.
  test.each(failures)('keeps what was known of the half that is %s', async (_name, failure) => {
    await dispatch(userActions.updateQualificationInfo());
    const known = user().qualificationInfo;
    expect(known).toMatchObject({ isQualified: true, creditLevel: 'A', companyAgreementInfo: { id: 'AG3001' } });

    answer('sign_state', failure);
    await dispatch(userActions.updateQualificationInfo());
    expect(user().qualificationInfo).toEqual(known);

    testPlatform.intercept(({ url }) => {
      if (url.includes('sign_state')) {
        return { status: 200, body: { errorCode: 0, data: { certificateStatus: 'UNAUDITED' } } };
      }
      return failure instanceof Error ? failure : { status: 200, body: failure };
    });
    await dispatch(userActions.updateQualificationInfo());
    // The answer held just `certificateStatus`, so `isQualified` is derived from it: 'UNAUDITED'
    // turns the former true into false. Credit level and agreement stay from the earlier load.
    expect(user().qualificationInfo).toMatchObject({
      certificateStatus: 'UNAUDITED',
      isQualified: false,
      creditLevel: 'A',
      companyAgreementInfo: { id: 'AG3001' },
    });
  });
});

// The known level is 'A'; the fresh 'B' must win over it, while `isQualified` comes from the half
// that failed this time.
test('a fresh half of the agreements lies over what was known, while the other half fails', async () => {
  await dispatch(userActions.updateQualificationInfo());
  testPlatform.intercept(({ url }) =>
    url.includes('sign_state') ? noNetwork : { status: 200, body: { errorCode: 0, data: { creditLevel: 'B' } } },
  );
  await dispatch(userActions.updateQualificationInfo());
  expect(user().qualificationInfo).toMatchObject({ creditLevel: 'B', isQualified: true });
});

describe('joining a company by code', () => {
  beforeEach(() => testHost.change({ user: newcomer }));

  test('shows in the record of the user, and later the company has agreed', async () => {
    expect(await dispatch(userActions.joinCompany('SD8F2K'))).toBe(true);
    // `toEqual` compares the whole body, so an additional field in the request would fail here.
    expect(testPlatform.received('person/join')[0]?.body).toEqual({
      isAppUser: true,
      userLoginName: newcomer.userLoginName,
      inviteCode: 'SD8F2K',
    });
    // Store and host keep separate records of the user, and pages of both kinds need to see the
    // application.
    expect([user().entryApplied, testHost.getState().user.entryApplied]).toEqual([true, true]);
    // The simulated company agrees after some readings of the user's record; by the third, the
    // application has turned into membership.
    for (let reads = 0; reads < 3; reads += 1) await testHost.refreshUser();
    expect(testHost.getState().user).toMatchObject({ entryApplied: false, joinParty: true });
  });

  // The last row sets no answer, so the simulated platform itself turns down the unknown code.
  test.each([...failures, ['unknown', undefined]])('changes nothing when the code is %s', async (_name, failure) => {
    if (failure) answer('person/join', failure);
    expect(await dispatch(userActions.joinCompany(sampleCodes.unknownInvitation))).toBe(false);
    // `entryApplied` must stay unset and the host's record equal to the newcomer's, so that a
    // failed attempt leaves no trace.
    expect([user().entryApplied, testHost.getState().user]).toEqual([undefined, newcomer]);
  });
});

test("a new phone number reaches the host's pages through the platform", async () => {
  // The result is not awaited: the store already has to show the number when the dispatch returns.
  dispatch(userActions.updateCellphone('13700137000'));
  expect(user().cellphone).toBe('13700137000');
  expect(testHost.log).toContainEqual(expect.objectContaining({ kind: 'event', name: 'updateUserInfo' }));
});
