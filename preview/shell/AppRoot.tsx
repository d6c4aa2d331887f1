import type { RouteParams } from '#/core/navigation/routeUri';
import { phone } from '../host/phone';
import { RegisteredRoot } from './RegisteredRoot';

type Props = { routeName: string; uri: string; params: RouteParams };

const properties = ({ uri, params }: Props) => ({
  protocolUri: uri,
  ...(phone.platform === 'ios' ? { content: { query: params } } : { query: { query: JSON.stringify(params) } }),
});

/** One page of the app. */
export const AppRoot = (props: Props) => <RegisteredRoot name={props.routeName} properties={properties(props)} />;
