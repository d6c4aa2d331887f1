import { host } from './modules';

export const NotificationSettings = {
  /** Whether the app may show the system's notifications. */
  getNotificationEnabled: async () => host.ECNotification?.isNotificationEnabled() ?? false,
  goToSetNotification: () => host.ECNotification?.goToSetNotification(),
};
