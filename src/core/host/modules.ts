import { NativeModules } from 'react-native';

export type StackEntry = { moduleName: string };
export type MapPosition = {
  latitude: number;
  longitude: number;
  cityGeoId?: string;
  cityGeoName?: string;
  name?: string;
};
export type ScannedVin = { vinCode: string; imagePath?: string };
export type PickedPicture = { uri: string };
export type PickedMedia = { url: string; isVideo?: boolean };
export type MediaItem = {
  type: 'image' | 'video' | '3dimage';
  url: string;
  /** A video's poster. */
  thumbUrl?: string | null;
  transcodeStatus?: string | null;
  resourceValue?: string | null;
};
/** What the host's pay module is told of a payment; `extra` is JSON, by the product. */
export type PayRecord = Record<
  'payProduct' | 'payChannelType' | 'payChannelCode' | 'payType' | 'payChannelUniqueCode' | 'extra',
  string
>;
/**
 * What the app that makes a payment says of it, by the payment's product. A wrong word calls a paid order unpaid; an app that
 * returns without one needs no answer.
 */
export type PayAnswers = {
  /** 0 once it is paid. */
  WechatAPP: { errCode: number | string };
  WechatProgram: { isPaySuccess: boolean };
  /** The bare code of Alipay, "9000" once it is paid. */
  AlipayAPP: string;
  /** Paid, unpaid, or Alipay is not installed. */
  AlipayProgram: { status: 0 | 1 | 2 };
  /** A friend pays later: no answer is read. */
  PayForOther: undefined;
};
export type PayAnswer = PayAnswers[keyof PayAnswers];
export type PageOptions = { hidden?: boolean; swipePopDisable?: boolean };
type Answer<Value> = (answer: Value) => void;

/** All that the host app offers to the screens. */
export type HostModules = {
  ECAction: {
    performWithUri: (uri: string) => void;
    replaceWithUri: (uri: string) => void;
    pop: (count: number, animated: boolean) => void;
    popToTop: () => void;
    getLastestStackIndex: (uri: string, answer: Answer<number>) => void;
    getStackLength: (answer: Answer<number>) => void;
    getStacks: (answer: Answer<StackEntry[]>) => void;
  };
  ECUtil: {
    getUserInfo: (answer: Answer<string>) => void;
    updateUserInfo: (fields: object, answer: Answer<unknown>) => void;
    refreshUserInfo: (answer: Answer<unknown>) => void;
    updateAddressInfo: (location: object, answer: Answer<unknown>) => void;
    logout: (answer: Answer<unknown>) => void;
    registerNavConfig: (options: Record<string, PageOptions>) => void;
    setTitle: (title: { title: string; index: number }) => void;
    checkCameraAuthor: (answer: Answer<boolean>) => void;
    checkPhotoAuthor: (answer: Answer<boolean>) => void;
    getAppAllVersions: (answer: Answer<string>) => void;
    getVirtualKeyHeight: (answer: Answer<number>) => void;
    getAccessToken: () => Promise<string | null> | string | null;
    getECZevoToken: (answer: Answer<string>) => void;
    fetchContacts: (answer: Answer<unknown>) => void;
    getCurrentHomeTab: (answer: Answer<unknown>) => void;
    getDisplayEnd: () => unknown;
    checkToShowPolicyAlert: (...args: unknown[]) => unknown;
    showJoinCompanyDialog: (...args: unknown[]) => unknown;
  };
  ECEnviromentConfig: { config?: Record<string, string | number> };
  ECAsyncStorage: {
    getItem: (key: string) => Promise<string | null>;
    setItem: (key: string, value: string) => Promise<unknown>;
    removeItem: (key: string) => Promise<unknown>;
    mergeItem: (key: string, value: string) => Promise<unknown>;
  };
  ECToast: Record<'info' | 'success' | 'fail', (text: string, seconds: number) => void>;
  ECLoading: { show: () => void; hide: () => void };
  DeviceEventManager: { invokeDefaultBackPressHandler: () => void };
  SharedEmitter: { emit: (event: string, payload?: unknown) => void };
  CustomKeyboard: {
    install: (tag: number, type: string) => void;
    insertText: (tag: number, text: string) => void;
    backSpace: (tag: number) => void;
    clearAll: (tag: number) => void;
  };
  ECVinScanModule: {
    startScanVinCode: (type: number) => Promise<ScannedVin | null>;
    startScanAlbum: () => Promise<unknown>;
  };
  ECDatePicker: {
    setMaxDate: (milliseconds: string) => void;
    setMinDate: (milliseconds: string) => void;
    setValue: (milliseconds: string) => void;
    setTitle: (title: string) => void;
    show: () => Promise<string>;
    hide: () => void;
  };
  ECInquiryRouteHandleModel: { handleInquiryDetailWithQuery: (query: object) => void };
  ECVINAlertModal: { show: () => void };
  ECLocation: { requestMapLocation: () => Promise<MapPosition | null> };
  ECMapUtil: { startMapNavigation: (latitude: string, longitude: string, address: string) => void };
  ECMediaBrowser: {
    startCamera: (flag: boolean, count: number, value: number, edit: boolean) => Promise<PickedPicture[]>;
    startCameraAndVideo: (title: string, count: number, seconds: number, edit: boolean) => Promise<PickedMedia[]>;
    showMedia: (
      title: string,
      index: number,
      media: MediaItem[],
      canDelete: boolean,
      event: string,
    ) => Promise<unknown>;
  };
  ECImageBrowser: {
    showImages: (urls: string[], index: number) => void;
    showImagesAndroid: (urls: string[], index: number, extra: string) => void;
  };
  ECLog: Record<'info' | 'error', (text: string) => void>;
  ECNotification: { isNotificationEnabled: () => Promise<boolean>; goToSetNotification: () => void };
  /** The system's, which React Native itself brings to every host. */
  Clipboard: { setString: (text: string) => void; getString: () => Promise<string> };
  /** Comes with react-native-maps, which can't even be loaded without it. */
  RNMapsAirModule: object;
  /** Its answer to a payment may never come: some apps return without a word. */
  VelkPay: {
    pay: (record: PayRecord, answer: Answer<PayAnswer>) => void;
    checkInstallAlipay: () => Promise<boolean>;
  };
  WeChatSDK: { registerApp: (appId: string) => Promise<boolean>; isInstalled: () => Promise<boolean> };
};

/** The host's modules by name. One that this host lacks is absent: callers ask with `?.`. */
export const host = NativeModules as Partial<HostModules>;

/** A module that a call can't do without: it fails when the host lacks it. */
export const hostModule = <Name extends keyof HostModules>(name: Name): HostModules[Name] => {
  const module = host[name];
  if (!module) throw new Error(`The host does not offer ${name}`);
  return module;
};

/** The answer to a host call that calls back; it fails when the host lacks the module. */
export const hostAnswer = <Value>(call: ((answer: Answer<Value>) => void) | undefined) =>
  new Promise<Value>((resolve, reject) => {
    if (call) call(resolve);
    else reject(new Error('The host does not offer this call'));
  });
