/*
 * Wraps the host's util module, whose calls mostly answer through a callback, so that callers can
 * await them. Calls that go through `hostAnswer` reject when the module is absent; the others do
 * nothing then.
 */
import { isAndroid } from '#/core/device/platform';
import { onDeviceEvent } from '#/core/events/deviceEvents';
import { host, hostAnswer, type PageOptions } from './modules';

type Callback = (answer: unknown) => void;
type Call = ((answer: Callback) => void) | undefined;

/** The host's answer, or a failure that carries it when it says no. */
const confirmed = async (call: Call) => {
  const answer = await hostAnswer(call);
  // A falsy answer such as `false` or `''` is itself what gets thrown, so a catcher may receive
  // something that is no `Error`.
  if (!answer) throw answer;
  return answer;
};

/**
 * For calls that answer with JSON text. An empty answer is thrown as it came, and malformed text
 * rejects with the parser's `SyntaxError`.
 */
const parsed = async (call: ((answer: (text: string) => void) => void) | undefined) => {
  const answer = await hostAnswer(call);
  if (!answer) throw answer;
  return JSON.parse(answer) as unknown;
};

const util = () => host.ECUtil;

export const NativeUtil = {
  getUserInfo: () => parsed(util()?.getUserInfo),
  // The `util() &&` hands on undefined when the module is absent, so the promise rejects. The
  // arrow function alone would call nothing and leave it pending for good.
  updateUserInfo: (fields: object) => confirmed(util() && ((answer) => util()?.updateUserInfo(fields, answer))),
  refreshUserInfo: () => confirmed(util()?.refreshUserInfo),
  updateAddressInfo: (location: object) =>
    confirmed(util() && ((answer) => util()?.updateAddressInfo(location, answer))),
  // Not `confirmed`: a falsy answer resolves here like any other.
  dispatchNativeLogout: () => hostAnswer(util()?.logout),
  registerNavConfig: (options: Record<string, PageOptions> = {}) => util()?.registerNavConfig(options),
  setTitle: (title: string, index: number) => util()?.setTitle({ title, index }),
  checkCameraAuthor: (answer: (allowed: boolean) => void) => util()?.checkCameraAuthor(answer),
  checkPhotoAuthor: (answer: (allowed: boolean) => void) => util()?.checkPhotoAuthor(answer),
  getAppAllVersions: () => hostAnswer(util()?.getAppAllVersions),
  getVirtualKeyHeight: () => hostAnswer(util()?.getVirtualKeyHeight),
  addLoginSucceListener: (listener: (payload: unknown) => void) => onDeviceEvent('LOGIN_SUCCESS', listener),
  fetchContacts: () => hostAnswer(util()?.fetchContacts),
  getCurrentHomeTab: () => hostAnswer(util()?.getCurrentHomeTab),
  getECZevoToken: () => parsed(util()?.getECZevoToken),
  getAccessToken: () => util()?.getAccessToken?.(),
  checkToShowPolicyAlert: (...args: unknown[]) => util()?.checkToShowPolicyAlert(...args),
  showJoinCompanyDialog: (...args: unknown[]) => util()?.showJoinCompanyDialog(...args),
  getDisplayEnd: () => {
    try {
      return isAndroid ? util()?.getDisplayEnd?.() : 'iOS';
    } catch {
      return '';
    }
  },
};
