// A phone in Node: what the native side gives to React Native, in a script realm of its own.
import { types } from 'node:util';
import vm from 'node:vm';
import { createClock } from './createClock.mjs';
import { createScreen } from './createScreen.mjs';

const size = { width: 375, height: 812, scale: 3, fontScale: 1 };
const constants = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 85, patch: 3 },
    isDisableAnimations: true,
    forceTouchAvailable: false,
    osVersion: '18',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
    Version: 34,
    Release: '14',
  },
  DeviceInfo: { Dimensions: { window: size, screen: size } },
  SourceCode: { scriptURL: '' },
  StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
  AppState: { initialAppState: 'active' },
};

/** A module that takes every call and says nothing. */
const silentModule = (name) =>
  new Proxy({}, { get: (_target, member) => () => (member === 'getConstants' ? (constants[name] ?? {}) : undefined) });

/** `modules` and the names of `views` are the host's own, which may still come; `onError` hears of everything that is thrown, caught or not. */
export const createPhone = ({ modules = {}, views = [], onError = () => undefined } = {}) => {
  const clock = createClock(onError);
  const screen = createScreen();
  const callable = new Map();
  const turboModule = (name) => {
    if (modules[name]) return modules[name];
    if (name === 'NativeMicrotasksCxx') return { queueMicrotask };
    if (name === 'NativeDOMCxx') return screen.dom;
    return silentModule(name);
  };
  const listen = (...said) => said.filter(types.isNativeError).forEach(onError);

  const context = vm.createContext({
    ...clock.globals,
    // The app silences its console as it starts; this one goes on listening.
    console: new Proxy({}, { get: () => listen }),
    performance: { now: clock.now },
    HermesInternal: { hasPromise: () => true },
    nativeModuleProxy: modules,
    nativeFabricUIManager: screen.manager,
    __turboModuleProxy: turboModule,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => Object.fromEntries(views.map((name) => [name, {}])),
    RN$registerCallableModule: (name, load) => callable.set(name, load),
    // React tells of what a page's error boundary has caught too.
    RN$handleException: (error) => {
      onError(error);
      return true;
    },
  });
  context.global = context;
  const SystemDate = vm.runInContext('Date', context);
  context.Date = class extends SystemDate {
    constructor(...time) {
      super(...(time.length > 0 ? time : [clock.now()]));
    }
    static now = clock.now;
  };
  return {
    context,
    pass: clock.pass,
    look: screen.look,
    run: (code, filename) => vm.runInContext(code, context, { filename }),
    /** A module of the app that native code may call. */
    callable: (name) => callable.get(name)(),
  };
};
