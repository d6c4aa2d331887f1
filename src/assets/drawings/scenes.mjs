// Things that stand in the large pictures: every scene is set from these.
import { box, star } from './icons.mjs';
import { ink } from './inks.mjs';
import { block, disc, ellipse, faded, moved, shape, stroke, symbol, turned } from './pieces.mjs';

const EDGE = '#ffcfb0';

export const cloud = (fill) =>
  shape(
    'M52 200C16 196 2 158 22 132c10-14 26-20 40-21C64 66 102 34 148 40c30-26 86-20 104 18 36 0 64 30 60 66 10 34-6 72-36 76z',
    fill,
  );

/** Hazy ground behind a scene of 320 by 240. */
export const backdrop = [cloud(ink.haze), ellipse(160, 208, 118, 9, '#f9c9a9', 'opacity="0.55"')];

export const sparks = [
  stroke('M44 70v12M38 76h12', ink.orange, 3.5),
  disc(282, 66, 5, 'none', `stroke="${ink.orange}" stroke-width="3"`),
  disc(66, 44, 3.5, '#ffb68a'),
  stroke('M262 32l7 7M269 32l-7 7', '#ffb68a', 3),
];

/**
 * Each entry of lines is a share of the inner width. They are set from the bottom up, the last one
 * 20 above it and the others 17 apart: y 0 and height 100 give 46, 63 and 80.
 */
export const sheet = (x, y, width, height, lines = [0.7, 0.9, 0.55]) => [
  block(x, y, width, height, 10, ink.paper, `stroke="${EDGE}" stroke-width="2"`),
  lines.map((part, i) =>
    block(x + 16, y + height - 20 - (lines.length - 1 - i) * 17, (width - 32) * part, 7, 3.5, '#ffe0cc'),
  ),
];

/**
 * The clip rises 16 above y, so the caller has to leave that room. When lines is left out, the
 * sheet's own default applies.
 */
export const board = (x, y, width, height, lines) => [
  block(x, y, width, height, 12, ink.brandDown),
  sheet(x + 9, y + 14, width - 18, height - 24, lines),
  block(x + width / 2 - 24, y - 8, 48, 20, 7, '#e9592b'),
  disc(x + width / 2, y - 8, 8, '#e9592b'),
  disc(x + width / 2, y - 8, 3, ink.white),
];

/**
 * The handle comes before the glass, whose rim then covers the joint. The grip starts at 1.15 r,
 * before the neck ends at 1.24 r, so the two overlap.
 */
export const lens = (x, y, r) => [
  stroke(`M${x + r * 0.74} ${y + r * 0.74}l${r * 0.5} ${r * 0.5}`, '#5a5f75', 7),
  stroke(`M${x + r * 1.15} ${y + r * 1.15}l${r * 0.62} ${r * 0.62}`, ink.orange, 13),
  disc(x, y, r, '#ffffff', `fill-opacity="0.82" stroke="#5a5f75" stroke-width="7"`),
  stroke(`M${x - r * 0.55} ${y - r * 0.1}a${r * 0.58} ${r * 0.58} 0 0 1 ${r * 0.45} ${-r * 0.45}`, '#ffd0b3', 5),
];

/**
 * The discs look the same at any angle, so the cross alone shows the turn.
 */
const wheel = (x, y, angle) =>
  turned(
    angle,
    x,
    y,
    disc(x, y, 14, '#4b5066'),
    disc(x, y, 8, '#e8eaf0'),
    stroke(`M${x} ${y - 7}v14M${x - 7} ${y}h14`, '#9aa0b5', 2.5),
  );

/** A car from the side, 168 wide and 72 high. */
export const car = (x, y, angle = 0) =>
  moved(
    x,
    y,
    shape(
      'M8 56c-5 0-8-3-8-9V37c0-8 5-12 13-14l20-4C44 6 56 0 76 0h16c18 0 30 7 42 20l16 3c12 2 18 8 18 18v7c0 5-3 8-8 8z',
      ink.brandDown,
    ),
    shape('M44 20C52 11 62 7 74 7v14H46c-2 0-3 0-2-1zM81 7h10c13 0 22 5 31 14H83c-1 0-2-1-2-2z', '#fff4ec'),
    stroke('M78 26v24M88 33h8', '#e9592b', 2.5),
    block(152, 31, 14, 7, 3.5, '#ffe08a'),
    block(1, 32, 10, 7, 3.5, '#ffd0c2'),
    shape('M20 56a20 20 0 0 1 40 0zM110 56a20 20 0 0 1 40 0z', '#c9492a'),
    wheel(40, 58, angle),
    wheel(130, 58, angle),
  );

/** An open carton, 130 wide and 96 high. */
export const carton = (x, y) =>
  moved(
    x,
    y,
    shape('M14 26L65 8l51 18-51 20z', '#d9692f'),
    shape('M14 26l51 20v50L18 78q-4-2-4-6z', '#ff9c5c'),
    shape('M116 26L65 46v50l47-18q4-2 4-6z', '#fb7a41'),
    shape('M14 26L65 46 50 62 2 42q-3-2 0-4z', '#ffc197'),
    shape('M116 26L65 46l15 16 48-20q3-2 0-4z', '#ffb081'),
    shape('M14 26L65 8 52-4 6 12q-3 1-1 3z', '#ffd0ae'),
    shape('M116 26L65 8l13-12 46 16q3 1 1 3z', '#ffc197'),
    stroke('M28 64l14 5M28 74l8 3', '#fff1e6', 4),
  );

/**
 * x and y are the top left corner, as for symbol, and not the middle.
 */
