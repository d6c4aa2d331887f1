/*
 * Builds the host modules that stand for a phone's hardware and system dialogs, out of four
 * functions handed in by the caller. Whatever needs a person's decision goes through `ask` and
 * comes back as a promise, whatever merely happens goes to `record`, and a jump to another page
 * goes to `open`. The date picker's settings and the clipboard text live in the closure, so they
 * last from call to call for as long as the returned object is used.
 */
import type { HostModules, PayAnswer } from '#/core/host/modules';
import { buildRouteUri, type RouteParams } from '#/core/navigation/routeUri';

type Calls = {
  /**
   * The caller picks `Value` and nothing checks it at run time, so it must match what the
   * answering side really gives.
   */
  ask: <Value>(module: string, method: string, args: unknown[]) => Promise<Value>;
  record: (kind: string, values?: Record<string, unknown>) => void;
  open: (uri: string) => void;
  /**
   * The method comes first here and the module second, the reverse of `ask`. Both are strings, so
   * the compiler won't notice a swap.
   */
  isAllowed: (method: string, module: string) => boolean;
};

/** What the pay module is told by the app that a payment was handed to. */
export type ToldOfPayment = { answer: PayAnswer };

/** What the date picker is shown with; dates are texts of milliseconds. */
export type DateQuestion = { max: string; min: string; value: string; title: string };

/** The host's device services. What a person would decide on the phone is asked. */
export const deviceModules = ({ ask, record, open, isAllowed }: Calls) => {
  // Each setter overwrites one field and nothing resets them: a title set for one question is
  // still there for the next unless it is set again.
  const date: DateQuestion = { max: '', min: '', value: '', title: '' };
  const setDate = (name: keyof DateQuestion) => (text: string) => {
    date[name] = text;
  };
  let clipboard = '';
  // For `install` the second argument is the keyboard type, and it is recorded as `text` too;
  // `backSpace` and `clearAll` leave it undefined.
  const keyboard = (operation: string) => (tag: number, text?: string) => record('keyboard', { operation, tag, text });

  return {
    ECVinScanModule: {
      startScanVinCode: (type) => ask('ECVinScanModule', 'startScanVinCode', [type]),
      startScanAlbum: () => ask('ECVinScanModule', 'startScanAlbum', []),
    },
    ECVINAlertModal: { show: () => void ask('ECVINAlertModal', 'show', []) },
    ECDatePicker: {
      setMaxDate: setDate('max'),
      setMinDate: setDate('min'),
      setValue: setDate('value'),
      setTitle: setDate('title'),
      // The copy fixes the question as it stands now, so a setter called while it is open can't
      // alter it.
      show: () => ask('ECDatePicker', 'show', [{ ...date }]),
      hide: () => record('device', { module: 'ECDatePicker', method: 'hide' }),
    },
    ECLocation: { requestMapLocation: () => ask('ECLocation', 'requestMapLocation', []) },
    ECMapUtil: { startMapNavigation: (...args) => void ask('ECMapUtil', 'startMapNavigation', args) },
    ECMediaBrowser: {
      startCamera: (...args) => ask('ECMediaBrowser', 'startCamera', args),
      startCameraAndVideo: (...args) => ask('ECMediaBrowser', 'startCameraAndVideo', args),
      showMedia: (...args) => ask('ECMediaBrowser', 'showMedia', args),
    },
    ECImageBrowser: {
      showImages: (...args) => void ask('ECImageBrowser', 'showImages', args),
      // Asked under the name `showImages` as well, so one answer serves both entry points.
      showImagesAndroid: (...args) => void ask('ECImageBrowser', 'showImages', args),
    },
    ECInquiryRouteHandleModel: {
      handleInquiryDetailWithQuery: (query) =>
        open(buildRouteUri('inquiry/quotationResult', query as RouteParams, 'native')),
    },
    ECLog: {
      info: (text) => record('log', { level: 'info', text }),
      error: (text) => record('log', { level: 'error', text }),
    },
    ECNotification: {
      isNotificationEnabled: async () => true,
      goToSetNotification: () => record('device', { module: 'ECNotification', method: 'goToSetNotification' }),
    },
    Clipboard: {
      setString: (text) => {
        clipboard = text;
        record('clipboard', { text });
      },
      getString: async () => clipboard,
    },
    RNMapsAirModule: {},
    VelkPay: {
      // Some apps return without a word: then nothing is answered.
      pay: (payment, answer) =>
        void ask<ToldOfPayment | undefined>('VelkPay', 'pay', [payment]).then((told) => {
          // Without an answer the callback is never called, so the app has to cope with silence.
          if (told) answer(told.answer);
        }),
      checkInstallAlipay: async () => isAllowed('checkInstallAlipay', 'VelkPay'),
    },
    CustomKeyboard: {
      install: keyboard('install'),
      insertText: keyboard('insertText'),
      backSpace: keyboard('backSpace'),
      clearAll: keyboard('clearAll'),
    },
  } satisfies Partial<HostModules>;
};

/** Modules of packages that hosts link, which the app reaches through those packages alone. */
export const linkedModules = ({ ask }: Pick<Calls, 'ask'>) => ({
  ImagePicker: {
    launchCamera: (options: object) => ask('ImagePicker', 'launchCamera', [options]),
    launchImageLibrary: (options: object) => ask('ImagePicker', 'launchImageLibrary', [options]),
  },
});
