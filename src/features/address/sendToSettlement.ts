import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';

/** Tells the settlement where its goods go. `isUpdate`: it has to work out anew how the goods travel. */
export const sendToSettlement = (address: { id: string }, isUpdate: boolean) =>
  emitDeviceEvent(DeviceEventName.AREA_ADDRESS_LIMIT, { address, isUpdate });
