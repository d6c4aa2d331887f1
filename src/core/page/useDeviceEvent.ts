import { useEffect, useEffectEvent } from 'react';
import { type DeviceEvents, type Heard, onDeviceEvent } from '#/core/events/deviceEvents';
import { isInFront, isNamedBy, type OpenPage } from './openPages';
import { usePage } from './PageContext';

const hearers = {
  /** Only while the user sees this page: for events between the pieces of one screen. */
  inFront: isInFront,
  /** Only the newest page of its route: for a choice that a page above it hands back. */
  newest: (page: OpenPage) => isNamedBy(page, page.routeName),
};

/** Hears a device event for as long as the component is mounted. */
export const useDeviceEvent = <Name extends keyof DeviceEvents>(
  name: Name,
  listener: Heard<Name>,
  { heardBy }: { heardBy?: keyof typeof hearers } = {},
) => {
  const page = usePage();
  const hear = useEffectEvent<Heard<Name>>((payload) => {
    if (!heardBy || !page || hearers[heardBy](page)) listener(payload);
  });
  useEffect(() => {
    const subscription = onDeviceEvent(name, hear);
    return () => subscription.remove();
  }, [name]);
};
