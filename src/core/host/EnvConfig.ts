import { host } from './modules';

type Environment = Partial<{
  env: string;
  logLevel: string;
  timeout: number | string;
  rongCloudAppKey: string;
  buglyIOSAppId: string;
  buglyAndroidAppId: string;
  growingIoId: string;
  growingIoAndroidScheme: string;
  growingIoIosScheme: string;
  imServer: string;
  ecServer: string;
  ecZevoServer: string;
  updateUrl: string;
  velkUploadPrefix: string;
  proxyUri: string;
  codePushKey: string;
  pingAnPath: string;
  /** Deployment settings of this app. */
  appVersion: string;
  wechatAppId: string;
  pictureStore: string;
  /** Where the pictures of company documents lie; ends in "/". */
  documentStore: string;
  /** Where good examples of a certification's pictures lie; ends in "/". */
  certificationSamples: string;
  /** The store's host for web pages. */
  pageStore: string;
  /** Who runs the platform, as agreements name them, and where they are registered. */
  operatorName: string;
  operatorAddress: string;
  /** The decoding service in the host's messenger. */
  transcodeServiceTeam: string;
  /** The platform's site for desks, as users would type it. */
  pcSite: string;
  /** Under which number the app is filed, and the site where that can be looked up. */
  filingNumber: string;
  filingPortal: string;
}>;

/** The host's configuration, read once at start-up. */
export const EnvConfig: Environment = host.ECEnviromentConfig?.config ?? {};
