import { type DeviceEvents, onDeviceEvent } from '#/core/events/deviceEvents';

/** What the pages tell one another by these events in each test, in order. */
export const listenTo = (...names: (keyof DeviceEvents)[]) => {
  const heard: [name: string, payload: unknown][] = [];
  beforeEach(() => {
    heard.length = 0;
  });
  for (const name of names) onDeviceEvent(name, (payload) => heard.push([name, payload]));
  return heard;
};
