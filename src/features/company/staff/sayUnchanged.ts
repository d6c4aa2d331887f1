import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { handleSubmitError } from '#/core/http/handleHttpError';
import { mayBeDone } from '#/core/http/refusals';

/** Reads the list again where a failed change may have been done all the same. Without network the page would only lose it. */
export const lookAgain = (failure: unknown) => {
  if (mayBeDone(failure)) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
};

/** Says why nothing has come of a change of the staff, as far as the phone knows. */
export const sayUnchanged = (failure: unknown, otherwise: string) => {
  handleSubmitError(failure, () => Toast.info(otherwise));
  lookAgain(failure);
};
