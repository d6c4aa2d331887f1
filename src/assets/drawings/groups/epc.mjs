/*
 * Puts a grey arrow, a ready header and a lettered mark together. The mark's block is inset by 1
 * because half of its edge, 2 wide, lies outside it; so the edge ends exactly at 56 by 32.
 */
import { partsSearchHeader } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { arrow, block, drawing, text } from '../pieces.mjs';

export const EpcImage = {
  arrowBottom: arrow('down', 24, 16, ink.grey),
  headerBackgroud: partsSearchHeader,
  blueEpcIcon: drawing(
    56,
    32,
    block(1, 1, 54, 30, 7, '#eaf5ff', 'stroke="#8fc9f7" stroke-width="2"'),
    text('EPC', 28, 23, 20, ink.blue, { weight: 700 }),
  ),
};
