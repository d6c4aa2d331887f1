import { act } from '@testing-library/react-native';
import type { RouteName } from '#/core/navigation/routeNames';
import { testHost } from './seams';

/** An iPhone's swipe from the edge: the host closes the page above this one, and asks neither. */
export const swipeBack = (above: RouteName, below: RouteName) =>
  act(async () => {
    for (const moduleName of [above, below]) testHost.emit('navigation_appear', { moduleName });
  });
