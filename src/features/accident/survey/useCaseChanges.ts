import { DeviceEventName } from '#/core/events/DeviceEventName';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';

/** Hears whenever another page has changed a case. */
export const useCaseChanges = (onChange: () => void) => {
  useDeviceEvent(DeviceEventName.SURVEY_FINISH, onChange);
  useDeviceEvent(DeviceEventName.SAVE_THIRD_CAR, onChange);
  useDeviceEvent(DeviceEventName.SUBMIT_THIRD_CAR, onChange);
  useDeviceEvent(DeviceEventName.UPDATECARINFO_SUCCESS, onChange);
};
