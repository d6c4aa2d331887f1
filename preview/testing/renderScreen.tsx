import { act, render } from '@testing-library/react-native';
import { navigators } from '#/app/navigators';
import { withNavigation } from '#/app/withNavigation';
import type { RouteName } from '#/core/navigation/routeNames';
import { buildRouteUri, type RouteParams } from '#/core/navigation/routeUri';
import { testHost } from './seams';

/** Opens a page of the app as the host does, with its real screen, store and requests. */
export const renderScreen = async (routeName: RouteName, params: RouteParams = {}) => {
  const Page = withNavigation(navigators[routeName].screen());
  const page = render(<Page protocolUri={buildRouteUri(routeName, params)} content={{ query: params }} />);
  await act(async () => testHost.emit('navigation_appear', { moduleName: routeName }));
  return page;
};
