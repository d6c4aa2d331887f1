// What the pictures are put together from. Sizes are units of the 750-unit design width.
import { box, circle, icons } from './icons.mjs';
import { ink } from './inks.mjs';

/**
 * Parts may be strings or lists of strings, so helpers that return several pieces can be passed as
 * they are. Their order is the painting order.
 */
export const drawing = (width, height, ...body) => ({ width, height, body: body.flat().join('') });

/** For pictures that a screen stretches or tints. */
export const asPng = (picture) => ({ ...picture, format: 'png' });

/**
 * Turns url(#brand) into url(#brandIcon), the gradient measured on the 24-unit square; a plain
 * colour such as #ffffff doesn't match and stays as it is.
 */
const iconInk = (colour) => colour.replace(/^url\(#(\w+)\)$/, 'url(#$1Icon)');

/** One icon as part of a picture; what the icon cuts out is painted in the colour `on`. */
export const symbol = (name, colour, x, y, size, { on = ink.white, turn = 0, bold = 1 } = {}) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24}) rotate(${turn} 12 12)" fill="none" stroke-linecap="round" stroke-linejoin="round">` +
  icons[name]
    .map(({ d, width, cut }) => {
      const paint = cut ? on : iconInk(colour);
      // A path with a width is a line, and one without is a filled area, which bold leaves alone.
      // Widths are in the icon's 24 units: 2 at a size of 48 is drawn 4 wide.
      return width
        ? `<path d="${d}" stroke="${paint}" stroke-width="${width * bold}"/>`
        : `<path d="${d}" fill="${paint}"/>`;
    })
    .join('') +
  '</g>';

export const shape = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
/**
 * The attributes set here can't be given again in more, as XML allows each only once in an
 * element.
 */
export const stroke = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const disc = (x, y, r, fill, more) => shape(circle(x, y, r), fill, more);
export const block = (x, y, width, height, r, fill, more) => shape(box(x, y, width, height, r), fill, more);
export const ellipse = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
/**
 * Opacity on the group applies to the parts as one picture, so places where they overlap don't
 * come out stronger.
 */
export const faded = (opacity, ...parts) => `<g opacity="${opacity}">${parts.flat().join('')}</g>`;
export const moved = (x, y, ...parts) => `<g transform="translate(${x} ${y})">${parts.flat().join('')}</g>`;
export const turned = (angle, x, y, ...parts) =>
  `<g transform="rotate(${angle} ${x} ${y})">${parts.flat().join('')}</g>`;

const LETTERS = "'Noto Sans CJK SC','PingFang SC','Microsoft YaHei',sans-serif";
/**
 * y is the baseline and not the middle, so callers that centre a line add a bit over a third of
 * its size.
 */
export const text = (content, x, y, size, colour, { weight = 400, anchor = 'middle', spacing = 0 } = {}) =>
  `<text x="${x}" y="${y}" font-family="${LETTERS}" font-size="${size}" font-weight="${weight}" fill="${colour}" text-anchor="${anchor}" letter-spacing="${spacing}">${content}</text>`;

/** A picture that is one icon. */
export const icon = (name, colour, size = 40, options) =>
  drawing(size, size, symbol(name, colour, 0, 0, size, options));

/** A white icon on a coloured disc or tile. */
export const onDisc = (name, ground, size = 48, colour = ink.white) =>
  drawing(
    size,
    size,
    disc(size / 2, size / 2, size / 2, ground),
    symbol(name, colour, size * 0.2, size * 0.2, size * 0.6, { on: ground }),
  );
/**
 * Margins of 17% around an icon of 66% centre it. The ground is passed on as the cut-out colour,
 * so that cut-outs look like holes.
 */
export const onTile = (name, ground, size = 48, colour = ink.white) =>
  drawing(
    size,
    size,
    block(0, 0, size, size, size * 0.24, ground),
    symbol(name, colour, size * 0.17, size * 0.17, size * 0.66, { on: ground }),
  );

/**
 * The ring reaches 0.46 + 0.025 = 0.485 of the size, so it isn't clipped. Only the fill is
 * see-through, and the icon's square sits 1% right of the middle.
 */
export const playMark = (size) =>
  drawing(
    size,
    size,
    disc(
      size / 2,
      size / 2,
      size * 0.46,
      '#000000',
      `fill-opacity="0.35" stroke="#ffffff" stroke-width="${size * 0.05}"`,
    ),
    symbol('play', ink.white, size * 0.26, size * 0.25, size * 0.5),
  );

/** An arrow head that fills its picture: rows draw it in boxes of many proportions. */
export const arrow = (way, width, height, colour, thick = 3) => {
  // Half the line's thickness and another 0.5 stay free at the borders, so that the round ends
  // aren't cut off.
  const [left, top, right, bottom] = [
    thick / 2 + 0.5,
    thick / 2 + 0.5,
    width - thick / 2 - 0.5,
    height - thick / 2 - 0.5,
  ];
  const [x, y] = [width / 2, height / 2];
  // The middle point is the tip: 20 by 12 with a thickness of 3 gives M2 10L10 2L18 10 for up.
  const d = {
    up: `M${left} ${bottom}L${x} ${top}L${right} ${bottom}`,
    down: `M${left} ${top}L${x} ${bottom}L${right} ${top}`,
    left: `M${right} ${top}L${left} ${y}L${right} ${bottom}`,
    right: `M${left} ${top}L${right} ${y}L${left} ${bottom}`,
  }[way];
  return drawing(width, height, stroke(d, colour, thick));
};

