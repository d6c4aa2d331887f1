import { clamp } from 'es-toolkit';

type Bounds = { min: number; max: number };

const isOutside = (quantity: number, { min, max }: Bounds) => quantity < min || quantity > max;

/**
 * The quantity after a press on plus or minus; undefined where a bound stops it. A typed quantity can lie
 * outside the bounds until its field is left: a step from there ends at the bound.
 */
export const stepped = (from: number, by: number, bounds: Bounds) => {
  const next = from + by;
  if (!isOutside(next, bounds)) return next;
  return isOutside(from, bounds) ? clamp(next, bounds.min, bounds.max) : undefined;
};

/** A typed quantity as it counts: whole units within the bounds, or undefined when not one unit fits. */
export const wholeUnits = (typed: number, unit: number, { min, max }: Bounds) => {
  const lowest = Math.ceil(Math.max(min, 1) / unit) * unit;
  const highest = Math.floor(max / unit) * unit;
  return lowest > highest ? undefined : clamp(Math.floor(typed / unit) * unit, lowest, highest);
};
