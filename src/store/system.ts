/*
 * Holds the app-wide switches for notifications, network and WeChat. Actions either merge several
 * fields or set a single one, and a reset restores the initial values around the user's own
 * switch.
 */
import { actionTypes } from './actionTypes';
import type { AnyAction } from './anyAction';

export type SystemState = {
  /** The user's own switch; it survives signing out. */
  isMessageNotification: boolean;
  isWXRegister: boolean;
  isNetworkConnected: boolean;
  isSystemNotificationOpened: boolean;
};

const initialSystem: SystemState = {
  isMessageNotification: true,
  isWXRegister: false,
  isNetworkConnected: true,
  isSystemNotificationOpened: false,
};

export const system = (state: SystemState = initialSystem, action: AnyAction): SystemState => {
  switch (action.type) {
    case actionTypes.UPDATE_SYSTEM:
      // Fields that the action does not name keep their value.
      return { ...state, ...(action.system as Partial<SystemState>) };
    case actionTypes.RESET_ALL:
      return { ...initialSystem, isMessageNotification: state.isMessageNotification };
    case actionTypes.MESSAGE_NOTIFICATION:
      return { ...state, isMessageNotification: action.isMessageNotification as boolean };
    case actionTypes.REFRESH_WX_CONNECT_STATE:
      return { ...state, isWXRegister: action.isRegister as boolean };
    default:
      // Returning the same object for foreign actions spares components that select from it a
      // redraw.
      return state;
  }
};
