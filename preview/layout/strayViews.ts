import { type ReadView, readViews } from './readViews';

type Place = { left: number; top: number; width: number; height: number };
type PlacedView = { name: string; browser: Place; phone: Place; children: PlacedView[] };

const nameOf = ({ element: { textContent: text }, path, style }: ReadView) =>
  [path.slice(-3).join(' › '), text && `“${text.slice(0, 30)}”`, JSON.stringify(style)].filter(Boolean).join(' ');

const place = (view: ReadView, parent: HTMLElement): PlacedView => ({
  name: nameOf(view),
  browser: {
    left: view.element.offsetLeft + parent.clientLeft,
    top: view.element.offsetTop + parent.clientTop,
    width: view.element.offsetWidth,
    height: view.element.offsetHeight,
  },
  phone: view.node.getComputedLayout(),
  children: view.children.map((child) => place(child, view.element)),
});

/** The browser tells whole units. */
const ROUNDING = 1.5;

const differs = ({ browser, phone }: PlacedView, ...sides: (keyof Place)[]) =>
  sides.some((side) => Math.abs(browser[side] - phone[side]) > ROUNDING);

/**
 * Where to look first: a view is as wide as the one around it allows, as high as what it holds, and lies where the others
 * leave room.
 */
const isCause = (view: PlacedView, siblings: PlacedView[], parent?: PlacedView) =>
  (differs(view, 'width') && !(parent && differs(parent, 'width'))) ||
  (differs(view, 'height') && !view.children.some((child) => differs(child, 'height'))) ||
  (differs(view, 'left', 'top') && ![...siblings, parent ?? view].some((other) => differs(other, 'width', 'height')));

const describe = ({ left, top, width, height }: Place) =>
  `${Math.round(width)} × ${Math.round(height)} at ${Math.round(left)}, ${Math.round(top)}`;

const causesAmong = (views: PlacedView[], parent?: PlacedView): string[] =>
  views.flatMap((view) => [
    ...(isCause(view, views, parent)
      ? [`${view.name}\n  browser: ${describe(view.browser)}; phone: ${describe(view.phone)}`]
      : []),
    ...causesAmong(view.children, view),
  ]);

/** The views on the screen that a phone would lay out otherwise, without those that only follow from others. */
export const strayViews = () => {
  const bench = document.createElement('div');
  bench.style.cssText = 'position: fixed; visibility: hidden';
  document.body.append(bench);
  const roots = readViews(document.querySelectorAll<HTMLElement>('.page[data-covered=false] > .root > .root'), bench);
  const placed = roots.map(({ element, node, children }) => {
    node.calculateLayout(undefined, undefined);
    return children.map((child) => place(child, element));
  });
  for (const { node } of roots) node.freeRecursive();
  bench.remove();
  // React promises nobody where it keeps them: a check that finds none would always pass.
  if (placed.flat().length === 0) throw new Error('The screen has no view of the app');
  return placed.flatMap((views) => causesAmong(views));
};
