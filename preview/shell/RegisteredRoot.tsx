import { useEffect, useRef } from 'react';
import { AppRegistry } from 'react-native-web';

type WebRegistry = {
  runApplication: (name: string, options: { rootTag: Element; initialProps: object }) => { unmount: () => void };
};
const registry = AppRegistry as unknown as WebRegistry;

/** A root that the app has registered, in the script context that all share. It keeps what it was opened with. */
export const RegisteredRoot = ({ name, properties }: { name: string; properties: object }) => {
  const container = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the host hands its properties over once
  useEffect(() => {
    const rootTag = document.createElement('div');
    rootTag.className = 'root';
    container.current?.append(rootTag);
    const application = registry.runApplication(name, { rootTag, initialProps: properties });
    return () => {
      // React can't take a root away while it draws another.
      setTimeout(() => application.unmount());
    };
  }, []);
  return <div className="root" ref={container} />;
};
