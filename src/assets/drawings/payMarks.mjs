// How a payment went, and what comes with it.
import { ink } from './inks.mjs';
import { disc, drawing, shape, stroke } from './pieces.mjs';
import { packet, stars, yenCoin } from './scenes.mjs';

/**
 * Takes two colours; the list it returns is flattened by drawing.
 */
const confetti = (colours) => [
  stroke('M34 52l8 6M148 44l-7 8M26 112h9M150 118l9 3', colours[0], 5),
  disc(52, 28, 5, colours[1]),
  disc(160, 84, 5, colours[1]),
  disc(22, 84, 4, colours[0]),
];

/**
 * Later parts are painted over earlier ones, so the radii shrink from 70 to 42 and the mark comes
 * last. The faint outer halo ends at 84 + 70 = 154, within the height of 160.
 */
const outcome = (halo, strong, mark, colours) =>
  drawing(
    180,
    160,
    disc(90, 84, 70, halo, 'opacity="0.45"'),
    disc(90, 84, 56, halo),
    confetti(colours),
    disc(90, 84, 42, strong),
    mark,
  );

export const paid = outcome('#d5f2cd', ink.greenDown, stroke('M71 85l14 14 25-28', ink.white, 9), [
  '#8bdc7c',
  ink.yellow,
]);
export const refused = outcome('#ffdcd8', ink.redDown, stroke('M76 70l28 28M104 70L76 98', ink.white, 9), [
  '#ff9d92',
  '#ffc9a8',
]);
export const underway = outcome('#ffe3d1', ink.brandDown, stroke('M90 60v26l17 10', ink.white, 9), [
  '#ffb68a',
  ink.yellow,
]);

/**
 * The margins are 20% at the sides and 8% above and below: at 100 the packet is 60 by 84.
 */
export const gift = (size = 120) => drawing(size, size, packet(size * 0.2, size * 0.08, size * 0.6, size * 0.84));
export const money = (size = 120) => drawing(size, size, yenCoin(size / 2, size / 2, size * 0.44));
export const points = (size = 120) =>
  drawing(
    size,
    size,
    disc(size / 2, size / 2, size * 0.44, ink.goldDown),
    disc(size / 2, size / 2, size * 0.35, 'none', `stroke="#fff3c9" stroke-width="${size * 0.03}"`),
    stars(size / 2, size / 2, 1, 0, size * 0.22, ink.white),
  );
/**
 * The shapes are laid out in a square of 120 and scaled as a group, so at 60 everything is halved,
 * stroke widths too. Separate strings open and close the group and have to stay paired.
 */
export const coupon = (size = 120) =>
  drawing(
    size,
    size,
    `<g transform="scale(${size / 120}) rotate(-10 60 60)">`,
    shape(
      'M10 36h100v14a10 10 0 0 0 0 20v14H10V70a10 10 0 0 0 0-20z',
      ink.brandDown,
      'stroke="#fb6a39" stroke-width="2" stroke-linejoin="round"',
    ),
    stroke('M78 44v32', ink.white, 3, 'stroke-dasharray="1 7"'),
    stroke('M34 46l10 13 10-13M44 59v16M35 62h18M35 69h18', ink.white, 4.5),
    '</g>',
  );
