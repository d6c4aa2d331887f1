/*
 * Scripts the host's answers to the WeChat registration, then counts the calls in the host's log
 * and reads the flag in the store.
 */
import { testHost } from '#preview/testing/seams';
import { AppStore } from './AppStore';
import { updateSystem } from './actions';
import { wxSDKRegisterApp } from './systemActions';

const refusals = (count: number) => {
  for (let index = 0; index < count; index += 1) testHost.answer('WeChatSDK', 'registerApp', false);
};

test.each([
  ['tries again after a refusal', 1, 2, true],
  ['gives up after ten refusals', 10, 10, false],
])('the registration with WeChat %s', async (_name, refused, tries, isRegistered) => {
  // Starting from the opposite value ensures that the expected one was written by this run.
  AppStore.dispatch(updateSystem({ isWXRegister: !isRegistered }));
  refusals(refused);
  await AppStore.dispatch(wxSDKRegisterApp());
  expect(testHost.log.filter(({ method }) => method === 'registerApp')).toHaveLength(tries);
  expect(AppStore.getState().system.isWXRegister).toBe(isRegistered);
});
