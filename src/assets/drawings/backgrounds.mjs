// Grounds that screens write on. Full-width ones are 750 units wide.
import { box } from './icons.mjs';
import { ink } from './inks.mjs';
import { block, disc, drawing, faded, moved, shape, stroke, symbol, turned } from './pieces.mjs';
import { car, cogWheel, couponStub, frameOf, headerPlay, packet, ticketEdge, yenCoin } from './scenes.mjs';

/**
 * Later parts are painted over earlier ones: first the plain fill, then the header pattern, then
 * whatever the caller adds.
 */
const banner = (width, height, fill, ...parts) =>
  drawing(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${fill}"/>`,
    headerPlay(width, height),
    ...parts,
  );

const big = (name, x, y, size, opacity = 0.16) =>
  faded(opacity, symbol(name, ink.white, x, y, size, { bold: 0.8, on: 'none' }));

// The tabs stand in the middle, the search panel covers the lower half.
export const partsSearchHeader = banner(750, 326, ink.brand, big('car', 598, 54, 112), big('settings', 48, 68, 84));
/**
 * Place and size follow from the height, so the symbol keeps its proportions at any width. For 750
 * by 200 it starts at 560, 24 and is 152 large, which leaves 24 above and below and 38 on the
 * right.
 */
export const brandHeader = (width, height, name) =>
  banner(width, height, ink.brand, big(name, width - height * 0.95, height * 0.12, height * 0.76));
export const greyHeader = (width, height, name) =>
  banner(width, height, ink.dusk, big(name, width - height * 0.95, height * 0.12, height * 0.76));

// Light at the top, and the page's own grey at its lower edge, where the first panel overlaps it.
export const personalHeader = drawing(
  750,
  474,
  `<rect width="750" height="474" fill="${ink.warm}"/>`,
  faded(0.5, disc(668, 70, 150, '#ffcbab'), disc(560, 10, 90, '#ffe6d6')),
  faded(0.35, disc(70, 330, 110, '#ffe6d6')),
  faded(0.5, cogWheel(560, 70, 130, ink.white), cogWheel(672, 150, 74, ink.white)),
  `<rect y="300" width="750" height="174" fill="${ink.fade}"/>`,
);

/**
 * Starts at the lower left, climbs to the first arc and ends at the lower right, so only the upper
 * corners are round. With 710, 96 and 20 the straight top is 670 long; the radius must not exceed
 * half the width or the height.
 */
const topRound = (width, height, r) =>
  `M0 ${height}V${r}a${r} ${r} 0 0 1 ${r} ${-r}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}V${height}z`;
/**
 * The mirror of the shape above: square at the top, round below. With a height of 24 and a radius
 * of 20 the sides are straight for only 4 units.
 */
const bottomRound = (width, height, r) =>
  `M0 0h${width}v${height - r}a${r} ${r} 0 0 1 ${-r} ${r}H${r}a${r} ${r} 0 0 1 ${-r} ${-r}z`;

export const storeHead = drawing(
  710,
  96,
  shape(topRound(710, 96, 20), ink.blush),
  faded(0.5, symbol('shop', '#ffcfb0', 596, 8, 84, { bold: 0.8 })),
);
/**
 * Top, middle and bottom share the width of 710 and the same white, so stacked they read as one
 * card with corners of 20.
 */
export const cardTop = drawing(710, 96, shape(topRound(710, 96, 20), ink.white));
export const cardMiddle = drawing(710, 40, `<rect width="710" height="40" fill="${ink.white}"/>`);
export const cardBottom = drawing(710, 24, shape(bottomRound(710, 24, 20), ink.white));

/**
 * The body begins at 10, and the small tip rises from it to 0 at x 68. Moving the tip means
 * changing the h46 before it and the h620 after it together, or the right edge no longer lands on
 * 710.
 */
export const saveStrip = drawing(
  710,
  80,
  shape(
    `M0 22a12 12 0 0 1 12-12h46l10-10 10 10h620a12 12 0 0 1 12 12v46a12 12 0 0 1-12 12H12A12 12 0 0 1 0 68z`,
    '#fff1e4',
  ),
);

/** The light ground of a shadow that falls from a bar onto the page. */
export const shadowLine = (height = 8, way = 'fall') =>
  drawing(750, height, `<rect width="750" height="${height}" fill="${ink[way]}"/>`);

/**
 * The line runs at half the height and is as thick as the height, so it fills the drawing exactly:
 * at height 2 it lies at 1 and covers 0 to 2.
 */
export const dashes = (width, colour = ink.rule, height = 2) =>
  drawing(
    width,
    height,
    `<path d="M0 ${height / 2}H${width}" stroke="${colour}" stroke-width="${height}" stroke-dasharray="8 6"/>`,
  );

