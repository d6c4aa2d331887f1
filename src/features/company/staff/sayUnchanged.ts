import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { handleSubmitError } from '#/core/http/handleHttpError';
import { wasRefused } from '#/core/http/refusals';

/** Says why nothing has come of a change of the staff. If it may have been done all the same, the list shows it. */
export const sayUnchanged = (failure: unknown, otherwise: string) => {
  handleSubmitError(failure, () => Toast.info(otherwise));
  if (!wasRefused(failure)) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
};
