const tags = new WeakMap<Element, number>();
const elements = new Map<number, WeakRef<Element>>();
let newest = 0;

/** The number that names a view across the host's boundary, as on a phone. */
export const tagOf = (element: unknown) => {
  if (!(element instanceof Element)) return null;
  const known = tags.get(element);
  if (known) return known;
  newest += 1;
  tags.set(element, newest);
  elements.set(newest, new WeakRef(element));
  return newest;
};

export const inputOf = (tag: number) => {
  const element = elements.get(tag)?.deref();
  return element instanceof HTMLInputElement && element.isConnected ? element : undefined;
};
