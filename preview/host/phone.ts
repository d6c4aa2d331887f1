import { DeviceEventEmitter } from 'react-native-web';
import { createHost } from './createHost';
import { sampleUser } from './sampleUser';

const query = new URLSearchParams(location.search);
const platform = query.get('platform') === 'ios' ? 'ios' : 'android';

/** The host of this browser page. */
export const phone = createHost({
  platform,
  config: {
    env: 'preview',
    ecServer: `${location.origin}/platform`,
    pictureStore: `${location.origin}/platform/pictures`,
    timeout: 15_000,
    appVersion: '2.6.10',
    wechatAppId: 'preview',
  },
  storage: localStorage,
  user: sampleUser,
  emit: (event, payload) => {
    DeviceEventEmitter.emit(event, payload);
  },
  statusBarHeight: platform === 'ios' ? 47 : 28,
});
