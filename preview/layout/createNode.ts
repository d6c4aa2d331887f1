/*
 * Turns a React Native style into a node of the Yoga layout engine. Each property goes through
 * `callFor`, which names a setter and its arguments or gives nothing, and `createNode` then makes
 * the call. The engine is loaded before the module finishes, so importers can create nodes without
 * waiting. All nodes share one config and belong to the caller, who has to free them.
 */
import * as Yoga from 'yoga-layout/load';

export type LayoutStyle = Record<string, unknown>;

const engine = await Yoga.loadYoga();
const config = engine.Config.create();
// As React Native's YogaLayoutableShadowNode sets it up, on a screen with three pixels to a unit.
config.setErrata(Yoga.Errata.All);
// Results are rounded to thirds of a unit: 10.2 becomes 31/3, about 10.33.
config.setPointScaleFactor(3);

const choices: Record<string, [setter: string, among: object]> = {
  alignContent: ['setAlignContent', Yoga.Align],
  alignItems: ['setAlignItems', Yoga.Align],
  alignSelf: ['setAlignSelf', Yoga.Align],
  display: ['setDisplay', Yoga.Display],
  flexDirection: ['setFlexDirection', Yoga.FlexDirection],
  flexWrap: ['setFlexWrap', Yoga.Wrap],
  justifyContent: ['setJustifyContent', Yoga.Justify],
  overflow: ['setOverflow', Yoga.Overflow],
  position: ['setPositionType', Yoga.PositionType],
};
const gaps: Record<string, Yoga.Gutter> = {
  gap: Yoga.Gutter.All,
  rowGap: Yoga.Gutter.Row,
  columnGap: Yoga.Gutter.Column,
};
const places = /^(left|top|right|bottom|start|end)$/;
/**
 * Splits `borderTopWidth` into `border` and `Top`, and `margin` into `margin` and an empty side,
 * which then means all edges. `borderColor` and `borderRadius` don't match.
 */
const edges = /^(margin|padding|border)(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|)(Width)?$/;
/**
 * These names become setters just by a prefix: `minWidth` is `setMinWidth`.
 */
const sizes = /^(width|height|(min|max)(Width|Height)|flex(Basis|Grow|Shrink)?|aspectRatio)$/;

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
const edgeOf = (name: string) => Yoga.Edge[capitalised(name) as keyof typeof Yoga.Edge];

/** `space-between` is `SpaceBetween` there. */
const choose = (among: object, value: unknown) =>
  Object.entries(among).find(([name]) => name.toLowerCase() === String(value).replace('-', ''))?.[1];

/** What the engine is told of a property; most say nothing of layout. */
const callFor = (name: string, value: unknown): [setter: string, ...values: unknown[]] | undefined => {
  const [setter, among] = choices[name] ?? [];
  if (setter && among) return [setter, choose(among, value)];
  const [, kind, side] = edges.exec(name) ?? [];
  if (kind) return [`set${capitalised(kind)}`, edgeOf(side || 'all'), value];
  if (places.test(name)) return ['setPosition', edgeOf(name), value];
  if (name in gaps) return ['setGap', gaps[name], value];
  return sizes.test(name) ? [`set${capitalised(name)}`, value] : undefined;
};

/** A view of such a style, as the engine that lays out phones' views knows it. */
export const createNode = (style: LayoutStyle) => {
  const node = engine.Node.create(config);
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>;
  for (const [name, value] of Object.entries(style)) {
    const [setter, ...values] = callFor(name, value) ?? [];
    // An unset value or a keyword the engine lacks is skipped, which leaves the engine's default
    // in place.
    if (setter && values.every((each) => each !== undefined && each !== null)) setters[setter]?.(...values);
  }
  return node;
};
