/*
 * Sets up the one host of the page as a side effect of being imported. The address's query chooses
 * platform and user, the session cookies are written, the host is created, and then the listeners
 * that make a browser behave like a phone are attached to it. The order matters: the later steps
 * need `phone` to exist, and requests need the session.
 */
import { DeviceEventEmitter } from 'react-native-web';
import { createHost } from './createHost';
import { customKeyboard } from './customKeyboard';
import { dragNoPress } from './dragNoPress';
import { followFaults } from './followFaults';
import { keepFocus } from './keepFocus';
import { playPhoneForms } from './phoneForms';
import { followPlatformLog, readUser, startSession } from './platformLink';
import { type SampleUser, sampleUsers } from './sampleUser';

const query = new URLSearchParams(location.search);
const platform = query.get('platform') === 'ios' ? 'ios' : 'android';

/**
 * Without a `user` parameter the lookup finds nothing and the owner signs in.
 */
const user = sampleUsers[query.get('user') as SampleUser] ?? sampleUsers.owner;
startSession(user.userLoginId);
// The host's own pages keep the customer-service number there.
localStorage.setItem('contactNumberKey', '400-820-6688');

/** The host of this browser page. */
export const phone = createHost({
  platform,
  config: {
    env: 'preview',
    ecServer: `${location.origin}/platform`,
    pictureStore: `${location.origin}/platform/pictures`,
    documentStore: `${location.origin}/platform/pictures/`,
    certificationSamples: `${location.origin}/platform/pictures/samples/`,
    pageStore: `${location.origin}/platform/pages`,
    operatorName: '岱鸣信息科技（示例）有限公司',
    operatorAddress: '广东省广州市（示例地址）',
    timeout: 15_000,
    appVersion: '2.6.10',
    wechatAppId: 'preview',
    transcodeServiceTeam: '1000-transcode',
    pcSite: 'www.example.com',
    filingNumber: '粤ICP备00000000号-1A',
    filingPortal: `${location.origin}/platform/policies/filing`,
  },
  storage: localStorage,
  user,
  readUser,
  emit: (...[name, payload]) => {
    DeviceEventEmitter.emit(name, payload);
  },
  statusBarHeight: platform === 'ios' ? 47 : 28,
});

// Assigned afterwards because the keyboard needs the finished host for its state and events.
phone.modules.CustomKeyboard = customKeyboard(phone);
keepFocus();
dragNoPress();
playPhoneForms(async (uri) => (await fetch(uri)).blob());
followFaults((text) => phone.record('fault', { text }));
followPlatformLog((line) => phone.record('platform', { line }));
// Comes last, when the session cookies and the log followers are already in place.
phone.refreshUser();
