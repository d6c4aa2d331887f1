/*
 * Joins one route to the registered component of the same name, giving it root properties built
 * from the platform and the route's props.
 */
import type { RouteParams } from '#/core/navigation/routeUri';
import { phone } from '../host/phone';
import { rootProperties } from '../host/rootProperties';
import { RegisteredRoot } from './RegisteredRoot';

type Props = { routeName: string; uri: string; params: RouteParams };

/** One page of the app. */
export const AppRoot = (props: Props) => (
  <RegisteredRoot name={props.routeName} properties={rootProperties(phone.platform, props)} />
);