/** The tip of a bubble. */
export const tip = (way, width, height, colour) =>
  drawing(
    width,
    height,
    shape(
      way === 'up'
        ? `M0 ${height}L${width / 2 - 2} 1.5q2-2 4 0L${width} ${height}z`
        : `M0 0L${width / 2 - 2} ${height - 1.5}q2 2 4 0L${width} 0z`,
      colour,
    ),
  );

/**
 * The outer edge lies at half the size, less 1.5, plus 1 of line: 17.5 for a size of 36. The disc
 * of chosen has the same radius, so the mark keeps its size when it is ticked.
 */
const ring = (size, fill, edge) => disc(size / 2, size / 2, size / 2 - 1.5, fill, `stroke="${edge}" stroke-width="2"`);
const tick = (size, colour) =>
  stroke(
    `M${size * 0.29} ${size * 0.52}L${size * 0.44} ${size * 0.66}L${size * 0.71} ${size * 0.37}`,
    colour,
    size * 0.09,
  );

/**
 * Here mark is path data in a square of 128, which the group scales to the size asked for.
 */
const outcome = (size, halo, ground, mark) =>
  drawing(
    size,
    size,
    `<g transform="scale(${size / 128})">`,
    disc(64, 64, 63, halo),
    disc(64, 64, 47, ground),
    stroke(mark, ink.white, 8),
    '</g>',
  );

/** How something that the user sent has ended. */
export const succeeded = (size) => outcome(size, '#e8f8e4', ink.green, 'M43 65l15 15 28-30');
export const failed = (size) => outcome(size, '#feeded', ink.redDown, 'M48 48l32 32M80 48L48 80');

/** The marks of a choice: the same four wherever something can be ticked. */
export const chosen = (size = 36, fill = ink.brand) =>
  drawing(size, size, disc(size / 2, size / 2, size / 2 - 0.5, fill), tick(size, ink.white));
export const unchosen = (size = 36) => drawing(size, size, ring(size, ink.white, ink.pale));
export const unchosenLocked = (size = 36) => drawing(size, size, ring(size, '#ebedf0', ink.rule));
export const chosenLocked = (size = 36) => drawing(size, size, ring(size, '#ebedf0', ink.rule), tick(size, ink.pale));
export const radioOn = (size = 36) =>
  drawing(
    size,
    size,
    disc(size / 2, size / 2, size / 2 - 2, ink.white, `stroke="${ink.orange}" stroke-width="2.5"`),
    disc(size / 2, size / 2, size * 0.27, ink.brand),
  );
export const ticked = (size = 32) =>
  drawing(size, size, block(1, 1, size - 2, size - 2, size * 0.2, ink.brand), tick(size, ink.white));
/**
 * Inset by 2 with half of its 2-unit line outside, the box covers 1 to 31 at a size of 32, just as
 * ticked does.
 */
export const unticked = (size = 32) =>
  drawing(size, size, block(2, 2, size - 4, size - 4, size * 0.18, ink.white, `stroke="${ink.pale}" stroke-width="2"`));

/** A rubber stamp: a coupon's or an offer's state. */
export const stamp = (content, width, height, colour) => {
  // Counts each character as one size wide, as Chinese ones are: four in 120 by 120 give min(26.4,
  // 19.8) = 19.8.
  const size = Math.min(height * 0.22, (width * 0.66) / content.length);
  const [x, y] = [width / 2, height / 2];
  const r = Math.min(width, height) / 2 - 4;
  const band = size * 1.7;
  // The white band comes after the rings and is 1 wider than the outer one on both sides, so that
  // it hides them behind the text.
  return drawing(
    width,
    height,
    turned(
      -18,
      x,
      y,
      disc(x, y, r, 'none', `stroke="${colour}" stroke-width="3"`),
      disc(x, y, r - 7, 'none', `stroke="${colour}" stroke-width="1.5" stroke-dasharray="5 4"`),
      block(x - r - 1, y - band / 2, 2 * r + 2, band, 5, ink.white, `stroke="${colour}" stroke-width="2.5"`),
      text(content, x, y + size * 0.36, size, colour, { weight: 700 }),
    ),
  );
};

/** A stamp without a ring, for places that are wide and low. */
export const plate = (content, width, height, colour) => {
  // Counting at least 4 characters keeps short words from growing too large: at a width of 120,
  // two get 21 and six get 14.
  const size = (width * 0.7) / Math.max(4, content.length);
  const [x, y] = [width / 2, height / 2];
  return drawing(
    width,
    height,
    turned(
      -14,
      x,
      y,
      block(10, y - size * 0.95, width - 20, size * 1.9, 8, ink.white, `stroke="${colour}" stroke-width="3"`),
      text(content, x, y + size * 0.36, size, colour, { weight: 700 }),
    ),
  );
};

export const label = (content, width, height, fill, colour = ink.white, more = '') =>
  drawing(
    width,
    height,
    block(1, 1, width - 2, height - 2, height * 0.22, fill, more),
    text(content, width / 2, height / 2 + height * 0.23, height * 0.62, colour, { weight: 500 }),
  );

/**
 * The lowest 8 units belong to the tip, which starts 1 above the body's end so that no gap shows
 * between them.
 */
export const bubble = (content, width, height, fill) =>
  drawing(
    width,
    height,
    block(0, 0, width, height - 8, (height - 8) / 2, fill),
    shape(`M${width / 2 - 9} ${height - 9}h18l-7.5 7.5q-1.5 1-3 0z`, fill),
    text(content, width / 2, (height - 8) / 2 + height * 0.18, height * 0.46, ink.white, { weight: 500 }),
  );
