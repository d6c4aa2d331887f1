/*
 * Turns icon drawings into the bytes of a TrueType font. Each name in the code point table goes
 * through outline, which merges the icon's parts into one shape, and then withDirections, which
 * sets the way each contour runs; the result becomes a glyph of an SVG font that svg2ttf converts.
 * PathKit is loaded once by a top-level await, so importers wait for it.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import loadPathKit from 'pathkit-wasm/bin/pathkit.js';
import svg2ttf from 'svg2ttf';

const require = createRequire(import.meta.url);
const UNITS = 1024;
const SCALE = UNITS / 24;
const ASCENT = 896;

const pathKit = await loadPathKit({ wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')) });

/** The icon as one outline in the font's units: strokes widened to shapes, cuts taken away. */
const outline = (parts) => {
  const shape = pathKit.NewPath();
  for (const { d, width, cut } of parts) {
    const part = pathKit.FromSVGString(d);
    // SVG's y axis points down and a font's points up, so y is negated and lifted by the ascent: a
    // drawing's y of 0 lands at 896 and 24 at 896 - 1024 = -128, the descent.
    part.transform(SCALE, 0, 0, 0, -SCALE, ASCENT, 0, 0, 1);
    if (width) {
      part.stroke({ width: width * SCALE, join: pathKit.StrokeJoin.ROUND, cap: pathKit.StrokeCap.ROUND });
    }
    // The order of parts matters: a cut takes away from what was joined before it, and a later
    // part can cover the cut again.
    shape.op(part, cut ? pathKit.PathOp.DIFFERENCE : pathKit.PathOp.UNION);
    // PathKit's paths live in WebAssembly memory, which the garbage collector doesn't free.
    part.delete();
  }
  const d = shape.toSVGString();
  shape.delete();
  return d;
};

const readPoints = (text) => {
  const numbers = text.trim().split(/[ ,]+/).map(Number);
  return Array.from({ length: numbers.length / 2 }, (_, i) => numbers.slice(2 * i, 2 * i + 2));
};

const readContour = (text) =>
  [...text.matchAll(/([MLQC])([^MLQCZ]*)/g)].map(([, verb, numbers]) => ({ verb, points: readPoints(numbers) }));

/**
 * Twice the signed area by the shoelace formula, positive for a counter-clockwise contour with y
 * up: (0,0), (1,0), (1,1), (0,1) gives 2. Control points count as corners, so for curves it is an
 * approximation used for its sign.
 */
const area = (points) =>
  points.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length];
    return sum + x * nextY - nextX * y;
  }, 0);

const holds = (points, [x, y]) =>
  points.reduce((inside, [ax, ay], i) => {
    const [bx, by] = points[(i + 1) % points.length];
    // Each edge that crosses the point's height to its right flips the answer. A level edge fails
    // the first test, so the division never meets by equal to ay.
    return ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax ? !inside : inside;
  }, false);

const write = (contour, reversed) => {
  const points = contour.flatMap((step) => step.points);
  const all = reversed ? [...points].reverse() : points;
  const steps = contour.slice(1);
  // M takes the first point and each step the next ones it needs. Backwards, M a, Q b c, L d
  // becomes M d, L c, Q b a: points and steps both turn round, and each verb keeps its number of
  // points.
  let used = 1;
  const body = (reversed ? steps.reverse() : steps).map(({ verb, points: { length } }) => {
    used += length;
    return verb + all.slice(used - length, used).join(' ');
  });
  return `M${all[0]}${body.join('')}Z`;
};

/** TrueType fills by direction: an outer contour runs one way, the holes in it the other. */
const withDirections = (d) => {
  const contours = (d.match(/M[^M]*/g) ?? []).map(readContour).filter((contour) => contour.length > 2);
  const polygons = contours.map((contour) => contour.flatMap((step) => step.points));
  return contours
    .map((contour, i) => {
      // The depth is the number of other contours around this one's first point: even for an outer
      // contour, odd for a hole, so an island inside a hole counts as outer again. Outer contours
      // end with a negative area and holes with a positive one.
      const depth = polygons.filter((polygon, j) => j !== i && holds(polygon, polygons[i][0])).length;
      return write(contour, area(polygons[i]) > 0 !== (depth % 2 === 1));
    })
    .join('');
};

export const makeFont = (family, icons, codePoints) => {
  const glyphs = Object.entries(codePoints).map(
    ([name, code]) =>
      `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" d="${withDirections(outline(icons[name]))}"/>`,
  );
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${UNITS}">` +
    `<font-face font-family="${family}" units-per-em="${UNITS}" ascent="${ASCENT}" descent="${ASCENT - UNITS}"/>` +
    `<missing-glyph/>${glyphs.join('')}</font></defs></svg>`;
  return Buffer.from(svg2ttf(svg, { ts: 0, version: 'Version 1.0' }).buffer);
};
