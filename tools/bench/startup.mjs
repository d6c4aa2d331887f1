// Which modules run while an app starts, before its first page is opened.
import path from 'node:path';
import vm from 'node:vm';
import metro from 'metro';
import { root } from '../machine.mjs';

const bundleText = async (entry, names) => {
  const config = await metro.loadConfig({ cwd: root, config: path.join(root, 'metro.config.cjs') });
  const createModuleIdFactory = () => {
    const ids = new Map();
    return (file) => {
      if (!ids.has(file)) ids.set(file, ids.size);
      names.set(ids.get(file), path.relative(root, file));
      return ids.get(file);
    };
  };
  const reporter = { update: () => undefined };
  const { code } = await metro.runBuild(
    { ...config, reporter, serializer: { ...config.serializer, createModuleIdFactory } },
    { entry, platform: 'ios', dev: false, minify: false },
  );
  return code;
};

/** A native side that has every module and says nothing. */
const nativeSide = () => {
  const answers = {
    PlatformConstants: {
      reactNativeVersion: { major: 0, minor: 85, patch: 3 },
      forceTouchAvailable: false,
      osVersion: '18',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
    },
    DeviceInfo: {
      Dimensions: {
        window: { width: 375, height: 812, scale: 3, fontScale: 1 },
        screen: { width: 375, height: 812, scale: 3, fontScale: 1 },
      },
    },
    SourceCode: { scriptURL: '' },
  };
  return (name) =>
    new Proxy(
      {},
      { get: (_target, member) => (member === 'getConstants' ? () => answers[name] ?? {} : () => undefined) },
    );
};

/** Runs a bundle without a phone; gives the files whose modules ran, in order. */
export const modulesAtStart = async (entry) => {
  const names = new Map();
  const ran = [];
  const context = vm.createContext({
    console: { ...console },
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    queueMicrotask,
    performance,
    AbortController,
    URL,
    URLSearchParams,
  });
  const module = nativeSide();
  context.global = context;
  context.__turboModuleProxy = module;
  context.RN$Bridgeless = true;
  context.RN$registerCallableModule = () => undefined;
  context.nativeFabricUIManager = module('UIManager');
  let define;
  Object.defineProperty(context, '__d', {
    configurable: true,
    get:
      () =>
      (factory, id, ...rest) =>
        define(
          (...args) => {
            ran.push(names.get(id));
            return factory(...args);
          },
          id,
          ...rest,
        ),
    set: (real) => {
      define = real;
    },
  });
  vm.runInContext(await bundleText(entry, names), context);
  return ran;
};
