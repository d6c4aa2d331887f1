import { clamp } from 'es-toolkit/math/clamp';

export type Bounds = { min: number; max: number };

/**
 * The quantity after a press on plus or minus; undefined where a bound stops it. A typed quantity can lie beyond a bound
 * until its field is left: a step back from there ends at the bound, a step further away is stopped.
 */
export const stepped = (from: number, next: number, { min, max }: Bounds) => {
  const isFurther = next > from ? next > max : next < min;
  return isFurther ? undefined : clamp(next, min, max);
};

/** The next whole number of units above or below. */
export const nextUnits = (from: number, unit: number, direction: 1 | -1) =>
  (direction > 0 ? Math.floor(from / unit) + 1 : Math.ceil(from / unit) - 1) * unit;

/** The whole units that fit within the bounds; absent when not one does. */
export const unitBounds = (unit: number, { min, max }: Bounds): Bounds | undefined => {
  const whole = { min: Math.ceil(min / unit) * unit, max: Math.floor(max / unit) * unit };
  return whole.min > whole.max ? undefined : whole;
};
