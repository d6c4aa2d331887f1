/*
 * Shows a fixed page from the host's page store; without a store the address is empty, not a path
 * lacking its host.
 */
import { EnvConfig } from '#/core/host/EnvConfig';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { PlainPolicy } from './PlainPolicy';

const PAGE = '/test/engineTemplate/PRIVACY/20210203153122.html';

/** What the platform does for its users. */
export const PlatformServiceScreen = () => (
  <PlainPolicy address={EnvConfig.pageStore ? `${EnvConfig.pageStore}${PAGE}` : ''} />
);
PlatformServiceScreen.navigationOptions = () => createNavigationOptions('平台服务协议');