export const cogWheel = (x, y, size, colour) => symbol('settings', colour, x, y, size, { bold: 1.1 });

/**
 * Takes up 154 by 110. The darker middle panel is what shows the folds, since the outline only
 * runs round the whole sheet. Dashes of 1 with round ends make the route a row of dots, 10 apart.
 */
export const mapSheet = (x, y) =>
  moved(
    x,
    y,
    shape('M0 18L50 0v92L0 110z', '#ffffff'),
    shape('M50 0l54 18v92L50 92z', '#ffeadd'),
    shape('M104 18L154 0v92l-50 18z', '#ffffff'),
    shape(
      'M0 18L50 0l54 18L154 0v92l-50 18-54-18L0 110z',
      'none',
      `stroke="${EDGE}" stroke-width="2.5" stroke-linejoin="round"`,
    ),
    stroke('M8 84c20-30 44 4 60-22s34-14 50-34', '#ffb68a', 4, 'stroke-dasharray="1 9"'),
    stroke('M12 40l30-10M112 84l30-10', '#ffe0cc', 6),
  );

/**
 * x and y are where the pin's point touches. It lies at 24, 58.5 in a shape 48 wide, and 58.5 / 48
 * is about 1.22, hence the shift up by 1.22 sizes.
 */
export const marker = (x, y, size, colour = ink.brandDown) =>
  moved(
    x - size / 2,
    y - size * 1.22,
    `<g transform="scale(${size / 48})">`,
    shape('M24 58.5C9 43 0 34 0 22.5a24 24 0 0 1 48 0C48 34 39 43 24 58.5z', colour),
    disc(24, 22.5, 9.5, ink.white),
    '</g>',
  );

export const yenCoin = (x, y, r) => [
  disc(x, y, r, ink.goldDown),
  disc(x, y, r * 0.8, 'none', `stroke="#fff3c9" stroke-width="${r * 0.08}"`),
  stroke(
    `M${x - r * 0.3} ${y - r * 0.42}L${x} ${y - r * 0.05}L${x + r * 0.3} ${y - r * 0.42}M${x} ${y - r * 0.05}V${y + r * 0.46}M${x - r * 0.28} ${y + r * 0.02}h${r * 0.56}M${x - r * 0.28} ${y + r * 0.24}h${r * 0.56}`,
    ink.white,
    r * 0.13,
  ),
];

/**
 * The flap repeats the packet's corner radius so that the outlines match. Its curve sinks by half
 * of 0.26 of the height: at 60 by 84 the lowest point is 7.2 + 16.8 + 10.9 = 34.9, and the coin,
 * centred at 36.1, sits across that edge.
 */
export const packet = (x, y, width, height) => [
  block(x, y, width, height, width * 0.12, ink.redDown),
  shape(
    `M${x} ${y + width * 0.12}a${width * 0.12} ${width * 0.12} 0 0 1 ${width * 0.12} ${-width * 0.12}h${width * 0.76}a${width * 0.12} ${width * 0.12} 0 0 1 ${width * 0.12} ${width * 0.12}v${height * 0.2}q${-width / 2} ${height * 0.26} ${-width} 0z`,
    '#ff8a78',
  ),
  yenCoin(x + width / 2, y + height * 0.43, width * 0.2),
];

/**
 * gap runs from star to star, not between their edges: five with a gap of 12 end at x + 48.
 */
export const stars = (x, y, count, gap, size, colour) =>
  Array.from({ length: count }, (_, i) => shape(star(x + i * gap, y, size), colour));

/** Soft rings and a line drawing that give a flat header some depth. */
export const headerPlay = (width, height, opacity = 0.12) => [
  faded(
    opacity,
    disc(width - 90, 40, 170, ink.white),
    disc(60, height - 10, 130, ink.white),
    disc(width * 0.46, -60, 120, ink.white),
  ),
];

/**
 * Runs clockwise from the top left. notch is the middle of two half-circles of radius 10, which
 * the sweep flag 0 bends into the ticket. It has to stay at least r + 10 from both ends, or the
 * path runs back on itself.
 */
export const ticketEdge = (width, height, notch, r = 12) =>
  `M${r} 0H${notch - 10}a10 10 0 0 0 20 0H${width - r}a${r} ${r} 0 0 1 ${r} ${r}V${height - r}a${r} ${r} 0 0 1 ${-r} ${r}H${notch + 10}a10 10 0 0 0 -20 0H${r}a${r} ${r} 0 0 1 ${-r} ${-r}V${r}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** A coupon's left part: round corners, and small notches along the edge that meets the text. */
export const couponStub = (width, height, r = 12) => {
  // About one notch for 22 units, rounded so that whole steps fill the height: 100 gives 5 steps
  // of 20. The height must be at least 11, or the count rounds to 0.
  const notches = Math.round(height / 22);
  const step = height / notches;
  // Equal straight runs around a notch of 10 keep the spacing even: a step of 20 is 5 + 10 + 5.
  const edge = Array.from({ length: notches }, () => `v${(step - 10) / 2}a5 5 0 0 0 0 10v${(step - 10) / 2}`).join('');
  return `M${r} 0H${width}${edge}H${r}a${r} ${r} 0 0 1 ${-r} ${-r}V${r}a${r} ${r} 0 0 1 ${r} ${-r}z`;
};

/**
 * The line is centred on the box, so half of it lies outside.
 */
export const frameOf = (x, y, width, height, r, colour, line = 2) =>
  shape(box(x, y, width, height, r), 'none', `stroke="${colour}" stroke-width="${line}"`);
