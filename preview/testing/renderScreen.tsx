import { act, render } from '@testing-library/react-native';
import type { Screen } from '#/app/Screen';
import { withNavigation } from '#/app/withNavigation';
import type { ParamsOf } from '#/core/navigation/ownPages';
import type { RouteName } from '#/core/navigation/routeNames';
import { buildRouteUri } from '#/core/navigation/routeUri';
import { testHost } from './seams';

/** Opens a screen under its route name as the host does, with the real store and requests. */
export const renderScreen = async <Name extends RouteName>(
  Screen: Screen,
  routeName: Name,
  params: ParamsOf<Name> = {},
) => {
  const Page = withNavigation(Screen);
  // iOS gives the parameters as a record, Android as a text.
  const given = { content: { query: params }, query: { query: JSON.stringify(params) } };
  const page = render(<Page protocolUri={buildRouteUri(routeName, params)} {...given} />);
  await act(async () => testHost.emit('navigation_appear', { moduleName: routeName }));
  return page;
};
