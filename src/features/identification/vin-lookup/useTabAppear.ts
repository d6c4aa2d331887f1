import { LifecycleEventName } from '#/core/events/LifecycleEventName';
import { RouteNames } from '#/core/navigation/routeNames';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';

/** Each time the host shows the tab, also on the way back from the pages above it. */
export const useTabAppear = (appear: () => void) =>
  useDeviceEvent(LifecycleEventName.NAVIGATION_APPEAR, (page) => {
    if (page?.moduleName === RouteNames.InquiryTab) appear();
  });
