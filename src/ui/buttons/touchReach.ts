/** The smallest side of a target that a thumb hits surely. */
const THUMB = 44;

const missing = (length: number) => Math.max(0, (THUMB - length) / 2);

/** How far beyond its drawn size a small press target has to reach, for `hitSlop`. */
export const touchReach = (height: number, width = THUMB) => ({
  top: missing(height),
  bottom: missing(height),
  left: missing(width),
  right: missing(width),
});
