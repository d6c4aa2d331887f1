import type { LifecycleEventName } from './LifecycleEventName';
import type { ZuEventName } from './ZuEventName';

/** An event that says all by its name. */
export type Bare = undefined;

/** What an event is sent with. */
export type PayloadOf<Events, Name extends keyof Events> = undefined extends Events[Name]
  ? [payload?: Events[Name]]
  : [payload: Events[Name]];

/** A page of the app or of the host, by its route name. */
export type LifecycleEvent = { moduleName?: string };
type OfKeyboard = { /** The field that it types into. */ tag?: number };
type OfInquiry = { inquiryId?: string };

/** What the host posts on the device channel, and what it carries. */
export type HostEvents = {
  [LifecycleEventName.NAVIGATION_APPEAR]: LifecycleEvent;
  [LifecycleEventName.NAVIGATION_DISAPPEAR]: LifecycleEvent;
  /** The app came back to the front, on iOS, with this page on show. */
  [ZuEventName.NAVIGATION_BACKGROUND]: LifecycleEvent;
  /** The Android back key, pressed on this page. */
  velkHardwareBackPress: LifecycleEvent;
  /** On Android, where a field doesn't know by itself. */
  showCustomKeyboard: OfKeyboard;
  hideCustomKeyboard: OfKeyboard;
  LOGIN_SUCCESS: unknown;

  /** Typed on "user/inputPaymentPassword"; without one the user has given up. */
  [ZuEventName.ON_PASSWORD_INPUT]: { password?: unknown };
  [ZuEventName.RESET_VELKPAY_PASSWORD_SUCCESS]: Bare;
  /** A discount card was bought: the settlement is worth less now. */
  [ZuEventName.DISCOUNT_CARD_ORDER_SUCCESS]: Bare;
  /** Other quotes were chosen for the purchase that is being confirmed. */
  REFRESH_PURCHASE_CONFIRM: Bare;
  /** `SELECTED_ITEM_ADDRESS` as the host's pages may call it. */
  selectedItemAddress: { itemAddress?: unknown };

  /** These tabs load anew and from the top, or bring one row up to date. */
  [ZuEventName.UPDATE_INQUIRY_TAB_SCREEN]: Bare;
  [ZuEventName.UPDATE_INQUIRY_LIMIT_TIMES]: Bare;
  [ZuEventName.UPDATE_INQUIRY_ITEM]: OfInquiry;
  [ZuEventName.UPDATE_ACCIDENT_LIST_TAB_SCREEN]: Bare;
  /** The decoders of an inquiry may have new questions. */
  showSupplementDialog: OfInquiry;
};

/** One of them, as it is posted. */
export type HostEvent = {
  [Name in keyof HostEvents]: [name: Name, ...payload: PayloadOf<HostEvents, Name>];
}[keyof HostEvents];
