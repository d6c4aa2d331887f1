import { StyleSheet, Text, TextInput, View, type ViewStyle } from 'react-native-web';
import type { Node } from 'yoga-layout/load';
import { createNode, type LayoutStyle } from './createNode';
import { createText } from './createText';

/** A view with its twin in the phones' layout engine; `path` names the components that lead to it. */
export type ReadView = { element: HTMLElement; node: Node; path: string[]; style: LayoutStyle; children: ReadView[] };

/** What React keeps of each component and element that it has drawn. */
type Fiber = {
  type: unknown;
  stateNode: unknown;
  memoizedProps: { style?: ViewStyle } | null;
  child: Fiber | null;
  sibling: Fiber | null;
};

const drawnIn = (container: HTMLElement) => {
  const [, root] = Object.entries(container).find(([name]) => name.startsWith('__reactContainer$')) ?? [];
  return (root as { stateNode: { current: Fiber } } | undefined)?.stateNode.current.child ?? null;
};

/** The style that a phone gets, but for what only the browser knows: its safe area, and how thin a line it can draw. */
const styleOf = (drawn: CSSStyleDeclaration, { memoizedProps }: Fiber): LayoutStyle => {
  const known = Object.entries(StyleSheet.flatten(memoizedProps?.style) ?? {}).map(([name, value]) => {
    const isDrawn = /^border.*Width$/.test(name) || String(value).startsWith('var(');
    return [name, isDrawn ? Number.parseFloat(drawn[name as 'width']) : value];
  });
  return {
    ...Object.fromEntries(known),
    ...(drawn.overflow.includes('auto') && { overflow: 'scroll' }),
    ...(drawn.position === 'fixed' && { position: 'absolute' }),
  };
};

const add = (node: Node, parent: ReadView) => parent.node.insertChild(node, parent.node.getChildCount());

/** The views in some elements. What isn't React Native's own is taken as it is, and the views in it are a tree of their own. */
export const readViews = (containers: Iterable<HTMLElement>, bench: HTMLElement) => {
  const roots: ReadView[] = [];
  const addRoot = (element: HTMLElement) => {
    const style = { width: element.clientWidth, height: element.clientHeight };
    const root: ReadView = { element, node: createNode(style), path: [], style, children: [] };
    roots.push(root);
    return root;
  };
  const screen = addRoot(document.documentElement);

  /** `component` is React Native's own that draws the next element. */
  const read = (first: Fiber | null, parent: ReadView, path: string[], component?: Fiber) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const { type, stateNode: element, child } = fiber;
      if (type === View || type === Text || type === TextInput) read(child, parent, path, fiber);
      else if (!(element instanceof HTMLElement))
        read(child, parent, typeof type === 'function' && !component ? [...path, type.name] : path, component);
      else if (component) addView(element, component, parent, path, child);
      else {
        const { offsetWidth: width, offsetHeight: height } = element;
        if (element.offsetParent && getComputedStyle(element).position !== 'absolute')
          add(createNode({ width, height }), parent);
        read(child, addRoot(element), path);
      }
    }
  };

  const addView = (element: HTMLElement, component: Fiber, parent: ReadView, path: string[], inner: Fiber | null) => {
    const drawn = getComputedStyle(element);
    const style = styleOf(drawn, component);
    const isText = component.type !== View;
    const node = isText ? createText(element, style, bench) : createNode(style);
    const view: ReadView = { element, node, path, style, children: [] };
    // Only a dialog's window is fixed: it lies on the screen, wherever it was opened.
    const home = drawn.position === 'fixed' ? screen : parent;
    add(node, home);
    home.children.push(view);
    if (!isText) read(inner, view, path);
  };

  for (const container of containers) read(drawnIn(container), addRoot(container), []);
  return roots;
};
