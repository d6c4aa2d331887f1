import { DeviceEventEmitter } from 'react-native';

/**
 * The channel that all open pages and the host share. Every page hears every event, covered pages
 * and a second page of the same route too.
 */
export const emitDeviceEvent = (name: string, payload?: unknown) => {
  DeviceEventEmitter.emit(name, payload);
};

export const onDeviceEvent = <Payload = unknown>(name: string, listener: (payload: Payload) => void) =>
  DeviceEventEmitter.addListener(name, listener);
