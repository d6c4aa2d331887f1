/*
 * Pairs a four-pointed shape drawn on a 28 by 28 sheet with a play mark.
 */
import { ink } from '../inks.mjs';
import { asPng, drawing, playMark, shape } from '../pieces.mjs';

export const AfterSaleImage = {
  bianzu: asPng(drawing(28, 28, shape('M14 3l4 7 7 4-7 4-4 7-4-7-7-4 7-4z', ink.brand))),
  videoPlay: playMark(80),
};