/** The striped edge of a letter, under an address. */
export const letterEdge = (width = 710, height = 6) => {
  // A pair of slanted stripes, orange and then blue 32 further on, repeats every 64 units. A width
  // of 710 gives 12 + 1 pairs; the spare one makes sure the right end is covered, and what lies
  // past the width falls outside the drawing.
  const stripes = Array.from({ length: Math.ceil(width / 64) + 1 }, (_, i) => [
    `<path d="M${i * 64} 0h22l-6 ${height}h-22z" fill="#fb6a39"/>`,
    `<path d="M${i * 64 + 32} 0h22l-6 ${height}h-22z" fill="#5ba0e6"/>`,
  ]);
  return drawing(width, height, stripes.flat());
};

/** The badge frame that stands before an order's number. */
export const orderFrame = (colour, fill) =>
  drawing(44, 110, frameOf(2, 2, 40, 106, 10, colour, 2).replace('fill="none"', `fill="${fill}"`));

/**
 * Both discs reach beyond the ground, the left one below it and the right one above it, so a shape
 * that is not a plain rectangle has to clip them.
 */
const gloss = (width, height) =>
  faded(
    0.16,
    disc(width * 0.1, height * 0.95, height * 0.42, ink.white),
    disc(width * 0.86, height * 0.02, height * 0.36, ink.white),
  );

/**
 * The outline is used twice, once as the filled shape and once as the clip for the gloss. The
 * group opened in the string is closed by the last part, so the order of the parts must stay.
 */
export const stub = (width, height, fill) =>
  drawing(
    width,
    height,
    shape(couponStub(width, height), fill),
    `<clipPath id="stub"><path d="${couponStub(width, height)}"/></clipPath><g clip-path="url(#stub)">`,
    gloss(width, height),
    '</g>',
  );

export const couponPaper = drawing(710, 218, shape(ticketEdge(710, 218, 220), ink.white));

/**
 * The inner outline is 2 units smaller each way and its start is moved by 1, 1, so it sits evenly
 * inside the card and its notch at 526 meets the dashed line at 527. The replacement works only
 * while the path starts with M13 0, which goes with the radius of 13.
 */
const receiveCard = (fill, tint, edge) =>
  drawing(
    694,
    168,
    shape(ticketEdge(694, 168, 527, 14), fill),
    shape(
      ticketEdge(692, 166, 526, 13).replace('M13 0', 'M14 1'),
      'none',
      `stroke="${edge}" stroke-width="1.5" opacity="0.6"`,
    ),
    `<path d="M527 20v128" stroke="${edge}" stroke-width="2" stroke-dasharray="6 6"/>`,
    faded(0.5, symbol('ticket', tint, 400, 36, 96, { bold: 0.8 })),
  );
export const platformCoupon = receiveCard('#fff0e8', '#ffd0b8', '#ffb48f');
export const storeCoupon = receiveCard('#eaf5ff', '#bcdffb', '#8fc9f7');

/** A dialog's head with a prize on it. */
export const prizeGround = (width, height, fill, inner = ink.white) =>
  drawing(
    width,
    height,
    block(0, 0, width, height, 28, fill),
    faded(
      0.14,
      disc(width * 0.15, height * 0.1, height * 0.22, ink.white),
      disc(width * 0.9, height * 0.24, height * 0.18, ink.white),
    ),
    block(24, height * 0.36, width - 48, height * 0.64 - 24, 20, inner),
    packet(width / 2 - 46, height * 0.08, 92, height * 0.24),
  );

/**
 * The coin grows with the height up to a limit: a height of 200 gives 24, while 250 would give 30
 * and is held at 26.
 */
export const promo = (width, height, fill = ink.brand) =>
  banner(
    width,
    height,
    fill,
    moved(width - 230, height / 2 - 40, car(0, 0)),
    yenCoin(width - 260, height * 0.3, Math.min(26, height * 0.12)),
    stroke(`M${width - 290} ${height / 2 + 34}h40M${width - 310} ${height / 2 + 18}h30`, '#ffe0cc', 5),
  );

export const plainGround = (width, height, r, fill) => drawing(width, height, shape(box(0, 0, width, height, r), fill));

export const letterBubble = drawing(
  72,
  60,
  // The letter stands in the round part; the tip points at the strip of letters on the right.
  turned(0, 36, 30, shape('M30 2a28 28 0 1 0 0 56c9 0 16-4 21-9l18-15q4-4 0-8L51 11C46 6 39 2 30 2z', ink.orange)),
);
