import { emitDeviceEvent } from './deviceEvents';
import { SharedEmitter } from './SharedEmitter';

/** Tells the host's pages and the app's own. */
export const tellPages = (name: string) => {
  SharedEmitter.emit(name);
  emitDeviceEvent(name);
};
