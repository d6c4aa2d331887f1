import type { HostEvent } from '#/core/events/hostEvents';
import type { HostModules, PageOptions } from '#/core/host/modules';
import type { NativeUserInfo } from '#/core/host/userInfo';
import type { HostView } from '#/core/host/views';
import { buildRouteUri, type RouteParams } from '#/core/navigation/routeUri';
import { deviceModules, linkedModules } from './deviceModules';
import { readRoute, type TabGroup, tabGroups, tabsOf } from './routes';

export type LogEntry = { id: number; kind: string; [value: string]: unknown };

export type HostPage = { id: number; uri: string; kind: string; name: string; params: RouteParams; title?: string };

/** A device call that waits for a person, or for a test, to choose its answer. */
export type Question = { id: number; module: string; method: string; args: unknown[] };

export type HostState = {
  /** The pages above the tabs, the newest last. */
  pages: HostPage[];
  group: TabGroup;
  tab: number;
  toast?: { type: string; text: string } | undefined;
  isLoading: boolean;
  questions: Question[];
  user: NativeUserInfo;
  /** The text input that has a keyboard of the app's own. */
  keyboard?: { tag: number; type: string } | undefined;
};

type TextStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

type Options = {
  platform: 'android' | 'ios';
  config: Record<string, string | number>;
  storage: TextStore;
  user: NativeUserInfo;
  /** What the platform has changed in the user's record. */
  readUser: () => Promise<NativeUserInfo>;
  /** Delivers an event to the app's device channel. */
  emit: (...event: HostEvent) => void;
  statusBarHeight?: number;
};

const MAX_LOG = 500;

