// What a page shows when it has nothing to show. 320 by 240 units, or 240 square.
import { ink } from './inks.mjs';
import { block, disc, drawing, moved, shape, stroke, symbol, turned } from './pieces.mjs';
import { backdrop, board, car, carton, cloud, cogWheel, lens, mapSheet, marker, sheet, sparks } from './scenes.mjs';

/**
 * Backdrop and sparks come first, so the parts of each picture are painted over them.
 */
const scene = (...parts) => drawing(320, 240, backdrop, sparks, ...parts);

/**
 * The point given lies midway between the eyes. The mouth's arc bends upwards between its ends,
 * which makes it a frown; at 146, 122 the eyes are at 131 and 161 and the mouth starts at 135,
 * 141.
 */
const sadFace = (x, y, colour) => [
  disc(x - 15, y, 4, colour),
  disc(x + 15, y, 4, colour),
  stroke(`M${x - 11} ${y + 19}a13 13 0 0 1 22 0`, colour, 4),
];

/**
 * The coloured bar is painted over the upper 28 units of the panel and repeats its width and
 * corner radius, so both must change together.
 */
export const nothingFound = scene(
  block(78, 58, 156, 130, 12, ink.paper, 'stroke="#ffcfb0" stroke-width="2.5"'),
  shape('M78 86V70a12 12 0 0 1 12-12h132a12 12 0 0 1 12 12v16z', ink.brand),
  disc(95, 72, 4, ink.white),
  disc(109, 72, 4, ink.white, 'opacity="0.7"'),
  disc(123, 72, 4, ink.white, 'opacity="0.45"'),
  sadFace(146, 122, '#f08a55'),
  block(110, 162, 72, 8, 4, '#ffe0cc'),
  lens(220, 154, 26),
);

export const noParts = scene(
  turned(-12, 118, 66, cogWheel(88, 36, 58, ink.brandDown)),
  cogWheel(170, 46, 40, '#ffb081'),
  symbol('technical-support', '#5a5f75', 140, 70, 44),
  carton(95, 110),
);

export const noAddress = scene(mapSheet(83, 94), marker(162, 150, 56));

/**
 * The heart is drawn on a grid of 24. Scaled by 2.8 its middle falls near 34, and the shift of -34
 * brings that middle to 160, 66.
 */
export const nothingFollowed = scene(
  carton(95, 110),
  moved(
    160,
    66,
    `<g transform="translate(-34 -34) scale(2.8)">`,
    shape('M12 20.3C5.5 15.8 3 12.7 3 9.2A4.8 4.8 0 0 1 12 7a4.8 4.8 0 0 1 9 2.2c0 3.5-2.5 6.6-9 11.1z', ink.redDown),
    '</g>',
  ),
);

export const noPosition = scene(
  mapSheet(83, 94),
  marker(162, 150, 56, ink.greyDown),
  disc(196, 98, 15, ink.redDown, 'stroke="#ffffff" stroke-width="3"'),
  stroke('M191 93l10 10M201 93l-10 10', ink.white, 3.5),
);

export const pageExpired = scene(
  sheet(92, 50, 122, 150, [0.6, 1, 0.8]),
  block(108, 68, 54, 40, 6, '#ffe0cc'),
  stroke('M174 74h24M174 90h16', '#ffd0b3', 7),
  disc(212, 164, 34, ink.brandDown, 'stroke="#ffffff" stroke-width="5"'),
  stroke('M212 146v19l13 9', ink.white, 5),
);

/**
 * The backdrop, made for 320 by 240, shrinks to 240 by 180 to fit the square and is moved down by
 * 34.
 */
export const noInquiries = drawing(
  240,
  240,
  '<g transform="translate(0 34) scale(0.75)">',
  backdrop,
  '</g>',
  stroke('M32 62v12M26 68h12', ink.orange, 3.5),
  disc(216, 74, 5, 'none', `stroke="${ink.orange}" stroke-width="3"`),
  board(62, 36, 112, 152, [0.6, 1, 0.8]),
  `<g transform="translate(83 72) scale(0.42)">${car(0, 0)}</g>`,
  lens(168, 148, 26),
);

/** One moment of the waiting picture: the wheels turn, the road runs, the car rocks a little. */
export const waiting = (part) => {
  // Two full swings in one round, at most 1.5 units either way: part 0.125 gives 1.5, and parts 0
  // and 1 both give no shift.
  const rock = Math.sin(part * 4 * Math.PI) * 1.5;
  const puff = (shift) => {
    // The remainder starts a puff anew once its age reaches 1. At part 0.75 the puff shifted by
    // 0.5 has age 0.25: radius 5.75, opacity 0.60.
    const age = (part + shift) % 1;
    return disc(66 - age * 34, 172 - age * 12, 4 + age * 7, '#ffb68a', `opacity="${(0.8 * (1 - age)).toFixed(2)}"`);
  };
  // The road moves by 56 in one round, exactly one dash and gap of 24 and 32, and the wheels turn
  // by 360, so the last moment joins the first without a jump.
  return drawing(
    320,
    240,
    moved(0, -8, cloud('#ffe7d8')),
    stroke('M20 192h280', '#f3b48f', 4),
    stroke('M26 204h268', '#ffc7a3', 4, `stroke-dasharray="24 32" stroke-dashoffset="${part * 56}"`),
    puff(0),
    puff(0.5),
    moved(0, rock, car(78, 118, part * 360)),
  );
};
