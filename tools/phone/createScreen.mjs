/**
 * Keeps what React draws as plain trees in memory. React builds nodes through the manager, copies
 * them to change them, and hands over a finished set for each root tag. Looking at a page walks
 * the set last completed for its tag, so a tree still being built is not seen.
 */
const textOf = ({ name, props, children }) =>
  name === 'RCTRawText' ? (props.text ?? '') : children.map(textOf).join('');

const allBelow = (nodes) => nodes.flatMap((node) => [node, ...allBelow(node.children)]);

/**
 * A member that isn't listed reads as a function that does nothing, so calling it doesn't throw.
 */
const withSilence = (known) => new Proxy(known, { get: (_known, member) => known[member] ?? (() => undefined) });

/** What React Native draws on: it keeps the native views of each page, and lays nothing out. */
export const createScreen = () => {
  const roots = new Map();
  const manager = {
    createNode: (_tag, name, _root, props) => ({ name, props, children: [] }),
    // The copy needs an array of its own: appending to a shared one would also change the node it
    // came from.
    cloneNodeWithNewChildren: (node) => ({ ...node, children: [] }),
    cloneNodeWithNewProps: (node, props) => ({ ...node, props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node, props) => ({
      ...node,
      props: { ...node.props, ...props },
      children: [],
    }),
    appendChild: (parent, child) => {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (root, set) => void roots.set(root, set),
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
  const dom = {
    measure: (_node, answer) => answer(0, 0, 0, 0, 0, 0),
    measureInWindow: (_node, answer) => answer(0, 0, 0, 0),
    measureLayout: (_node, _relative, _fail, answer) => answer(0, 0, 0, 0),
    getBoundingClientRect: () => [0, 0, 0, 0],
  };
  return {
    manager: withSilence(manager),
    dom: withSilence(dom),
    /** The names of a page's views, and its texts as they are read. */
    look: (root) => {
      // A tag without a completed set gives empty lists. Text within text is read twice: "a"
      // holding a nested "b" gives "ab", then "b".
      const views = allBelow(roots.get(root) ?? []);
      return {
        views: views.map(({ name }) => name),
        texts: views.filter(({ name }) => /^RCT(Virtual)?Text$/.test(name)).map(textOf),
      };
    },
  };
};
