import { emitDeviceEvent } from './deviceEvents';
import { SharedEmitter } from './SharedEmitter';
import type { ZuEventName } from './ZuEventName';

/** Tells the host's pages and the app's own. */
export const tellPages = (name: (typeof ZuEventName)['REFRESH_SUPPLEMENT_DATA' | 'UPDATE_SUPPLEMENT_INFO']) => {
  SharedEmitter.emit(name);
  emitDeviceEvent(name);
};
