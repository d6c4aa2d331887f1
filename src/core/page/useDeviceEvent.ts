import { useEffect, useEffectEvent } from 'react';
import { onDeviceEvent } from '#/core/events/deviceEvents';
import { isInFront } from './openPages';
import { usePage } from './PageContext';

type Options = {
  /** Hear the event only while the user sees this page: for events between the pieces of one screen. */
  whileInFront?: boolean;
};

/** Hears a device event for as long as the component is mounted. */
export const useDeviceEvent = <Payload = unknown>(
  name: string,
  listener: (payload: Payload) => void,
  { whileInFront = false }: Options = {},
) => {
  const page = usePage();
  const hear = useEffectEvent((payload: Payload) => {
    if (!whileInFront || !page || isInFront(page)) listener(payload);
  });
  useEffect(() => {
    const subscription = onDeviceEvent<Payload>(name, hear);
    return () => subscription.remove();
  }, [name]);
};
