import { useEffect, useRef } from 'react';
import { AppRegistry } from 'react-native-web';
import type { RouteParams } from '#/core/navigation/routeUri';
import { phone } from '../host/phone';

type Props = { routeName: string; uri: string; params: RouteParams };

const properties = ({ uri, params }: Props) => ({
  protocolUri: uri,
  ...(phone.platform === 'ios' ? { content: { query: params } } : { query: { query: JSON.stringify(params) } }),
});

type WebRegistry = {
  runApplication: (name: string, options: { rootTag: Element; initialProps: object }) => void;
  unmountApplicationComponentAtRootTag: (rootTag: Element) => void;
};
const registry = AppRegistry as unknown as WebRegistry;

/** One page of the app: a root of its own, in the script context that all share. */
export const AppRoot = (props: Props) => {
  const container = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page keeps what it was opened with
  useEffect(() => {
    const rootTag = document.createElement('div');
    rootTag.className = 'root';
    container.current?.append(rootTag);
    registry.runApplication(props.routeName, { rootTag, initialProps: properties(props) });
    return () => {
      // React can't take a root away while it draws another.
      setTimeout(() => registry.unmountApplicationComponentAtRootTag(rootTag));
    };
  }, []);
  return <div className="root" ref={container} />;
};