/** Plays the native host app: page stack, tabs, storage, user, toasts, overlay and device calls. */
export const createHost = ({ platform, config, storage, user, readUser, emit, statusBarHeight = 0 }: Options) => {
  let state: HostState = { pages: [], group: tabsOf(user), tab: 0, isLoading: false, questions: [], user };
  let nextId = 1;
  let navConfig: Record<string, PageOptions> = {};
  const log: LogEntry[] = [];
  const listeners = new Set<() => void>();
  const answers = new Map<string, unknown[]>();
  const waiting = new Map<number, (answer: unknown) => void>();

  const notify = () => {
    for (const listener of listeners) listener();
  };
  const change = (changed: Partial<HostState>) => {
    state = { ...state, ...changed };
    notify();
  };
  const record = (kind: string, values: Record<string, unknown> = {}) => {
    nextId += 1;
    log.push({ ...values, id: nextId, kind });
    if (log.length > MAX_LOG) log.shift();
    notify();
  };

  const tabsEntry = () => ({ moduleName: state.group.page });
  const shownName = () => state.pages.at(-1)?.name ?? state.group.tabs[state.tab]?.routeName ?? '';
  const stack = () => [tabsEntry(), ...state.pages.map(({ name }) => ({ moduleName: name }))];

  /** Changes what is shown and tells the pages, as the host does at every showing. */
  const show = (changed: Partial<HostState>) => {
    const before = shownName();
    change(changed);
    emit('navigation_disappear', { moduleName: before });
    // A page hears of its showing once it is mounted.
    setTimeout(() => emit('navigation_appear', { moduleName: shownName() }));
  };

  const open = (uri: string, keep: HostPage[]) => {
    const route = readRoute(uri);
    const group = tabGroups.find(({ page }) => route.kind === 'native' && page === route.name);
    if (group) {
      show({ pages: [], group, tab: Math.min(Number(route.params.tabIndex) || 0, group.tabs.length - 1) });
      return;
    }
    if (!route.kind || (route.kind === 'rn' && !Object.hasOwn(navConfig, route.name))) {
      record('unknown', { uri });
      return;
    }
    nextId += 1;
    show({ pages: [...keep, { id: nextId, uri, ...route }] });
  };

  /** A start link shows a tab among its tabs, the user's own first, and any other page above them. */
  const start = (uri: string) => {
    const { kind, name } = readRoute(uri);
    for (const group of kind === 'rn' ? [state.group, ...tabGroups] : []) {
      const tab = group.tabs.findIndex(({ routeName }) => routeName === name);
      if (tab >= 0) {
        show({ pages: [], group, tab });
        return;
      }
    }
    open(uri, state.pages);
  };

  const pop = (count: number) => {
    const closed = Math.min(count, state.pages.length);
    if (closed > 0) show({ pages: state.pages.slice(0, -closed) });
  };

  /** A device call: the answer set beforehand, or what a person chooses. */
  const ask = <Value>(module: string, method: string, args: unknown[]) => {
    record('device', { module, method, args });
    return new Promise<Value>((resolve, reject) => {
      const settle = (answer: unknown) => (answer instanceof Error ? reject(answer) : resolve(answer as Value));
      const prepared = answers.get(`${module}.${method}`);
      if (prepared?.length) {
        settle(prepared.shift());
        return;
      }
      nextId += 1;
      waiting.set(nextId, settle);
      change({ questions: [...state.questions, { id: nextId, module, method, args }] });
    });
  };

  const reply = (id: number, answer: unknown) => {
    waiting.get(id)?.(answer);
    waiting.delete(id);
    change({ questions: state.questions.filter((question) => question.id !== id) });
  };

  /** Permissions are given unless an answer set beforehand says otherwise. */
  const isAllowed = (method: string, module = 'ECUtil') => answers.get(`${module}.${method}`)?.shift() !== false;

  const refreshUser = async () => {
    try {
      const changed = await readUser();
      change({ user: { ...state.user, ...changed } });
      return true;
    } catch {
      return false;
    }
  };

  const toast = (type: string) => (text: string, seconds: number) => {
    record('toast', { type, text, seconds });
    const shown = { type, text };
    change({ toast: shown });
    setTimeout(() => {
      if (state.toast === shown) change({ toast: undefined });
    }, seconds * 1000);
  };

  const write = (operation: string, key: string, value?: string) => record('storage', { operation, key, value });

  const core = {
    ECAction: {
      performWithUri: (uri) => {
        record('navigate', { ...readRoute(uri), uri });
        open(uri, state.pages);
      },
      replaceWithUri: (uri) => {
        record('replace', { ...readRoute(uri), uri });
        open(uri, state.pages.slice(0, -1));
      },
      pop: (count, animated) => {
        record('pop', { count, animated });
        pop(count);
      },
      popToTop: () => {
        record('popToTop');
        pop(state.pages.length);
      },
      getLastestStackIndex: (uri, answer) => {
        const { name } = readRoute(uri);
        answer(stack().findLastIndex(({ moduleName }) => moduleName === name));
      },
      getStackLength: (answer) => answer(stack().length),
      getStacks: (answer) => answer(stack()),
    },
    ECUtil: {
      getUserInfo: (answer) => answer(JSON.stringify(state.user)),
      updateUserInfo: (fields, answer) => {
        record('user', { fields });
        change({ user: { ...state.user, ...fields } });
        answer(true);
      },
      refreshUserInfo: (answer) => void refreshUser().then(answer),
      updateAddressInfo: (location, answer) => {
        record('address', { location });
        answer(true);
      },
      logout: (answer) => {
        record('logout');
        answer(true);
      },
      registerNavConfig: (options) => {
        navConfig = options;
        record('config', { routes: Object.keys(options).length });
      },
      setTitle: ({ title, index }) => {
        record('title', { title, index });
        const pages = state.pages.map((page, position) => (position + 1 === index ? { ...page, title } : page));
        change({ pages });
      },
      checkCameraAuthor: (answer) => answer(isAllowed('checkCameraAuthor')),
      checkPhotoAuthor: (answer) => answer(isAllowed('checkPhotoAuthor')),
      getAppAllVersions: (answer) => answer(`v${config.appVersion}`),
      getVirtualKeyHeight: (answer) => answer(0),
      getAccessToken: () => 'preview-token',
      getECZevoToken: (answer) => answer('{}'),
      fetchContacts: (answer) => answer([]),
      getCurrentHomeTab: (answer) => answer(state.tab),
      getDisplayEnd: () => 'preview',
      checkToShowPolicyAlert: () => undefined,
      showJoinCompanyDialog: () => undefined,
    },
    ECEnviromentConfig: { config },
    ECAsyncStorage: {
      getItem: async (key) => storage.getItem(key),
      setItem: async (key, value) => {
        write('set', key, value);
        storage.setItem(key, value);
      },
      removeItem: async (key) => {
        write('remove', key);
        storage.removeItem(key);
      },
      mergeItem: async (key, value) => {
        write('merge', key, value);
        const merged = { ...JSON.parse(storage.getItem(key) || '{}'), ...JSON.parse(value || '{}') };
        storage.setItem(key, JSON.stringify(merged));
      },
    },
    ECToast: { info: toast('info'), success: toast('success'), fail: toast('fail') },
    ECLoading: {
      show: () => {
        record('loading', { isShown: true });
        change({ isLoading: true });
      },
      hide: () => {
        record('loading', { isShown: false });
        change({ isLoading: false });
      },
    },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => pop(1) },
    SharedEmitter: {
      emit: (name, payload) => {
        record('event', { name, payload });
        if (name === 'updateUserInfo') refreshUser();
        // The user had to bind a phone before anything else.
        if (name === 'bindPhoneSuccess') pop(1);
      },
    },
    WeChatSDK: {
      registerApp: async (appId) => {
        record('device', { module: 'WeChatSDK', method: 'registerApp', args: [appId] });
        return isAllowed('registerApp', 'WeChatSDK');
      },
      isInstalled: async () => isAllowed('isInstalled', 'WeChatSDK'),
    },
  } satisfies Partial<HostModules>;

  const host = {
    platform,
    statusBarHeight,
    log,
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /** Leads back to what is on show. */
    shownUri: () => state.pages.at(-1)?.uri ?? buildRouteUri(state.group.page, { tabIndex: state.tab }, 'native'),
    optionsOf: (name: string): PageOptions => navConfig[name] ?? {},
    record,
    change,
    emit,
    ask,
    reply,
    refreshUser,
    /** Sets what a device call gives next; an `Error` refuses it. */
    answer: (module: string, method: string, value?: unknown) => {
      const key = `${module}.${method}`;
      answers.set(key, [...(answers.get(key) ?? []), value]);
    },
    open: (uri: string) => {
      record('open', { ...readRoute(uri), uri });
      start(uri);
    },
    selectTab: (tab: number) => show({ tab }),
    /** The Android back key: it closes what the host itself has laid over the page, and else is the page's. */
    back: () => {
      const [question] = state.questions;
      if (question) reply(question.id, undefined);
      else emit('velkHardwareBackPress', { moduleName: shownName() });
    },
    /** An iPhone's swipe from the edge: it closes the page without asking it. */
    swipeBack: () => pop(navConfig[shownName()]?.swipePopDisable ? 0 : 1),
    /** The first showing, once the app has started. */
    showFirst: () => show({}),
    isAllowed,
    modules: {} as Partial<HostModules>,
    /** What it can draw within a page. */
    views: new Set<string>(['ECServiceLabelView', 'ECSuitDetailView', 'RnWebView'] satisfies HostView[]),
  };
  host.modules = { ...core, ...deviceModules(host), ...linkedModules(host) };
  return host;
};

export type Host = ReturnType<typeof createHost>;
